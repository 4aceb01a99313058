/*
 * Checks three pure functions with tables of cases: the order and card edges of the explore items,
 * the route parameters behind "see more", and the maximum leverage. Each explore case overrides a
 * few fields of a common state and compares a one-line outline of the result.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { getMaxLeverage } from '../../../trading/futures/useGetMaxLeverage';
import { filterTexts } from '../filters/texts';
import { buildExploreSectionItems, type ExploreState } from './exploreItems';
import { getFilterList } from './filterList';

const coins = ['BTC', 'ETH'].map((asset) => ({ asset, asset_class: 'currency' }) as AssetEntry);

/** "[" and "]" mark the ends of the card, "*" the spotlight. */
const outline = (state: Partial<ExploreState>) =>
  buildExploreSectionItems({
    isLoading: false,
    showSecondaryFilter: false,
    filter: 'cryptocurrencies',
    rows: coins,
    isAuthenticated: true,
    animatedCount: 0,
    ...state,
  })
    .slice(1)
    .map((item) => {
      // emptyFavorites is built without a container, so it appears in the outline without
      // brackets. The primary filter, which has none either, was already cut off by slice(1).
      const place = 'container' in item ? item.container : undefined;
      const star = item.type === 'asset' && item.useSpotlight ? '*' : '';
      return `${place?.isFirst ? '[' : ''}${item.type}${star}${place?.isLast ? ']' : ''}`;
    })
    .join(' ');

// The two coins are the default rows, so a case without rows of its own expects two assets.
// Failing favorites expect withoutRows and not emptyFavorites: a failed request must not look like
// an empty watchlist.
test.each<[Partial<ExploreState>, string]>([
  [
    { isLoading: true, showSecondaryFilter: true },
    '[secondaryFilter skeleton skeleton skeleton skeleton skeleton]',
  ],
  [{ showSecondaryFilter: true }, '[secondaryFilter asset asset seeMoreButton]'],
  [{ isAuthenticated: false }, '[asset asset seeMoreButton]'],
  [{ filter: 'forex' }, '[asset* asset]'],
  [{ filter: 'favorites' }, '[asset* asset manageFavoritesButton]'],
  [{ filter: 'favorites', rows: [] }, 'emptyFavorites'],
  [{ filter: 'favorites', rows: [], isFailing: true }, '[withoutRows]'],
  [
    { filter: 'perps', rows: [{ asset: 'BTC', ticker: 'PF_BTC' }] },
    '[perpsIntroBanner perpsAsset seeMoreButton]',
  ],
  [{ filter: 'perps', rows: [] }, '[withoutRows]'],
])('the markets for %j', (state, expected) => {
  expect(outline(state)).toBe(expected);
});

// toMatchObject compares only the parameters listed, so a case can leave out the title or
// subtitle.
test.each([
  ['tokenizedAssets', 'tokenizedAssets', false, { filter: 'mostPopular', title: 'Tokenized' }],
  ['tokenizedAssets', 'tokenizedAssets', true, { variant: 'mostPopular' }],
  ['dex', 'dex', true, { filter: 'dex', assetTab: 'all' }],
  ['gainers', 'bundles', true, { variant: 'gainers', assetTab: 'bundle' }],
  ['hot', 'stocks', false, { filter: 'hot', title: 'Stocks', description: '', assetTab: 'stock' }],
] as const)('more of %s under %s, with section lists %s', (id, type, hasSectionLists, params) => {
  expect(getFilterList(filterTexts.t, id, type, hasSectionLists)).toMatchObject({ params });
});

// The smallest defined margin sets the expected leverage: 0.02 gives 1 / 0.02 = 50, which the EEA
// case caps at 10.
test.each([
  [undefined, {}, 50],
  [undefined, { isEEAUser: true, isZTQAccount: true, hasOnboarded: false }, 10],
  [undefined, { isEEAUser: true, isZTQAccount: true }, 50],
  [[0.1, undefined, 0.02], {}, 50],
  [[0.02], { isEEAUser: true }, 10],
  [[0], { isEEAUser: true }, 0],
  [[], {}, 0],
])('the leverage at margins %j for %j is %d', (margins, trader, leverage) => {
  // Undefined margins stand for no instrument at all, while an empty array is truthy and becomes
  // an instrument without levels. The expected results differ: 50 and 0.
  const instrument = margins && {
    marginLevels: margins.map((initialMargin) => ({ initialMargin })),
  };
  const usual = { isEEAUser: false, isZTQAccount: false, hasOnboarded: true };
  expect(getMaxLeverage(instrument, { ...usual, ...trader })).toBe(leverage);
});
