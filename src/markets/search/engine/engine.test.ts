/*
 * Checks the search engine and its neighbours through small tables of input and expected outcome.
 * Fixtures hold just the fields that a case needs and are cast to the full type, so code that
 * begins to read another field gets undefined here, not a compile error. Lists are built from a
 * string of codes and turned back into one, which makes the expected order part of each assertion.
 * The cases go from single steps, such as matching and ordering, to the finished lists, tabs and
 * row states built on them.
 */
import { convertTabToFilters } from '@frontend/asset-catalog-search';
import type { AssetEntry, BundleEntry } from '@frontend/trade-foundation';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import {
  getDraggableRowStyle,
  getHeaderHeight,
} from '../../../tabs/appSearch/watchlist/animations';
import { moveFavourite } from '../../../tabs/appSearch/watchlist/moveFavourite';
import { orderFiats } from '../fundingList/fiatOrder';
import { groupBySection } from '../fundingList/listItems';
import {
  filterOutHeadersWithoutAssets,
  filterOutLastNonAssetItem,
  keyExtractor,
  mapAssetToListItem,
  type SearchListEntry,
} from './entries';
import { filterReferenceBundles } from './filterReferenceBundles';
import { getHeaderIndexes, getHeaders, HeaderName } from './headers';
import { isAssetRowDisabled } from './isAssetRowDisabled';
import { mergeUnifiedEquitiesAndHoldexForSearch } from './merge';
import {
  moveRecentlyTradedToTopOfTheList,
  sortAssetsByFavorites,
  sortByDefaultOrder,
} from './order';
import { createSearchIndex, findMatches } from './searchIndex';
import { getTabResults, type Section } from './sections';
import { getSearchTabs } from './tabs';

const FIAT = ['USD', 'EUR', 'CHF', 'MXN'];
/**
 * The subclass follows from `FIAT`: USD becomes fiat, while USDG, which is not in that list,
 * counts as crypto. Sorting and headers both depend on it.
 */
const coin = (asset: string) =>
  ({
    asset,
    asset_class: 'currency',
    subclass: FIAT.includes(asset) ? 'fiat' : 'crypto',
    kind: 'assetInfo',
  }) as AssetEntry;
const coins = (codes: string) => codes.split(' ').map(coin);
/**
 * No subclass is set, so the default order ranks a stock with the assets that are not fiat.
 */
const stock = (asset: string, data: object = {}) =>
  ({ asset, asset_class: 'equity', kind: 'equity', data }) as AssetEntry;
const codesOf = (assets: readonly { asset: string }[]) =>
  assets.map(({ asset }) => asset).join(' ');
/**
 * Builds a status map. The whole entry is the value because a mark counts only when its class
 * equals that of the asset looked up.
 */
const marked = (...assets: AssetEntry[]) =>
  Object.fromEntries(assets.map((entry) => [entry.asset, entry]));

describe('the index', () => {
  // BTC is given its own code among its aliases, as well as XBT; the index drops the first. NONAME
  // has no name and can be found by its code alone.
  const index = createSearchIndex(
    [
      { asset: 'BTC', name: 'Bitcoin' },
      { asset: 'ETH', name: 'Ethereum' },
      { asset: 'XRP', name: 'XRP' },
      { asset: 'NONAME' },
    ],
    ({ asset }) => (asset === 'BTC' ? ['BTC', 'XBT'] : []),
  );

  // One wrong letter costs 1 divided by the length of the term, against a threshold of 0.2:
  // "bitcon" scores about 0.17 and "etherium" 0.125, so both pass. The last row shows that a term
  // is taken as text, not as a pattern.
  test.each([
    ['xrp', 'XRP'],
    ['ripple', 'XRP'],
    ['BITCOIN', 'BTC'],
    ['bitcon', 'BTC'],
    ['etherium', 'ETH'],
    ['xbt', 'BTC'],
    ['noname', 'NONAME'],
    ['dogecoin', ''],
    ['.*', ''],
  ])('"%s" finds "%s"', (term, found) => expect(codesOf(findMatches(index, term))).toBe(found));
});

