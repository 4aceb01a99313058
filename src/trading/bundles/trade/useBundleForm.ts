/*
 * Gathers what a bundle order needs before it can be quoted: side, bundle, money, payment,
 * schedule and the limits on the amount. useBundleForm starts from the route's parameters, looks
 * up the bundle's type, lets that type narrow the payment, and from the payment derives the bounds
 * and the facts that checkBundleAmount judges by. useQuoteOfTyped then takes the finished form and
 * asks for a price of the typed amount. Many values are undefined until their query answers, and
 * isReady tells when enough of them are there.
 */
import { sanitizeAmount, useAmount, useShake } from '@frontend/amount-input';
import {
  capStringAmountBounds,
  hasStringAmountBoundsCap,
  useFreeOfLoans,
} from '@frontend/consumer-loans';
import { flows } from '@frontend/cts-core';
import { useDebouncedValue, useIsVisible } from '@frontend/hooks';
import type { AssetReference } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import { useRouteParams } from '../../../base/navigation';
import { useGetUserAssetBlacklist } from '../../../base/operations';
import { getBundleType, useDisplayCurrency } from '../../../markets/markets';
import {
  areProspectiveQuoteParamsEqual,
  asCurrency,
  namedAsset,
  toBundleOrder,
  tradeTypeOf,
  useBundleProspectiveQuote,
  useCashCurrency,
  useDecimals,
  useHeldAmount,
  useMoneyOfOrder,
  useOrderInput,
  usePayment,
  useReferenceBundle,
  useSchedule,
  useSupportedScheduledOrdersPaymentMethods,
} from '../../trade';

import { checkBundleAmount } from './amountCheck';
import { USD_ASSET } from './constants';
import { useIsStockMarketClosed } from './useIsStockMarketClosed';

const USUAL_DECIMALS = 2;
const QUOTE_DELAY_MS = 300;

/** What a sale brings, unless the customer has asked for something else. */
export function useReceiveAsset({
  providedReceiveAsset,
  isEquity,
  parts = [],
}: {
  providedReceiveAsset?: AssetReference;
  isEquity: boolean;
  /** What is in the bundle. */
  parts?: readonly AssetReference[];
}): AssetReference {
  // The cash currency is looked up even when another asset wins, since hooks must run in the same
  // order on each render. An asset asked for comes first, then dollars for stocks, then this cash.
  const cash = asCurrency(useCashCurrency(...parts));
  return providedReceiveAsset ?? (isEquity ? USD_ASSET : cash);
}

