import { closeThen } from '@frontend/hooks';
import { accountProfileLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { closeFlow } from '../../../base/navigation';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { checkCustomer, checkStockAccount, type Refusal } from './entryChecks';
import { useCustomerFacts } from './useEntryFacts';
import { useRefuse } from './useRefuse';

/**
 * Right after a sign-in, a press on "Buy" can come before the account is known, and some roads lead
 * here past the checks of the buttons, such as an offer's card. Who may not trade is then told as soon
 * as that is known, and not only when their order is refused.
 */
export function useLateCustomerCheck(asset: AssetReference | undefined): void {
  const isKnown = useSelector(accountProfileLoadedSelector);
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  const areAccountsKnown = !equities.isLoading && !tokenizedAssets.isLoading;
  const customerRefusal = checkCustomer(useCustomerFacts());
  const { passes } = useRefuse();

  function leaveFor(refusal: Refusal | undefined) {
    if (refusal) closeThen({ goBack: () => closeFlow('Trade') }, () => passes(refusal, asset));
  }
  const checkCustomerNow = useEffectEvent(() => leaveFor(customerRefusal));
  const checkAccountsNow = useEffectEvent(() => {
    if (!asset || customerRefusal) return;
    const canOnboardForTokenizedAssets = tokenizedAssets.canOnboard;
    const canOnboardForEquities = equities.canOnboard;
    leaveFor(checkStockAccount(asset, { canOnboardForTokenizedAssets, canOnboardForEquities }));
  });
  useEffect(() => {
    if (isKnown) checkCustomerNow();
  }, [isKnown]);
  useEffect(() => {
    if (areAccountsKnown) checkAccountsNow();
  }, [areAccountsKnown]);
}
