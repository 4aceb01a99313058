/*
 * Thins a series according to its length, then renames time and value to the x and y of a chart
 * entry.
 */
import type { ChartPoint } from '@frontend/asset-stats';
import type { ChartEntry } from '@frontend/design-system-ui-kit-mobile';

const everyNth = (step: number) => (index: number) => index % step === 0;

/**
 * The first match wins, so the highest threshold must stay on top. Of 6000 points every tenth is
 * kept, which leaves 600; of 800 every fourth is dropped, which leaves 600 too; 500 or fewer stay
 * whole.
 */
const THINNING = [
  { above: 5000, keeps: everyNth(10) },
  { above: 3000, keeps: everyNth(5) },
  { above: 2000, keeps: everyNth(4) },
  { above: 1000, keeps: everyNth(2) },
  { above: 500, keeps: (index: number) => index % 4 !== 0 },
];

/** A long series has more points than a phone has room for. */
export function prepareChartData(
  points: readonly ChartPoint[] | undefined,
  isEmptied = false,
): ChartEntry[] {
  if (!points || isEmptied) return [];
  const rule = THINNING.find(({ above }) => points.length > above);
  return points
    .filter((_point, index) => rule?.keeps(index) ?? true)
    .map(({ time, value }) => ({ x: time, y: value }));
}
