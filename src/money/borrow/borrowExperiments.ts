/*
 * Turns two experiments and a feature flag into plain values that borrow screens can branch on.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

/** Whether a loan boosts a portfolio or expands it. */
export function useBorrowHeadlineExperiment({ enabled = true } = {}) {
  const { variant } = useExperiment('boost_vs_expand_portfolio_borrow_exp_v1', {
    autoStartExperiment: enabled,
  });
  // Any variant but 'A', a missing one too, gives 'boost'.
  const verb = variant === 'A' ? 'expand' : 'boost';
  return { variant, verb, isExpand: verb === 'expand' } as const;
}

/**
 * Works the same way: 'A' gives 'breakdown', and whatever else arrives gives 'total'.
 */
export function useBorrowFeeDisplayExperiment(enabled = true) {
  const { variant } = useExperiment('borrow_flow_fee_exp_v1', { autoStartExperiment: enabled });
  const feeDisplay = variant === 'A' ? 'breakdown' : 'total';
  return { variant, feeDisplay, isBreakdown: feeDisplay === 'breakdown' } as const;
}

export const useEnableFirstEeaBorrowCheckbox = () => useBooleanFlag('enableFirstEeaBorrowCheckbox');
