/*
 * Checks when the welcome screen hooks settle on a variant and start tracking, against one mutable
 * mock of the flag service. `follow` sets the mock, mounts a hook and returns a function that
 * changes the mock, renders again and reads the result.
 */
import { act, renderHook } from '@testing-library/react';
import { useProWelcomeScreenExperiment, useWelcomeScreenExperiment } from './flagExperiments';

/**
 * The `mock` prefix lets the factory below, which jest hoists, refer to this object.
 */
const mockService = { state: 'pending', value: 'B', startExperimentTracking: jest.fn() };
jest.mock('@frontend/monorepo-feature-flags-legacy', () => ({
  ...jest.requireActual('@frontend/monorepo-feature-flags-legacy'),
  useIsLdSynchronized: () => mockService.state,
  // Copied at each call, so a changed value reaches the hook with the next render.
  useGetStartExperiment: () => ({ ...mockService }),
}));

function follow(useVariant: () => string | undefined, state: string) {
  // The mock outlives a test, so its value and the record of tracking calls start afresh here.
  Object.assign(mockService, { state, value: 'B' });
  mockService.startExperimentTracking.mockClear();
  const { result, rerender } = renderHook(useVariant);
  return (change: Partial<typeof mockService>) => {
    Object.assign(mockService, change);
    rerender();
    return result.current;
  };
}

afterEach(() => jest.useRealTimers());

test.each([
  ['keeps its first variant', useWelcomeScreenExperiment, 'B'],
  ['of the Pro app follows the flag', useProWelcomeScreenExperiment, 'C'],
])('the welcome screen %s', (_name, useVariant, expected) => {
  const after = follow(useVariant, 'pending');
  expect(after({})).toBeUndefined();
  expect(mockService.startExperimentTracking).not.toHaveBeenCalled();
  expect(after({ state: 'success' })).toBe('B');
  expect(mockService.startExperimentTracking).toHaveBeenCalled();
  // The flag moves from B to C after the start: the one hook stays with B, the Pro one gives C.
  expect(after({ value: 'C' })).toBe(expected);
});

test('a screen that found the service off stays outside the experiment', () => {
  jest.useFakeTimers();
  const after = follow(useWelcomeScreenExperiment, 'idle');
  // Three seconds with the service idle are enough for the hook to settle outside, so the success
  // that follows brings neither variant B nor tracking.
  act(() => jest.advanceTimersByTime(3000));
  expect(after({ state: 'success' })).toBe('NOT_IN_EXPERIMENT');
  expect(mockService.startExperimentTracking).not.toHaveBeenCalled();
});
