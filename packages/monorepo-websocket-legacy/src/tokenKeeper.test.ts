/*
 * Subjects for the need and the connection drive the token fetch under a fake clock, while the
 * helper records when the backend is asked and which tokens come out.
 */
import type { ConnectionStatus } from '@frontend/app-core';
import { BehaviorSubject } from 'rxjs';
import { fetchTokenWhileNeeded } from './tokenKeeper';

jest.useFakeTimers();
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

function keep(answer: () => Promise<string>) {
  const start = Date.now();
  // In seconds since the start.
  const askedAt: number[] = [];
  const tokens: string[] = [];
  const isNeeded$ = new BehaviorSubject(true);
  const status$ = new BehaviorSubject<ConnectionStatus>('CONNECTED');
  const fetchToken = () => {
    askedAt.push((Date.now() - start) / 1000);
    return answer();
  };
  fetchTokenWhileNeeded(isNeeded$, fetchToken, status$).subscribe((token) => tokens.push(token));
  return { askedAt, tokens, isNeeded$, status$ };
}

// Failures are followed by waits of 3, 6, 12 and 24 seconds, then 30 each. A silent backend also
// uses up the 20 seconds of each attempt, so its second one comes at 20 + 3 = 23.
test.each([
  ['fails', () => Promise.reject(new Error('down')), [0, 3, 9, 21, 45, 75, 105]],
  ['never answers', () => new Promise<string>(() => {}), [0, 23, 49, 81]],
])('a backend that %s is asked ever less often', async (_name, answer, expected) => {
  const { askedAt } = keep(answer);
  await pass(110_000);
  expect(askedAt).toEqual(expected);
});

test('the return of the network ends the wait', async () => {
  const { askedAt, status$ } = keep(() => Promise.reject(new Error('offline')));
  await pass(1000);
  // Without this change of status, the second attempt would come at 3 seconds instead of 1.
  status$.next('DISCONNECTED');
  status$.next('CONNECTED');
  expect(askedAt).toEqual([0, 1]);
});

test('a token that arrives after the sign-out is dropped', async () => {
  const { tokens, isNeeded$ } = keep(async () => 'late');
  // The promise settles in a later microtask, and by then `switchMap` has let go of the attempt.
  isNeeded$.next(false);
  await pass(60_000);
  expect(tokens).toEqual([]);
});

test('a clock that is set back does not hold the next token up', async () => {
  const { tokens, isNeeded$ } = keep(async () => 'token');
  await pass(0);
  // Without its cap, the pause would now last an hour and three seconds.
  jest.setSystemTime(Date.now() - 3_600_000);
  isNeeded$.next(false);
  isNeeded$.next(true);
  await pass(3000);
  expect(tokens).toHaveLength(2);
});

test('a backend that refuses its own tokens is not asked without a pause', async () => {
  const { askedAt, isNeeded$ } = keep(async () => 'refused');
  await pass(0);
  // The need ends and returns within the same moment, so only the pause keeps the second request
  // back until 3 seconds.
  isNeeded$.next(false);
  isNeeded$.next(true);
  await pass(5000);
  expect(askedAt).toEqual([0, 3]);
});