describe('orders', () => {
  // Places without the favour: EUR 8, USDG and SOL 10, BTC 11 (unavailable), USD 12 (coming soon,
  // which outweighs being fiat). With it USDG falls to 2 and leads. USDG stays ahead of SOL in the
  // first row because equal places keep the input order.
  test.each([
    [false, 'EUR USDG SOL BTC USD'],
    [true, 'USDG EUR SOL BTC USD'],
  ])('the default one, with favourUSDG %s', (favourUSDG, order) => {
    const sorted = sortByDefaultOrder(coins('USD BTC USDG SOL EUR'), {
      favourUSDG,
      comingSoonAssetsMap: marked(coin('USD')),
      unavailableAssetsMap: marked(coin('BTC')),
    });
    expect(codesOf(sorted)).toBe(order);
  });

  // Both entries have the code LINK, but the mark is on the currency. The coin gets place 11, the
  // share and BTC 10, so only the coin sinks.
  test('a share stays where it is when the coin of its code is not available', () => {
    const share = { asset: 'LINK', asset_class: 'equity' };
    const maps = { unavailableAssetsMap: marked(coin('LINK')) };
    expect(sortByDefaultOrder([coin('LINK'), share, coin('BTC')], maps)).toEqual([
      share,
      coin('BTC'),
      coin('LINK'),
    ]);
    // With a type filter set, a header needs a marked asset in the list. The mark on the coin does
    // not count for the share, so none is enabled.
    const list = { assets: [share], filterByType: 'equity', ...maps };
    expect(getHeaders(list, () => false)).toEqual({});
  });

  // The last index is the number of assets moved minus one, hence -1 when DOGE is not in the list.
  // With nothing traded the function returns early and sets neither index.
  test.each([
    [coins('ETH BTC'), 'ETH BTC SOL', 0, 1],
    [coins('DOGE'), 'BTC SOL ETH', undefined, -1],
    [[], 'BTC SOL ETH', undefined, undefined],
  ])('what was traded lately leads (%#)', (traded, order, first, last) => {
    const moved = moveRecentlyTradedToTopOfTheList(coins('BTC SOL ETH'), traded);
    expect(codesOf(moved.assetsWithRecentlyTraded)).toBe(order);
    expect([moved.firstRecentlyTradedAssetIndex, moved.lastRecentlyTradedAssetIndex]).toEqual([
      first,
      last,
    ]);
  });

  // Places are positions among the favourites: ETH 0, BTC 2. SOL and DOGE both get 3, the length
  // of that list, and keep their order. GONE matches no asset and adds no row.
  test('favourites lead in their own order', () => {
    const sorted = sortAssetsByFavorites(coins('SOL BTC DOGE ETH'), ['ETH', 'GONE', 'BTC']);
    expect(codesOf(sorted)).toBe('ETH BTC SOL DOGE');
  });

  // Bx replaces B where B stood. Without the flag the twins that have no stock here come first, in
  // input order. With it they are sorted to Lx 500, Sx 200, Tx 1 and slotted in: Lx before A
  // (300), Sx before Bx (100), Tx at the end.
  test.each([
    [false, 'Sx Lx Tx A Bx'],
    [true, 'Lx A Sx Bx Tx'],
  ])('a twin takes the place of its stock; by size %s', (preferStandaloneByMarketCap, order) => {
    const sized = (asset: string, market_cap: number) => stock(asset, { market_cap });
    const merged = mergeUnifiedEquitiesAndHoldexForSearch({
      equities: [sized('A', 300), sized('B', 100)],
      tokenizedAssets: [sized('Bx', 100), sized('Sx', 200), sized('Lx', 500), sized('Tx', 1)],
      // Cutting off the last letter gives the stock's code, so Bx leads to B, and Sx to S, which
      // is not among the equities.
      getUnderlyingEquitySymbol: (code) => code.slice(0, -1),
      preferStandaloneByMarketCap,
    });
    expect(codesOf(merged)).toBe(order);
  });

  // BTC is second among the priority codes and yet expected after the currencies. MXN comes first
  // for MX, though it has no priority. CHF appears only when all are shown, and then the list is
  // not collapsed.
  test.each([
    ['US', false, 'EUR USD BTC', true],
    ['MX', false, 'MXN EUR USD BTC', true],
    ['BR', true, 'EUR USD CHF MXN BTC', false],
  ])('the currencies of a deposit in %s', (country, showsAll, order, isCollapsed) => {
    const assets = coins('BTC USD CHF EUR MXN');
    const result = orderFiats({ assets, priorityCodes: ['EUR', 'BTC', 'USD'], country, showsAll });
    expect([codesOf(result.displayedAssets), result.isCollapsed]).toEqual([order, isCollapsed]);
  });

  // The input is in alphabetical order, which mixes the kinds. Grouping has to bring them
  // together, currencies first and tokenized assets last, and keep AAVE before ADA within the
  // coins.
  test('what a search for a deposit finds stands below its own header', () => {
    const found = ['AAVE', 'AAPLx', 'ADA', 'EUR'].map((asset) => {
      const assetClass = asset.endsWith('x') ? 'tokenized_asset' : 'currency';
      const assetInfo = { asset, asset_class: assetClass } as AssetInfo;
      const sdkAsset = { asset, assetClass, isFiat: FIAT.includes(asset) };
      return { sdkAsset: { ...sdkAsset, assetInfo: { models: { assetInfo } } } };
    });
    const codes = groupBySection(found).map(({ sdkAsset }) => sdkAsset.asset);
    expect(codes).toEqual(['EUR', 'AAVE', 'ADA', 'AAPLx']);
  });
});

