/*
 * Works out, for one use of the search, which coins and currencies it lists, and three maps by
 * code of the assets that are hidden, unavailable or coming soon. The maps are drawn from a pool
 * that joins the listed assets with those of `ptlAssets`, and the hidden map then filters the
 * list.
 */
import { isRestrictedAgainst } from '@frontend/asset-catalog-search';
import {
  type AssetEntry,
  normalizeAssetInfoData,
  normalizePtlAssetData,
} from '@frontend/trade-foundation';
import type { PtlAsset } from '@frontend/zweb-internal-handlers';
import { createSelector } from '@reduxjs/toolkit';
import { ptlAssetsMapSelector } from '../../base/observables';
import {
  allFiatAssetsSelector,
  availableRankedCryptoSelector,
  isPtlAssetComingSoon,
  isPtlAssetDisabled,
  isPtlAssetHidden,
} from '../markets';

import { isMarked } from './engine/order';
import type { SearchViewVariant } from './params';

type AssetsByCode = Readonly<Record<string, AssetEntry | undefined>>;

export interface SearchViewData {
  /** Coins by their size, then money. Stocks and bundles come from lists of their own. */
  assets: readonly AssetEntry[];
  unavailableAssetsMap: AssetsByCode;
  comingSoonAssetsMap: AssetsByCode;
  hiddenAssetsMap: AssetsByCode;
}

export interface SearchViewQuery {
  variant: SearchViewVariant;
  /** The code on the other side of a conversion. */
  conversionOtherAsset?: string;
}

/** These move an asset without trading it, so a halt of its trading does not concern them. */
const FUNDING_VARIANTS: readonly SearchViewVariant[] = ['deposit', 'withdraw', 'transfer'];

/** These lead to an order, so what instant trade doesn't list is no use here. */
const TRADE_VARIANTS: readonly SearchViewVariant[] = [
  'buy',
  'sell',
  'convertFromExtended',
  'convertToExtended',
];

/**
 * A restriction can stand on either side, so both are asked. If one side is unknown or not chosen,
 * nothing is ruled out.
 */
const canBeConverted = (one: PtlAsset | undefined, other: PtlAsset | undefined) =>
  !one ||
  !other ||
  !(
    isRestrictedAgainst(one, normalizePtlAssetData(other)) ||
    isRestrictedAgainst(other, normalizePtlAssetData(one))
  );

/**
 * Variant and code are read as separate inputs, so a new query object with the same values doesn't
 * compute everything again.
 */
export const searchViewSelector = createSelector(
  [
    availableRankedCryptoSelector,
    allFiatAssetsSelector,
    ptlAssetsMapSelector,
    (_state: unknown, { variant }: SearchViewQuery) => variant,
    (_state: unknown, { conversionOtherAsset }: SearchViewQuery) => conversionOtherAsset,
  ],
  (coins, fiat, ptlAssets, variant, otherCode): SearchViewData => {
    const listed = [...coins, ...fiat].map(normalizeAssetInfoData);
    // `listed` goes last because `Object.fromEntries` keeps the last entry of a repeated code.
    const known = [...Object.values(ptlAssets).map(normalizePtlAssetData), ...listed];
    const mapOf = (isMarked: (code: string) => boolean): AssetsByCode =>
      Object.fromEntries(
        known.flatMap((entry) => (isMarked(entry.asset) ? [[entry.asset, entry]] : [])),
      );
    const isTraded = !FUNDING_VARIANTS.includes(variant);
    const other = otherCode === undefined ? undefined : ptlAssets[otherCode];

    // While `ptlAssets` is empty nothing can be said to lack an offer, and without this check a
    // purchase would list nothing.
    const needsOffer = TRADE_VARIANTS.includes(variant) && Object.keys(ptlAssets).length > 0;
    // For a deposit the last two conditions are off, so just the code of the other side, if given,
    // is hidden.
    const hiddenAssetsMap = mapOf(
      (code) =>
        code === otherCode ||
        (isTraded && isPtlAssetHidden(ptlAssets, code)) ||
        (needsOffer && !ptlAssets[code]),
    );
    return {
      assets: listed.filter((asset) => !isMarked(hiddenAssetsMap, asset)),
      unavailableAssetsMap: mapOf(
        (code) =>
          isTraded &&
          (isPtlAssetDisabled(ptlAssets, code) || !canBeConverted(ptlAssets[code], other)),
      ),
      comingSoonAssetsMap: mapOf((code) => isPtlAssetComingSoon(ptlAssets, code)),
      hiddenAssetsMap,
    };
  },
);
