import { sanitizeAmount } from '@frontend/amount-input';
import { droplet$, flow$ } from '@frontend/app-core';
import type { FuturesInstrument } from '@frontend/monorepo-websocket-legacy';
import { Decimal } from 'decimal.js';
import { shallowEqual } from 'react-redux';
import {
  FUTURES_PAYMENT_CURRENCY,
  futuresPositions,
  MINIMUM_ORDER_AMOUNT,
} from '../../../markets/futures';
import { isTradingDisabled$ } from '../status/statusStore';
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

/** Prices at which limits trigger exactly, however the market moves until the order is sent. */
export const readTargets = (
  { highTarget, lowTarget }: FuturesOrderLimits,
  side = store.activeForm.side.peek(),
) =>
  side === 'buy'
    ? { profit: highTarget, stop: lowTarget }
    : { profit: lowTarget, stop: highTarget };

function aimAt(target: number): void {
  const isRise = store.activeForm.side.peek() === 'buy';
  store.limits[isRise ? 'highTarget' : 'lowTarget'].set(target);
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
    // Until what pays is known, an amount is typed in dollars.
    const { inputAsset } = store.activeForm.peek().paymentMethod ?? {
      inputAsset: FUTURES_PAYMENT_CURRENCY,
    };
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
    const { side: last, leverage } = store.activeForm.peek();
    if (side === last) return;
    changeForm({ side });
    // A price that brought a profit would bring a loss now.
    store.limits.set((limits) => {
      const { profit, stop } = readTargets(limits, last);
      return {
        ...limits,
        highTarget: null,
        lowTarget: null,
        takeProfit: profit === null ? limits.takeProfit : null,
        ...(stop !== null && { stopLoss: widestLossOf(leverage), wishedStopLoss: null }),
      };
    });
  },
  /** A prediction takes its profit at the price that it is about. */
  predict(target: number): void {
    changeForm({ flowType: 'predict' });
    aimAt(target);
  },
  /** A stop-loss that would cost too much comes nearer, for as long as the leverage demands it. */
  selectLeverage(leverage: number): void {
    const widest = widestLossOf(leverage);
    changeForm({ leverage });
    store.limits.set((limits) => {
      const wished = limits.wishedStopLoss ?? limits.stopLoss ?? widest;
      return { ...limits, wishedStopLoss: wished, stopLoss: Math.max(wished, widest) };
    });
  },
  /** What an order adds to a position must not loosen the stop-loss that the whole has. */
  keepStopLoss(stopPrice: number): void {
    const isRise = store.activeForm.side.peek() === 'buy';
    store.limits[isRise ? 'lowTarget' : 'highTarget'].set(stopPrice);
  },
  selectLimits: (limits: Pick<FuturesOrderLimits, 'stopLoss' | 'takeProfit'>): void =>
    store.limits.set((known) => ({
      ...known,
      ...limits,
      wishedStopLoss: limits.stopLoss === known.stopLoss ? known.wishedStopLoss : null,
      highTarget: null,
      lowTarget: null,
    })),
  /** The prices at which the limits trigger follow the market until the order is sent. */
  followPrice(price: number): void {
    const { side, leverage } = store.activeForm.peek();
    store.limits.set((limits) => {
      const toPrice = (move: number | null) =>
        move !== null && Number.isFinite(move) ? getTriggerPrice(price, move, side) : null;
      const { profit, stop } = readTargets(limits);
      const takeProfit = profit === null ? limits.takeProfit : getMove(price, profit, side);
      const stopMove = stop === null ? null : getMove(price, stop, side);
      const widest = widestLossOf(leverage);
      // Too far, it would cost more than is allowed. Once passed, it has ended the position.
      const isStopKept = stopMove !== null && stopMove < 0 && stopMove >= widest;
      const ownStopLoss = stop === null ? limits.stopLoss : widest;
      const next = {
        ...limits,
        takeProfit,
        takeProfitPrice: profit ?? toPrice(takeProfit),
        stopLoss: isStopKept ? stopMove : ownStopLoss,
        stopLossPrice: isStopKept ? stop : toPrice(ownStopLoss),
      };
      return shallowEqual(limits, next) ? limits : next;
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

/** A contract has one position, so that an order in the other direction is refused. */
export const hasOppositePosition$ = flow$(() => {
  const symbol = store.activeInstrument.get()?.symbol.toUpperCase() ?? '';
  const held = futuresPositions.positions$.get()[symbol];
  return held !== undefined && held.type !== store.activeForm.side.get();
});

const canSubmitOrder$ = flow$(() => {
  const { activeForm, activeInstrument, limits, loading } = store.get();
  return (
    activeInstrument !== null &&
    activeForm.paymentMethod !== null &&
    limits.stopLossPrice !== null &&
    Number(quoteAmount$.get()) >= MINIMUM_ORDER_AMOUNT &&
    !isTradingDisabled$.get() &&
    !hasOppositePosition$.get() &&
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
