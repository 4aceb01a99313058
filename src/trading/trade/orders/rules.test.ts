/** @jest-environment node */
import { firstRunAfter, firstRunOf } from '../../../../sandbox/features/trade/scheduled/actions';
import {
  getNotificationDataCustom,
  getNotificationDataRecurring,
} from './details/notificationData';
import { t } from './details/texts';
import { formatScheduledPrice } from './formatScheduledPrice';
import { findJustPlaced } from './list/newestOrder';
import { getScheduledOrderError, isMissingPaymentMethod } from './orderHealth';
import { groupOrders, idOf, type OrderItem } from './orderItems';
import {
  getNextExecutingScheduledAction,
  getNextOccurrenceDate,
  getRunAfterNext,
} from './schedule';
import { getTokenizedOrderTiming } from './scheduledOrderType';

const USD = { asset: 'USD', asset_class: 'currency' };
/**
 * The cast lets a test give just the fields that matter to it; the defaults make an active buy
 * created at 0.
 */
const action = (id: string, fields: object = {}) =>
  ({ id, type: 'buy', status: 'active', trigger: {}, createdAt: 0, ...fields }) as OrderItem;
/**
 * A stock order carries `transaction_id` and `details.type` where an action has `id` and `type`,
 * so the grouping has to read both shapes.
 */
const queued = (id: string, fields: object = {}) =>
  ({ transaction_id: id, details: { type: 'buy' }, ...fields }) as OrderItem;

// Each row changes a market that is open, not halted and able to queue. A halt alone queues
// nothing unless its flag is on; with the market closed the order waits anyway, and the halt is
// still named as the reason.
test.each([
  [{}, 'recurring', undefined],
  [{ isMarketOpen: false }, 'queued', 'closed'],
  [{ isMarketOpen: false, isMarketHoliday: true }, 'queued', 'holiday'],
  [{ isHalted: true }, 'recurring', undefined],
  [{ isHalted: true, isQueueingWhenMarketIsHaltedEnabled: true }, 'queued', 'halted'],
  [{ isHalted: true, isMarketOpen: false }, 'queued', 'halted'],
  [{ isMarketOpen: false, canQueueOrders: false }, 'recurring', undefined],
])('a recurring tokenized order with %j is %s', (change, scheduledOrderType, queuedOrderReason) => {
  const market = {
    canQueueOrders: true,
    isQueueingWhenMarketIsHaltedEnabled: false,
    isMarketOpen: true,
    isMarketHoliday: false,
    isHalted: false,
    ...change,
  };
  // `toEqual` ignores keys that are undefined, so a result without `queuedOrderReason` matches
  // too.
  expect(getTokenizedOrderTiming('recurring', market)).toEqual({
    scheduledOrderType,
    queuedOrderReason,
  });
});

test('orders stand by kind, the paused last, and by date also across a stock order', () => {
  const orders = [
    action('convert', { type: 'convert' }),
    action('paused', { status: 'paused' }),
    action('late', { nextOccurrence: 9 }),
    queued('stock'),
    action('soon', { nextOccurrence: 1 }),
    action('deposit', { type: 'deposit' }),
    queued('sale', { details: { type: 'sell' } }),
  ];
  const read = (sortBy: 'default' | 'nextOccurrence') =>
    groupOrders(orders, sortBy).map(({ items }) => items.map(idOf).join(' '));
  // Within a kind the given order stays, apart from the paused one, which moves last. The deposit
  // belongs to no group and drops out.
  expect(read('default')).toEqual(['late stock soon paused', 'sale', 'convert']);
  // The dated orders trade places, 1 before 9, while the undated stock order keeps the middle.
  expect(read('nextOccurrence')).toEqual(['soon stock late paused', 'sale', 'convert']);
});

// The clock reads 100,000 ms, which is 100 s. An action created at 50 is found even beside a stock
// order opened at 99. One created at 40 is too old, so the stock order is taken, or nothing if
// that has no `open_time`.
test.each([
  [[action('old', { createdAt: 50 }), action('new', { createdAt: 90 })], 'new'],
  [[action('action', { createdAt: 50 }), queued('stock', { open_time: 99 })], 'action'],
  [[action('action', { createdAt: 40 }), queued('stock', { open_time: 99 })], 'stock'],
  [[action('action', { createdAt: 40 }), queued('stock')], undefined],
])('the order just placed (%#)', (orders, id) => {
  const found = findJustPlaced(orders, 100_000);
  expect(found && idOf(found)).toBe(id);
});