// An empty term is part of any text, so it keeps both. "btc" is found among the allocations of
// TOP, and "finance" in the CMS name of DEFI, whatever the case of the letters.
test.each([
  ['', 'TOP DEFI'],
  ['Bundles', 'TOP DEFI'],
  ['btc', 'TOP'],
  ['finance', 'DEFI'],
  ['sol', ''],
])('"%s" keeps the bundles "%s"', (searchTerm, kept) => {
  const bundle = (asset: string, part: string) =>
    ({ asset, data: { allocations: [{ asset: { asset: part } }] } }) as BundleEntry;
  const cmsBundles = [{ symbol: 'DEFI', name: 'Open Finance' }];
  const filter = filterReferenceBundles({ cmsBundles, searchTerm });
  expect(codesOf(filter([bundle('TOP', 'BTC'), bundle('DEFI', 'UNI')]))).toBe(kept);
});

describe('lists', () => {
  const header = (text: string): SearchListEntry => ({ type: 'header', header: text });
  const divider: SearchListEntry = { type: 'divider' };
  const asset = mapAssetToListItem(coin('BTC'));
  // Shows assets by code and other rows by type, so that a whole list can be compared as one line.
  const outline = (entries: readonly SearchListEntry[]) =>
    entries.map((entry) => (entry.type === 'asset' ? entry.asset.asset : entry.type)).join(' ');

  // Header A goes although a divider follows it, because the next header comes before any asset.
  // The undefined entry is skipped, and C has nothing below. The last filter cuts after the final
  // asset, so a list without assets ends up empty.
  test('lose what heads or follows nothing', () => {
    const entries = [header('A'), divider, header('B'), asset, undefined, header('C')];
    expect(filterOutHeadersWithoutAssets(entries)).toEqual([divider, header('B'), asset]);
    expect(filterOutLastNonAssetItem([header('A'), asset, divider])).toEqual([header('A'), asset]);
    expect(filterOutLastNonAssetItem([header('A'), divider])).toEqual([]);
    expect(keyExtractor(divider)).toBe('divider-0');
  });

  const retry = jest.fn();
  // The three states side by side: loaded with seven coins, failed with a `retry`, and still
  // loading. The last two share one mock, so its call count covers both.
  const sections: Section[] = [
    { tab: 'crypto', header: 'Crypto', assets: coins('A B C D E F G') },
    { tab: 'stock', header: 'Stocks', assets: [], retry },
    { tab: 'etf', header: 'ETFs', assets: [], retry, isLoading: true },
  ];

  // B is taken by the watchlist, which leaves six of the seven coins for the crypto section; five
  // are shown, hence `itemsCount` 6 and `maxItems` 5. The skeletons stand for the ETFs, and
  // retrying the whole list calls the mock exactly once.
  test('"All" shows the beginning of each type, and no asset twice', () => {
    const all = getTabResults(sections, 'all', { header: 'Watchlist', assets: coins('B') });
    expect(outline(all.entries)).toBe(
      'header B divider header A C D E F skeleton skeleton skeleton',
    );
    expect(all.entries[3]).toMatchObject({ showMoreTab: 'crypto', itemsCount: 6, maxItems: 5 });
    all.retry?.();
    expect(retry).toHaveBeenCalledTimes(1);
  });

  // The failure row holds the place of the coins only while another section has something to show.
  // When the failed section is the only one, the entries are empty.
  test('"All" tells in its place of a type that can’t be loaded', () => {
    const failing = { tab: 'crypto', header: 'Crypto', assets: [], retry } as const;
    const forex = { tab: 'forex', header: 'Currencies', assets: coins('EUR') } as const;
    const { entries } = getTabResults([failing, forex], 'all');
    expect(outline(entries)).toBe('failure header EUR');
    expect(getTabResults([failing], 'all').entries).toEqual([]);
  });

  // Order matters: stocks that load after the currencies leave these visible with skeletons below,
  // but stocks that load before them, or in the place of the watchlist, hold everything back. That
  // way rows already on screen are not pushed down.
  test('nothing is shown below a section that is still to come', () => {
    const stocks = { tab: 'stock', header: 'Stocks', assets: [], isLoading: true } as const;
    const forex = { tab: 'forex', header: 'Currencies', assets: coins('EUR') } as const;
    expect(outline(getTabResults([forex, stocks], 'all').entries)).toMatch(/^header EUR skeleton/);
    expect(getTabResults([stocks, forex], 'all')).toMatchObject({ entries: [], isLoading: true });
    expect(getTabResults([forex], 'all', stocks)).toMatchObject({ entries: [], isLoading: true });
  });

  // The same sections as for "All", but with all seven coins, no header and no limit. The loading
  // ETFs and the failed stocks affect neither `isLoading` nor `retry`.
  test('a tab has all of its type, and none of the others’ troubles', () => {
    const crypto = getTabResults(sections, 'crypto');
    expect(outline(crypto.entries)).toBe('A B C D E F G');
    expect(crypto).toMatchObject({ count: 7, isLoading: false, retry: undefined });
  });

  // FIL is both crypto and unavailable, and goes under the unavailable header at row 2, which
  // leaves BTC to begin the crypto rows at 1. `toEqual` ignores undefined properties, so the two
  // headers without assets need not be listed.
  test('headers stand above the first row of their kind, and never in results', () => {
    const list = { assets: coins('USD BTC FIL'), unavailableAssetsMap: marked(coin('FIL')) };
    const headersOf = (more: object) => getHeaders({ ...list, ...more }, () => false);
    expect(headersOf({ searchTerm: 'b' })).toEqual({});
    expect(headersOf({ filterByType: 'crypto' })).toEqual({ [HeaderName.Unavailable]: true });
    expect(getHeaderIndexes({ ...list, headers: headersOf({}) })).toEqual({
      fiatHeaderIndex: 0,
      cryptoHeaderIndex: 1,
      unavailableHeaderIndex: 2,
    });
  });
});

