import { moduleManager } from '@frontend/app-core';
import { consumerEffects } from './effects';
import { consumerReducers } from './reducers';

moduleManager.defineModule('consumer', () => ({
  reducers: consumerReducers,
  effects: consumerEffects,
  featureFlags: {
    /** Raised when the stored copies of the backend's answers get another shape. */
    cacheVersion: { type: 'number', defaultValue: 1 },
    exploreConsumerBu: { type: 'boolean', defaultValue: false },
  },
}));
