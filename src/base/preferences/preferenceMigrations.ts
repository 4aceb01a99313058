import type { AssetReference } from '@frontend/trading-utils';

/** In the first versions an asset was its name alone. */
const toReferences = (names: unknown): AssetReference[] =>
  (Array.isArray(names) ? names : []).map((asset) => ({ asset, asset_class: 'currency' }));

type Migration = <Stored extends Record<string, unknown>>(stored: Stored) => Stored;

/** Steps from an older stored state, each under the version it leads to. */
export const preferenceMigrations: Record<number, Migration> = {
  1: (stored) => ({
    ...stored,
    recentlyTraded: toReferences(stored.recentlyTraded),
    recentSearches: toReferences(stored.recentSearches),
  }),
  2: (stored) => ({ ...stored, favourites: toReferences(stored.favourites) }),
  3: (stored) => ({ ...stored, discoverCardsVisibility: {} }),
  4: (stored) => ({ ...stored, pnlDisplayVariant: 'amount' }),
  5: (stored) => ({ ...stored, hasSeenBuySuccessSheet: false, hasSeenSellSuccessSheet: false }),
  6: (stored) => ({ ...stored, hasSeenAutoEarnSuccessSheet: false }),
  7: (stored) => ({ ...stored, hasSeenAppRating: false }),
};