// ETFs are switched on in all three rows, but appear only along with stocks. "all" is expected
// only where there is more than one type to combine.
test.each([
  [[], false, 'crypto'],
  [[], true, 'all crypto stock etf'],
  [['crypto'], true, 'all stock etf'],
] as const)('hiding %j, with stocks %s, the tabs are "%s"', (hidden, showEquitiesTab, tabs) => {
  const none = { showTokenizedEquitiesTab: false, showBundlesTab: false, showForexTab: false };
  const shown = { ...none, showEquitiesTab, showEtfsTab: true };
  expect(getSearchTabs(hidden, shown).join(' ')).toBe(tabs);
});

// The last row asks for bundles although the `bundles` option is false: the tab itself settles it.
test.each([
  ['all', 'both', 'currency equity'],
  ['perps', 'holdex', 'currency tokenized_asset'],
  ['all', 'none', 'currency'],
  ['bundle', 'none', 'bundle'],
] as const)('the tab "%s" with %s asks for %s', (tab, equitiesAndHoldex, categories) => {
  const filters = convertTabToFilters(tab, { bundles: false, equitiesAndHoldex });
  expect(filters.map(({ category }) => category).join(' ')).toBe(categories);
});

// The `comingSoon` flag changes the outcome for TIA only. The stock with the code FIL stays
// enabled because the mark belongs to the coin.
test.each([
  ['an unavailable coin', coin('FIL'), false, true],
  ['a stock with its code', stock('FIL'), true, false],
  ['a coin that is coming, for a buy', coin('TIA'), true, true],
  ['the same to look at', coin('TIA'), false, false],
  ['a delisted coin', coin('OLD'), false, true],
  ['a stock that can only be sold', stock('A', { instrument_status: 'sell_only' }), false, true],
])('the row of %s', (_case, asset, comingSoon, isDisabled) => {
  const maps = {
    unavailableAssetsMap: marked(coin('FIL')),
    comingSoonAssetsMap: marked(coin('TIA')),
  };
  const details = { isSellOnly: true, isDelisted: false, delistedAt: '', supportArticleUrl: '' };
  // OLD is in neither status map, so its row can be disabled only through this delisting.
  const delistings = [{ ...details, assets: [{ code: 'OLD', assetClass: 'currency' }] }];
  expect(isAssetRowDisabled(asset, maps, delistings, { comingSoon })).toBe(isDisabled);
});

