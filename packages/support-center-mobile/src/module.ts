import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { inappSupportCenterLanguages } from './lang';

interface Settings {
  /** The app's language, by which help content is asked for. */
  useAppLanguage: () => string;
}

export const inAppSupportCenterModuleConfig = moduleManager.defineModule(
  'inAppSupportCenter',
  ({ useAppLanguage }: Settings) => ({
    translations: inappSupportCenterLanguages,
    useAppLanguage,
    featureFlags: flags,
  }),
);
