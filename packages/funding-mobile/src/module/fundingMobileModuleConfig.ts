import { moduleManager } from '@frontend/app-core';

type Languages = Record<string, () => Promise<{ default: Record<string, string> }>>;

// English stands beside the screens and loads with them. A translation is a line here.
export const fundingMobileLanguages: Languages = {};
export const fundingSdkTranslationsLanguages: Languages = {};

export const fundingMobileModuleConfig = moduleManager.defineModule('fundingMobile', () => ({
  translations: fundingMobileLanguages,
}));

export const fundingSdkTranslationsModuleConfig = moduleManager.defineModule(
  'fundingSdkTranslations',
  () => ({ translations: fundingSdkTranslationsLanguages }),
);
