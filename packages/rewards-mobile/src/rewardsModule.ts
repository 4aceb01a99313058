import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('rewardsMobile', () => ({
  featureFlags: {
    lossProtectionEnabled: { type: 'boolean', defaultValue: false },
    rewardsHubEnabled: { type: 'boolean', defaultValue: true },
    userActivationIncentivesEnabled: { type: 'boolean', defaultValue: true },
  },
}));
