import { util } from '@frontend/cts-core';
import { useCallback } from 'react';
import { getMaxAssetDecimals } from '../../../../markets/markets';

type AssetInfo = Parameters<typeof getMaxAssetDecimals>[0];

/** Cuts an amount to what can be moved of the asset. */
export function useFormatEarnInputAmount(asset: AssetInfo) {
  return useCallback(
    (amount: number | string) =>
      util.trimDecimals(amount, { decimals: getMaxAssetDecimals(asset, 'funding') }),
    [asset],
  );
}
