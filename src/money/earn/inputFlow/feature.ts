/*
 * Declares the routes of the earn flow, its flag and the modules behind it, and registers them as
 * one feature. The types given to `stack`, `screen` and `sheet` are the params that the screens
 * read back by route name.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import type { CallbackParam } from '../../../base/navigation';
import { defineFeature, screen, sheet, stack } from '../../../base/registry';

import type {
  BuyAndEarnExecuteParams,
  EarnFlowParams,
  EarnInfoSheetParams,
  HybridExecuteParams,
} from './params';

export const routes = {
  root: {
    EarnAmountInputFlow: stack<EarnFlowParams>(),
    UnsettledMoveSheet: sheet<{
      strategyId: string;
      /**
       * Tells the opener, once the sheet is closed, whether the move went through.
       */
      onClosed?: CallbackParam<[hasMoved: boolean]>;
    }>(),
  },
  EarnAmountInputFlow: {
    EarnAmountInput: screen(),
    EarnReview: screen(),
    EarnHybridOTP: screen<{
      email: string;
      /**
       * The code entry carries the params of the screen that follows it, for a plain move or for a
       * purchase.
       */
      executeParams: HybridExecuteParams | BuyAndEarnExecuteParams;
    }>(),
    EarnHybridExecuting: screen<HybridExecuteParams>({ options: { gestureEnabled: false } }),
    BuyAndEarnExecuting: screen<BuyAndEarnExecuteParams>({ options: { gestureEnabled: false } }),
    EarnInfoSheet: sheet<EarnInfoSheetParams>(),
    EarnInfoSheetWithLink: sheet<EarnInfoSheetParams & { url: string }>(),
    EarnAPRInfoSheet: sheet<EarnInfoSheetParams & { isOnChain: boolean }>(),
    EarnInfoRewardsPanel: sheet<EarnInfoSheetParams>(),
  },
};

export const flags = defineFlags({
  enableDefiEarnWithdrawalLimits: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

export const feature = defineFeature({
  routes,
  // A function around a dynamic import, so the screens are not loaded until it is called.
  screens: () => import('./screens'),
  startup: () => import('./submission/Startup'),
  flags,
});
