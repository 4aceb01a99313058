/*
 * Declares the closure routes with their params, and hands over the screens as a dynamic import,
 * so that their module isn't evaluated together with the route table.
 */
import { defineFeature, screen, sheet, stack } from '../../../base/registry';

interface WithReasons {
  reasons: string[];
}

export const routes = {
  root: { AccountClosure: stack(), AccountClosureBalanceSheet: sheet() },
  AccountClosure: {
    AccountClosureInfo: screen(),
    AccountClosureReason: screen(),
    AccountClosureChecklistView: screen<WithReasons>(),
    AccountClosureConfirmation: screen<WithReasons>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
