/*
 * Runs the order store through its actions and checks what follows from them: whether the order
 * can be sent, its limits with their prices, and its margin in dollars. The store is one for the
 * whole module, so each test starts from a reset and a chosen contract. Trigger prices change only
 * in `followPrice`, which is why tests call it after changing a side or a target and before
 * reading a price.
 */
import { restApiTickerManager } from '@frontend/monorepo-websocket-legacy';
import { act, renderHook } from '@testing-library/react';
import { usePriceFollowing } from './entry/usePriceFollowing';
import { futuresOrders, orderBounds$, triggers$ } from './futuresOrders';

const BTC = { symbol: 'PF_XBTUSD', base: 'BTC', type: 'flexible_futures', tickSize: 0.5 };
const USD = { asset: { asset: 'USD', asset_class: 'currency' }, inputAsset: 'USD' };
const EUR = { asset: { asset: 'EUR', asset_class: 'currency' }, inputAsset: 'EUR' };
const { actions, store, canSubmitOrder$ } = futuresOrders;
const quote = (amount: string) => ({ receive: { amount, asset: 'USD' } }) as never;

// The reset has to come first: `selectInstrument` does nothing while an order is being submitted,
// a state that the first test leaves behind, and it would carry over the last payment method.
beforeEach(() => {
  actions.reset();
  actions.selectInstrument(BTC, 10);
});

/**
 * Makes an order that can be sent. The bounds name the very object that was selected, and
 * `followPrice` supplies the stop price without which nothing can be submitted.
 */
function draft() {
  actions.selectPaymentMethod(USD);
  orderBounds$.set({ method: USD, min: 5, max: 100 });
  actions.followPrice(60_000);
  actions.enterAmount('50.');
}

test('an order can be sent once it is whole, within its bounds, and only once', () => {
  expect(canSubmitOrder$.get()).toBe(false);
  draft();
  expect(canSubmitOrder$.get()).toBe(true);
  // An empty amount is stored as '0', so it falls below the minimum instead of failing as a
  // number.
  for (const amount of ['4.99', '100.01', '']) {
    actions.enterAmount(amount);
    expect(canSubmitOrder$.get()).toBe(false);
  }
  actions.enterAmount('100');
  // A copy with the same input currency keeps the amount of 100, but the bounds are compared by
  // identity and still belong to the old object.
  actions.selectPaymentMethod({ ...USD });
  expect(canSubmitOrder$.get()).toBe(false);
  orderBounds$.set({ method: store.activeForm.paymentMethod.get(), min: 5, max: 100 });
  expect(canSubmitOrder$.get()).toBe(true);
  store.loading.submittingOrder.set(true);
  expect(canSubmitOrder$.get()).toBe(false);
  actions.selectInstrument({ ...BTC, symbol: 'PF_ETHUSD' }, 5);
  expect(store.activeInstrument.get()?.symbol).toBe('PF_XBTUSD');
});

test('the limits follow the price, the side and the leverage', () => {
  draft();
  actions.selectLimits({ stopLoss: -4.5, takeProfit: 10 });
  actions.followPrice(60_000);
  expect(store.limits.get()).toMatchObject({ stopLossPrice: 57_300, takeProfitPrice: 66_000 });
  // The margin of 50 at 10× is a position of 500 dollars: 4.5 per cent of it is 22.5, and 10 per
  // cent is 50.
  expect(triggers$.amounts.get()).toEqual({ stopLoss: -22.5, takeProfit: 50 });
  actions.selectSide('sell');
  // An infinite take-profit means none: it gets no price and brings 0.
  actions.selectLimits({ stopLoss: -4.5, takeProfit: Number.POSITIVE_INFINITY });
  actions.followPrice(60_000);
  expect(store.limits.get()).toMatchObject({ stopLossPrice: 62_700, takeProfitPrice: null });
  expect(triggers$.amounts.get().takeProfit).toBe(0);
  actions.selectLeverage(20);
  // At 20× the widest loss allowed is 2.3 per cent. The wish for 4.5 is remembered, so it returns
  // at 2×; choosing -1 by hand then replaces that wish.
  expect(store.limits.stopLoss.get()).toBe(-2.3);
  actions.selectLeverage(2);
  expect(store.limits.stopLoss.get()).toBe(-4.5);
  actions.selectLimits({ stopLoss: -1, takeProfit: 10 });
  actions.selectLeverage(10);
  expect(store.limits.stopLoss.get()).toBe(-1);
});

