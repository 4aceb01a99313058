/*
 * Checks how lazily loaded code recovers from failed fetches, for a component and for a plain
 * promise. Fake timers drive the pauses, and `cutTimes` makes an import that fails a set number of
 * times first.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { type ChunkWaitProps, deferComponent, loadOnceOnline } from './chunks';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Text = () => <p>here</p>;

/**
 * The count lives in the closure: `cutTimes(2)` throws on calls one and two and delivers on the
 * third. Infinity minus one is still Infinity, so that import never succeeds.
 */
const cutTimes = (times: number) =>
  jest.fn(async () => {
    times -= 1;
    if (times >= 0) throw new Error('The connection was cut');
    return { Text };
  });

/**
 * The async variant also runs pending promise callbacks, so `pass(0)` lets a rejection settle
 * without moving the clock.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Wait = ({ hasFailed }: ChunkWaitProps) => <p>{hasFailed ? 'failed' : 'loading'}</p>;

test('code that can’t be fetched comes by itself, with its wait meanwhile', async () => {
  const Late = deferComponent(cutTimes(2), (module) => module.Text, Wait);
  render(<Late />);
  expect(screen.getByText('loading')).toBeTruthy();
  await pass(0);
  expect(screen.getByText('failed')).toBeTruthy();
  // Covers two pauses of 3000 ms: the second try fails at 3000 and the third succeeds at 6000.
  await pass(10_000);
  expect(screen.getByText('here')).toBeTruthy();
});

test('code that an effect needs is asked for again as soon as the line is back', async () => {
  const importModule = cutTimes(1);
  const loading = loadOnceOnline(importModule);
  await pass(0);
  act(() => {
    // Going offline first matters, because the manager tells its listeners of changes only. The
    // clock stands still here, so the second import comes from the reconnection.
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await expect(loading).resolves.toHaveProperty('Text');
  expect(importModule).toHaveBeenCalledTimes(2);
});

test('a file that stays away is asked for less and less', async () => {
  const importModule = cutTimes(Number.POSITIVE_INFINITY);
  void loadOnceOnline(importModule);
  await pass(3000);
  expect(importModule).toHaveBeenCalledTimes(2);
  await pass(600_000);
  // A fixed pause of 3000 ms would give about 200 calls in this time.
  expect(importModule.mock.calls.length).toBeLessThan(30);
});
