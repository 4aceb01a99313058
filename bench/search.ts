/*
 * Times seven growing search terms over 10,000 invented assets, against Fuse with the same options
 * on the same names and tickers. The app's side does more than find: it also sorts by market cap,
 * keeps the crypto assets and builds the rows of the tab. Both indexes are made before the timing
 * starts, so only the queries are compared.
 */
import { normalizeAssetInfoData } from '@frontend/trade-foundation';
import Fuse from 'fuse.js';
import { sortAssetsByMarketCap } from '../src/markets/markets/sortAssetsByMarketCap';
import { TabToFilters } from '../src/markets/search/engine/assetsByType';
import { sortByDefaultOrder } from '../src/markets/search/engine/order';
import {
  createSearchIndex,
  findMatches,
  SEARCH_INDEX_OPTIONS,
} from '../src/markets/search/engine/searchIndex';
import { getTabResults } from '../src/markets/search/engine/sections';
import { compare, type Ratio } from './measure';

const ASSETS = 10_000;
/**
 * Their number is also the base in which an index is spelled, so there can be at most 36, the
 * highest that toString and parseInt take.
 */
const SYLLABLES = 'bit sol ether coin chain lu na poly ter ra ava link swap do ge net'.split(' ');
/** The first finds thousands, and the last a few. */
const KEYSTROKES = ['b', 'bi', 'bit', 'bitc', 'bitco', 'bitcoi', 'bitcoin'];

function createAssets() {
  return Array.from({ length: ASSETS }, (_unused, index) => {
    // Each digit of the index in base 16 picks a syllable. 4660 is 1234 there, which gives the
    // name "solethercoinchain" and the ticker "SECC60": the initials, then the index modulo 100.
    // Four digits reach 65,535, enough for ASSETS.
    const digits = [...index.toString(SYLLABLES.length).padStart(4, '0')];
    const parts = digits.map((digit) => SYLLABLES[Number.parseInt(digit, SYLLABLES.length)] ?? '');
    const asset = `${parts.map(([first]) => first).join('')}${index % 100}`.toUpperCase();
    const info = { asset, name: parts.join(''), subclass: 'crypto', decimals: 8 };
    return normalizeAssetInfoData({ ...info, display_decimals: 5 });
  });
}

/** From a term to the rows of the list, against the library's own search of the same fields. */
export async function measureSearch(): Promise<Ratio> {
  const assets = createAssets();
  // 7919 shares no factor with 10,000, so the ranks are all different and well scattered: 0, 7919,
  // 5838 and so on. The sorting thus never meets a list that is already in order.
  const ranks = Object.fromEntries(
    assets.map(({ asset }, index) => [asset, { market_cap_rank: (index * 7919) % ASSETS }]),
  );
  const index = createSearchIndex(
    assets.map((entry) => ({ asset: entry.asset, name: entry.data.name, entry })),
  );
  const library = new Fuse(
    assets.map(({ asset, data }) => ({ name: data.name, display_ticker: asset, ticker: asset })),
    SEARCH_INDEX_OPTIONS,
  );

  function listFor(term: string) {
    const found = findMatches(index, term).map(({ entry }) => entry);
    const sorted = sortByDefaultOrder(sortAssetsByMarketCap(found, ranks), {});
    const coins = sorted.filter(TabToFilters.crypto);
    return getTabResults([{ tab: 'crypto', header: 'Crypto', assets: coins }], 'crypto');
  }

  const ratio = await compare(
    () => KEYSTROKES.map(listFor),
    () => KEYSTROKES.map((term) => library.search(term)),
  );
  return { name: 'a keystroke in a search of 10,000 assets against the library', ratio, aim: 1.2 };
}
