/*
 * Registers the membership module and its two flags as a side effect of being imported.
 */
import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('membership', () => ({
  featureFlags: {
    enableSubscriptionPlans: { type: 'boolean', defaultValue: false },
    usePreferencesAPI: { type: 'boolean', defaultValue: false },
  },
}));
