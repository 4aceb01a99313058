/*
 * Checks the rules of the review step that can be tested without rendering: amounts at a target
 * price, regulatory fees, start dates of recurring orders, the middle price, card errors and the
 * way back to the define step. Most tests call a pure function with a table of cases. One compares
 * its result with the sandbox's own pricing, and those on start dates set the time zone, since the
 * local day matters there.
 */
import { type PtlQuote, parseExecuteQuoteError, type WorldPayError } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { World } from '../../../../sandbox/core/world';
import { movePrice, requireAsset } from '../../../../sandbox/features/market/prices';
import { toPtlQuote } from '../../../../sandbox/features/trade/orders';
import { priceTrade } from '../../../../sandbox/features/trade/pricing';
import { inTimeZone } from '../../../../testing/inTimeZone';
import { navigateBackToDefine } from '../panels/TradeErrorPanel/useNavigateBackToDefine';
import { type PageEnd, toCardAlert, toCardStepError } from './cardCheck/use3DSErrorHandler';
import { atTargetPrice, toChosenTrigger, toOrder, toSavedTrigger } from './orderPlan';
import type { EditingScheduledOrderSession } from './params';
import { computeEquityFees } from './rows/fees';
import { medianPrice } from './rows/prices';

const USD = { asset: 'USD', asset_class: 'currency' };
const BTC = { asset: 'BTC', asset_class: 'currency' };

// The quote below is at a price of 100 with a fee of 1%. With dollars typed in, 101 is still
// spent, and the 100 left after the fee buys 2 BTC at 50. With 1 BTC typed in, the cost falls to
// 50 and the fee to 0.5. A target of 0.02 BTC per dollar is the same price as 50 dollars per BTC.
test.each([
  [USD, 'USD', '50', { spend: '101', receive: '2', fee: '1' }],
  [BTC, 'USD', '50', { spend: '50.5', receive: '1', fee: '0.5' }],
  [USD, 'BTC', '0.02', { spend: '101', receive: '2', fee: '1' }],
])(
  'what was typed in %j stays at a target in %s',
  (inputAsset, quote_asset, target_price, told) => {
    const quote: PtlQuote = {
      quote_id: '',
      spread_percent: '0',
      unit_price: { amount: '100', asset: 'USD' },
      spend: { amount: '101', asset: 'USD' },
      receive: { amount: '1', asset: 'BTC' },
      fee: { amount: '1', asset: 'USD' },
    };
    const order = toOrder({
      tradeType: 'buy',
      spendAsset: USD,
      receiveAsset: BTC,
      inputAsset,
      amount: '1',
    });
    const trigger = { type: 'price', condition: 'lte', quote_asset, target_price } as const;
    const { spend, receive, fee } = atTargetPrice(quote, order, trigger);
    expect({ spend: spend.amount, receive: receive.amount, fee: fee?.amount }).toEqual(told);
  },
);

// Each side of a buy and of a sale is fixed in turn, since the fee and the other side are worked
// out differently for each.
test.each([
  ['buy', 'spend', '100'],
  ['buy', 'receive', '0.01'],
  ['sell', 'spend', '0.01'],
  ['sell', 'receive', '100'],
] as const)(
  'to %s at a target, with what is to %s given, comes to what is booked then',
  (...order) => {
    const [tradeType, amountSide, amount] = order;
    const [dollar, bitcoin] = [requireAsset('USD'), requireAsset('BTC')];
    const [spend, receive] = tradeType === 'buy' ? [dollar, bitcoin] : [bitcoin, dollar];
    const world = new World();
    // A function, because the same trade is priced twice: before the price moves and after it.
    const quote = () =>
      toPtlQuote(
        '',
        priceTrade(world, { tradeType, spend, receive, amountSide, amount: new Decimal(amount) }),
      );
    // This has to be taken before `movePrice`, or the quote would already hold the target price
    // and the test would prove nothing.
    const today = quote();
    const target_price = '50000';
    movePrice(world, bitcoin, new Decimal(target_price));
    const trigger = { type: 'price', condition: 'lte', quote_asset: 'USD', target_price } as const;
    const told = atTargetPrice(today, { amount_asset: amountSide }, trigger);
    const booked = quote();
    // The shares are compared, not the amounts, so that dollars and bitcoins get the same
    // tolerance, about half a percent. A part missing from what was told counts as 0 and fails.
    for (const part of ['spend', 'receive', 'fee'] as const) {
      const share = Decimal.div(told[part]?.amount ?? 0, booked[part]?.amount ?? 1);
      expect(share.toNumber()).toBeCloseTo(1, 2);
    }
  },
);

