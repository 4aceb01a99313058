/*
 * Checks the parts behind the amount screen without rendering the screen: the pure functions are
 * called directly, and the two hooks that wait on timers run through renderHook. Jest's fake clock
 * drives those hooks, so the millisecond figures in the expectations are exact. Several tests put
 * a row of inputs through one function and compare the whole row at once, which means that a
 * failure shows all the results side by side.
 */
import { act, renderHook } from '@testing-library/react';
import {
  estimateFourHourInterest,
  getStepSize,
  stepAmount,
  toAmount,
  toProgress,
  truncateToTwoDecimals,
} from './amountSteps';
import { getBorrowDisclosureVariant } from './disclosure';
import { moveBy, startMotion } from './sliderMotion';
import { useBorrowValidation } from './useBorrowValidation';
import { listCollateral, putFirst } from './useCollateralAssets';
import { useRepeatingPress } from './useRepeatingPress';

// The debounce and the repeating press both run on timers, which the tests move by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const limits = { maxBorrow: 5000, minBorrow: 100, hasActiveLoans: false };

// A row gives the typed amount, what differs from limits, and the expected problem. Undefined
// stands for a valid amount, while 'none' is an amount that is not valid but draws no message.
test.each([
  ['', {}, 'none'],
  ['0', {}, 'none'],
  ['x', {}, 'none'],
  ['5001', {}, 'above_max'],
  ['50', { maxBorrow: 0 }, 'no_collateral'],
  ['', { maxBorrow: 0, hasActiveLoans: true }, 'repay_required'],
  ['500', { availableMargin: 499, requiredMargin: 500 }, 'insufficient_margin'],
  ['500', { availableMargin: 500, requiredMargin: 500 }, undefined],
  ['500', { requiredMargin: 500 }, undefined],
])('borrowing "%s" with %j is refused as %s', (amount, more, errorState) => {
  const { result } = renderHook(() => useBorrowValidation({ ...limits, ...more, amount }));
  expect(result.current).toEqual({
    isValid: errorState === undefined,
    errorState: errorState ?? 'none',
  });
});

test('too little is said only after a pause in typing', () => {
  const { result, rerender } = renderHook(
    ({ amount }) => useBorrowValidation({ ...limits, amount }).errorState,
    { initialProps: { amount: '' } },
  );
  const type = (amount: string, waitMs: number) => {
    rerender({ amount });
    act(() => jest.advanceTimersByTime(waitMs));
    return result.current;
  };
  // The pause counts from the last change. '50' is 700 ms old at the second reading and 800 ms old
  // at the third, when the message may appear.
  expect([type('5', 700), type('50', 700), type('50', 100)]).toEqual(['none', 'none', 'below_min']);
});

test('a held button repeats, and a short press counts once', () => {
  const action = jest.fn();
  const { result, unmount } = renderHook(() => useRepeatingPress(action));
  const hold = (ms: number) => {
    action.mockClear();
    result.current.onPressIn();
    jest.advanceTimersByTime(ms);
    result.current.onPressOut();
    // Time goes on after the release, so a timer left running would raise the count.
    jest.advanceTimersByTime(1000);
    return action.mock.calls.length;
  };
  // 300 ms ends before the hold of 400 ms, which leaves the immediate run. In 900 ms the repeats
  // at 520, 640, 760 and 880 make it five.
  expect([hold(300), hold(900)]).toEqual([1, 5]);
  result.current.onPressIn();
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('amounts move in round steps between nothing, the smallest and the largest loan', () => {
  // The bounds are exclusive: 99 still moves by 10, and 100 already by 25.
  expect([99, 100, 500, 2500, 10_000].map(getStepSize)).toEqual([10, 25, 100, 500, 1000]);
  const range = { min: 100, max: 4321 };
  // 0.001 of 4321 rounds to 0 and is raised to the smallest loan. Half is 2160.5, which rounds to
  // 2200 in steps of 100.
  expect([0, 0.001, 0.5, 1].map((progress) => toAmount(progress, range))).toEqual([
    0, 100, 2200, 4321,
  ]);
  expect([0, 110, 4300].map((amount) => stepAmount(amount, 1, range))).toEqual([100, 125, 4321]);
  // From 100 the next step down would be 90, below the smallest loan, so it falls to 0.
  expect([4321, 500, 100].map((amount) => stepAmount(amount, -1, range))).toEqual([4000, 475, 0]);
  expect([0, 2160.5, 9000].map((amount) => toProgress(amount, 4321))).toEqual([0, 0.5, 1]);
});

test('figures are cut to cents exactly, and interest falls due every four hours', () => {
  // In binary floating point 1.15 * 100 comes out just under 115, and plain flooring would give
  // 1.14.
  expect([1.239, 1.15].map(truncateToTwoDecimals)).toEqual([1.23, 1.15]);
  // A yearly rate of 1 is 100%: 219 / 2190 is 0.1.
  expect(estimateFourHourInterest(219, 1)).toBe(0.1);
  expect(estimateFourHourInterest(219)).toBeUndefined();
});

test('a drag feels each end once, and an end that it starts from not at all', () => {
  const drag = (from: number, ...translations: number[]) => {
    let motion = startMotion(from);
    return translations.map((translation) => {
      const { next, hasReachedEnd } = moveBy(motion, translation, 200);
      motion = next;
      return `${next.progress}${hasReachedEnd ? '!' : ''}`;
    });
  };
  // On a track of 200, 20 down from the top gives 0.9. Translations count from the start of the
  // drag, so -10 is the top again and is felt.
  expect(drag(1, -50, 20, -10, -60)).toEqual(['1', '0.9', '1!', '1']);
  expect(drag(0.5, -100, -150, 100, 300)).toEqual(['1!', '1', '0!', '0']);
});

test('only what is held and accepted secures a loan, with the asset of the page first', () => {
  const info = (asset: string, collateral_value?: unknown) =>
    ({ asset, collateral_value }) as never;
  const held = (asset: string, total_cash_balance: number, assetClass?: string) => ({
    asset,
    class: assetClass,
    total_cash_balance,
  });
  // ETH and BTC remain, in the order of the holdings. DOGE is worth 0 as collateral, SOL's value
  // is a string, ADA isn't listed, and the first ETH is a share.
  const choices = listCollateral(
    [info('ETH', 0.9), info('BTC', 0.9), info('DOGE', 0), info('SOL', '0.7')],
    [
      held('ETH', 1, 'equity'),
      held('ETH', 1),
      held('DOGE', 5),
      held('SOL', 2),
      held('BTC', 1),
      held('ADA', 1),
    ],
  );
  const namesWith = (first: string) => putFirst(choices, first).map(({ assetName }) => assetName);
  expect(namesWith('BTC')).toEqual(['BTC', 'ETH']);
  expect(namesWith('DOGE')).toEqual(['DOGE', 'ETH', 'BTC']);
});

test.each([
  ['USDG', true, false, 'usdg-returning'],
  ['USDG', false, true, 'usdg-first-time'],
  ['EURC', true, true, 'eurc-returning'],
  ['EURC', false, true, 'eurc-first-checkbox'],
  ['EURC', false, false, 'eurc-first-simple'],
])(
  '%s, borrowed before: %s, with the flag %s',
  (borrowCurrency, hasEverBorrowed, flag, variant) => {
    const borrower = { borrowCurrency, hasEverBorrowed, isEeaCheckboxFlagEnabled: flag };
    expect(getBorrowDisclosureVariant(borrower)).toBe(variant);
  },
);
