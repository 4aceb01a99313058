import { VerificationState } from '@frontend/kyc-flows';
import { isUnverifiedCorporateAccountSelector } from '@frontend/monorepo-user-account-legacy';
import {
  kycFlowLoadedSelector,
  offeredVerificationStateSelector,
  onboardingStateSelector,
} from '@frontend/onboarding-mobile';
import { lifecyclePreferencesCacheKeys } from '@frontend/user-preferences';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { navigationRef, openOverTabs, useIsOnHomeTabs } from '../../../base/navigation';
import { queryClient } from '../../../base/queryClient';

const WAITING_ROUTES = [
  'FullScreenBannerExpressLoading',
  'FullScreenBannerVerifying',
  'PendingVerification',
];

/** A business is verified on the web; until then, this app has nothing for it. */
function useCorporateAccountBanner() {
  const isBarred = useSelector(isUnverifiedCorporateAccountSelector);
  const isOnTabs = useIsOnHomeTabs();
  useEffect(() => {
    if (isBarred && isOnTabs) openOverTabs('FullScreenBannerCorporateAccount', undefined);
  }, [isBarred, isOnTabs]);
}

/**
 * Only in the moment that a review ends, and not inside the flow, which has its own last screen. A
 * screen that tells of the wait ends with it, also where the customer is asked for more.
 */
function useReviewOutcome() {
  const state = useSelector(offeredVerificationStateSelector);
  const former = useRef(state);
  useEffect(() => {
    const hasEnded =
      former.current === VerificationState.PENDING && state !== VerificationState.PENDING;
    former.current = state;
    if (!hasEnded) return;
    const hasPassed = state === VerificationState.VERIFIED;
    if (WAITING_ROUTES.includes(navigationRef.current?.getCurrentRoute()?.name ?? ''))
      navigationRef.current?.dispatch(
        hasPassed ? StackActions.replace('FullScreenBannerIdentityVerified') : StackActions.pop(),
      );
    else if (hasPassed) openOverTabs('FullScreenBannerIdentityVerified', undefined);
  }, [state]);
}

/** The lifecycle opens funding and the membership, and is never reloaded by itself. */
function useLifecycleRefresh() {
  const standing = useSelector(onboardingStateSelector);
  const verification = useSelector(offeredVerificationStateSelector);
  const state = useSelector(kycFlowLoadedSelector) ? `${standing}/${verification}` : undefined;
  const former = useRef(state);
  useEffect(() => {
    const hasMoved = former.current && state && former.current !== state;
    former.current = state;
    if (hasMoved) void invalidateOperations(queryClient, [lifecyclePreferencesCacheKeys]);
  }, [state]);
}

export function Startup() {
  useLifecycleRefresh();
  useCorporateAccountBanner();
  useReviewOutcome();
  return null;
}
