/*
 * Checks the pure parts of the card: rounding and moving shares, number labels, and finding the
 * arc under a finger. Most cases start from a split of 50, 30 and 20, which makes the expected
 * numbers easy to follow by hand. Shares are compared in order, because their place decides which
 * neighbour gives or takes.
 */
import type { NumberMarks } from '../numberMarks';
import {
  angleWithinSegment,
  buildDonutSegments,
  findSegmentIndexAtPoint,
  getDonutCenter,
  getDonutRadius,
  SELECTED_STROKE_WIDTH,
} from './donut';
import {
  formatDollarLabelWorklet,
  formatPercentLabelWorklet,
  getPortfolioGroupLabel,
} from './labels';
import {
  changeAssets,
  completeAllocations,
  MIN_PERCENT,
  normalizeRoundedPercentages,
  rebalanceOtherAllocations,
  roundPortfolioBuilderAllocations,
} from './shares';
import type { PortfolioBuilderAllocation } from './types';

const GERMAN: NumberMarks = {
  decimalSeparator: ',',
  groupSeparator: '.',
  percent: ' %',
  beforeDollars: '',
  afterDollars: ' $',
};

/**
 * The percentages are taken as given and need not add up to 100. The id and the asset are the
 * same, "A0", "A1" and so on, which `changeAssets` relies on here to match them.
 */
const split = (...percentages: number[]): PortfolioBuilderAllocation[] =>
  percentages.map((percentage, index) => {
    const id = `A${index}`;
    return { id, asset: id, name: id, percentage };
  });
const sharesOf = (allocations: readonly PortfolioBuilderAllocation[]) =>
  allocations.map(({ percentage }) => percentage);
const sumOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);

test('rounding keeps the sum, and takes nothing from below the minimum', () => {
  const third = 100 / 3;
  // Three times 33.3 is 99.9, and the missing tenth goes to the preferred index 2.
  expect(normalizeRoundedPercentages([third, third, third], 2, 100, 1)).toEqual([33.3, 33.3, 33.4]);
  // These round to 60.1 and 40.1, which is 0.2 too much, so each gives up a tenth.
  expect(normalizeRoundedPercentages([60.06, 40.06], 0)).toEqual([60, 40]);
  // Both stand at the minimum, so the sum stays at 2 although 1 was asked for. The loop must stop
  // once a round changes nothing.
  expect(normalizeRoundedPercentages([1, 1], 0, 1, 1)).toEqual([1, 1]);
  // The index -1 prefers the last share. It gives all three tenths, since the first one is already
  // at its minimum.
  expect(sharesOf(roundPortfolioBuilderAllocations(split(1, 99.3), -1))).toEqual([1, 99]);
  // Shares that add up to 1 are scaled by 100.
  expect(sharesOf(completeAllocations(split(0.5, 0.3, 0.2)))).toEqual([50, 30, 20]);
});

test.each([
  [12.25, '12.3%'],
  [5, '5%'],
  [0.04, '0%'],
  [99.99, '100%'],
])('%d is written as %s', (value, label) => expect(formatPercentLabelWorklet(value)).toBe(label));

test.each([
  [0, '$0.00', undefined],
  [999.999, '$1,000.00', undefined],
  [1234567.5, '$1,234,567.50', undefined],
  [1234.5, '1.234,50 $', GERMAN],
])('%d dollars are written as %s', (value, label, marks) =>
  expect(formatDollarLabelWorklet(value, marks)).toBe(label),
);

// A missing class counts as a digital asset, and `forex` falls into the same group as `currency`.
test.each([
  [[], 'Assets'],
  [[undefined, undefined], 'Digital Assets'],
  [['currency', 'forex'], 'Crypto'],
  [['currency', 'equity'], 'Mixed'],
])('assets of the classes %j are called %s', (classes, label) => {
  const allocations = split(...classes.map(() => 1));
  expect(
    getPortfolioGroupLabel(
      allocations.map((allocation, index) => ({ ...allocation, assetClass: classes[index] })),
    ),
  ).toBe(label);
});

test('a finger finds the segment under it, also a little beside the ring', () => {
  const segments = buildDonutSegments(split(50, 30, 20), -1);
  const center = getDonutCenter();
  // The radius is 97 and half the thickest stroke 15, so with the centre at 112 the outer edge is
  // at 0. A finger may be 15 + 18 = 33 away from the middle of the ring: 18 above the edge still
  // hits, 19 doesn't.
  const edge = center - getDonutRadius() - SELECTED_STROKE_WIDTH / 2;
  expect(findSegmentIndexAtPoint(center, edge - 18, segments)).toBe(0);
  expect(findSegmentIndexAtPoint(center, edge - 19, segments)).toBe(-1);
  expect(findSegmentIndexAtPoint(center, center, segments)).toBe(-1);
  expect(findSegmentIndexAtPoint(center, edge, [])).toBe(-1);
  // A single arc stops just short of a full turn, so its normalized start and end stay apart and
  // the top still lies within it.
  expect(findSegmentIndexAtPoint(center, edge, buildDonutSegments(split(100), 0))).toBe(0);
  // The arc from 300 to 20 crosses zero, so 350 and 10 are inside and 30 is not.
  const isIn = [350, 10, 30].map((angle) => angleWithinSegment(angle, 300, 20));
  expect(isIn).toEqual([true, true, false]);
});

// In the second case 35 are wanted: the next share gives 29 and keeps 1, and the one behind it
// gives the other 6. In the fourth, the share after the last is the first, which takes the 15 that
// are freed.
test.each([
  ['takes from the next one', 0, 60, [60, 20, 20]],
  ['then from those behind it', 0, 85, [85, MIN_PERCENT, 14]],
  ['leaves each its minimum', 0, 100, [98, MIN_PERCENT, MIN_PERCENT]],
  ['gives to the next one', 2, 5, [65, 30, 5]],
  ['keeps the minimum itself', 1, -20, [50, MIN_PERCENT, 49]],
])('a changed share %s', (_what, index, target, shares) => {
  // Rounding is off, so the sum of 100 comes from the moves themselves and not from a later
  // correction.
  const changed = sharesOf(rebalanceOtherAllocations(split(50, 30, 20), index, target, false));
  expect(changed).toEqual(shares);
  expect(sumOf(changed)).toBe(100);
});

test('a new asset gets an even part, and what a removed one leaves is shared out', () => {
  const create = (asset: string) => ({ id: asset, asset, name: asset });
  // Four assets make an even part of 25. The two new ones take 50, and the kept 60 and 20 are
  // scaled by 50 / 80 to 37.5 and 12.5.
  const more = changeAssets(split(60, 20), ['A0', 'A1', 'XRP', 'SOL'], create);
  expect(sharesOf(more)).toEqual([37.5, 12.5, 25, 25]);
  // Nothing is added here, so the kept 50 and 30 are scaled by 100 / 80.
  expect(sharesOf(changeAssets(split(50, 30, 20), ['A0', 'A1'], create))).toEqual([62.5, 37.5]);
  // With no asset kept there is no proportion to scale, and the new one gets everything.
  expect(sharesOf(changeAssets(split(50, 50), ['XRP'], create))).toEqual([100]);
});
