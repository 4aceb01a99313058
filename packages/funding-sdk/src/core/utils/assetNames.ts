/*
 * Translates asset codes for display and finds the currency behind a fiat asset that is exchanged
 * on the way. `getFxBaseCurrency` does not modernise its argument, so a legacy code ends up in its
 * default case.
 */
import { getCommonAssetName } from '@frontend/formatting-core/core';
import { LEGACY_TO_MODERN_ASSET_MAP } from '../constants/methodsConfig';
import type { FundingAssetInfo, FxBaseCurrencyOptions } from '../types';

/**
 * `Object.hasOwn` stops inherited names such as `constructor` from matching. Unmapped codes come
 * back unchanged.
 */
export const legacyToModernAsset = (asset: string): string =>
  (Object.hasOwn(LEGACY_TO_MODERN_ASSET_MAP, asset) && LEGACY_TO_MODERN_ASSET_MAP[asset]) || asset;

/** The code as screens show it. */
export const normalizeOneFundingAssetName = (asset: string): string =>
  getCommonAssetName(legacyToModernAsset(asset));

/**
 * Returns a copy, so the original keeps the backend's code, by which `FundingAssetInfoMap` is
 * keyed.
 */
export const normalizeAssetInfoForDisplay = (assetInfo: FundingAssetInfo): FundingAssetInfo => ({
  ...assetInfo,
  asset: normalizeOneFundingAssetName(assetInfo.asset),
});

const FX_STABLECOIN = 'USDC';

/** The currency in which money that moves as `asset` is held. */
export function getFxBaseCurrency(
  asset: string | undefined,
  options: FxBaseCurrencyOptions = {},
): string | undefined {
  switch (asset) {
    case 'BRL':
      return options.enableBrlStablecoinConversion ? FX_STABLECOIN : 'USD';
    case 'MXN':
      return options.enableMxnStablecoinConversion ? FX_STABLECOIN : 'USD';
    case 'ARS':
    case 'COP':
      return 'USD';
    case 'PLN':
      return 'EUR';
    default:
      // Also the answer for `USD`, `EUR` and a missing asset: no exchange base applies.
      return undefined;
  }
}

export const isStablecoinFxCurrency = (currency: string | undefined): boolean =>
  currency === FX_STABLECOIN;
