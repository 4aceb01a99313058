/*
 * Sums the rewards of the last 30 days for one or several lock types. The hook asks for weekly
 * aggregates and passes them to `calculatePayoutRewards`, which drops the periods that began
 * before the cutoff and adds up the rest. The cutoff is worked out during selection, so it is not
 * part of the request.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type EarnLedgerPeriod,
  type listLedgersAgg,
  selectResult,
  useListLedgersAgg,
} from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useCallback, useMemo } from 'react';
import { useAccountId, useDisplayCurrency, useIsAuthenticated } from '../EarnSDKProvider';
import type { EarnLockType } from '../model/records';
import type { AnswerOf } from '../queries/types';
import { requestOptions } from '../requestOptions';

const DAYS_COUNTED = 30;

/** Adds up the periods that began at the start date or later, or all. */
export const calculatePayoutRewards = (
  periods: readonly EarnLedgerPeriod[],
  { startDate }: { startDate?: Date } = {},
): number =>
  periods
    .filter(({ period_start }) => !startDate || new Date(period_start) >= startDate)
    .reduce((total, { rewards }) => total + Number(rewards?.total_amount_usd?.converted ?? 0), 0);

interface Args {
  lockType: EarnLockType | readonly EarnLockType[] | undefined;
  /** Every value asks for the same weeks. */
  interval?: string;
  enabled?: boolean;
}

/** What was paid in the last 30 days, in the display currency. */
export function useTotalPayoutRewards({ lockType, enabled = true }: Args) {
  const isAuthenticated = useIsAuthenticated();
  const displayCurrency = useDisplayCurrency();
  const accountId = useAccountId();
  const select = useCallback((answer: AnswerOf<typeof listLedgersAgg>) => {
    const startDate = new Date(backendNow());
    // `setDate` carries over into earlier months: 10 March becomes 8 February in a year without a
    // leap day.
    startDate.setDate(startDate.getDate() - DAYS_COUNTED);
    // A week counts by its start, so one that straddles the cutoff is left out whole.
    return calculatePayoutRewards(selectResult(answer).items, { startDate });
  }, []);
  // Week starts lie seven days apart, so at most five of them fit into 30 days, which is what the
  // limit allows for.
  const { isLoading, data, refetch } = useListLedgersAgg<number>({
    params: {
      query: {
        ledger_type: ['reward'],
        lock_type: lockType,
        converted_asset: displayCurrency,
        ...queryRequestParam,
        period: 'weekly',
        limit: 5,
        ...(accountId !== null && { account_id: accountId }),
      },
      options: requestOptions,
    },
    options: { enabled: isAuthenticated && Boolean(displayCurrency) && enabled, select },
  });
  // Gives callers the same object until one of the three values changes.
  return useMemo(() => ({ isLoading, data, refetch }), [isLoading, data, refetch]);
}
