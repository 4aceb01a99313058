/*
 * Derives the market lists from the assets and preferences in the store. The available assets are
 * ranked once by market cap, and the coin and stablecoin lists are filtered from that ranking, so
 * both keep its order. The fiat list feeds the forex list in the same way. Favourites take their
 * own path, from stored codes to asset records.
 */
import { quoteSelector } from '@frontend/app-core';
import { isFiat } from '@frontend/formatting-core';
import { isCryptoOrStableCoin, isStableCoin } from '@frontend/trade-foundation';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { createSelector } from '@reduxjs/toolkit';
import {
  availableAssetsMapSelector,
  availableAssetsSelector,
  marketCapDataSelector,
} from '../../base/appLoading';
import { ptlAssetsMapSelector } from '../../base/observables';
import { favoritesSelector } from '../../base/preferences';

import { sortAssetsByMarketCap } from './sortAssetsByMarketCap';

/**
 * The default stands in until the assets are loaded, so the lists built on this one are empty then
 * rather than undefined. `filter` makes a new array, which leaves the stored one out of the
 * sorting.
 */
export const availableRankedCryptoSelector = createSelector(
  [availableAssetsSelector, marketCapDataSelector],
  (assets = [], marketCaps): AssetInfo[] =>
    sortAssetsByMarketCap(assets.filter(isCryptoOrStableCoin), marketCaps),
);

/**
 * Excludes by subclass, so an asset that has none stays in.
 */
export const mostPopularAssetsSelector = createSelector([availableRankedCryptoSelector], (assets) =>
  assets.filter(({ subclass }) => subclass !== 'stable_coin'),
);

export const rankedStablecoinsSelector = createSelector([availableRankedCryptoSelector], (assets) =>
  assets.filter(isStableCoin),
);

/**
 * Kept as a selector of its own so that `forexSelector` filters the currencies again only when the
 * list, the quote or the instant-trade assets change.
 */
export const allFiatAssetsSelector = createSelector([availableAssetsSelector], (assets = []) =>
  assets.filter(isFiat),
);

/** The currencies that can be traded against the customer's own. */
export const forexSelector = createSelector(
  [allFiatAssetsSelector, quoteSelector, ptlAssetsMapSelector],
  (fiat, quote, ptlAssets) =>
    fiat.filter(
      ({ asset }) =>
        asset !== quote && !['soon', 'disabled'].includes(ptlAssets[asset]?.status ?? ''),
    ),
);

/** As a text, so that a list that is stored anew with the same favourites changes nothing. */
const favouriteCodesSelector = createSelector([favoritesSelector], (favourites) =>
  favourites
    // A share can have the code of a coin.
    .flatMap(({ asset, asset_class }) => (asset_class === 'currency' ? asset : []))
    .join(','),
);

/**
 * The result follows the order in which the favourites are stored. A code that isn't among the
 * available assets is dropped by `flatMap`, and a record without a class counts as a currency.
 */
export const favoriteAssetsSelector = createSelector(
  [favouriteCodesSelector, availableAssetsMapSelector],
  (codes, available) =>
    codes
      .split(',')
      .flatMap((code) => available[code] ?? [])
      .filter(({ asset_class = 'currency' }) => asset_class === 'currency'),
);
