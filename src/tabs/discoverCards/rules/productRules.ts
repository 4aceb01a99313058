/*
 * Gathers the facts for cards about bundles, margin, perps, stock transfers and recurring buys.
 * Each hook joins `useMayShow` with the product's own switches, enables its requests by the
 * outcome, and passes the answers to the matching function in `decisions`. Hooks are called on
 * each render whatever the permits say; a request is held back through its `enabled` argument and
 * not by an early return.
 */
import { queryRequestParam, quoteSelector, useTap } from '@frontend/app-core';
import { useScheduledActions } from '@frontend/cts-core';
import { useNow } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { isOpenDepositMatch, useDepositMatchIncentiveFlag } from '@frontend/rewards-core';
import { useUserIncentiveList } from '@frontend/rewards-mobile';
import { useReadProfile } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useGetUserBundles } from '../../../base/operations';
import { isConsumerFuturesUser$, useIsFuturesEnabled } from '../../../markets/futures';
import { useAssetUses, useIsBundlesEnabled, useIsEquitiesEnabled } from '../../../markets/markets';
import { useHasTradedFutures } from '../../../trading/futures';
import { getNextExecutingScheduledAction, useLastTrade } from '../../../trading/trade';
import { useHasEverOwnedAnyAsset } from '../../launchpad';

import { useMarginExperimentVariant } from '../experiments';
import {
  decideBonusOnStockTransfersCard,
  decideBundlesCard,
  decideMarginCard,
  decidePerpsCard,
  decideRecurringBuyCard,
  hasMarginPurpose,
} from './decisions';
import { useMayShow } from './useMayShow';

export function useShouldRenderBundlesCardV2() {
  const mayShow = useIsBundlesEnabled({ enabled: useMayShow('bundles-upsell') });
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // The request is only enabled for someone signed in. Where no data comes back, `hasBundle` is
  // undefined, which `decideBundlesCard` counts as having none.
  const { data, isLoading } = useGetUserBundles({
    params: { query: { quote_asset: useSelector(quoteSelector), ...queryRequestParam } },
    options: { enabled: mayShow && isAuthenticated },
  });
  return decideBundlesCard({ mayShow, isLoading, hasBundle: data && data.length > 0 });
}

export function useShouldRenderMarginCardV2() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isEnabled, startExperimentTracking } = useMarginExperimentVariant();
  const mayShow = useMayShow('margin-upsell') && isAuthenticated && isEnabled;
  const { data, isLoading } = useReadProfile({ options: { enabled: mayShow } });
  const purposes = data?.purpose_of_account;
  // The same test that `decideMarginCard` applies, so exposure and the card rest on the same
  // purposes. It is false until the profile has arrived, which keeps the tracker quiet while
  // loading.
  const qualifies = hasMarginPurpose(purposes);
  // The tracker itself leaves out those who are not in the experiment.
  useEffect(() => {
    if (qualifies) startExperimentTracking();
  }, [qualifies, startExperimentTracking]);
  return decideMarginCard({ mayShow, isLoading, purposes });
}

export function useShouldRenderPerpsCard() {
  const isEnabled = useIsFuturesEnabled();
  // `useMayShow` stands on the left so that it runs even when futures are switched off.
  const mayShow = useMayShow('perps-upsell') && isEnabled;
  // `isError` is handed on separately because a failed request leaves `hasTraded` undefined, which
  // alone would read as not having traded.
  const { data: hasTraded, isLoading, isError } = useHasTradedFutures(mayShow);
  const isFuturesUser = useTap(isConsumerFuturesUser$);
  return decidePerpsCard({ mayShow, isLoading, isError, hasTraded, isFuturesUser });
}

/**
 * `isLoading` tells only whether the equities switch is known. While the incentive list has no
 * match yet, the slot is empty and shows no skeleton.
 */
export function useShouldRenderBonusOnStockTransfersCard() {
  const { enabled, isLoading } = useIsEquitiesEnabled();
  const { isEnabled } = useDepositMatchIncentiveFlag();
  const mayShow = useMayShow('bonus-on-stock-transfers') && enabled && isEnabled;
  const { data: plans } = useUserIncentiveList(mayShow);
  const now = useNow();
  // Takes the first plan accepted for 'acat' at this moment. Its `name` serves as the incentive's
  // id, and without a match the id is undefined, which hides the card.
  const match = plans.find((plan) => isOpenDepositMatch(plan, 'acat', now));
  return decideBonusOnStockTransfersCard({ mayShow, isLoading, incentiveId: match?.name });
}

export function useShouldRenderRecurringBuyCardV2() {
  const mayShowTradeless = useMayShow('recurring-buy-without-trade');
  const mayShowRepeat = useMayShow('recurring-buy-without-recurring');
  // Whichever of the two cards is left, the choice needs all three answers.
  const options = { enabled: mayShowTradeless || mayShowRepeat };
  const orders = useScheduledActions({ orderType: 'time' }, options);
  const owned = useHasEverOwnedAnyAsset(options);
  // The loading flags of all three requests are joined below: judged too early, a missing last
  // trade would look like someone who never traded.
  const { lastTrade, isLoading } = useLastTrade(options);
  const bought = lastTrade?.receive;
  // Undefined goes in when there is no last trade, since the hook has to be called either way.
  const { canBuy } = useAssetUses(bought && { asset: bought.asset, asset_class: bought.class });
  // `canBuy` narrows the repeat card here and not in `options`, because it depends on the last
  // trade that those options fetch. An asset that can't be bought now still leaves the other card
  // possible.
  return decideRecurringBuyCard({
    mayShowTradeless,
    mayShowRepeat: mayShowRepeat && canBuy,
    isLoading: isLoading || orders.isLoading || owned.isLoading,
    hasNextOrder: getNextExecutingScheduledAction(orders.scheduledSanitizedActions) !== undefined,
    hasEverOwnedAnyAsset: owned.hasEverOwnedAnyAsset,
    lastTrade,
  });
}
