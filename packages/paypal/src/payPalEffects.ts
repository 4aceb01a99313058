import type { Effect } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { catchError, defer, EMPTY, filter, map, switchMap, takeUntil } from 'rxjs';
import { getDepositMethods } from './operations';
import { loadPayPalMethod, setPayPalMethod } from './payPalSlice';

const loadPayPalMethod$: Effect = (action$) =>
  action$.pipe(
    filter(loadPayPalMethod.match),
    switchMap(({ payload: query }) =>
      defer(() => getDepositMethods({ query })).pipe(
        map((answer) =>
          setPayPalMethod(selectResult(answer)?.find(({ name }) => name === 'PayPal')),
        ),
        catchError(() => EMPTY),
        takeUntil(action$.pipe(filter(isSignOutAction))),
      ),
    ),
  );

export const payPalEffects = [loadPayPalMethod$];