test('the next date keeps to short months, and never lies in the past', () => {
  // The frozen clock also serves `new Date()` in the expectations; with a running one the two
  // sides could differ by milliseconds.
  jest.useFakeTimers({ now: new Date(2030, 0, 10) });
  // January 31 plus a month would be February 31, so it becomes the 28th, with the hour 9 kept.
  expect(getNextOccurrenceDate(new Date(2030, 0, 31, 9), 'month', Date.now())).toEqual(
    new Date(2030, 1, 28, 9),
  );
  // A week after December 1 is December 8, which is past on January 10, so now is given instead.
  expect(getNextOccurrenceDate(new Date(2029, 11, 1), 'week', Date.now())).toEqual(new Date());
  // An interval without a step gives now, even from a date a year ahead; the cast gets it past the
  // types.
  expect(getNextOccurrenceDate(new Date(2031, 0, 1), 'quarter' as never, Date.now())).toEqual(
    new Date(),
  );
  jest.useRealTimers();
});

test.each(['day', 'week', 'two_weeks', 'month'] as const)(
  'the run after the next of an order for each %s is the one that the backend makes',
  (interval) => {
    // A 31st, a year's last day and a leap day. Fifteen runs from each take the monthly orders
    // through a later February, where the day is cut and has to come back in March.
    for (const start of ['2027-01-31T23:30:00Z', '2026-12-31T04:30:00Z', '2028-02-29T12:00:00Z']) {
      const trigger = { type: 'time', interval, start_time: Date.parse(start) / 1000 } as const;
      // Kept in milliseconds for `firstRunAfter`; `getRunAfterNext` takes seconds, hence the
      // division below.
      let next = trigger.start_time * 1000;
      for (let count = 0; count < 15; count += 1) {
        const following = firstRunAfter(trigger, next) ?? 0;
        expect(getRunAfterNext(trigger, next / 1000)?.getTime()).toBe(following);
        next = following;
      }
    }
  },
);

// Each row gives the start, the last run if any, and the expected first run. A run with an `entry`
// on the start's own day, December 30, moves the order a week on to January 6. A run without an
// `entry`, or one made on December 26, leaves the start alone.
test.each([
  ['new, begins now', '12-30T10:00', undefined, '12-30T10:00'],
  ['new, begins tomorrow', '12-31T10:00', undefined, '12-31T10:00'],
  ['resumed from today on', '12-30T10:00', { time: '12-11T10:00' }, '12-30T10:00'],
  ['resumed after today’s payment failed', '12-30T10:00', { time: '12-30T09:00' }, '12-30T10:00'],
  [
    'changed with today’s buy made',
    '12-30T10:00',
    { time: '12-30T09:00', entry: {} },
    '01-06T10:00',
  ],
  ['changed while it ran', '12-30T10:00', { time: '12-30T10:00', entry: {} }, '01-06T10:00'],
  ['changed in its amount alone', '01-02T08:00', { time: '12-26T08:00', entry: {} }, '01-02T08:00'],
])('a weekly order that is %s runs on the day that it names', (_name, start, run, expected) => {
  // The year follows from the month: what sorts before '06' falls in 2027, the rest in 2026, so
  // '01-06' lies a week after '12-30'.
  const at = (date: string) => Date.parse(`${date < '06' ? 2027 : 2026}-${date}:00Z`);
  const trigger = { type: 'time', interval: 'week', start_time: at(start) / 1000 } as const;
  const runs = run ? [{ ...run, time: at(run.time) } as never] : [];
  // The app tells whole seconds: "now" is over when it arrives.
  const now = at('12-30T10:00') + 700;
  expect(new Date(firstRunOf(trigger, { now, runs }) ?? 0)).toEqual(new Date(at(expected)));
});

test('the next to run is active, and of two the later in the list', () => {
  const at = (nextOccurrence?: number, status: 'active' | 'paused' = 'active') => ({
    nextOccurrence,
    status,
  });
  // The paused 1 would be the soonest but doesn't count, nor do the gap and the entry without a
  // date. The two 5s tie, and the one at index 4 wins over index 0.
  const actions = [at(5), undefined, at(1, 'paused'), at(), at(5), at(7)];
  expect(getNextExecutingScheduledAction(actions)).toBe(actions[4]);
});

