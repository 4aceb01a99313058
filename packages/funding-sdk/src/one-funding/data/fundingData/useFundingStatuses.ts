/*
 * Reads the customer's deposit or withdrawal history and finds in it the method last used. Both
 * operation hooks run on each render, as hooks must, but the mode enables at most one of them. The
 * entries of the chosen one are tagged with mode and method name and sorted, and the second hook
 * searches that sorted list.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import type { FundingStatusEntry } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { FundingMode, preferred_asset_name } from '../../../core/constants';
import { useGetWithdrawalStatus, useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';
import { useQueryResultCombined } from '../queryGate/useQueryResultCombined';
import type { AssetSelection } from '../selections';
import { useIsMethodEnabled } from './useMethodConfigSources';

/**
 * The creation time wins over the request time; an entry with neither counts as 0 and sorts last.
 */
const timeOf = ({ created_time, request_time }: FundingStatusEntry) =>
  created_time ?? request_time ?? 0;

/** The customer's deposits or withdrawals of an asset, the newest first. */
export function useFundingStatuses(
  mode: FundingMode | undefined,
  filter: { asset?: string; asset_class?: string },
  { enabled = true }: DataOptions = {},
) {
  const params = { query: { ...filter, preferred_asset_name }, options: requestOptions };
  const deposits = useListDepositStatus({
    params,
    options: { enabled: enabled && mode === FundingMode.Deposit },
  });
  const withdrawals = useGetWithdrawalStatus({
    params,
    options: { enabled: enabled && mode === FundingMode.Withdraw },
  });
  // Without a mode neither query is enabled, and the result of the withdrawals stands in.
  const result = mode === FundingMode.Deposit ? deposits : withdrawals;
  // `map` makes a new array first, because `sort` works in place and would otherwise reorder the
  // cached answer.
  const statuses = useMemo(
    () =>
      result.data
        ?.map((status) => ({ ...status, mode, methodName: status.method }))
        .sort((one, other) => timeOf(other) - timeOf(one)),
    [result.data, mode],
  );
  return useQueryResultOptimized(result, statuses);
}

export function useFundingLastUsedSDKMethodName(
  { mode, asset, assetClass }: AssetSelection,
  { enabled = true }: DataOptions = {},
) {
  const isMethodEnabled = useIsMethodEnabled();
  const statuses = useFundingStatuses(
    mode,
    { asset, asset_class: assetClass },
    { enabled: enabled && Boolean(mode && asset) },
  );
  // The first match is the latest one, as the list is sorted. The `mode` added to each entry is
  // needed here, since the method's config is looked up by it.
  const last = statuses.data?.find((status) => status.methodName && isMethodEnabled(status));
  return useQueryResultCombined({ statuses }, last?.methodName);
}
