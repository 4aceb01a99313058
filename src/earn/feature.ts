import { defineFeature, screen, sheet, stack } from '../registry';
import { EarnProvider } from './EarnProvider';
import { earnReducer } from './earnSlice';
import { flags } from './flags';
import type {
  BuyAndEarnExecuteParams,
  EarnFlowParams,
  HybridExecuteParams,
} from './inputFlow/params';

export const routes = {
  root: {
    BtcVaultUpsellSheet: sheet(),
    // Closed until its steps are built.
    EarnAmountInputFlow: stack<EarnFlowParams>({ when: () => false }),
  },
  EarnAmountInputFlow: {
    EarnAmountInput: screen(),
    EarnReview: screen(),
    EarnHybridOTP: screen<{
      email: string;
      executeParams: HybridExecuteParams | BuyAndEarnExecuteParams;
    }>(),
    EarnHybridExecuting: screen<HybridExecuteParams>(),
    BuyAndEarnExecuting: screen<BuyAndEarnExecuteParams>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 30,
  reducers: { earn: earnReducer },
  providers: [EarnProvider],
  flags,
});
