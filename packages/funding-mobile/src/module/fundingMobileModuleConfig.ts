import { moduleManager } from '@frontend/app-core';
import { fundingSdkLanguages } from '@frontend/funding-sdk/lang';
import { fundingMobileLanguages } from '../lang';

export const fundingMobileModuleConfig = moduleManager.defineModule('fundingMobile', () => ({
  translations: fundingMobileLanguages,
}));

export const fundingSdkTranslationsModuleConfig = moduleManager.defineModule(
  'fundingSdkTranslations',
  () => ({ translations: fundingSdkLanguages }),
);
