/*
 * Checks the rules behind Explore as plain functions, without drawing anything: which assets a tab
 * keeps, how sections and cards are named and measured, where a link leads, and how a prediction's
 * targets and profit are worked out. Most cases are tables, with the input first and the expected
 * results after it.
 */
import { filterAssetsByTab, preFilterAssetsByTab } from '../../markets/search/filterAssets';
import {
  getEstimatedProfit,
  getPriceTargets,
  getProgress,
  isOnTheWay,
} from '../../trading/futures/predictions/targets';
import type { ExploreCmsSection } from '../content/model';
import { getCardHeight } from './featured/measures';
import { getCardId } from './featured/model';
import { findLinkedPlace } from './findLinkedPlace';
import { getListVariant } from './sections/AssetCarouselSection';
import { getCmsSectionTestId } from './sections/ExploreSection';
import { getTint } from './spotlight/SpotlightContainer';

/**
 * QTRA and QTRAx share a subclass but not a class, so a filter that went by subclass alone would
 * fail the 'stock' row.
 */
const assets = [
  { asset: 'BTC', asset_class: 'currency', subclass: 'crypto' },
  { asset: 'EUR', asset_class: 'currency', subclass: 'fiat' },
  { asset: 'QTRA', asset_class: 'equity', subclass: 'stock' },
  { asset: 'WBRD', asset_class: 'equity', subclass: 'etf' },
  { asset: 'QTRAx', asset_class: 'tokenized_asset', subclass: 'stock' },
  { asset: 'TOP10', asset_class: 'bundle' },
];

// The first pass goes by class and can't tell BTC from EUR, so 'crypto' keeps both; the second
// looks at the subclass and drops EUR.
test.each([
  ['crypto', 'BTC EUR', 'BTC'],
  ['forex', 'BTC EUR', 'EUR'],
  ['stock', 'QTRA WBRD', 'QTRA'],
  ['etf', 'QTRA WBRD', 'WBRD'],
  ['bundle', 'TOP10', 'TOP10'],
  ['tokenized_assets', 'QTRAx', 'QTRAx'],
  ['all', 'BTC EUR QTRA WBRD QTRAx TOP10', 'BTC EUR QTRA WBRD QTRAx TOP10'],
] as const)(
  'of the assets, "%s" keeps %s before they are resolved, and then %s',
  (tab, ...kept) => {
    // Joining the codes also checks that the order is kept.
    const codesOf = (list: typeof assets) => list.map(({ asset }) => asset).join(' ');
    expect([
      codesOf(preFilterAssetsByTab(assets, tab)),
      codesOf(filterAssetsByTab(assets, tab)),
    ]).toEqual(kept);
  },
);

test('names and measures follow the content', () => {
  expect(getCmsSectionTestId({ title: 'Top Gainers!', kind: 'AssetCarousel' })).toBe(
    'cms-section-top-gainers',
  );
  // No letter or digit is left of this title, so the kind names the section.
  expect(getCmsSectionTestId({ title: '¿?', kind: 'Featured' })).toBe('cms-section-featured');
  // An empty _id counts as none and gives way to the _key.
  expect([getCardId({ _id: '', _key: 'k1' }), getCardId({})]).toEqual(['k1', undefined]);
  expect([3, 4, 5].map(getCardHeight)).toEqual([293, 387, 387]);
  // A variant that is no list of its own, or is absent, falls back to 'mostPopular'.
  expect(['gainers', 'bullishPerps', 'custom', undefined].map(getListVariant)).toEqual([
    'gainers',
    'mostPopular',
    'mostPopular',
    'mostPopular',
  ]);
});

test.each([
  ['bought', 0, 'main-bg', /^rgba\(/],
  ['sold', 0, 'container-bg', /^rgba\(/],
  ['hot', 2, 'container-bg', undefined],
  [undefined, 4, 'container-bg', undefined],
  ['custom', 5, 'main-bg', /^rgba\(/],
])('the spotlight %s at %d stands on %s', (variant, index, background, overlay) => {
  // The overlay is matched by its opening alone, so its exact colour may change freely.
  expect(getTint(variant, index)).toEqual({
    background,
    overlay: overlay && expect.stringMatching(overlay),
  });
});

/**
 * One section can be named by number as well as by key, one is an editor's own list, and one holds
 * a nested item.
 */
const sections: ExploreCmsSection[] = [
  { _key: 'top', kind: 'AssetCarousel', section_id: 12, variant: 'gainers', title: 'Top' },
  { _key: 'own', kind: 'AssetCarousel', variant: 'custom', title: 'Own' },
  {
    _key: 'spots',
    kind: 'SpotlightCarousel',
    items: [{ _key: 'hot', variant: 'hot', title: 'Hot', category: 'payments' }],
  },
];

// The last two columns are the key and the list's variant. An editor's own list, or a spotlight
// without a nested item, still gives a place to scroll to but no list.
test.each([
  [{ sectionId: 12, redirectToDetails: true }, 'top', 'gainers'],
  [{ sectionId: 'top' }, 'top', undefined],
  [{ sectionId: 'own', redirectToDetails: true }, 'own', undefined],
  [{ sectionId: 'spots', nestedId: 'hot', redirectToDetails: true }, 'spots', 'hot'],
  [{ sectionId: 'spots', redirectToDetails: true }, 'spots', undefined],
  [{ sectionId: 'gone' }, undefined, undefined],
  [{}, undefined, undefined],
])('the link %j leads to the section %s and the list %s', (link, key, variant) => {
  const place = findLinkedPlace(sections, link, 'crypto');
  expect([place?.key, place?.list?.variant]).toEqual([key, variant]);
});

test('a prediction aims at round prices, and its profit shrinks on the way there', () => {
  const info = { price: 68_240, high: 69_000, low: 66_000 };
  const [up, down] = getPriceTargets('BTC', info);
  // A rise is measured from the low and a fall from the high, so each base lies on the far side of
  // the price from its target.
  expect([up, down]).toEqual([
    { direction: 'up', target: 72_000, base: 66_000 },
    { direction: 'down', target: 64_000, base: 69_000 },
  ]);
  // The expectation above doesn't narrow the types for TypeScript; this does.
  if (!up || !down) return;
  // From 60,000 to 72,000 is 20%, and so is the fall from 80,000 to 64,000 below, hence the equal
  // profit.
  expect(getEstimatedProfit(up, 60_000)).toBeCloseTo(200);
  expect(getEstimatedProfit(down, 80_000)).toBeCloseTo(200);
  // Past the target the profit stops at 0 and doesn't turn negative.
  expect(getEstimatedProfit(up, 73_000)).toBe(0);
  // 69,000 is halfway from 66,000 to 72,000. Prices outside that span are held to 0 and 1.
  expect([60_000, 69_000, 80_000].map((price) => getProgress(price, up))).toEqual([0, 0.5, 1]);
  // Standing exactly on a target no longer counts as being on the way.
  expect([68_000, 72_000].map((price) => isOnTheWay(price, [up, down]))).toEqual([true, false]);
  // There is no round price between 0 and this one.
  expect(getPriceTargets('DOGE', { price: 0.009, high: 0.01, low: 0.008 })).toHaveLength(1);
  // The same prices give no target here, so the asset decides too.
  expect(getPriceTargets('NEAR', info)).toEqual([]);
});
