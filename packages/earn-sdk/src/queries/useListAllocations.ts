/*
 * Lists the account's allocations as they stand at the earn clock's time. The hook settles
 * account, currency and sign-in first, derives `isEnabled` from them, and returns that flag beside
 * the query.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type AllocationsList,
  type listAllocations,
  selectResult,
  useListAllocations as useAllocationsQuery,
} from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import {
  useAccountId,
  useDisplayCurrency,
  useFailureOfAccount,
  useIsAuthenticated,
} from '../EarnSDKProvider';
import { toAllocationsOfNow, useEarnClock } from '../model/asOfNow';
import { requestOptions } from '../requestOptions';
import type { AnswerOf, CallerOptions } from './types';

export const ALLOCATIONS_STALE_MS = 30_000;

export interface AllocationsQuery {
  account_id?: string | null;
  preferred_asset_name?: string;
}

export type AllocationsOptions<Selected> = CallerOptions<
  AnswerOf<typeof listAllocations>,
  Selected
>;

/** Converted amounts are always in the customer's display currency. */
export function useListAllocations<Selected = AllocationsList>(
  { query: { account_id, ...query } = {} }: { query?: AllocationsQuery } = {},
  { enabled = true, ...options }: AllocationsOptions<Selected> = {},
) {
  const accountId = useAccountId(account_id);
  const displayCurrency = useDisplayCurrency();
  const isEnabled =
    useIsAuthenticated() && accountId !== null && Boolean(displayCurrency) && enabled;
  const now = useEarnClock();
  // The cast is true for the default `Selected` alone. A caller's own `select` replaces this one
  // through the spread below and gets the raw answer, not adjusted to `now`.
  const select = useCallback(
    (answer: AnswerOf<typeof listAllocations>) =>
      toAllocationsOfNow(selectResult(answer), now) as Selected,
    [now],
  );
  // `converted_asset` and `enabled` stand last so that nothing a caller passes overrides them,
  // while `staleTime` and `select` are defaults.
  const allocations = useAllocationsQuery<Selected>({
    params: {
      query: {
        ...queryRequestParam,
        ...query,
        ...(accountId !== null && { account_id: accountId }),
        converted_asset: displayCurrency,
      },
      options: requestOptions,
    },
    options: { staleTime: ALLOCATIONS_STALE_MS, select, ...options, enabled: isEnabled },
  });
  // `isEnabled` lets a caller tell a query that is switched off from one still loading.
  return { ...useFailureOfAccount(allocations), isEnabled };
}
