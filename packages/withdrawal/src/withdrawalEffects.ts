import type { Effect } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { addLoadingAction, removeLoadingAction } from '@frontend/monorepo-user-account-legacy';
import { selectResult } from '@frontend/zweb-internal-handlers';
import {
  catchError,
  defer,
  EMPTY,
  endWith,
  filter,
  map,
  startWith,
  switchMap,
  takeUntil,
  timeout,
} from 'rxjs';
import { getWithdrawalStatus } from './operations';
import { loadWithdrawalStatuses, setWithdrawalStatuses } from './withdrawalSlice';

const TIMEOUT_MS = 30_000;

const options = { headers: { 'x-initiated-through': '@frontend/monorepo-withdrawal-legacy' } };

export const loadWithdrawalStatuses$: Effect = (action$) =>
  action$.pipe(
    filter(loadWithdrawalStatuses.match),
    switchMap(({ type, payload: { asset } }) =>
      defer(() => getWithdrawalStatus({ query: { asset }, options })).pipe(
        timeout(TIMEOUT_MS),
        map((answer) => setWithdrawalStatuses(selectResult(answer) ?? [])),
        catchError(() => EMPTY),
        takeUntil(action$.pipe(filter(isSignOutAction))),
        startWith(addLoadingAction(type)),
        endWith(removeLoadingAction(type)),
      ),
    ),
  );

export const withdrawalEffects = [loadWithdrawalStatuses$];
