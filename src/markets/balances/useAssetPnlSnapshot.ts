import type { AssetReference } from '@frontend/trading-utils';
import { useState } from 'react';
import { useGetAssetPnL } from './useGetAssetPnL';

/** The unrealised return on an asset as it stood at the first render, whatever is sold after. */
export function useAssetPnlSnapshot({ asset, asset_class }: AssetReference) {
  const { upnlPercentage, isPositive } = useGetAssetPnL({ asset, assetClass: asset_class });
  return useState({ pnl: upnlPercentage, isPositive })[0];
}