test('adding to a position keeps its stop-loss, unless that would cost more than is allowed', () => {
  const stopAt = (price: number) => {
    actions.followPrice(price);
    const { stopLoss, stopLossPrice } = store.limits.get();
    return [stopLoss, stopLossPrice];
  };
  actions.selectInstrument(BTC, 10);
  actions.keepStopLoss(59_400);
  expect(stopAt(60_000)).toEqual([-1, 59_400]);
  // From 66,000 the kept price is 10 per cent away, more than the 4.5 allowed at 10×, so the
  // widest stop applies: 66,000 × 0.955 = 63,030. The target itself stays stored and holds again
  // at 61,875, where it is 4 per cent away.
  expect(stopAt(66_000)).toEqual([-4.5, 63_030]);
  expect(stopAt(61_875)).toEqual([-4, 59_400]);
  actions.selectSide('sell');
  // Changing the side drops the kept price, since it would lie on the wrong side, and the stop
  // starts again from the widest loss.
  expect(stopAt(60_000)).toEqual([-4.5, 62_700]);
  actions.keepStopLoss(60_600);
  expect(stopAt(60_000)).toEqual([-1, 60_600]);
});

test('a prediction takes its profit at its price, until the customer sets another limit', () => {
  draft();
  actions.selectSide('sell');
  // The side must be chosen before this, because it decides whether the target is stored as the
  // high or the low one. For a sale 57,000 is the low one, 5 per cent under 60,000.
  actions.predict(57_000);
  actions.followPrice(60_000);
  expect(store.limits.get()).toMatchObject({ takeProfit: 5, takeProfitPrice: 57_000 });
  actions.followPrice(58_000);
  expect(store.limits.takeProfitPrice.get()).toBe(57_000);
  actions.selectLimits({ stopLoss: -1, takeProfit: 10 });
  actions.followPrice(60_000);
  expect(store.limits.takeProfitPrice.get()).toBe(54_000);
  actions.aimAt(57_000);
  actions.selectSide('buy');
  actions.followPrice(60_000);
  // Bought instead, a price below the market would bring a loss, so the take-profit is removed
  // along with its target.
  expect(store.limits.takeProfitPrice.get()).toBeNull();
});

test('a contract that is chosen again has a stop price at once', () => {
  restApiTickerManager.update([{ symbol: BTC.symbol, price: 60_000 }]);
  renderHook(usePriceFollowing);
  // The market price is the same as before, so only the new form object makes the effect run again
  // and fill in the price that the selection cleared.
  act(() => actions.selectInstrument(BTC, 10));
  expect(store.limits.stopLossPrice.get()).toBe(57_300);
});

test('an amount that is typed before it is known what pays stays, in dollars', () => {
  actions.enterAmount('50');
  actions.selectPaymentMethod(USD);
  expect(store.activeForm.initialMargin.get()).toBe('50');
});

test('another currency empties the amount, and its margin waits for a price', () => {
  draft();
  actions.selectPaymentMethod(EUR);
  expect(store.activeForm.initialMargin.get()).toBe('0');
  actions.enterAmount('50');
  expect(triggers$.quoteAmount.get()).toBe('');
  store.conversionQuote.set(quote('54.1'));
  expect(triggers$.quoteAmount.get()).toBe('54.1');
  // The asset changes but the amount is still typed in EUR, so the 50 stays. The quote was for the
  // former method and is dropped.
  actions.selectPaymentMethod({ ...EUR, asset: { ...EUR.asset, asset: 'BTC' } });
  expect(store.activeForm.initialMargin.get()).toBe('50');
  expect(store.conversionQuote.get()).toBeNull();
});
