/*
 * Builds a fuzzy index over assets and looks terms up in it. `createSearchIndex` flattens each
 * element into a record of searchable texts that also carries the element, and `findMatches`
 * unwraps the hits. The index is a snapshot: a changed list needs a new one.
 */
import Fuse, { type IFuseOptions } from 'fuse.js';

export interface Searchable {
  asset: string;
  name?: string;
  asset_class?: string;
}

interface SearchRecord<Element> {
  name: string | undefined;
  display_ticker: string;
  ticker: string;
  alt_search_term: string | undefined;
  symbol_aliases: string;
  /** Not searched: it is what a match hands back. */
  asset: Element;
}

export type SearchIndex<Element> = Fuse<SearchRecord<Element>>;

/** The code stands under two keys, so that a hit on it outweighs one on the name. */
export const SEARCH_INDEX_OPTIONS = {
  keys: [
    { name: 'name', weight: 0.6 },
    { name: 'display_ticker', weight: 0.4 },
    { name: 'ticker', weight: 0.4 },
    { name: 'alt_search_term', weight: 0.4 },
    { name: 'symbol_aliases', weight: 0.4 },
  ],
  threshold: 0.2,
  distance: 200,
  findAllMatches: true,
  isCaseSensitive: false,
} satisfies IFuseOptions<unknown>;

/**
 * Extra names by code, for assets whose own name is no help: "ripple" finds XRP through this.
 */
const ALTERNATIVE_SEARCH_TERMS = new Map([['XRP', 'Ripple']]);

export const getAlternativeSearchTerm = (code: string) => ALTERNATIVE_SEARCH_TERMS.get(code);

export function createSearchIndex<Element extends Searchable>(
  elements: readonly Element[],
  aliasesOf?: (element: Element) => readonly string[],
): SearchIndex<Element> {
  // Aliases equal to the code are dropped, as the code is already under two keys. BTC with the
  // aliases BTC and XBT is stored with "XBT" alone.
  const records = elements.map((element) => ({
    name: element.name,
    display_ticker: element.asset,
    ticker: element.asset,
    alt_search_term: getAlternativeSearchTerm(element.asset),
    symbol_aliases: (aliasesOf?.(element) ?? []).filter((code) => code !== element.asset).join(' '),
    asset: element,
  }));
  return new Fuse(records, SEARCH_INDEX_OPTIONS);
}

/** The best match first. */
export const findMatches = <Element>(index: SearchIndex<Element>, term: string): Element[] =>
  index.search(term).map(({ item }) => item.asset);
