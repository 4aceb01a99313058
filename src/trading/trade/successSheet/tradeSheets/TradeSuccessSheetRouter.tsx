/*
 * Picks the success sheet for a trade and renders it. The eligibility hooks run on each render,
 * chooseTradeSheet turns their answers into one key, and SHEETS maps that key to a component. The
 * first key is kept in state and is replaced only if it was 'pending', so a sheet on screen stays
 * put when a check changes its answer later.
 */
import { useState } from 'react';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';
import { chooseTradeSheet, type TradeSheet } from './chooseTradeSheet';
import {
  useAutoEarnSuccessSheetExperimentEnabled,
  useBuySuccessSheetExperimentEnabled,
  useSellSuccessSheetExperimentEnabled,
  useStwSuccessSheetExperimentEnabled,
} from './experiments';
import { useRevampedTradeFuturesSellExperimentEnabled } from './futuresOffer';
import {
  RevampedTradeAutoEarnExperiment,
  RevampedTradeBundleSuccessSheet,
  RevampedTradeBuyExperiment,
  RevampedTradeFuturesSellExperiment,
  RevampedTradeSellExperiment,
  RevampedTradeSharesSuccessSheet,
  RevampedTradeStwExperiment,
  RevampedTradeSuccessSheet,
  TradeSuccessSheetStwPending,
} from './sheets';

/**
 * Needs an entry for each TradeSheet value, as the router indexes it without a fallback.
 */
const SHEETS = {
  autoEarn: RevampedTradeAutoEarnExperiment,
  bundle: RevampedTradeBundleSuccessSheet,
  futures: RevampedTradeFuturesSellExperiment,
  inviteAfterBuy: RevampedTradeBuyExperiment,
  inviteAfterSell: RevampedTradeSellExperiment,
  pending: TradeSuccessSheetStwPending,
  shares: RevampedTradeSharesSuccessSheet,
  spinToWin: RevampedTradeStwExperiment,
  standard: RevampedTradeSuccessSheet,
};

export function TradeSuccessSheetRouter(trade: TradeSuccessParams) {
  // All the checks run even when the asset class or a schedule settles the choice, because hooks
  // can't be called conditionally.
  const spin = useStwSuccessSheetExperimentEnabled(trade);
  const autoEarn = useAutoEarnSuccessSheetExperimentEnabled(trade);
  const buy = useBuySuccessSheetExperimentEnabled(trade);
  const sell = useSellSuccessSheetExperimentEnabled(trade);
  const futures = useRevampedTradeFuturesSellExperimentEnabled({
    assetName: trade.amounts.spend.asset,
    tradeType: trade.type,
  });
  const fitting = chooseTradeSheet(trade, {
    isPending: spin.isStwCheckPending || autoEarn.isAutoEarnCheckPending,
    spinToWin: spin.shouldShowStwSuccessSheetExperiment,
    autoEarn: autoEarn.shouldShowAutoEarnSuccessSheetExperiment,
    inviteAfterBuy: buy.shouldShowBuySuccessSheetExperiment,
    inviteAfterSell: sell.shouldShowSellSuccessSheetExperiment,
    futures: futures.shouldShowRevampedTradeFuturesSellExperiment,
  });
  // Decided once: a one-time sheet marks itself as seen, and would replace itself at once.
  const [chosen, setChosen] = useState<TradeSheet>(fitting);
  // Setting state during render makes React render again before showing the old result, and the
  // condition is false by then, so it can't loop. With chosen 'pending' and fitting 'autoEarn',
  // 'autoEarn' is stored; if fitting later turns to 'standard', chosen stays 'autoEarn'.
  if (chosen === 'pending' && fitting !== 'pending') setChosen(fitting);
  const Sheet = SHEETS[chosen];
  return <Sheet {...trade} />;
}
