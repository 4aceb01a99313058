/*
 * Turns five yes-or-no hooks into guards for Home's list of critical banners. Three of them are
 * true while something is still loading or unknown, the other two while the account or the app is
 * in a certain state. All pass through one helper, which gives createCriticalBannerHook a
 * condition but no component to show.
 */
import { useListTwoFactorConfigurations } from '@frontend/accounts-sdk';
import { isAppReadySelector } from '@frontend/app-core';
import { createCriticalBannerHook } from '@frontend/design-system-ui-kit-mobile';
import { VerificationState } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { isUnverifiedCorporateAccountSelector } from '@frontend/monorepo-user-account-legacy';
import {
  kycFlowReadySelector,
  offeredVerificationStateSelector,
} from '@frontend/onboarding-mobile';
import { useEnrolledLossProtectionIncentive } from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { hasAppDataLoadedSelector } from '../../../base/appLoading';
import { appDegradedSelector } from '../../../base/preferences';
import { useHasAnyBalanceWithLoading, usePortfolioSummary } from '../../../markets/balances';

function useIsAppLoading() {
  const isAppReady = useSelector(isAppReadySelector);
  const hasAppData = useSelector(hasAppDataLoadedSelector);
  const areFlowsReady = useSelector(kycFlowReadySelector);
  // One part that isn't ready is enough. The selectors are read into constants first because ||
  // would otherwise skip hooks.
  return !isAppReady || !hasAppData || !areFlowsReady;
}

function useIsFirstStepUnknown() {
  const verification = useSelector(offeredVerificationStateSelector);
  const balance = useHasAnyBalanceWithLoading();
  const incentive = useEnrolledLossProtectionIncentive();
  // Any of the three suffices: with the verification state known and the balance loaded, an
  // incentive that is still loading keeps this true.
  return verification === VerificationState.UNKNOWN || balance.isLoading || incentive.isLoading;
}

function useIsSecurityLoading() {
  const enabled = useSelector(isAuthenticatedSelector);
  const summary = usePortfolioSummary({ enabled, refetchInterval: null });
  const methods = useListTwoFactorConfigurations({ options: { enabled } });
  // Signed out, neither query is enabled, so without the check of enabled this would wait for
  // answers that nobody has asked for. Signed in, both must have been fetched: a summary without
  // the two-factor methods still counts as loading.
  return enabled && !(summary.isFetched && methods.isFetched);
}

const useIsUnverifiedCorporate = () => useSelector(isUnverifiedCorporateAccountSelector);
const useIsDegraded = () => useSelector(appDegradedSelector);

/**
 * Takes the condition hook itself, uncalled. It must be used at module level, as below, so that
 * each guard stays the same hook from render to render.
 */
const guard = (useShouldGuard: () => boolean) => createCriticalBannerHook({ useShouldGuard });

export const useLoadingGuard = guard(useIsAppLoading);
export const useUnverifiedCorporateAccountGuard = guard(useIsUnverifiedCorporate);
export const useAppDegradedGuard = guard(useIsDegraded);
export const useFtueFullScreenBannerGuard = guard(useIsFirstStepUnknown);
export const useLoadingTfaPromotionsGuard = guard(useIsSecurityLoading);
