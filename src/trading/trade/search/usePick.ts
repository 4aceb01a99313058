import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { callbackOf, useStackNavigation } from '../../../base/navigation';
import type { SearchViewData } from '../../../markets/search';

import { TradeSuccessNavigateContext } from '../context';
import { useShouldShowRecurringOrderPlaidUpsell } from '../panels/useShouldShowRecurringOrderPlaidUpsell';
import { useTradeEntryChecks } from '../router';
import { getDefineParams, type TradeSearchParams } from './params';

export interface VariantProps extends SearchViewData {
  params: TradeSearchParams;
}

/** Takes a picked asset to the define view: back to the one that asked, or on to a new one. */
export function useContinueWith(params: TradeSearchParams) {
  const navigation = useStackNavigation<'Trade'>();
  return (asset: AssetEntry) => {
    // The second tap of a double tap would close the view below too.
    if (!navigation.isFocused()) return;
    const define = asset.asset_class === 'bundle' ? 'BundleDefine' : 'Define';
    if (!params.onSelect) return navigation.navigate(define, getDefineParams(params, asset));
    callbackOf(params.onSelect)(asset);
    navigation.goBack();
  };
}

/** The entry checks answer a refusal themselves: with a notice, a sign-in or an onboarding. */
export function useBuyPick(params: TradeSearchParams) {
  const routeName = useRoute().name;
  const navigation = useStackNavigation<'Trade'>();
  const { runTradeEntryChecks } = useTradeEntryChecks();
  const continueWith = useContinueWith(params);
  // A new customer picks their first asset outside the trade's own stack.
  const successNavigate = useContext(TradeSuccessNavigateContext);
  const interval =
    params.preselectRecurringOrderInterval ?? params.defineParams?.preselectRecurringOrderInterval;
  const upsell = useShouldShowRecurringOrderPlaidUpsell({ enabled: interval !== undefined });

  return function pick(picked: AssetEntry): void {
    const { asset, asset_class } = picked;
    // An introduction takes the place of this search, and must hand on all that it was opened with.
    const options = { ...getDefineParams(params, picked), ...successNavigate };
    if (!asset || !runTradeEntryChecks('buy', picked, options, () => pick(picked))) return;
    trackingPlan.elementClicked({
      displayedIn: `${routeName} - Buy`,
      elementId: `BuyAsset-${asset}`,
      type: 'Button',
    });
    if (upsell.shouldShow && asset_class === 'currency') {
      navigation.navigate('RecurringOrderPlaidUpsell', getDefineParams(params, picked));
    } else continueWith(picked);
  };
}