describe('the watchlist', () => {
  // Moving down puts the row after its target, moving up puts it before. HIDDEN keeps its place
  // among the others, and without a target the order does not change.
  test.each([
    ['A', 'C', 'B HIDDEN C A'],
    ['C', 'B', 'A C B HIDDEN'],
    ['A', undefined, 'A B HIDDEN C'],
  ])('moves %s to %s, and loses none that is not shown', (moved, target, order) => {
    const list = moveFavourite(
      coins('A B HIDDEN C'),
      coin(moved),
      target ? coin(target) : undefined,
    );
    expect(codesOf(list)).toBe(order);
  });

  // `onActiveAnim` is still 1, as for a lifted row, but the removal wins and the radius is 0. The
  // height starts at 72 and is half of that, 36, at half the progress.
  test('a removed row fades, then closes, and is no longer lifted', () => {
    const styleAt = (heightProgress: number) =>
      getDraggableRowStyle({ removeProgress: 1, heightProgress, onActiveAnim: 1 }, false);
    expect(styleAt(0)).toMatchObject({ opacity: 0, height: 72, borderRadius: 0 });
    expect(styleAt(0.5).height).toBe(36);
  });

  // A measured height of 0 means that there is no measurement yet, so the 200 passed first is
  // used; 90 replaces it.
  test('the header keeps its height while the search block is not measured', () => {
    expect([getHeaderHeight(200, 0, true), getHeaderHeight(200, 90, true)]).toEqual([200, 90]);
  });
});
