/*
 * Loads the asset maps of both directions side by side and hands them out together, or not at all
 * while either is missing.
 */
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import { useQueryResultsRecombined } from '../queryGate/useQueryResultCombined';
import { useFundingSDKAssetsMapByParams } from './AssetsPerMode';

/** The assets of both directions, before a flow has chosen one. */
export function useInitFundingSDKPreloadedData() {
  const deposit = useFundingSDKAssetsMapByParams({ mode: FundingMode.Deposit });
  const withdraw = useFundingSDKAssetsMapByParams({ mode: FundingMode.Withdraw });
  const maps = useMemo(
    () =>
      deposit.data &&
      withdraw.data && {
        sdkAssetsMapForDeposit: deposit.data,
        sdkAssetsMapForWithdraw: withdraw.data,
      },
    [deposit.data, withdraw.data],
  );
  // Both directions have a query named methods, and the later one wins. The third entry keeps the
  // deposit one reachable under a name of its own.
  return useQueryResultsRecombined(
    [deposit, withdraw, { queries: { depositMethods: deposit.queries.methods } }],
    maps,
  );
}
