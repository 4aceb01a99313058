import { useEquityDetails } from '@frontend/equities-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { isUnifiedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { type DelistingDetails, useAssetDelistingDetails } from './delistings';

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

/** Whatever offers to trade or deposit one certain asset asks this. */
export function useAssetUses(asset: AssetReference | undefined): AssetUses {
  const symbol =
    asset && isUnifiedAssetClass(asset.asset_class) ? underlyingAsset(asset) : undefined;
  const { data: isSellOnlyShare } = useEquityDetails({
    isAuthenticated: useSelector(isAuthenticatedSelector),
    symbols: symbol ? [symbol] : [],
    select: (details) => details[symbol ?? '']?.instrument_status === 'sell_only',
  });
  const delisting = useAssetDelistingDetails({
    code: asset?.asset,
    assetClass: asset?.asset_class,
  });
  return getAssetUses(delisting, isSellOnlyShare);
}
