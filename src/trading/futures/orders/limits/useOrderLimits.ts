import { useTap } from '@frontend/app-core';
import { useFreeOfLoans } from '@frontend/consumer-loans';
import { data } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { useEffect } from 'react';
import {
  FUTURES_PAYMENT_CURRENCY,
  MINIMUM_ORDER_AMOUNT,
  useContractPosition,
} from '../../../../markets/futures';
import { futuresOrdersStore$, orderBounds$ } from '../futuresOrders';
import { isTypedInDollars } from '../orderFigures';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';
import { shouldShowInDefaultCurrency } from '../payment/paymentMethods';
import { toConversionRequest, toPurchaseRequest } from '../payment/quoteRequests';
import type { FuturesPaymentMethod } from '../types';
import { getMaxOrderSize, getMinAvailableAmount, getMinOrderSize } from './orderSizes';
import { useFuturesConversionRate } from './useFuturesConversionRate';
import { useOrderBookMaxTradeSize } from './useOrderBookMaxTradeSize';

const { useGetPtlQuoteBounds } = data.getPtlQuoteBounds;

/** What the trade on the way to the margin takes, in what is typed. Stocks have no such limits. */
function useTradeBounds(method: FuturesPaymentMethod | undefined) {
  const isNeeded =
    method !== undefined &&
    (method.instant || method.asset.asset !== FUTURES_PAYMENT_CURRENCY) &&
    method.asset.asset_class !== 'equity';
  const request =
    method && (method.instant ? toPurchaseRequest(method, '') : toConversionRequest(method, ''));
  const { spend_asset, receive_asset, display_asset, funding_type } = request ?? {};
  const bounds = useGetPtlQuoteBounds({
    params: { query: { spend_asset, receive_asset, display_asset, funding_type } },
    options: { enabled: isNeeded },
  });
  const isInDollars = !method?.instant && shouldShowInDefaultCurrency(method);
  const { min, max, min_in_receive, max_in_receive } = (isNeeded && bounds.data) || {};
  return {
    min: Number((isInDollars ? min_in_receive : min) ?? 0),
    max: isInDollars ? max_in_receive : max,
    isLoading: isNeeded && bounds.isPending && !bounds.isError,
    isError: isNeeded && bounds.isError && !bounds.data,
  };
}

/** The price may fall a little before what pays is sold. */
const PRICE_MARGIN = 1.01;

/** What has to be paid for the smallest margin, once the conversion has taken its fee. */
function useMinimumAfterFees(): number {
  const { paymentMethod } = usePartialOrderForm();
  const quote = useTap(futuresOrdersStore$.conversionQuote);
  if (!paymentMethod || paymentMethod.asset.asset === FUTURES_PAYMENT_CURRENCY) return 0;
  if (isTypedInDollars(paymentMethod)) return MINIMUM_ORDER_AMOUNT * PRICE_MARGIN;
  if (!quote || !Number(quote.receive.amount)) return 0;
  return Decimal.mul(MINIMUM_ORDER_AMOUNT, quote.spend.amount)
    .div(quote.receive.amount)
    .toDecimalPlaces(2, Decimal.ROUND_UP)
    .toNumber();
}

/** What the position that the order adds to has taken of its leverage's largest size, as a margin in dollars. */
function useTakenMargin(symbol: string, leverage: number): number {
  const held = useContractPosition(symbol);
  return held ? (held.size * Math.max(held.entryPrice, held.markPrice)) / leverage : 0;
}

/** What the method can pay, in what is typed, and whether loans hold the rest of its balance. */
function useAvailable(method: FuturesPaymentMethod | undefined) {
  const free = useFreeOfLoans({ spendAsset: method?.asset, enabled: method?.instant !== true });
  const { available, assetBalance = 0 } = method ?? {};
  const isCappedByLoans = available !== undefined && free !== undefined && free < assetBalance;
  return {
    available: isCappedByLoans ? (available * free) / assetBalance : available,
    isCappedByLoans,
  };
}

const IN_DOLLARS = { asset: { asset: FUTURES_PAYMENT_CURRENCY, asset_class: 'currency' } };

/** The least and the most that the order may be, in what is typed. The order is told of both. */
export function useOrderLimits(method: FuturesPaymentMethod | undefined) {
  const instrument = useActiveInstrument();
  const { leverage, paymentMethod: drafted } = usePartialOrderForm();
  const { data: rate } = useFuturesConversionRate(method);
  const trade = useTradeBounds(method);
  const { available, isCappedByLoans } = useAvailable(method);
  const book = useOrderBookMaxTradeSize({
    symbol: instrument?.symbol ?? '',
    leverage,
    conversionRate: rate,
  });

  const taken = useTakenMargin(instrument?.symbol ?? '', leverage) / (rate?.asset ?? 1);
  // A wallet brings a stablecoin, and may be charged in dollars.
  const payer = method?.inputAsset === FUTURES_PAYMENT_CURRENCY ? IN_DOLLARS : method;
  const maxOrderSize = getMinAvailableAmount(
    Math.max(0, getMaxOrderSize(instrument, leverage, payer, rate ?? undefined) - taken),
    book.maxTradeSize,
  );
  const maxTradableAmount = trade.isLoading
    ? undefined
    : getMinAvailableAmount(available, trade.max && Number(trade.max));
  const minOrderSize = Math.max(
    getMinOrderSize(method?.asset, rate ?? undefined),
    trade.min,
    useMinimumAfterFees(),
  );
  const maxAmount =
    maxTradableAmount === undefined
      ? undefined
      : getMinAvailableAmount(maxTradableAmount, maxOrderSize);

  const isKnown = drafted !== null && maxAmount !== undefined && !trade.isError;
  useEffect(() => {
    orderBounds$.set(isKnown ? { method: drafted, min: minOrderSize, max: maxAmount } : undefined);
  }, [isKnown, drafted, minOrderSize, maxAmount]);

  return {
    minOrderSize,
    maxOrderSize,
    maxTradableAmount,
    isCappedByLoans,
    maxAmount,
    isPTLLimitLoading: trade.isLoading,
    isPTLError: trade.isError,
  };
}
