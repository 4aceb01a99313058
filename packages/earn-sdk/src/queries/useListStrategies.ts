/*
 * Lists the strategies offered to an account, adjusted to the earn clock's time by default. The
 * request waits for sign-in and an account id, and the result passes through
 * `useFailureOfAccount`.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type listStrategies,
  type StrategiesList,
  selectResult,
  useListStrategies as useStrategiesQuery,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { useAccountId, useFailureOfAccount, useIsAuthenticated } from '../EarnSDKProvider';
import { toStrategiesOfNow, useEarnClock } from '../model/asOfNow';
import { ONE_MINUTE_MS } from '../model/constants';
import { requestOptions } from '../requestOptions';
import type { AnswerOf, CallerOptions } from './types';

interface Args {
  applyNewPreferredAssetName?: boolean;
  accountId?: string | null;
}

export function useListStrategies<Selected = StrategiesList>(
  { applyNewPreferredAssetName = true, accountId: givenAccountId }: Args = {},
  { enabled = true, ...options }: CallerOptions<AnswerOf<typeof listStrategies>, Selected> = {},
) {
  const isAuthenticated = useIsAuthenticated();
  const accountId = useAccountId(givenAccountId);
  const now = useEarnClock();
  // Applies while the caller gives no `select`; one that does must unwrap the answer and adjust it
  // to the time itself.
  const select = useCallback(
    (answer: AnswerOf<typeof listStrategies>) =>
      toStrategiesOfNow(selectResult(answer), now) as Selected,
    [now],
  );
  // Spreading `false` adds no keys, so a switched-off flag or a null account leaves its parameter
  // out. `'all'` rerenders on each change of the query result, not just of the fields read.
  const strategies = useStrategiesQuery<Selected>({
    params: {
      query: {
        ...(applyNewPreferredAssetName && queryRequestParam),
        ...(accountId !== null && { account_id: accountId }),
      },
      options: requestOptions,
    },
    options: {
      notifyOnChangeProps: 'all',
      staleTime: ONE_MINUTE_MS,
      select,
      ...options,
      enabled: isAuthenticated && accountId !== null && enabled,
    },
  });
  return useFailureOfAccount(strategies);
}
