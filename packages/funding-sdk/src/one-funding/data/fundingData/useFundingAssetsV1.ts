/*
 * Lists the assets that can be funded in one direction, flattened from the answer's groups by
 * asset class into pairs of asset and class.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import { useListFundingAssetsV1 } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

export function useFundingAssetsV1(
  direction: FundingMode | undefined,
  { asset_class }: { asset_class?: string } = {},
  { enabled = true }: DataOptions = {},
) {
  // The path needs some direction. Deposit merely fills the gap, as nothing is requested until
  // `direction` is given.
  const result = useListFundingAssetsV1({
    params: {
      path: { direction: direction ?? FundingMode.Deposit },
      query: asset_class ? { asset_class } : undefined,
      options: requestOptions,
    },
    options: { enabled: enabled && Boolean(direction) },
  });
  // A group `x` with records named `A` and `B` gives two pairs of class `x`; records without a
  // name are left out.
  const assets = useMemo(
    () =>
      Object.entries(result.data ?? {}).flatMap(([assetClass, records]) =>
        records.flatMap(({ name }) => (name ? [{ asset: name, assetClass }] : [])),
      ),
    [result.data],
  );
  return useQueryResultOptimized(result, assets);
}
