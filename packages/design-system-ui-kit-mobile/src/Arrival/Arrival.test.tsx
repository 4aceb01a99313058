import { act, render, screen } from '@testing-library/react';
import { PressShield } from './PressShield';
import { holdPresses, PRESS_HOLD_MS } from './pressHold';

jest.unmock('./pressHold');
jest.useFakeTimers();

test('presses are held until a moment after the last arrival', () => {
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  render(<PressShield />);
  act(holdPresses);
  pass(200);
  act(holdPresses);
  pass(PRESS_HOLD_MS - 1);
  expect(screen.queryByTestId('PressShield')).not.toBeNull();
  pass(1);
  expect(screen.queryByTestId('PressShield')).toBeNull();
});