// For 10 shares the TAF is 10 × 0.01 = 0.1, and the SEC fee of 200 × 0.001 = 0.2 is raised to its
// minimum of 0.5. For 900 shares the TAF would be 9 and is capped at 5.
test.each([
  ['buy', '10', {}],
  ['sell', '10', { TAF: 0.1, SEC: 0.5 }],
  ['sell', '900', { TAF: 5, SEC: 0.5 }],
])('the regulators’ fees to %s %s shares', (tradeType, spendAmount, expected) => {
  // `other` is there to show that a fee outside the known names is left out.
  const fees = {
    taf: { ...USD, fee_type: 'per_base', fee: '0.01', max: '5' },
    sec: { ...USD, fee_type: 'per_quote', fee: '0.001', min: '0.5' },
    other: { ...USD, fee_type: 'per_base', fee: '1' },
  };
  const entries = computeEquityFees(fees, { tradeType, spendAmount, receiveAmount: '200' });
  expect(Object.fromEntries(entries.map(([name, { fee }]) => [name, fee]))).toEqual(expected);
});

// February has no 31st, so the next run falls on the 28th. If that date were saved unchanged, the
// order would run on the 28th from then on.
test('an order of the 31st that is edited in February goes back to the 31st', () => {
  const seconds = (date: string) => Date.parse(date) / 1000;
  const monthly = (date: string) =>
    ({ type: 'time', interval: 'month', start_time: seconds(date) }) as const;
  const edited = { trigger: monthly('2027-01-31'), nextOccurrence: seconds('2027-02-28') };
  const weekly = { ...monthly('2027-02-28'), interval: 'week' } as const;
  // The same date and interval as the next run mean that the timing wasn't touched, so the first
  // trigger is given back. Another date or another interval is a choice and is kept.
  expect(toSavedTrigger(monthly('2027-02-28'), edited)).toBe(edited.trigger);
  for (const chosen of [monthly('2027-02-27'), weekly])
    expect(toSavedTrigger(chosen, edited)).toBe(chosen);
  // Here the next run is on the 31st already, so the chosen trigger can be saved as it is.
  const march = monthly('2027-03-31');
  expect(toSavedTrigger(march, { ...edited, nextOccurrence: march.start_time })).toBe(march);
});

// The time moves only if UTC is in another month than the customer, and then just over the border.
// 21:00Z on 28 February is 1 March in Sydney and becomes midnight UTC of that day. In mid-March,
// 21:00Z on the 14th stays, although Sydney has the 15th.
test.each([
  ['Australia/Sydney', '2027-02-28T21:00Z', '2027-03-01T00:00Z'],
  ['Pacific/Kiritimati', '2027-02-28T11:00Z', '2027-03-01T00:00Z'],
  ['America/Los_Angeles', '2027-05-01T03:00Z', '2027-04-30T23:59:59Z'],
  ['Australia/Sydney', '2027-03-14T21:00Z', '2027-03-14T21:00Z'],
  ['UTC', '2027-03-01T00:00Z', '2027-03-01T00:00Z'],
])('a monthly order that starts in %s at %s keeps to that day', (zone, chosen, start) => {
  const trigger = inTimeZone(zone, () =>
    toChosenTrigger({ recurringInterval: 'month', recurringOrderStartDate: chosen }, 0),
  );
  expect(trigger).toMatchObject({ start_time: Date.parse(start) / 1000 });
});

