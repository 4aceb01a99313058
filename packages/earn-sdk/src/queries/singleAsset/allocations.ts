/*
 * Picks the allocations of one asset, or the allocation of one strategy, from the account's whole
 * list. Both exported hooks give a selector and a key to `useSelectedAllocations`, which applies
 * them in `select` after the answer has arrived. The selectors pass the answer through
 * `toAllocationsOfNow` with the clock's time before they filter. When nothing matches they throw,
 * and the caller gets an error without data.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type EarnAllocation,
  type listAllocations,
  selectResult,
  useListAllocations,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import {
  useAccountId,
  useDisplayCurrency,
  useFailureOfAccount,
  useIsAuthenticated,
} from '../../EarnSDKProvider';
import { toAllocationsOfNow, useEarnClock } from '../../model/asOfNow';
import { ONE_MINUTE_MS } from '../../model/constants';
import { requestOptions } from '../../requestOptions';
import type { AnswerOf, CallerOptions, SelectFrom } from '../types';
import { selectOrThrow, withoutFormerSelection } from './selectOrThrow';

type Answer = AnswerOf<typeof listAllocations>;

/**
 * A caller's `select` works on the value already picked for the key, not on the raw answer.
 */
type Options<Value, Selected> = Omit<CallerOptions<Answer, Selected>, 'select'> & {
  select?: SelectFrom<Value, Selected>;
};

export const singleAssetAllocationsSelector = (
  answer: Answer,
  asset: string,
  now: number,
): EarnAllocation[] =>
  selectOrThrow(
    toAllocationsOfNow(selectResult(answer), now).items,
    ({ native_asset }) => native_asset === asset,
    'Asset allocations not found',
  );

/**
 * `selectOrThrow` returns at least one entry, so the first is always there; should several share
 * the id, the first one wins.
 */
export const singleStrategyAllocationSelector = (
  answer: Answer,
  strategyId: string,
  now: number,
): EarnAllocation =>
  selectOrThrow(
    toAllocationsOfNow(selectResult(answer), now).items,
    ({ strategy_id }) => strategy_id === strategyId,
    'Strategy allocation not found',
  )[0];

/** All selections share one cached request. */
function useSelectedAllocations<Value, Selected>(
  selector: (answer: Answer, key: string, now: number) => Value,
  key: string,
  { enabled = true, select: selectFurther, ...options }: Options<Value, Selected> = {},
) {
  const accountId = useAccountId();
  const displayCurrency = useDisplayCurrency();
  const isAuthenticated = useIsAuthenticated();
  const now = useEarnClock();
  // A new time from the clock changes this function, so the cached answer is selected from again
  // without a request.
  const select = useCallback(
    (answer: Answer) => {
      const value = selector(answer, key, now);
      // Without a further selection, `Selected` has to stay at its default, the selector's own
      // type; the cast doesn't check that.
      return selectFurther ? selectFurther(value) : (value as unknown as Selected);
    },
    [selector, key, now, selectFurther],
  );
  // Callers can replace the stale time and the refetch on mount, but `enabled` and `select` stand
  // after their options, so the conditions and the selection hold.
  const allocations = withoutFormerSelection(
    useListAllocations<Selected>({
      params: {
        query: {
          ...queryRequestParam,
          ...(accountId !== null && { account_id: accountId }),
          converted_asset: displayCurrency,
        },
        options: requestOptions,
      },
      options: {
        staleTime: ONE_MINUTE_MS,
        refetchOnMount: true,
        ...options,
        enabled: isAuthenticated && accountId !== null && Boolean(displayCurrency) && enabled,
        select,
      },
    }),
  );
  return useFailureOfAccount(allocations);
}

export const useGetSingleAssetAllocations = <Selected = EarnAllocation[]>({
  asset,
  options,
}: {
  asset: string;
  options?: Options<EarnAllocation[], Selected>;
}) => useSelectedAllocations(singleAssetAllocationsSelector, asset, options);

export const useGetSingleStrategyAllocation = <Selected = EarnAllocation>({
  strategyId,
  options,
}: {
  strategyId: string;
  options?: Options<EarnAllocation, Selected>;
}) => useSelectedAllocations(singleStrategyAllocationSelector, strategyId, options);
