/*
 * Sends one event when the component that uses it mounts, and returns a maker of press handlers,
 * which record the chosen action before they open where it leads.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useEffectEvent } from 'react';
import { useLoanTrackingGlobals } from './useLoanTrackingGlobals';

interface Warned {
  borrowAsset: string;
  loanTermDays?: number;
}

/** Tells analytics that a margin call is shown, and then which way out the customer takes. */
export function useMarginWarning({ borrowAsset, loanTermDays }: Warned) {
  const globals = useLoanTrackingGlobals();
  // As an effect event it reads the current globals without being a dependency, so changed globals
  // don't send it again.
  const trackShown = useEffectEvent(() => {
    void trackingPlan.loansMarginWarningShown({ ...globals, warningType: 'margin_call' });
  });
  useEffect(() => trackShown(), []);

  return (action: 'repay_loan' | 'deposit_funds', open: () => void) => () => {
    void trackingPlan.loansMarginWarningActioned({
      ...globals,
      action,
      borrowCurrency: borrowAsset,
      loanTermDays,
    });
    open();
  };
}
