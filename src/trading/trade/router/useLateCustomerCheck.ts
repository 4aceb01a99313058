import { closeThen } from '@frontend/hooks';
import { accountProfileLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { isFullyVerifiedSelector, kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { closeFlow } from '../../../base/navigation';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { checkCustomer, checkStockAccount, type Refusal } from './entryChecks';
import { useCustomerFacts } from './useEntryFacts';
import { useRefuse } from './useRefuse';

type Flow = 'EarnAmountInputFlow' | 'MultiAssetStaking' | 'Trade';

function useLeaveFor(flow: Flow | false, asset?: AssetReference) {
  const { passes } = useRefuse();
  return (refusal: Refusal | undefined) => {
    if (refusal && flow) closeThen({ goBack: () => closeFlow(flow) }, () => passes(refusal, asset));
  };
}

/**
 * Right after a sign-in, a press on "Buy" can come before the account is known, and some roads lead
 * into a flow past the checks of the buttons, such as an offer's card. Who may not trade is then told
 * as soon as that is known, and not only when their order is refused.
 */
export function useLateCustomerCheck(flow: Flow | false): void {
  const isProfileLoaded = useSelector(accountProfileLoadedSelector);
  const areFlowsLoaded = useSelector(kycFlowLoadedSelector);
  const isVerified = useSelector(isFullyVerifiedSelector);
  const refusal = checkCustomer(useCustomerFacts());
  // Only the flows tell whether who is verified has more to do, or is locked, as their order will say.
  const needsFlows = isVerified && refusal?.to === 'onboarding';
  const isKnown = isProfileLoaded && (areFlowsLoaded || !needsFlows);
  const leaveFor = useLeaveFor(flow);
  const checkNow = useEffectEvent(() => leaveFor(refusal));
  useEffect(() => {
    if (isKnown) checkNow();
  }, [isKnown]);
}

/** The same of the application that a first purchase of shares needs. */
export function useLateStockAccountCheck(asset: AssetReference | undefined): void {
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  const isKnown = !equities.isLoading && !tokenizedAssets.isLoading;
  const isBarred = checkCustomer(useCustomerFacts()) !== undefined;
  const leaveFor = useLeaveFor('Trade', asset);
  const checkNow = useEffectEvent(() => {
    if (!asset || isBarred) return;
    const canOnboardForTokenizedAssets = tokenizedAssets.canOnboard;
    const canOnboardForEquities = equities.canOnboard;
    leaveFor(checkStockAccount(asset, { canOnboardForTokenizedAssets, canOnboardForEquities }));
  });
  useEffect(() => {
    if (isKnown) checkNow();
  }, [isKnown]);
}
