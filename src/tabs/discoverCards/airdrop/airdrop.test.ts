/*
 * Covers the airdrop rules from the bottom up: folding transactions into volume and holdings,
 * membership at the deadline, the start of trading, and the status drawn from them all. The folds
 * and the status are called as plain functions, while the hooks run through `renderHook`. The
 * cases cluster around the boundaries, since an inclusive or exclusive comparison there decides
 * whether a customer qualifies.
 */
import type { AirdropTask } from '@frontend/explore-content';
import { act, renderHook } from '@testing-library/react';
import {
  hasSubscribedBeforeDeadline,
  useAirdropTradeStartDate,
  useDeadlineCheck,
} from '../../content/deadlines';
import {
  type AirdropTransaction,
  foldTransactionsToHoldValueByDatetime,
  foldTransactionsToTradeVolume,
  isTradeVolumeKnown,
} from './folds';
import { getAirdropStatus, getTaskProgress } from './progress';
import { wasMemberAt } from './useAirdropTaskData';

/**
 * START and END bound the trade window; APRIL lies one day past END.
 */
const [START, END, APRIL] = [
  '2026-03-01T00:00:00Z',
  '2026-03-31T00:00:00Z',
  '2026-04-01T00:00:00Z',
];
/**
 * Spent amounts are passed in as negative, which is why the volume has to take absolute values and
 * the holdings must not.
 */
const leg = (amount: string, quoted = '0', asset = 'SOL') => ({
  total: { asset, amount },
  quoted_total: { amount: quoted },
});

// Only the first two count: 50 received at START plus 30 from the sale at END makes 80. The USD
// leg of the first order is passed over, so the order isn't counted twice. The others fall out by
// date, by asset or by type.
test('the volume counts buys and sales of the asset, at both ends of the window', () => {
  const transactions: AirdropTransaction[] = [
    { type: 'simple_order', time: START, receive: leg('1', '50'), spend: leg('-51', '-51', 'USD') },
    { type: 'conversion', time: END, spend: leg('-1', '-30') },
    { type: 'simple_order', time: APRIL, receive: leg('1', '7') },
    { type: 'simple_order', time: END, receive: leg('1', '7', 'BTC') },
    { type: 'custom_simple_order_failed', time: END, receive: leg('1', '7') },
    { type: 'deposit', time: END, receive: leg('1', '7') },
  ];
  const window = { transactions, asset: 'SOL', startDatetime: START, endDatetime: END };
  expect(foldTransactionsToTradeVolume(window)).toBe(80);
  expect(isTradeVolumeKnown(window)).toBe(true);
  // A trade without a quoted worth adds 0, so the volume stays at 80 but is no longer known to be
  // complete.
  transactions.push({ type: 'conversion', time: END, spend: { ...leg('-1'), quoted_total: null } });
  expect(foldTransactionsToTradeVolume(window)).toBe(80);
  expect(isTradeVolumeKnown(window)).toBe(false);
});

// 0.3 less 0.1 gives exactly 0.2 only in decimal arithmetic; plain numbers give
// 0.19999999999999998. The deposit at APRIL is left out because the comparison is strict, and the
// one without a time because it compares as false.
test('holdings add up exactly, without what failed or came at the moment itself', () => {
  const transactions = [
    { type: 'deposit', time: START, receive: leg('0.3') },
    { type: 'simple_order', time: END, spend: leg('-0.1') },
    { type: 'custom_simple_order_failed', time: END, spend: leg('-1') },
    { type: 'deposit', time: APRIL, receive: leg('5') },
    { type: 'deposit', receive: leg('5') },
  ];
  expect(foldTransactionsToHoldValueByDatetime(transactions, 'SOL', APRIL)).toBe(0.2);
  expect(foldTransactionsToHoldValueByDatetime(undefined, 'SOL', APRIL)).toBe(0);
});

test('a membership counts only when it began before the deadline', () => {
  const deadline = new Date(END);
  const seconds = deadline.getTime() / 1000;
  // Start dates are in seconds and may be text or a number. Starting exactly at the deadline is
  // too late, and a missing or unreadable date counts as no membership.
  const starts = [`${seconds - 1}`, seconds, undefined, 'soon'];
  expect(starts.map((start) => hasSubscribedBeforeDeadline(start, deadline))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test.each([
  [true, undefined, true],
  [false, 1, true],
  [false, -1, false],
  [false, undefined, false],
])(
  'a member now (%s), whose membership ended %s s after the deadline: %s',
  (isMember, after, expected) => {
    const seconds = Date.parse(END) / 1000;
    // Keeps an undefined end undefined, instead of turning it into NaN by the addition.
    const end_date = after && seconds + after;
    const membership = { start_date: seconds - 100, end_date };
    expect(wasMemberAt(new Date(END), isMember, membership)).toBe(expected);
  },
);

const tasks: AirdropTask[] = [
  { task_type: 'subscription_required' },
  { task_type: 'trade', trade_task_type: 'max', trade_amount: 100 },
  { task_type: 'trade', trade_task_type: 'min', trade_amount: 10, trade_start_date: START },
];

// In the full list the first trade task is the `max` one, which has no start date, so the date of
// the `min` task behind it isn't used.
test('only the first trade task says when trading starts', () => {
  const startOf = (some: AirdropTask[]) =>
    renderHook(() => useAirdropTradeStartDate({ tasks: some })).result.current;
  expect([startOf(tasks), startOf(tasks.slice(2))]).toEqual([undefined, new Date(START)]);
});

// A volume of 100 completes both trade tasks but not the membership, hence partial. With
// membership, 9 misses the required 10 and fails, while 10 qualifies although the optional 100
// isn't reached, and the passed deadline doesn't take that away.
test.each([
  [0, false, false, 'WINDOW_OPEN'],
  [0, false, true, 'FAILED'],
  [100, false, false, 'PARTIALLY_COMPLETED'],
  [9, true, true, 'FAILED'],
  [10, true, true, 'QUALIFIED'],
])(
  'volume %d, member %s, deadline passed %s: %s',
  (tradeVolume, hasSubscribed, isPastDeadline, status) => {
    const facts = {
      ...getTaskProgress(tasks, { tradeVolume, hasSubscribed, holdValue: 0 }),
      isPastDeadline,
    };
    expect(getAirdropStatus({ ...facts, hasStarted: true })).toBe(status);
    // The same facts give NOT_STARTED whatever they are, because the start is checked first.
    expect(getAirdropStatus({ ...facts, hasStarted: false })).toBe('NOT_STARTED');
  },
);

test('a deadline is noticed as it passes, and a later one is ahead again', () => {
  // The clock stands one second before END, so advancing it by 1100 ms crosses the deadline.
  jest.useFakeTimers({ now: Date.parse(END) - 1000 });
  const { result, rerender, unmount } = renderHook(useDeadlineCheck, { initialProps: END });
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(1100));
  expect(result.current).toBe(true);
  rerender(APRIL);
  expect(result.current).toBe(false);
  unmount();
  // No timer may outlive the hook, even one set for the later deadline.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
