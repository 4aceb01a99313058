import { moduleManager } from '@frontend/app-core';
import { rewardsMobileLanguages } from './lang';

moduleManager.defineModule('rewardsMobile', () => ({
  featureFlags: {
    lossProtectionEnabled: { type: 'boolean', defaultValue: false },
    rewardsHubEnabled: { type: 'boolean', defaultValue: true },
    userActivationIncentivesEnabled: { type: 'boolean', defaultValue: true },
  },
  translations: rewardsMobileLanguages,
}));
