/*
 * Loads the V1 records of funding methods for one direction and gives each the network field that
 * V0 readers look for. The hook runs the list query, maps its items through the compat function,
 * and pairs the query's state with the mapped records.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingMethodV1 } from '../../../core/types';
import { useListFundingMethodsV1 } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

/** A V1 record doesn't say which way it goes: this adds the field by which a V0 record does. */
export const toV0MethodCompat = (
  item: FundingMethodV1,
  direction: FundingMode,
): FundingMethodV1 => ({
  ...item,
  [direction === FundingMode.Deposit ? 'deposit_network_info' : 'withdrawal_network_info']:
    item.network,
});

export function useFundingMethodsV1(
  direction: FundingMode | undefined,
  { asset, asset_class }: { asset?: string; asset_class?: string } = {},
  { enabled = true }: DataOptions = {},
) {
  // The path needs a direction even while none is chosen, so deposit fills the gap, and `enabled`
  // keeps a request from going out for it.
  const result = useListFundingMethodsV1({
    params: {
      path: { direction: direction ?? FundingMode.Deposit },
      query: asset ? { asset, asset_class } : undefined,
      options: requestOptions,
    },
    options: { enabled: enabled && Boolean(direction) },
  });
  const items = result.data?.items;
  // Without a direction this stays undefined, even if the cache already holds items for the
  // deposit path.
  const methods = useMemo(
    () => direction && items?.map((item) => toV0MethodCompat(item, direction)),
    [items, direction],
  );
  return useQueryResultOptimized(result, methods);
}