// Two decimals suit the large price but would turn the tiny one into zero, so that keeps five
// significant digits. 1e-7 has to come out without its exponent.
test.each([
  ['0.000', '0'],
  ['96123.456789', '96123.46'],
  ['0.0000123456789', '0.000012346'],
  [1e-7, '0.0000001'],
])('the price %s reads %s', (price, text) => {
  expect(formatScheduledPrice(price, { display_decimals: 2 })).toBe(text);
});

// Undefined cards prove nothing, so no method is reported missing; a list without the order's
// `card_id` does, and so does a card order that names no card.
test.each([
  ['sell', { funding_type: 'none' }, [], true],
  ['sell', { funding_type: '' }, [], false],
  ['buy', { funding_type: 'balance' }, [], false],
  ['buy', { funding_type: 'creditCard', card_id: 'a' }, ['a'], false],
  ['buy', { funding_type: 'creditCard', card_id: 'a' }, ['b'], true],
  ['buy', { funding_type: 'creditCard', card_id: 'a' }, undefined, false],
  ['buy', { funding_type: 'creditCard' }, ['a'], true],
] as const)(
  'a %s with %j and the cards %j lacks its method: %s',
  (type, paymentData, cards, is) => {
    expect(isMissingPaymentMethod({ type, paymentData }, cards)).toBe(is);
  },
);

test('an order that will try again is only warned about, and one that has ended not at all', () => {
  // The error and the second argument stay the same in the three calls, so the results differ by
  // status alone.
  const typeOf = (status: 'active' | 'paused' | 'cancelled') =>
    getScheduledOrderError({ status, error: 'balanceMissing' }, false).errorType;
  expect([typeOf('active'), typeOf('paused'), typeOf('cancelled')]).toEqual([
    'warning',
    'error',
    undefined,
  ]);
});

// The last column is where the first button leads; undefined means that pressing reached nothing,
// as with no notice or no button.
test.each([
  ['custom', 'processorError', 'edit'],
  ['custom', 'reauthorizationRequired', 'relink'],
  ['custom', 'accountIssue', 'Recurring buy'],
  ['custom', 'balanceMissing', undefined],
  ['recurring', 'balanceMissing', 'deposit'],
  ['recurring', 'securesLoans', 'deposit'],
  ['recurring', 'bankAccountRemoved', 'add bank'],
  ['recurring', 'accountRestricted', undefined],
  ['recurring', 'assetNotTradable', undefined],
  ['recurring', 'somethingNew', 'Recurring buy'],
])('the notice of a %s order with %s leads to %s', (kind, error, expected) => {
  let reached: string | undefined;
  // Also handed over whole as `onContactSupport`, which is called with a text of its own: that is
  // how 'Recurring buy' gets into the rows above.
  const reach = (place: string) => {
    reached = place;
  };
  const getData = kind === 'custom' ? getNotificationDataCustom : getNotificationDataRecurring;
  getData({
    error,
    t,
    action: { type: 'buy', amount: '5', amountAsset: 'spend', spendAsset: USD },
    assetName: 'Bitcoin',
    daysToNextRun: 3,
    formatAmount: String,
    onAddBank: () => reach('add bank'),
    onRelink: () => reach('relink'),
    onEdit: () => reach('edit'),
    onDeposit: () => reach('deposit'),
    onContactSupport: reach,
  })?.buttonProps[0]?.onPress();
  expect(reached).toBe(expected);
});

// Three days are counted out, one reads as tomorrow, and zero or a negative number as soon, so a
// run that is overdue never shows a count.
test.each([
  [3, 'spend', 'We’ll try again in 3 days. Make sure you have 5 available'],
  [1, 'spend', 'We’ll try again tomorrow.'],
  [0, 'spend', 'We’ll try again soon.'],
  [-20_000, 'spend', 'We’ll try again soon.'],
  // Five bitcoins are to be bought, and dollars were short.
  [3, 'receive', 'your USD balance covers the next order'],
] as const)(
  'a skipped order that runs again in %s days (%s)',
  (daysToNextRun, amountAsset, text) => {
    const notice = getNotificationDataRecurring({
      error: 'balanceMissing',
      t,
      action: { type: 'buy', amount: '5', amountAsset, spendAsset: USD },
      assetName: 'Bitcoin',
      daysToNextRun,
      formatAmount: String,
      onAddBank() {},
      onRelink() {},
      onEdit() {},
    });
    expect(notice.text).toContain(text);
  },
);
