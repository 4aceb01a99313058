/*
 * Checks which releases complete a swipe, and how often the hook then calls its handler. The hook
 * is set off through its accessibility action instead of a drag, under fake timers. Its owner
 * answers through isTaken or through the handler's promise.
 */
import { act, renderHook } from '@testing-library/react';
import { completesSwipe } from './swipeRule';
import { type ConfirmingSwipeOptions, useConfirmingSwipe } from './useConfirmingSwipe';

// Hands the activate callback back under a prop that the tests can call directly, whichever
// platform's props would apply.
jest.mock('./activationProps', () => ({
  activationProps: (activate: () => void) => ({ onMagicTap: activate }),
}));

/**
 * On the 200-point track used below, any release confirms from 160, and one at 900 points a second
 * or faster from 100.
 */
const rule = { threshold: 0.8, fling: { velocity: 900, share: 0.5 } };

it.each([
  ['exactly at the threshold', 160, 200, 0, true],
  ['slowly, just short of it', 159, 200, 899, false],
  ['fast, from halfway', 100, 200, 900, true],
  ['fast, but too early', 99, 200, 5000, false],
  ['fast, on a track that is not measured', 0, 0, 5000, false],
])('judges a release %s', (_, offset, maxOffset, velocity, isComplete) => {
  expect(completesSwipe({ offset, maxOffset, velocity }, rule)).toBe(isComplete);
});

describe('a confirming swipe', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const spring = {};
  const wait = () => act(() => jest.advanceTimersByTimeAsync(5000));

  function renderSwipe(onComplete: () => unknown) {
    const options = { thumbWidth: 56, rule, spring, isTaken: false, disabled: false, onComplete };
    const { result, rerender } = renderHook((changes?: Partial<ConfirmingSwipeOptions>) =>
      useConfirmingSwipe({ ...options, ...changes }),
    );
    // Both calls come before React renders again, so the second is held back only if the latch
    // takes effect without a render.
    const confirmTwice = () =>
      act(() => {
        result.current.controlProps.onMagicTap?.();
        result.current.controlProps.onMagicTap?.();
      });
    return { confirmTwice, rerender };
  }

  it('confirms once, and again only after its owner has let go', async () => {
    const onComplete = jest.fn();
    const { confirmTwice, rerender } = renderSwipe(onComplete);
    confirmTwice();
    // The owner takes the swipe up, which must keep it latched however long the wait.
    rerender({ isTaken: true });
    await wait();
    confirmTwice();
    expect(onComplete).toHaveBeenCalledTimes(1);

    rerender({ isTaken: false });
    confirmTwice();
    expect(onComplete).toHaveBeenCalledTimes(2);
  });

  it('stays latched while the handler is pending, and comes back if nobody takes it up', async () => {
    let answer = () => {};
    const onComplete = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
    const { confirmTwice } = renderSwipe(onComplete);
    confirmTwice();
    await wait();
    confirmTwice();
    expect(onComplete).toHaveBeenCalledTimes(1);

    // The handler settles while isTaken is still false, so the swipe must become usable again.
    answer();
    await wait();
    confirmTwice();
    expect(onComplete).toHaveBeenCalledTimes(2);
  });
});