/** The order as far as it is defined, and what binds its amount. */
export function useBundleForm() {
  const params = useRouteParams<'BundleDefine', 'Trade'>();
  const edited = params.editingScheduledOrderSession?.action;
  // Whatever tradeTypeOf gives other than a sale counts as a buy.
  const tradeType = tradeTypeOf(params) === 'sell' ? ('sell' as const) : ('buy' as const);
  const isBuy = tradeType === 'buy';
  // A buy receives the bundle and a sale spends it, so the side decides where the symbol is read.
  // Without one the symbol is empty, which keeps the bounds from being asked for.
  const symbol = namedAsset(params, isBuy ? 'receive' : 'spend')?.asset ?? '';
  const bundle = { asset: symbol, asset_class: 'bundle' };
  const { data: reference, isError: isTypeUnknown } = useReferenceBundle(symbol);
  const type = reference && getBundleType(reference);
  const isEquity = type === 'equity';

  const schedule = useSchedule(params, { allowsTarget: false });
  const isRecurring = isBuy && schedule.scheduledOrderType === 'recurring';
  const scheduledMethods = useSupportedScheduledOrdersPaymentMethods();
  // An order under edit keeps the asset it already spends; in the choice below, dollars take
  // precedence over it for stocks.
  const allowedAssets = edited ? [edited.spendAsset] : undefined;
  const choice = {
    isEquity,
    parts: reference?.allocations.map(({ asset }) => asset.asset),
    allowedMethods: isRecurring ? scheduledMethods : undefined,
    allowedAssets: isEquity ? [USD_ASSET] : allowedAssets,
  };
  // A failed lookup settles the type too, otherwise a buy could never start on its payment. The
  // bundle is then handled as one without stocks.
  const isTypeSettled = type !== undefined || isTypeUnknown;
  const payment = usePayment(params, choice, { enabled: isBuy && isTypeSettled });
  const { typed, paymentMethod } = payment;
  const likeliest = useReceiveAsset({
    providedReceiveAsset: isBuy ? undefined : namedAsset(params, 'receive'),
    isEquity,
    parts: reference?.allocations.map(({ asset }) => asset),
  });
  const receiveAsset = asCurrency(useMoneyOfOrder(typed, bundle, likeliest.asset));
  const money = isBuy ? payment.spendAsset : receiveAsset;
  const funding_type = isBuy ? (paymentMethod?.type ?? 'balance') : undefined;
  const order = { tradeType, symbol, inputAsset: money, funding_type };
  // The amount is left empty, so typing does not ask for new bounds. A buy waits for its payment
  // method, because funding_type would until then be the 'balance' fallback and the bounds could
  // be those of another method.
  const bounds = flows.bundle.getBundleQuoteBounds.useGetBundleQuoteBounds({
    params: toBundleOrder({ ...order, amount: '' }),
    runsLater: isRecurring,
    options: { enabled: symbol !== '' && (!isBuy || paymentMethod !== undefined) },
  });

  // Only a balance says how much there is to spend. For other methods this stays undefined, which
  // lacksMoneyFor reads as no limit.
  const cash = paymentMethod?.type === 'balance' ? paymentMethod.balance : undefined;
  // Stocks bring dollars, whatever currency the customer reads, and so may others.
  const shownWorth = useHeldAmount(bundle);
  const shownCurrency = useDisplayCurrency();
  // The held amount serves only if the sale brings the display currency. A customer who reads
  // euros but is paid in dollars gets the highest amount of the bounds instead, which is undefined
  // until the bounds arrive.
  const worth = isEquity || receiveAsset.asset !== shownCurrency ? bounds.data?.max : shownWorth;
  const decimals = useDecimals(money) ?? USUAL_DECIMALS;
  const input = useOrderInput(money, typed, decimals);
  const free = useFreeOfLoans({
    spendAsset: money,
    receiveAsset: bundle,
    enabled: isBuy && paymentMethod?.type === 'balance',
  });
  // The loan cap lowers the bounds only of an order that runs now; one that runs later keeps its
  // bounds and tells of the shortage through freeNow.
  const isCappedByLoans =
    free !== undefined &&
    !isRecurring &&
    bounds.data !== undefined &&
    hasStringAmountBoundsCap(bounds.data, free);
  const facts = {
    bounds:
      bounds.data && isCappedByLoans
        ? { ...bounds.data, ...capStringAmountBounds(bounds.data, free) }
        : bounds.data,
    isCappedByLoans,
    held: isBuy ? cash : worth,
    isSale: !isBuy,
    isEquity,
    isLimited: isBuy && paymentMethod !== undefined && paymentMethod.type !== 'balance',
    isLater: isRecurring,
  };
  // While the reference is loading this is false, since undefined is not 0; only a list known to
  // be empty leads to the request for the customer's exclusions.
  const hasNoParts = isBuy && reference?.allocations.length === 0;
  const { data: leftOut } = useGetUserAssetBlacklist({ options: { enabled: hasNoParts } });
  /** The customer can leave out all that a bundle is made of. */
  const isNothingLeft = hasNoParts && Number(leftOut?.assets.length) > 0;
  // A closed market does not hold up a recurring order, as that one does not trade at this moment.
  const isMarketClosed = useIsStockMarketClosed(type) && !isRecurring;
  /** Of the balance, what an order that runs later could have now; nothing while that is all. */
  const freeNow =
    isRecurring && free !== undefined && new Decimal(cash ?? 0).gt(free) ? free : undefined;
  // For a recurring order with a balance of 100 of which 60 is free, freeNow is 60 and an amount
  // of 80 lacks money. With all 100 free, freeNow is undefined, the check falls back to the
  // balance, and 80 passes.
  return {
    params,
    isBuy,
    bundle,
    isEquity,
    money,
    order,
    schedule,
    isRecurring,
    freeNow,
    /** Of an order that runs later. */
    lacksMoneyFor: (amount: string) =>
      isRecurring && Number(amount) > Number(freeNow ?? cash ?? Infinity),
    choice,
    paymentMethod,
    input,
    decimals,
    facts,
    bounds,
    isMarketClosed,
    isNothingLeft,
    isTypeSettled,
    query: payment.query,
    shake: useShake(),
    isReady:
      bounds.data !== undefined &&
      !isMarketClosed &&
      !isNothingLeft &&
      (!isBuy || paymentMethod !== undefined),
  };
}

export type BundleForm = ReturnType<typeof useBundleForm>;

/** Of what is typed, asked once the typing rests. */
export function useQuoteOfTyped({ input, facts, order, isReady }: BundleForm) {
  // Two versions of the same order: this one follows each keystroke, the next one lags behind by
  // the delay and is what the quote is asked for.
  const typed = { ...order, amount: sanitizeAmount(useAmount(input)) };
  const params = { ...order, amount: useDebouncedValue(typed.amount, QUOTE_DELAY_MS) };
  // The two versions must agree, or a price for the old amount would stand beside the new one.
  // After 10 becomes 100, the delayed order still says 10 for 300 ms and no quote is given out in
  // that time. An amount that checkBundleAmount objects to is not asked for at all.
  const enabled =
    useIsVisible() &&
    isReady &&
    areProspectiveQuoteParamsEqual(typed, params) &&
    !checkBundleAmount(typed.amount, facts);
  // The result can still hold data while the query is disabled, so the return below gives it out
  // only when enabled. An error is passed on only if there is no quote to show in its place.
  const quote = useBundleProspectiveQuote(params, { enabled });
  return {
    amount: params.amount,
    quote: enabled ? quote.data : undefined,
    quoteError: enabled && !quote.data ? quote.error : null,
  };
}
