import { isUnifiedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { type DelistingDetails, useAssetDelistingDetails } from './delistings';
import { useEquityDetails } from './equities/equitiesQueries';

/** What can still be done with an asset. It can be withdrawn for as long as anybody holds it. */
export interface AssetUses {
  canBuy: boolean;
  canSell: boolean;
  canDeposit: boolean;
}

/**
 * Once an asset is delisted, what is deposited could never be sold. A pause of its trading is not
 * told here: that passes, and the press on a button explains it.
 */
export function getAssetUses(
  delisting: Pick<DelistingDetails, 'isSellOnly' | 'isDelisted'> | undefined,
  isSellOnlyShare = false,
): AssetUses {
  const isListed = delisting?.isDelisted !== true;
  const canBuy = isListed && !delisting?.isSellOnly && !isSellOnlyShare;
  return { canBuy, canSell: isListed, canDeposit: isListed };
}

/**
 * Whatever offers to trade or deposit one certain asset asks this. Of a share it reads the entry from
 * which its name comes too, so that nothing more is asked for.
 */
export function useAssetUses(asset: AssetReference | undefined): AssetUses {
  const ticker =
    asset && isUnifiedAssetClass(asset.asset_class) ? underlyingAsset(asset) : undefined;
  const { data: shares } = useEquityDetails(ticker ? [ticker] : []);
  const share = shares?.find(({ symbol }) => symbol === ticker);
  const delisting = useAssetDelistingDetails({
    code: asset?.asset,
    assetClass: asset?.asset_class,
  });
  return getAssetUses(delisting, share?.instrument_status === 'sell_only');
}
