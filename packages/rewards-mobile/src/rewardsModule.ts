/*
 * Registers the `rewardsMobile` module, with its feature flags and translations, when it is
 * imported.
 */
import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { rewardsMobileLanguages } from './lang';

moduleManager.defineModule('rewardsMobile', () => ({
  featureFlags: flags,
  translations: rewardsMobileLanguages,
}));
