/*
 * Reads the stock account's lending status and, depending on it, the rewards. Rewards are
 * requested only while the status is `enabled`, so that request waits for the account's answer.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useGetEquityAccountInfo, useGetEquityRewards } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useIsEquitiesEnabled } from '../../../markets/markets';

export function useStockLendingEnrollment() {
  const query = useGetEquityAccountInfo({
    params: { query: queryRequestParam },
    options: { enabled: useIsEquitiesEnabled().canTrade },
  });
  const { data, isLoading } = query;
  // The status is undefined until there is account data, which keeps the rewards request off too.
  return { stockLendingStatus: data?.stock_lending_status, isLoading, query };
}

/** `equitiesOnLoan` has each lent share's reward since the last trading day. */
export function useEquitiesRewards() {
  const { stockLendingStatus } = useStockLendingEnrollment();
  const { data, isLoading, isError, refetch } = useGetEquityRewards({
    options: { enabled: stockLendingStatus === 'enabled' },
  });
  // The spread turns missing rewards into an empty object, so callers can look up a share without
  // a check; the memo keeps one object until `data` changes.
  const equitiesOnLoan = useMemo(() => ({ ...data?.since_last_trading_day_rewards }), [data]);
  return { equityRewards: data, equitiesOnLoan, isLoading, isError, refetch };
}
