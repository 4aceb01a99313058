/*
 * Pins down the pure rules behind the props screens: the geometry of the profit bar, the
 * coordinates and paths of the chart, the filters and search of the market list, and the keys of
 * its rows. Each function is called directly with small numbers, so nothing is rendered.
 */
import { buildAreaPath, buildPathFromArrays, computeCoords, mixCoords } from './chart/chartCoords';
import { filterMarkets } from './markets/filterMarkets';
import { keyExtractor, type PropListItem } from './markets/propListItems';
import { createPropsSearchIndex } from './markets/useSearchPropsAssets';
import {
  computeBarLayout,
  computeDotCenter,
  computeMaxLossFraction,
  computeTargetSide,
  computeTargetT,
  DOT_CENTER_INSET,
  MARKER_WIDTH,
  SIDE_LOSS,
  SIDE_PROFIT,
  ZONE_GAP,
} from './PnlBar/pnlBarGeometry';

// The loss zone is measured from the floor: with 100 to lose, −25 leaves 75, hence 0.75, and −150
// is held at 0. The profit zone counts up to the target: 50 / 200 = 0.25, and 250 is held at 1.
test.each([
  [-150, 0],
  [-25, 0.75],
  [0, 0],
  [50, 0.25],
  [250, 1],
])('a profit of %d stands at %d of its zone', (current, t) => {
  expect(computeTargetT(current, 100, 200, computeTargetSide(current))).toBe(t);
});

test('the zones share the track as loss and target share the way', () => {
  // With neither loss nor target there is no ratio, so the track is halved; otherwise it is 100 /
  // (100 + 300).
  expect([computeMaxLossFraction(0, 0), computeMaxLossFraction(100, 300)]).toEqual([0.5, 0.25]);
  expect(computeTargetSide(-0)).toBe('none');
  expect(computeTargetT(5, 100, 0, 'profit')).toBe(1);
  // Leaves exactly 400 for the zones once both gaps and the marker are taken off, which splits
  // into 100 and 300.
  const width = 410 + 2 * ZONE_GAP + MARKER_WIDTH - 10;
  const layout = computeBarLayout(width, 100, 300);
  expect(layout.lossWidth).toBe(100);
  expect(width - layout.profitStart).toBe(300);
  const centers = [SIDE_LOSS, SIDE_PROFIT].map((side) => computeDotCenter(layout, width, side, 1));
  expect(centers).toEqual([100 - DOT_CENTER_INSET, width - DOT_CENTER_INSET]);

  // Too narrow for any zone: both widths become zero, and each dot rests at its inset from the
  // start of its zone.
  const narrow = computeBarLayout(3, 100, 300);
  const inset = 2 * ZONE_GAP + MARKER_WIDTH + DOT_CENTER_INSET;
  expect(computeDotCenter(narrow, 3, SIDE_LOSS, 0.5)).toBe(DOT_CENTER_INSET);
  expect(computeDotCenter(narrow, 3, SIDE_PROFIT, 0.5)).toBe(inset);
});

// The highest value is drawn at 16 and the lowest at 84, since y grows downwards; equal values lie
// at 50. From three values on, the first stands one step left of the edge: four values give steps
// of 300 / 2 = 150, starting at −150.
test.each([
  [[], [], []],
  [[7], [], []],
  [
    [1, 2],
    [0, 300],
    [84, 16],
  ],
  [
    [1, 2, 3],
    [-300, 0, 300],
    [84, 50, 16],
  ],
  [
    [4, 4, 4, 4],
    [-150, 0, 150, 300],
    [50, 50, 50, 50],
  ],
])('the values %j are drawn at %j and %j', (values, xs, ys) => {
  const coords = computeCoords(
    values.map((value) => ({ value })),
    300,
  );
  expect(coords).toEqual({ xs, ys, lastY: ys.at(-1) ?? 50 });
});

test('a line morphs into one of its length, and has a surface only if it is one', () => {
  expect(mixCoords([0, 10], [10, 20], 0.5)).toEqual([5, 15]);
  // Lines of different length can't be mixed point by point, so the new one is taken at once.
  expect(mixCoords([0], [10, 20], 0.5)).toEqual([10, 20]);
  const line = buildPathFromArrays([0, 5], [1, 2]);
  expect(buildAreaPath(line, [0, 5])).toBe('M0,1 L5,2 L5,100 L0,100 Z');
  expect(buildAreaPath(buildPathFromArrays([0], [1]), [0])).toBe('');
});

const market = (base: string, change_pct_24: string, volume_24: string) => ({
  symbol: `${base}/USD`,
  base,
  base_name: `${base} coin`,
  change_pct_24,
  volume_24,
});
const MARKETS = [market('A', '2', '5'), market('B', '-1', '9'), market('XRP', '3', '7')];

test('each filter has its own order, and a search knows another name', () => {
  const filtered = (filter: Parameters<typeof filterMarkets>[1]) =>
    filterMarkets(MARKETS, filter, ({ base }) => base === 'B').map(({ base }) => base);
  expect(filtered('trending')).toEqual(['B', 'XRP', 'A']);
  expect(filtered('gainers')).toEqual(['XRP', 'A']);
  expect(filtered('losers')).toEqual(['B']);
  expect(filtered('favorites')).toEqual(['B']);
  // “ripple” occurs in no name above, so XRP is found by an alias. The entry without a base must
  // not break the index.
  const found = createPropsSearchIndex([...MARKETS, { symbol: 'nameless' }]).search('ripple');
  expect(found.map(({ item }) => item.asset)).toEqual([MARKETS[2]]);
});

// ETH is both a balance and a market here, so the type has to be part of the key. Skeletons have
// nothing of their own and use their index; an unknown type is keyed like a header.
test('every row has a key of its own', () => {
  const asset = { asset: 'ETH', asset_class: 'external_pair' };
  const items = [
    { type: 'balance-heading' },
    { type: 'balance', ...asset },
    { type: 'header', title: 'Markets' },
    { type: 'filter' },
    { type: 'skeleton' },
    { type: 'market', ...asset },
  ] as PropListItem[];
  const keys = items.map(keyExtractor);
  expect(new Set(keys).size).toBe(items.length);
  expect(keys.slice(2, 5)).toEqual(['header-Markets', 'filter', 'skeleton-4']);
  expect(keyExtractor({ type: 'other', title: 'x' } as never, 0)).toBe('header-x');
});
