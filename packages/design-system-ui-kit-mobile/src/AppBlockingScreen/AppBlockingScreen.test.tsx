/*
 * Follows the app's main screen through a block that is replaced, lifted early or there from the
 * start, using fake timers and the default fade of 600 ms.
 */
import { act, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from '../Text';
import { AppBlockingScreenWithTransition } from '.';

const Main = () => <Text>Main</Text>;
const Maintenance = () => <Text>Maintenance</Text>;
const Update = () => <Text>Update</Text>;

const app = (BlockingScreen: ComponentType | null) => (
  <AppBlockingScreenWithTransition BlockingScreen={BlockingScreen} MainScreen={Main} />
);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const main = () => screen.queryByText('Main');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes the app away a whole fade after the latest blocking screen came', () => {
  const { rerender } = render(app(null));
  rerender(app(Maintenance));
  wait(300);
  // The second screen restarts the countdown at 300 ms, so the app goes at 900 and not at 600.
  rerender(app(Update));
  wait(599);
  expect(main()).not.toBeNull();
  wait(1);
  expect(main()).toBeNull();
  expect(screen.getByText('Update')).toBeTruthy();
});

it('keeps the app as it is when the block ends during the fade', () => {
  const { rerender } = render(app(null));
  const before = main();
  rerender(app(Maintenance));
  wait(300);
  rerender(app(null));
  wait(1000);
  // The very same element shows that the app was never unmounted, which would have lost its state.
  expect(main()).toBe(before);
});

it('does not start the app while it is blocked from the start', () => {
  const { rerender } = render(app(Update));
  // No fade is waited for here: the main screen is absent from the first render.
  expect(main()).toBeNull();
  rerender(app(null));
  expect(main()).not.toBeNull();
});
