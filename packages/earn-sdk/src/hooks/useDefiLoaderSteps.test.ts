import { act, renderHook } from '@testing-library/react';
import { useDefiLoaderSteps } from './useDefiLoaderSteps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the loader goes through its steps once, waits while it is paused, and starts anew with others', () => {
  const onStepChange = jest.fn();
  const onComplete = jest.fn();
  const { result, rerender } = renderHook(
    ({ count, paused }) =>
      useDefiLoaderSteps({ steps: Array(count).fill(''), paused, onStepChange, onComplete }),
    { initialProps: { count: 3, paused: false } },
  );
  wait(2000);
  expect(onStepChange.mock.calls).toEqual([[1]]);
  wait(1000);
  rerender({ count: 3, paused: true });
  wait(9000);
  rerender({ count: 3, paused: false });
  wait(1900);
  expect(result.current.currentStepIndex).toBe(1);
  wait(2100);
  expect(onComplete).toHaveBeenCalledTimes(1);
  wait(9000);
  expect(result.current.stepStatuses).toEqual(['completed', 'completed', 'active']);
  expect([onStepChange, onComplete].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);

  rerender({ count: 1, paused: false });
  expect(result.current.stepStatuses).toEqual(['active']);
  wait(2000);
  expect(onComplete).toHaveBeenCalledTimes(2);
});
