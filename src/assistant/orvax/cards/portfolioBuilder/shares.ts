import type { PortfolioBuilderAllocation } from './types';

/** What every asset keeps, in per cent, whatever the others take. */
export const MIN_PERCENT = 1;

const DEGREES_PER_PERCENT = 3.6;

function toTenth(value: number): number {
  'worklet';
  return Math.round(value * 10) / 10;
}

export function cloneAllocations(
  allocations: readonly PortfolioBuilderAllocation[],
): PortfolioBuilderAllocation[] {
  'worklet';
  return allocations.map((allocation) => ({ ...allocation }));
}

/**
 * The values to one decimal, with their sum kept: what rounding adds or takes is spread in tenths,
 * first to the preferred one. Nothing is taken from below the minimum.
 */
export function normalizeRoundedPercentages(
  values: readonly number[],
  preferredIndex: number,
  targetSum = 100,
  minimum = 0,
): number[] {
  'worklet';
  const rounded = values.map(toTenth);
  let sum = 0;
  for (const value of rounded) sum += value;
  let rest = Math.round((targetSum - sum) * 10);
  const order = rounded.map((_value, index) => index);
  if (preferredIndex >= 0 && preferredIndex < order.length) {
    order.splice(preferredIndex, 1);
    order.unshift(preferredIndex);
  }
  const direction = Math.sign(rest);
  let hasChanged = true;
  while (rest !== 0 && hasChanged) {
    hasChanged = false;
    for (const index of order) {
      const next = toTenth((rounded[index] ?? 0) + direction / 10);
      if (rest === 0 || (direction < 0 && next < minimum)) continue;
      rounded[index] = next;
      rest -= direction;
      hasChanged = true;
    }
  }
  return rounded;
}

export function roundPortfolioBuilderAllocations(
  allocations: readonly PortfolioBuilderAllocation[],
  preferredIndex: number,
): PortfolioBuilderAllocation[] {
  'worklet';
  const last = allocations.length - 1;
  const percentages = normalizeRoundedPercentages(
    allocations.map(({ percentage }) => percentage),
    preferredIndex >= 0 ? preferredIndex : last,
    100,
    last > 0 ? MIN_PERCENT : 0,
  );
  return allocations.map((allocation, index) => ({
    ...allocation,
    percentage: percentages[index] ?? allocation.percentage,
  }));
}

/** Shares as the agent sent them, of whatever sum, as parts of 100. */
export function completeAllocations(
  allocations: readonly PortfolioBuilderAllocation[],
): PortfolioBuilderAllocation[] {
  const sum = allocations.reduce((total, { percentage }) => total + percentage, 0);
  const scale = sum > 0 ? 100 / sum : 1;
  return roundPortfolioBuilderAllocations(
    allocations.map((allocation) => ({ ...allocation, percentage: allocation.percentage * scale })),
    -1,
  );
}

/**
 * How much of its share a degree of the handle is worth, so that the handle stays under the finger.
 * At the border between the last and the first, both move towards or away from it.
 */
export function calculatePercentPerDegree(
  allocations: readonly PortfolioBuilderAllocation[],
  index: number,
): number {
  'worklet';
  if (allocations.length < 2 || !allocations[index]) return 0;
  const isBesideTheTop = index === 0 || index === allocations.length - 1;
  return (isBesideTheTop ? 2 : 1) / DEGREES_PER_PERCENT;
}

/**
 * Gives the allocation the target share, as far as the others can make room. The next one along
 * the ring gives or takes, since the handle stands on the border to it, and then those behind it.
 */
export function rebalanceOtherAllocations(
  allocations: readonly PortfolioBuilderAllocation[],
  index: number,
  target: number,
  isRounded: boolean,
): PortfolioBuilderAllocation[] {
  'worklet';
  const next = cloneAllocations(allocations);
  const changed = next[index];
  if (!changed) return next;
  const least = Math.min(changed.percentage, MIN_PERCENT);
  let open = Math.max(target, least) - changed.percentage;
  for (let step = 1; step < next.length; step += 1) {
    const other = next[(index + step) % next.length];
    if (!other) continue;
    const moved = Math.min(open, Math.max(0, other.percentage - MIN_PERCENT));
    other.percentage -= moved;
    changed.percentage += moved;
    open -= moved;
  }
  return isRounded ? roundPortfolioBuilderAllocations(next, index) : next;
}

/**
 * The split over other assets. A new one gets an even part, and the others keep their proportions.
 */
export function changeAssets(
  allocations: readonly PortfolioBuilderAllocation[],
  assets: readonly string[],
  create: (asset: string) => Omit<PortfolioBuilderAllocation, 'percentage'>,
): PortfolioBuilderAllocation[] {
  const kept = allocations.filter(({ asset }) => assets.includes(asset));
  const added = assets.filter((asset) => !kept.some((allocation) => allocation.asset === asset));
  const even = 100 / assets.length;
  const keptSum = kept.reduce((sum, { percentage }) => sum + percentage, 0);
  const keptScale = keptSum > 0 ? (100 - even * added.length) / keptSum : 1;
  return completeAllocations([
    ...kept.map((allocation) => ({ ...allocation, percentage: allocation.percentage * keptScale })),
    ...added.map((asset) => ({ ...create(asset), percentage: even })),
  ]);
}
