import { quoteSelector } from '@frontend/app-core';
import {
  type PaymentMethod,
  type PtlQuoteRequest,
  useEquityMarketStatus,
  useTokenizedAssetsMarketStatus,
} from '@frontend/cts-core';
import {
  isEquityHalted,
  useEquityDetails,
  useGetUnderlyingEquitySymbol,
} from '@frontend/equities-core';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useScheduledOrderType } from '../orders/useScheduledOrderType';
import { toLegacyMethod } from '../payment/methods';
import { useSelectPaymentMethod } from '../payment/useSelectPaymentMethod';
import { SCHEDULED_TYPES, toChosenTrigger, toOrder } from './orderPlan';
import type { ReviewRouteParams } from './params';

const codesOfClass = ({ spendAsset, receiveAsset }: ReviewRouteParams, assetClass: string) =>
  [spendAsset, receiveAsset].flatMap((side) => (side.asset_class === assetClass ? side.asset : []));

/** A stock's order is taken at any time, and waits while this holds. */
function useIsStockMarketUnavailable(symbols: string[]) {
  const { data: market } = useEquityMarketStatus({ enabled: symbols.length > 0 });
  const { data: isHalted = false } = useEquityDetails({
    isAuthenticated: true,
    symbols,
    select: (details) => Object.values(details).some(isEquityHalted),
  });
  return symbols.length > 0 && (market?.isMarketOpen === false || isHalted);
}

/** Until then, nobody can say whether an order runs now, at a firm price, or waits. */
function useIsMarketPending(stocks: string[], tokenized: string[]) {
  const getUnderlyingSymbol = useGetUnderlyingEquitySymbol();
  const day = useEquityMarketStatus({ enabled: stocks.length > 0 });
  const overnight = useTokenizedAssetsMarketStatus({ enabled: tokenized.length > 0 });
  const halts = useEquityDetails({
    isAuthenticated: true,
    symbols: [...stocks, ...tokenized.flatMap((symbol) => getUnderlyingSymbol(symbol) ?? [])],
  });
  // What has failed is read again every few seconds, and the order doesn't wait for that.
  return [day, overnight, halts].some(({ isLoading, isFetched }) => isLoading && !isFetched);
}

/** An order that spends all of a balance takes it off the list while it is still under way. */
function useLastingMethod(selected: PaymentMethod | undefined) {
  const [reviewed, setReviewed] = useState(selected);
  if (selected && !reviewed) setReviewed(selected);
  return selected ?? reviewed;
}

/** What is ordered, what pays for it, and when it runs. */
export function useReviewedOrder(params: ReviewRouteParams) {
  const selection = useSelectPaymentMethod();
  const displayAsset = useSelector(quoteSelector);
  const [chosenTrigger] = useState(() => toChosenTrigger(params, backendNow()));
  const stocks = codesOfClass(params, 'equity');
  const tokenized = codesOfClass(params, 'tokenized_asset');
  const isStockMarketUnavailable = useIsStockMarketUnavailable(stocks);
  const isMarketPending = useIsMarketPending(stocks, tokenized);
  const timing = useScheduledOrderType({
    assetClassTraded: tokenized.length > 0 ? 'tokenized_asset' : undefined,
    tokenizedAssetSymbols: tokenized,
  });
  // A closed market never turns a recurring order or a target price into a single order.
  const isQueued =
    timing.scheduledOrderType === 'queued' ||
    params.editingScheduledOrderSession?.action.trigger.type === 'market_open';
  const trigger = chosenTrigger ?? (isQueued ? ({ type: 'market_open' } as const) : undefined);

  const isBuy = params.tradeType === 'buy';
  const method = useLastingMethod(isBuy ? selection.selectedPaymentMethod : undefined);
  const order = toOrder(params);
  const request: PtlQuoteRequest = {
    ...order,
    funding_type: method?.type ?? 'balance',
    display_asset: { asset: displayAsset, class: 'currency' },
    // Of two stablecoins, only this tells which one is bought, sold or converted.
    metadata: { feature: params.tradeType },
  };
  return {
    params,
    order,
    request,
    trigger,
    scheduledOrderType: trigger && SCHEDULED_TYPES[trigger.type],
    method,
    legacyMethod: method && toLegacyMethod(method),
    lacksMethod: isBuy && !method,
    areMethodsPending: selection.selectablePaymentMethods.isPending,
    isEquity: stocks.length > 0,
    isMarketPending,
    isMarketUnavailable: isStockMarketUnavailable || trigger?.type === 'market_open',
  };
}

export type ReviewedOrder = ReturnType<typeof useReviewedOrder>;
