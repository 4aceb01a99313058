/*
 * Decides whether a finished trade is followed by an offer to let the received asset earn, and at
 * what size. One hook returns a function of the trade, which reads the view count and earning
 * state of the current render; the other applies it to one trade and adds the switch and the view
 * keeping. Showing the offer counts nothing by itself: the caller has to run the marking callback,
 * or the same offer comes back.
 */
import { useAssetAutoEarn } from '@frontend/earn-sdk';
import { isCurrency } from '@frontend/formatting-core';
import { updateAccountPreferences } from '@frontend/monorepo-user-account-legacy';
import { useDispatch } from 'react-redux';
import { isScheduled } from '../describeTrade';
import {
  AUTO_EARN_UPSELL_LAST_SEEN,
  useAutoEarnUpsellViewCount,
} from '../ProductsUpSell/useAutoEarnUpsellViewCount';
import type { TradeSuccessParams } from '../TradeSuccessParams';
import { useTurnOnAutoEarn } from './useTurnOnAutoEarn';

const MOST_VIEWS = 3;

/**
 * Who gets an asset that could earn hears of it three times at most: on a whole screen the first
 * time, unless it is their first order, which has offers of its own.
 */
export function useAutoEarnOffer() {
  const autoEarnOf = useAssetAutoEarn();
  const { autoEarnUpsellViewCount: views } = useAutoEarnUpsellViewCount();
  return (trade: TradeSuccessParams): 'card' | 'fullScreen' | undefined => {
    const { receive } = trade.amounts;
    const couldEarn = isCurrency(receive) && autoEarnOf(receive.asset) === 'possible';
    // Counts of 0, 1 and 2 pass; at 3 the offer ends.
    if (trade.type === 'sell' || isScheduled(trade) || !couldEarn || views >= MOST_VIEWS)
      return undefined;
    // A first order with no views yet gets the card, and so does any order after one view.
    return views === 0 && !trade.isFirstOrder ? 'fullScreen' : 'card';
  };
}

export function useAutoEarnTradeUpsell(trade: TradeSuccessParams) {
  const dispatch = useDispatch();
  const offer = useAutoEarnOffer()(trade);
  const { incrementAutoEarnUpsellViewCount } = useAutoEarnUpsellViewCount();
  const { isPending, turnOn } = useTurnOnAutoEarn(trade.amounts.receive.asset);
  return {
    shouldDisplayAutoEarn: offer !== undefined,
    shouldDisplayAutoEarnFullScreen: offer === 'fullScreen',
    isPending,
    updateAutoEarnStateCallback: turnOn,
    markNewAutoEarnTradeUpsellLastSeen() {
      incrementAutoEarnUpsellViewCount();
      dispatch(
        updateAccountPreferences({ [AUTO_EARN_UPSELL_LAST_SEEN]: new Date().toISOString() }),
      );
    },
  };
}
