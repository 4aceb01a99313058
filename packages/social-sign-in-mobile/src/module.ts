import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { socialSignInMobileLanguages } from './lang';

moduleManager.defineModule('socialSignInMobile', () => ({
  featureFlags: flags,
  translations: socialSignInMobileLanguages,
}));
