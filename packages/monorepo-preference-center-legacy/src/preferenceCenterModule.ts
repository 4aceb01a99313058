import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { preferenceCenterLanguages } from './lang';

export const preferenceCenterModuleConfig = moduleManager.defineModule(
  'preferenceCenter',
  ({ product }: { product: string }) => ({
    product,
    featureFlags: flags,
    translations: preferenceCenterLanguages,
  }),
);
