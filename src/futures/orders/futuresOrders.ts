import { sanitizeAmount } from '@frontend/amount-input';
import { droplet$, flow$ } from '@frontend/app-core';
import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import { Decimal } from 'decimal.js';
import { isTradingDisabled$ } from '../status/statusStore';
import { MINIMUM_ORDER_AMOUNT } from './constants';
import { DEFAULT_FORM, EMPTY_ORDER, futuresOrdersStore$ } from './futuresOrdersStore';
import { getMove, getTriggerPrice } from './LimitsEditSheet/triggerPrice';
import { getMaxLossValues } from './limits/limitValues';
import { getLimitResults, toDollarMargin } from './orderFigures';
import { futuresSelectedPaymentMethod$ } from './payment/availablePaymentMethods';
import type {
  FuturesOrderForm,
  FuturesOrderLimits,
  FuturesPaymentMethod,
  FuturesSide,
} from './types';

export { futuresOrdersStore$, futuresSelectedPaymentMethod$ };

const store = futuresOrdersStore$;

const changeForm = (change: Partial<FuturesOrderForm>): void =>
  store.activeForm.set((form) => ({ ...form, ...change }));

const widestLossOf = (leverage: number): number => getMaxLossValues(leverage).at(-1)?.value ?? 0;

interface OrderBounds {
  /** They hold for this one alone. */
  method: FuturesPaymentMethod | null;
  min: number;
  max: number;
}

/** Between what the amount must lie, in what it is typed in; nothing while that isn't known. */
export const orderBounds$ = droplet$<OrderBounds | undefined>(undefined);

/** Takes the profit exactly at a price, however the market moves until the order is sent. */
function aimAt(target: number): void {
  const isRise = store.activeForm.side.peek() === 'buy';
  store.limits.set((limits) => ({
    ...limits,
    highTarget: isRise ? target : null,
    lowTarget: isRise ? null : target,
  }));
}

const actions = {
  aimAt,
  /** Begins an order anew, but for what is chosen already for the same instrument. */
  selectInstrument(instrument: FuturesInstrument, leverage: number): void {
    if (store.loading.submittingOrder.peek()) return;
    const { activeForm, instantMethodExperiment } = store.peek();
    orderBounds$.set(undefined);
    store.set({
      ...EMPTY_ORDER,
      instantMethodExperiment,
      activeForm: { ...DEFAULT_FORM, leverage, paymentMethod: activeForm.paymentMethod },
      activeInstrument: instrument,
      limits: { ...EMPTY_ORDER.limits, stopLoss: widestLossOf(leverage) },
    });
  },
  selectPaymentMethod(paymentMethod: FuturesPaymentMethod): void {
    const { inputAsset } = store.activeForm.peek().paymentMethod ?? {};
    store.conversionQuote.set(null);
    changeForm({
      paymentMethod,
      // "100" of one currency is not "100" of another.
      ...(inputAsset !== paymentMethod.inputAsset && { initialMargin: '0' }),
    });
  },
  enterAmount(amount: string): void {
    changeForm({ initialMargin: sanitizeAmount(amount) || '0' });
  },
  selectSide(side: FuturesSide): void {
    const { highTarget, lowTarget } = store.limits.peek();
    changeForm({ side });
    // A price that brought a profit would bring a loss now.
    if (highTarget ?? lowTarget)
      store.limits.set((limits) => ({
        ...limits,
        highTarget: null,
        lowTarget: null,
        takeProfit: null,
      }));
  },
  /** A prediction takes its profit at the price that it is about. */
  predict(target: number): void {
    changeForm({ flowType: 'predict' });
    aimAt(target);
  },
  /** A stop-loss that would cost more than is allowed now comes nearer. */
  selectLeverage(leverage: number): void {
    const widest = widestLossOf(leverage);
    changeForm({ leverage });
    store.limits.stopLoss.set((stopLoss) => Math.max(stopLoss ?? widest, widest));
  },
  /** What an order adds to a position must not loosen the stop-loss that the whole has. */
  keepStopLoss(stopPrice: number, markPrice: number): void {
    const move = getMove(markPrice, stopPrice, store.activeForm.side.peek());
    store.limits.stopLoss.set((widest) => Math.max(move, widest ?? move));
  },
  selectLimits: (limits: Pick<FuturesOrderLimits, 'stopLoss' | 'takeProfit'>): void =>
    store.limits.set((known) => ({ ...known, ...limits, highTarget: null, lowTarget: null })),
  /** The prices at which the limits trigger follow the market until the order is sent. */
  followPrice(price: number): void {
    const { side } = store.activeForm.peek();
    store.limits.set((limits) => {
      const toPrice = (move: number | null) =>
        move !== null && Number.isFinite(move) ? getTriggerPrice(price, move, side) : null;
      const target = limits.highTarget ?? limits.lowTarget;
      const takeProfit = target === null ? limits.takeProfit : getMove(price, target, side);
      const stopLossPrice = toPrice(limits.stopLoss);
      const takeProfitPrice = target ?? toPrice(takeProfit);
      const isSame =
        limits.stopLossPrice === stopLossPrice &&
        limits.takeProfitPrice === takeProfitPrice &&
        limits.takeProfit === takeProfit;
      return isSame ? limits : { ...limits, takeProfit, stopLossPrice, takeProfitPrice };
    });
  },
  /** Nothing of one customer's order is left for the next. */
  reset(): void {
    orderBounds$.set(undefined);
    store.set(EMPTY_ORDER);
  },
};

export const flowType$ = store.activeForm.flowType;
export const isConversionQuoteLoading$ = store.conversionQuoteLoading;

const quoteAmount$ = flow$(() =>
  toDollarMargin(store.activeForm.get(), store.conversionQuote.get()),
);

/** What the limits would bring or cost, and the margin in dollars from which that is worked out. */
export const triggers$ = {
  quoteAmount: quoteAmount$,
  amounts: flow$(() =>
    getLimitResults(quoteAmount$.get(), store.activeForm.leverage.get(), store.limits.get()),
  ),
};

const isWithinBounds$ = flow$(() => {
  const bounds = orderBounds$.get();
  const { initialMargin, paymentMethod } = store.activeForm.get();
  const margin = new Decimal(initialMargin);
  return bounds?.method === paymentMethod && margin.gte(bounds.min) && margin.lte(bounds.max);
});

const canSubmitOrder$ = flow$(() => {
  const { activeForm, activeInstrument, limits, loading } = store.get();
  return (
    activeInstrument !== null &&
    activeForm.paymentMethod !== null &&
    limits.stopLossPrice !== null &&
    Number(quoteAmount$.get()) >= MINIMUM_ORDER_AMOUNT &&
    !isTradingDisabled$.get() &&
    isWithinBounds$.get() &&
    !loading.submittingOrder
  );
});

/** The one order that is being drafted, and all that may be done to it. */
export const futuresOrders = {
  store,
  actions,
  canSubmitOrder$,
  futuresSelectedPaymentMethod: futuresSelectedPaymentMethod$,
  flowType$,
};
