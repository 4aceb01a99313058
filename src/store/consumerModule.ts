import { moduleManager } from '@frontend/app-core';
import { linkEffects } from '../deeplinks/linkEffects';
import { sessionEffects } from '../signIn/sessionEffects';
import { consumerEffects } from './effects';
import { consumerReducers } from './reducers';

moduleManager.defineModule('consumer', () => ({
  reducers: consumerReducers,
  effects: [consumerEffects, sessionEffects, linkEffects],
  featureFlags: {
    /** Raised when the stored copies of the backend's answers get another shape. */
    cacheVersion: { type: 'number', defaultValue: 1 },
    exploreConsumerBu: { type: 'boolean', defaultValue: false },
    koinlyIntegration: { type: 'boolean', defaultValue: false },
    walletPayCreditCards: { type: 'boolean', defaultValue: false },
  },
}));
