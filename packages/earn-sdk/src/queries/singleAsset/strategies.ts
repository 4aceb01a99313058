/*
 * Reads one asset's strategies out of the list query. The answer is unwrapped, adjusted to the
 * earn clock and filtered to entries of that asset that pass `isEarnStrategy`; the query result
 * then goes through `withoutFormerSelection` and `useFailureOfAccount` before the caller gets it.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type EarnStrategy,
  type listStrategies,
  selectResult,
  useListStrategies,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { useAccountId, useFailureOfAccount, useIsAuthenticated } from '../../EarnSDKProvider';
import { toStrategiesOfNow, useEarnClock } from '../../model/asOfNow';
import { isEarnStrategy } from '../../model/predicates';
import { requestOptions } from '../../requestOptions';
import type { AnswerOf, CallerOptions } from '../types';
import { selectOrThrow, withoutFormerSelection } from './selectOrThrow';

type Answer = AnswerOf<typeof listStrategies>;

export function useGetSingleAssetStrategies({
  asset,
  options: { enabled = true, ...options } = {},
}: {
  asset: string;
  options?: Omit<CallerOptions<Answer, EarnStrategy[]>, 'select'>;
}) {
  const accountId = useAccountId();
  const isAuthenticated = useIsAuthenticated();
  const now = useEarnClock();
  // Memoised so that React Query sees the same function between renders and needn't select again;
  // a new `asset` or clock value makes a new one.
  const select = useCallback(
    (answer: Answer): EarnStrategy[] =>
      selectOrThrow(
        toStrategiesOfNow(selectResult(answer), now).items,
        (strategy) => strategy.asset === asset && isEarnStrategy(strategy),
        'Asset strategies not found',
      ),
    [asset, now],
  );
  // `select` and `enabled` come after the spread, so a caller's options can't replace them.
  const strategies = withoutFormerSelection(
    useListStrategies({
      params: {
        query: { ...queryRequestParam, ...(accountId !== null && { account_id: accountId }) },
        options: requestOptions,
      },
      options: { ...options, select, enabled: isAuthenticated && accountId !== null && enabled },
    }),
  );
  return useFailureOfAccount(strategies);
}
