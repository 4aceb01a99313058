import { inAppSupportCenterModuleConfig } from './module';

/** The language in which the app asks for help content. */
export function useSupportLanguage(): string {
  'use no memo'; // The compiler can't know that what the app hands in is a hook.
  return inAppSupportCenterModuleConfig('useAppLanguage')();
}
