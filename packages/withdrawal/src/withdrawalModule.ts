import { moduleManager } from '@frontend/app-core';
import { createFlags } from './flags';
import { withdrawalEffects } from './withdrawalEffects';
import { withdrawalReducer } from './withdrawalSlice';

moduleManager.defineModule(
  'withdrawal',
  ({ defaultWithdrawalMethodBlacklist }: { defaultWithdrawalMethodBlacklist?: string[] } = {}) => ({
    reducers: { withdrawal: withdrawalReducer },
    effects: withdrawalEffects,
    featureFlags: createFlags(defaultWithdrawalMethodBlacklist),
  }),
);
