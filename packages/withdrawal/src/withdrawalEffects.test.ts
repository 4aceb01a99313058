import type { UnknownAction } from '@reduxjs/toolkit';
import { Subject } from 'rxjs';
import { getWithdrawalStatus } from './operations';
import { loadWithdrawalStatuses$ } from './withdrawalEffects';
import { loadWithdrawalStatuses, setWithdrawalStatuses } from './withdrawalSlice';

jest.mock('./operations', () => ({ getWithdrawalStatus: jest.fn() }));

test('only the newer load is stored, and one without an answer only ends its loading', async () => {
  jest.useFakeTimers();
  const answerAfter = (ms: number, result: unknown) =>
    jest
      .mocked(getWithdrawalStatus)
      .mockImplementationOnce(
        () =>
          new Promise((resolve) => setTimeout(() => resolve({ data: { result } } as never), ms)),
      );
  const action$ = new Subject<UnknownAction>();
  const emitted: UnknownAction[] = [];
  loadWithdrawalStatuses$(action$, undefined as never).subscribe((each) => emitted.push(each));

  answerAfter(200, [{ asset: 'BTC' }]);
  answerAfter(100, undefined);
  action$.next(loadWithdrawalStatuses({ asset: 'BTC' }));
  action$.next(loadWithdrawalStatuses({ asset: 'ETH' }));
  await jest.advanceTimersByTimeAsync(200);
  expect(emitted.splice(0).filter(setWithdrawalStatuses.match)).toEqual([
    setWithdrawalStatuses([]),
  ]);

  answerAfter(30_001, []);
  action$.next(loadWithdrawalStatuses({ asset: 'BTC' }));
  await jest.advanceTimersByTimeAsync(31_000);
  expect(emitted.map(({ type }) => type)).toEqual(['LOADING/ADD', 'LOADING/REMOVE']);
  jest.useRealTimers();
});
