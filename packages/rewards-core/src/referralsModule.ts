/*
 * Registers the referrals module with its feature flags and translations on import.
 */
import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { rewardsCoreLanguages } from './lang';

moduleManager.defineModule('referrals', () => ({
  featureFlags: flags,
  translations: rewardsCoreLanguages,
}));
