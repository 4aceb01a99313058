/*
 * Calls the gesture handlers directly with made-up touches, on a line and a price scale that are
 * both real. touchAt places the line and begins a pan, and move sends further updates of that same
 * pan. The tests then read back line.y, the flags and the number of ticks, and wait for a spring
 * to end by the flag it lowers.
 */
import { render, renderHook, waitFor } from '@testing-library/react';
import { createElement } from 'react';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createPriceScale } from './priceScale';
import { useGestureHandlers } from './useGestureHandlers';
import { createTargetLine } from './useTargetLine';

// Ticks leave the handlers through scheduleOnRN, so mocking it makes them countable, while the
// rest of the library stays real.
jest.mock('react-native-worklets', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-worklets'),
  scheduleOnRN: jest.fn(),
}));

// From 1110 at the top to 990 at the bottom, with a point of the grid every 4 points.
const scale = createPriceScale({ low: 1000, high: 1100, height: 240, maxDecimals: 2 });
const SETTINGS = {
  touchAreaSize: 40,
  autoScrollVelocityTrigger: 200,
  autoScrollDuration: 4000,
  snapOnPanEnd: true,
};

function touchAt(from: number, { lineAt }: { lineAt: number }) {
  const line = createTargetLine('');
  line.y.set(lineAt);
  const handlers = renderHook(() => useGestureHandlers(line, scale, SETTINGS)).result.current;
  handlers.onPanBegin({ y: from, translationY: 0, velocityY: 1 });
  // Drops the tick given for taking hold of the line, so that ticks() counts those of later moves.
  jest.mocked(scheduleOnRN).mockClear();
  const move = (translationY: number, velocityY = 50) =>
    handlers.onPanUpdate({ y: from + translationY, translationY, velocityY });
  return { line, handlers, move };
}

const ticks = () => jest.mocked(scheduleOnRN).mock.calls.length;

// A line at -300 is measured from the edge at 0 and one at 500 from the edge at 240, where the
// reach is 20 with its end left out. Elsewhere it is 40 with its end included.
test.each([
  [100, 140, true],
  [100, 141, false],
  [-300, 19, true],
  [-300, 20, false],
  [500, 225, true],
])('a line at %d is held by a touch at %d: %s', (lineAt, touch, isHeld) => {
  const { line, move } = touchAt(touch, { lineAt });
  move(10);
  expect(line.isPanning.get()).toBe(true);
  expect(line.y.get()).toBe(isHeld ? lineAt + 10 : lineAt);
});

test('each point of the grid ticks once, as does a jump, and a turn does not', () => {
  const { move } = touchAt(101, { lineAt: 101 });
  // The line goes from 101 to 113 and passes 104, 108 and 112.
  for (const travel of [2, 4, 6, 8, 10, 12]) move(travel);
  expect(ticks()).toBe(3);
  // From 113 to 154 several points are passed at once, for one tick. Turning back to 153 only
  // looks up the next point.
  move(53);
  move(52, -50);
  expect(ticks()).toBe(4);
});

test('a flick beyond the edge runs on until the finger turns, and follows it from there', async () => {
  const { line, move } = touchAt(10, { lineAt: 10 });
  move(-30, -50);
  // Only a line that is already outside starts to run, which is why the slow move to -20 comes
  // first.
  move(-35, -500);
  await waitFor(() => expect(line.y.get()).toBeLessThan(-45));
  const reached = line.y.get();
  move(-30, 500);
  expect(line.y.get()).toBeCloseTo(reached);
  move(-5000, -50);
  expect(line.y.get()).toBe(scale.limits.top);
});

test('a line that is let go settles on the grid', async () => {
  const { line, move, handlers } = touchAt(100, { lineAt: 100 });
  move(9);
  handlers.onPanEnd();
  await waitFor(() => expect(line.isSnapping.get()).toBe(false));
  expect(line.y.get()).toBeCloseTo(108);
});

test('a tap on the shrunken chart means the price that is drawn there', async () => {
  const { line, handlers } = touchAt(200, { lineAt: -240 });
  handlers.onTapEnd({ y: 180 });
  await waitFor(() => expect(line.isScrollingToTap.get()).toBe(false));
  expect(line.y.get()).toBeCloseTo(120);
});

test('without motion, a flick beyond the edge leaves time to stop too', () => {
  // The library tells of the setting.
  jest.spyOn(console, 'warn').mockImplementation();
  render(createElement(ReducedMotionConfig, { mode: ReduceMotion.Always }));
  const { line, move } = touchAt(10, { lineAt: 10 });
  move(-30, -50);
  move(-35, -500);
  expect(line.y.get()).toBeGreaterThan(scale.limits.top);
});
