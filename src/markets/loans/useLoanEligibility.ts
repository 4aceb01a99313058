import { mayPass, useTap } from '@frontend/app-core';
import {
  useGetFuturesAccountInfo,
  useGetFuturesUnifiedBalanceSetting,
} from '@frontend/futures-handlers';
import { isAskedAnew } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';
import { useGetKycAttributes } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useHasAnyBalanceWithLoading } from '../balances';
import { futuresStore$, useIsFuturesStarting } from '../futures';

export function useLoanLaunchExperiment() {
  const { variant, isLoading } = useExperiment('borrow_launch_de_nl_v1');
  return { variant, isLoading, isInExperiment: variant === 'A' };
}

/** A balance that backs futures can't back a loan as well. */
export function useIsUnifiedBalanceEnabled({ enabled = true } = {}) {
  const account = useGetFuturesAccountInfo({ options: { enabled } });
  const hasAccount = enabled && account.data?.has_account === true;
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  // The venue tells only who is signed in there, which takes a moment after the start.
  const isSigningIn = useIsFuturesStarting() && !isSignedIn;
  const setting = useGetFuturesUnifiedBalanceSetting({
    options: {
      enabled: hasAccount && isSignedIn,
      staleTime: Number.POSITIVE_INFINITY,
      retry: false,
    },
  });
  return {
    isUnifiedBalanceEnabled: !setting.isError && setting.data?.enabled === true,
    isLoading: account.isLoading || (hasAccount && isSigningIn) || setting.isLoading,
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
  const areAttributesMissing = attributes.isError && !attributes.data && mayPass(attributes.error);
  const isUnknown = areAttributesMissing || balance.mayStillCome;
  const lookUps = [attributes, balance, experiment, unified];
  const isOffered = isAsked && experiment.isInExperiment && !unified.isUnifiedBalanceEnabled;
  return {
    isEligible: isOffered && mayBorrow && balance.hasBalance,
    /** Whatever couldn't be found out doesn't speak against it. The backend decides. */
    mayBeEligible:
      isOffered &&
      (mayBorrow || areAttributesMissing) &&
      (balance.hasBalance || balance.mayStillCome),
    /** It is still to be found out, but not without another try. */
    isError: enabled && isUnknown,
    isLoading: enabled && (isUnknown || lookUps.some(({ isLoading }) => isLoading)),
    isAskedAnew: isAskedAnew(attributes),
    refetch: () => void Promise.all([attributes.refetch(), balance.refetch()]),
  };
}

/** For the funding flow, which asks under a name of its own. */
export const useOneFundingLoanEligibility = () => useLoanEligibility();
