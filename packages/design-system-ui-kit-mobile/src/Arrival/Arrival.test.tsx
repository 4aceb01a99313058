/*
 * Tests the two covers that swallow presses just after the layout has moved, and the hook that
 * starts a hold when a row changes. Fake timers step up to and past the length of a hold.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { PressShield, RowShield } from './PressShield';
import { arePressesHeld, holdPresses, PRESS_HOLD_MS } from './pressHold';
import { useHoldOnMove } from './useArrival';

// The timing under test lives in this module, so the real one is needed.
jest.unmock('./pressHold');
jest.useFakeTimers();

test('presses are held until a moment after the last arrival', () => {
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  render(<PressShield />);
  act(holdPresses);
  pass(200);
  // This second hold, 200 ms in, moves the end to 200 ms plus a full hold.
  act(holdPresses);
  pass(PRESS_HOLD_MS - 1);
  expect(screen.queryByTestId('PressShield')).not.toBeNull();
  pass(1);
  expect(screen.queryByTestId('PressShield')).toBeNull();
});

test('presses are held as one of a row comes or goes, and not as it is drawn again', () => {
  const { rerender } = renderHook(useHoldOnMove, { initialProps: ['Home', 'More'] });
  for (const [names, isMoved] of [
    [['Home', 'More'], false],
    [['Home', 'Earn', 'More'], true],
    [['Home', 'More'], true],
  ] as const) {
    // Lets any earlier hold run out, so that a hold seen below comes from this render.
    act(() => jest.advanceTimersByTime(PRESS_HOLD_MS));
    // A copy gives the hook a new array each time, so equal names must not count as a move.
    rerender([...names]);
    expect(arePressesHeld()).toBe(isMoved);
  }
});

test('a row is covered for a moment once another joins it', () => {
  const isCovered = () => screen.queryByTestId('RowShield') !== null;
  const { rerender } = render(<RowShield names={['Home', 'More']} />);
  expect(isCovered()).toBe(false);
  rerender(<RowShield names={['Home', 'Earn', 'More']} />);
  expect(isCovered()).toBe(true);
  act(() => jest.advanceTimersByTime(PRESS_HOLD_MS));
  expect(isCovered()).toBe(false);
});
