import { useTap } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';
import { useGetKycAttributes } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { isUnifiedBalanceEnabled$ } from '../futures/futuresState';
import { useHasAnyBalanceWithLoading } from '../home/useHasAnyBalance';

export function useLoanLaunchExperiment() {
  const { variant, isLoading } = useExperiment('borrow_launch_de_nl_v1');
  return { variant, isLoading, isInExperiment: variant === 'A' };
}

/** A balance that backs futures can't back a loan as well. */
export function useIsUnifiedBalanceEnabled({ enabled = true } = {}) {
  return {
    isUnifiedBalanceEnabled: useTap(isUnifiedBalanceEnabled$) && enabled,
    isLoading: false,
  };
}

export function useLoanEligibility({ enabled = true } = {}) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isAsked = useBooleanFlag('enableConsumerLoans') && isAuthenticated && enabled;
  const experiment = useLoanLaunchExperiment();
  const balance = useHasAnyBalanceWithLoading();
  const unified = useIsUnifiedBalanceEnabled({ enabled: isAsked });
  const attributes = useGetKycAttributes({ options: { enabled: isAsked } });
  const mayBorrow = Object.hasOwn(attributes.data ?? {}, 'trade-borvik');
  const lookUps = [attributes, balance, experiment, unified];
  return {
    isEligible:
      isAsked &&
      experiment.isInExperiment &&
      mayBorrow &&
      balance.hasBalance &&
      !unified.isUnifiedBalanceEnabled,
    isLoading: enabled && lookUps.some(({ isLoading }) => isLoading),
  };
}

/** For the funding flow, which asks under a name of its own. */
export const useOneFundingLoanEligibility = () => useLoanEligibility();
