import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('referrals', () => ({
  featureFlags: { referrals: { type: 'boolean', defaultValue: false } },
}));
