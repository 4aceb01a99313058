import { dangerouslyGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import type { AssetReference } from '@frontend/trading-utils';
import type {
  AssetInfo,
  Equity,
  PtlAsset,
  ReferenceBundle,
} from '@frontend/zweb-internal-handlers';

interface Entry<Kind, Data> extends AssetReference {
  /** Which list the data comes from. */
  kind: Kind;
  data: Data;
}

export type AssetInfoEntry = Entry<'assetInfo', AssetInfo>;
export type PtlAssetEntry = Entry<'ptlAsset', PtlAsset>;
export type EquityEntry = Entry<'equity', Equity>;
export type BundleEntry = Entry<'bundle', ReferenceBundle>;

/** An asset as the lists pass it around, whichever of the backend's lists it was found in. */
export type AssetEntry = AssetInfoEntry | PtlAssetEntry | EquityEntry | BundleEntry;

export const normalizeAssetInfoData = (data: AssetInfo): AssetInfoEntry => ({
  asset: data.asset,
  asset_class: data.asset_class ?? 'currency',
  subclass: data.subclass,
  kind: 'assetInfo',
  data,
});

export const normalizePtlAssetData = (data: PtlAsset): PtlAssetEntry => ({
  asset: data.name,
  asset_class: data.asset_class ?? 'currency',
  kind: 'ptlAsset',
  data,
});

export const normalizeEquityData = (data: Equity): EquityEntry => ({
  asset: data.symbol,
  asset_class: 'equity',
  subclass: data.type,
  kind: 'equity',
  data,
});

/** The backend lists only the equity; its tokenized twin shares the data under a code of its own. */
export const normalizeTokenizedEquityData = (asset: string, data: Equity): EquityEntry => ({
  ...normalizeEquityData(data),
  asset,
  asset_class: 'tokenized_asset',
});

export const normalizeBundleData = (data: ReferenceBundle): BundleEntry => ({
  asset: data.asset,
  asset_class: 'bundle',
  kind: 'bundle',
  data,
});

/** The code that a row shows: a tokenized equity goes by the ticker of what it tracks. */
export const underlyingAsset = ({ asset, asset_class }: AssetReference): string =>
  (asset_class === 'tokenized_asset' && dangerouslyGetUnderlyingEquitySymbol(asset)) || asset;