// The chosen date equals the next run in both cases. If the order was monthly already, that moment
// is kept. If it was weekly, the monthly rhythm is new, and the start moves into March in UTC.
test.each([
  ['week', '2027-03-01T00:00Z'],
  ['month', '2027-02-28T21:00Z'],
] as const)(
  'an order that ran each %s and next on the 1st runs monthly from %s',
  (interval, start) => {
    // In seconds, as triggers have it, so it is multiplied by 1000 again for the ISO date below.
    const nextOccurrence = Date.parse('2027-02-28T21:00Z') / 1000;
    const action = { trigger: { type: 'time', interval, start_time: 0 }, nextOccurrence };
    const timing = {
      recurringInterval: 'month' as const,
      recurringOrderStartDate: new Date(nextOccurrence * 1000).toISOString(),
      editingScheduledOrderSession: { action } as EditingScheduledOrderSession,
    };
    const trigger = inTimeZone('Australia/Sydney', () => toChosenTrigger(timing, 0));
    expect(trigger).toMatchObject({ start_time: Date.parse(start) / 1000 });
  },
);

// Sorted as text, "99.1" would come last and the middle one would be 101.3. Sorted as numbers it
// is 101.239, rounded to 101.24.
test('a stock’s price is the middle one of three, by number and not by text', () => {
  expect(medianPrice({ ask: '101.239', bid: '99.1', last: '101.3' })).toBe(101.24);
  // With no offers, or offers of 0, the last price fills the gaps and is the middle one each time.
  for (const offers of [{}, { ask: '0', bid: 0 }, { ask: 0, bid: 99.1 }])
    expect(medianPrice({ ...offers, last: '101.3' })).toBe(101.3);
});

// A cancelled authentication counts as the customer's own only if the page was left. If it was
// unreachable, or its end is unknown, the alert is the general one. The issuer's reasons pass
// through unchanged.
test.each<[string, PageEnd | undefined, string]>([
  ['Authentication cancelled', 'left', 'ISSUER_CANCELED_3DS'],
  ['Authentication cancelled', 'unreachable', 'ERROR'],
  ['Authentication cancelled', undefined, 'ERROR'],
  ['Authentication failed', undefined, 'ERROR'],
  ['Issuer insufficient funds', undefined, 'ISSUER_INSUFFICIENT_FUNDS'],
  ['Issuer limit exceeded', undefined, 'ISSUER_LIMIT_EXCEEDED'],
])('"%s" after a page that was %s', (field, pageEnd, alert) => {
  const error = parseExecuteQuoteError({ type: 'Card payment failed', field }) as WorldPayError;
  expect(toCardAlert(toCardStepError(error, pageEnd))).toBe(alert);
});

// The lower route has no params, so the result shows that the one nearest to the review is chosen,
// by its name and with its own trade type. Only a buy opens the payment panel.
test.each([
  [['Define', 'buy'], { tradeType: 'buy', openOnMountPanelType: 'paymentMethodPanel' }],
  [['Define', 'sell'], { tradeType: 'sell' }],
  [['BundleDefine', 'buy'], { tradeType: 'buy', openOnMountPanelType: 'paymentMethodPanel' }],
])('the way back to the payment methods of the upper %j', ([name = '', tradeType], params) => {
  const routes = [{ name: 'Define' }, { name, params: { tradeType } }, { name: 'Review' }];
  const dispatch = jest.fn();
  navigateBackToDefine(
    { getState: () => ({ routes }), dispatch },
    { navigateToPaymentMethodsPanel: true },
  );
  // `toEqual` ignores properties that are undefined, so a sale passes whether the panel's key is
  // absent or undefined.
  expect(dispatch.mock.lastCall[0].payload).toEqual({ name, params });
});
