/*
 * Sends short, long and pointerless presses to one button, and expects each to start and stop
 * exactly once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { usePressFromStart } from './usePressFromStart';

const start = jest.fn();
const stop = jest.fn();
const StepButton = () => <Pressable {...usePressFromStart(start, stop)} role="button" />;

test('a press counts once, however short it is and whatever it comes from', () => {
  jest.useFakeTimers();
  render(<StepButton />);
  const button = screen.getByRole('button');
  const press = (ms: number) => {
    fireEvent.mouseDown(button, { buttons: 1 });
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.mouseUp(button);
    fireEvent.click(button);
    act(() => jest.advanceTimersByTime(1000));
  };
  // The bare click stands for a press without a press-in. The short press after it shows that no
  // state is left over to swallow or double the next one.
  const steps = [() => press(20), () => press(200), () => fireEvent.click(button), () => press(20)];
  for (const [index, step] of steps.entries()) {
    step();
    expect([start, stop].map(({ mock }) => mock.calls.length)).toEqual([index + 1, index + 1]);
  }
  jest.useRealTimers();
});
