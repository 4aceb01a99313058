import { isCurrency, isFiat } from '@frontend/formatting-core';
import { getAssetKey } from '@frontend/trading-utils';
import type { BundleEntry, EquityEntry } from './assetEntries';

/** A reference, an entry or a record of the asset list. Without a class it is a currency. */
export interface AssetLike {
  asset: string;
  asset_class?: string;
  subclass?: string;
  kind?: string;
}

type MaybeAsset = AssetLike | null | undefined;

/** The key of an asset in lists and maps. */
export const getKey = ({ asset, asset_class = 'currency' }: AssetLike): string =>
  getAssetKey({ asset, asset_class });

export const isEqualAsset = (one: MaybeAsset, other: MaybeAsset): boolean =>
  Boolean(one && other && getKey(one) === getKey(other));

/** The backend spells this class in two ways. */
export const isTokenizedAssetClass = (assetClass: string | undefined): boolean =>
  assetClass === 'tokenized_asset' || assetClass === 'tokenizedasset';

/** The classes of which a share and its tokenized twin may be shown as one asset. */
export const isUnifiedAssetClass = (assetClass: string | undefined): boolean =>
  assetClass === 'equity' || isTokenizedAssetClass(assetClass);

const TRADABLE_CLASSES = ['currency', 'equity', 'tokenized_asset', 'bundle'];

export const isTradableAssetClass = (assetClass: string | undefined): boolean =>
  TRADABLE_CLASSES.includes(assetClass ?? '');

export const isBundle = (asset: MaybeAsset): boolean => asset?.asset_class === 'bundle';
export const isTokenizedAsset = (asset: MaybeAsset): boolean =>
  isTokenizedAssetClass(asset?.asset_class);
/** A token that is traded through the embedded wallet, not on the exchange. */
export const isOnchainAsset = (asset: MaybeAsset): boolean => asset?.asset_class === 'onchain';

export const isEtf = (asset: MaybeAsset): boolean =>
  asset?.asset_class === 'equity' && asset.subclass === 'etf';
export const isStock = (asset: MaybeAsset): boolean =>
  asset?.asset_class === 'equity' && !isEtf(asset);

export const isCryptoOrStableCoin = (asset: MaybeAsset): boolean =>
  isCurrency(asset) && asset.subclass !== 'fiat' && !isFiat(asset);
export const isStableCoin = (asset: MaybeAsset): boolean =>
  isCurrency(asset) && asset.subclass === 'stable_coin';
export const isCrypto = (asset: MaybeAsset): boolean =>
  isCryptoOrStableCoin(asset) && !isStableCoin(asset);

export const hasAllEquitiesData = (asset: MaybeAsset): asset is EquityEntry =>
  asset?.kind === 'equity';
export const hasGetReferenceBundleData = (asset: MaybeAsset): asset is BundleEntry =>
  asset?.kind === 'bundle';

/** Staked balances go by the coin's code and a suffix: "DOT.S", and "DOT28.S" for 28 days. */
export const nonStakingAsset = (code: string): string => code.replace(/\d*\.[BFMPS]$/, '');
