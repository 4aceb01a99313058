import type { ExternalMarket } from '@frontend/zweb-internal-handlers';
import Fuse from 'fuse.js';
import { useMemo } from 'react';
import { getAlternativeSearchTerm, SEARCH_INDEX_OPTIONS } from '../../../markets/search';

export const createPropsSearchIndex = (markets: readonly ExternalMarket[]) =>
  new Fuse(
    markets.map((asset) => {
      const ticker = asset.base ?? '';
      return {
        asset,
        ticker,
        name: asset.base_name,
        alt_search_term: getAlternativeSearchTerm(ticker),
      };
    }),
    SEARCH_INDEX_OPTIONS,
  );

/** Each match holds its market as `asset`. The index is built once for a list. */
export const useSearchPropsAssets = (markets: readonly ExternalMarket[]) =>
  useMemo(() => createPropsSearchIndex(markets), [markets]);
