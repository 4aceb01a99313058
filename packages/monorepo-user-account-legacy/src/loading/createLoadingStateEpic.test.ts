import { createAction } from '@reduxjs/toolkit';
import { BehaviorSubject, Subject } from 'rxjs';
import { createLoadingStateEpic } from './createLoadingStateEpic';

const HOUR_MS = 3_600_000;
const loadList = createAction('LIST/LOAD');

const inState = (appState: string) => ({ appShared: { appState } });

test('a list is loaded anew once it is old and the app in use, until the customer leaves', async () => {
  jest.useFakeTimers();
  const state$ = new BehaviorSubject(inState('active'));
  const action$ = new Subject<{ type: string }>();
  const leaves$ = new Subject<{ type: string }>();
  const request = jest.fn(async () => 'list');
  const epic = createLoadingStateEpic(loadList, request, () => [], {
    lifetimeMs: HOUR_MS,
    cancelStream: () => leaves$,
  });
  epic(action$ as never, state$ as never).subscribe((action) => action$.next(action));
  const callsAfter = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    return request.mock.calls.length;
  };

  action$.next(loadList());
  expect(await callsAfter(HOUR_MS - 1)).toBe(1);
  expect(await callsAfter(60_000)).toBe(2);
  state$.next(inState('background'));
  expect(await callsAfter(72 * HOUR_MS)).toBe(2);
  state$.next(inState('active'));
  expect(await callsAfter(1)).toBe(3);

  leaves$.next({ type: 'SIGN_OUT' });
  expect(await callsAfter(5 * HOUR_MS)).toBe(3);
  jest.useRealTimers();
});
