/*
 * Turns assets into the flat rows of a picker, headers included. The search runs first and the
 * header indexes are taken from its result, so an index is a position in the list as shown.
 */
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import type { AssetEntry } from '@frontend/trade-foundation';
import {
  mapAssetToListItem,
  type SearchListEntry,
  type StatusMaps,
  useGetHeaderIndexes,
  useHeaders,
  useSearchableAssetList,
} from '../../markets/search';

/** Of sections that start at one row, the first holds. */
const SECTIONS = [
  ['fiatHeaderIndex', 'COMMON.FIAT'],
  ['cryptoHeaderIndex', 'COMMON.CRYPTO'],
  ['unavailableHeaderIndex', 'COMMON.UNAVAILABLE'],
  ['comingSoonHeaderIndex', 'COMMON.COMING_SOON'],
  ['tokenizedAssetsHeaderIndex', 'COMMON.TOKENIZED_ASSETS'],
] as const;

/** The rows of a picker of holdings: searched, ordered, and under their headers. */
export function useAssetSections(
  search: StatusMaps & { assets: readonly AssetEntry[]; searchTerm: string },
) {
  const { t } = useTranslation();
  // Replaces the assets and keeps the status maps and the search term. Indexes taken from the list
  // before the search would point at the wrong rows.
  const list = { ...search, assets: useSearchableAssetList(search) };
  const indexes = useGetHeaderIndexes({ ...list, headers: useHeaders(list) });
  const entries = list.assets.flatMap((asset, index): SearchListEntry[] => {
    // With fiat at 0 and crypto at 2, four assets become six rows: the fiat header, two assets,
    // the crypto header, two assets.
    const title = SECTIONS.find(([section]) => indexes[section] === index)?.[1];
    const header = title ? [{ type: 'header', header: t(title) } as const] : [];
    return [...header, mapAssetToListItem(asset)];
  });
  // Counts assets without headers, so 4 in that example and not 6.
  return { entries, count: list.assets.length };
}
