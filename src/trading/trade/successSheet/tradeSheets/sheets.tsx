/*
 * Holds a component for each choice the router can make, each passing a content hook's result to
 * SuccessSheet. Where that hook can return undefined, the component renders nothing. The buy, sell
 * and auto-earn sheets also mark themselves as seen when they mount, which changes the answer of
 * the same eligibility hooks the router reads.
 */
import { useEffect, useEffectEvent } from 'react';
import type { TradeSuccessParams } from '../../success/TradeSuccessParams';
import { SuccessSheet } from '../pieces';
import {
  useAutoEarnSuccessSheetExperimentParams,
  useBuySuccessSheetExperimentParams,
  useSellSuccessSheetExperimentParams,
  useStwSuccessSheetExperimentParams,
} from './experimentContent';
import {
  useAutoEarnSuccessSheetExperimentEnabled,
  useBuySuccessSheetExperimentEnabled,
  useSellSuccessSheetExperimentEnabled,
} from './experiments';
import { useRevampedTradeFuturesSellExperimentParams } from './futuresOffer';
import {
  useRevampedBundleSuccessSheetParams,
  useRevampedSharesSuccessSheetParams,
  useTradeSuccessSheetParams,
} from './standardContent';

/**
 * Runs on mount and not on later renders, thanks to the empty dependency list. The mark functions
 * are created anew on each render; useEffectEvent lets the effect call the current one without
 * listing it as a dependency.
 */
function useMarkOnMount(markSeen: () => void) {
  const mark = useEffectEvent(markSeen);
  useEffect(() => mark(), []);
}

export function RevampedTradeSuccessSheet(trade: TradeSuccessParams) {
  const content = useTradeSuccessSheetParams(trade);
  return content && <SuccessSheet {...content} />;
}

/** What to offer next isn't known yet. The trade is done all the same. */
export function TradeSuccessSheetStwPending(trade: TradeSuccessParams) {
  const content = useTradeSuccessSheetParams(trade);
  // The empty list must come after the spread to override the standard actions. Otherwise they
  // would show briefly and vanish if an offer sheet took over. Heading and onDismiss are kept.
  return content && <SuccessSheet {...content} actions={[]} />;
}

export function RevampedTradeSharesSuccessSheet(trade: TradeSuccessParams) {
  const content = useRevampedSharesSuccessSheetParams(trade);
  return content && <SuccessSheet {...content} />;
}

export function RevampedTradeBundleSuccessSheet(trade: TradeSuccessParams) {
  return <SuccessSheet {...useRevampedBundleSuccessSheetParams(trade)} />;
}

export function RevampedTradeBuyExperiment(trade: TradeSuccessParams) {
  // Marked when shown rather than when dismissed, so it counts however the sheet is closed.
  useMarkOnMount(useBuySuccessSheetExperimentEnabled(trade).markBuySuccessSheetSeen);
  return <SuccessSheet {...useBuySuccessSheetExperimentParams(trade)} />;
}

export function RevampedTradeSellExperiment(trade: TradeSuccessParams) {
  useMarkOnMount(useSellSuccessSheetExperimentEnabled(trade).markSellSuccessSheetSeen);
  return <SuccessSheet {...useSellSuccessSheetExperimentParams(trade)} />;
}

/**
 * Has nothing to mark: this offer is limited by isFirstOrder, not by a seen flag.
 */
export function RevampedTradeStwExperiment(trade: TradeSuccessParams) {
  return <SuccessSheet {...useStwSuccessSheetExperimentParams(trade)} />;
}

export function RevampedTradeAutoEarnExperiment(trade: TradeSuccessParams) {
  useMarkOnMount(useAutoEarnSuccessSheetExperimentEnabled(trade).markAutoEarnSuccessSheetSeen);
  return <SuccessSheet {...useAutoEarnSuccessSheetExperimentParams(trade)} />;
}

export function RevampedTradeFuturesSellExperiment(trade: TradeSuccessParams) {
  // A lost offer falls back to the standard content, so undefined here means that the record names
  // no traded asset.
  const content = useRevampedTradeFuturesSellExperimentParams(trade);
  return content && <SuccessSheet {...content} />;
}
