/*
 * Turns the price histories of a bundle's parts into one line that starts at 100. The pure
 * function does the arithmetic, and the hook keeps its result until the histories or the bundle
 * change.
 */
import type { ChartPoint } from '@frontend/asset-stats';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';

/**
 * What a bundle of 100 would have become: each part moves with its price and counts by its weight.
 * The histories stand in the order of the parts, and need not have the same times.
 */
export function getBundlePerformance(
  histories: readonly (readonly ChartPoint[])[],
  weights: readonly number[],
): ChartPoint[] {
  // The line can't begin before the last part has a price. An empty history gives infinity, so no
  // time is left and the result is empty.
  const begins = Math.max(
    ...histories.map((points) => points[0]?.time ?? Number.POSITIVE_INFINITY),
  );
  const longest = histories.reduce((one, other) => (other.length > one.length ? other : one), []);
  const times = longest.map(({ time }) => time).filter((time) => time >= begins);
  const places = histories.map(() => 0);
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  let starts: number[] | undefined;

  return times.map((time) => {
    const prices = histories.map((points, part) => {
      let place = places[part] ?? 0;
      // Moves to the last price at or before `time`. The place is kept between times, so histories
      // must run from old to new.
      while ((points[place + 1]?.time ?? Number.POSITIVE_INFINITY) <= time) place += 1;
      places[part] = place;
      return points[place]?.value ?? 0;
    });
    starts ??= prices;
    const value = prices.reduce((sum, price, part) => {
      // A start of 0 can't be divided by, so the present price takes its place and the part counts
      // as unmoved.
      const start = starts?.[part] || price || 1;
      return sum + ((weights[part] ?? 0) * price) / start;
    }, 0);
    return { time, value: (100 * value) / total };
  });
}

export const useBundlePerformanceChartData = ({
  assetHistories,
  referenceBundle,
}: {
  assetHistories: readonly (readonly ChartPoint[])[] | undefined;
  referenceBundle: ReferenceBundle | undefined;
}) =>
  useMemo(
    () =>
      assetHistories && referenceBundle
        ? getBundlePerformance(
            assetHistories,
            referenceBundle.allocations.map(({ weight }) => Number(weight)),
          )
        : undefined,
    [assetHistories, referenceBundle],
  );
