/*
 * Turns the points into two SVG paths, an open line and the closed area under it, scaled so that
 * the lowest and highest values fill the height.
 */
import type { PortfolioDisplayArtifact } from '../../projection/types';

/** The drawing's own space, which is stretched to the width of the card. */
export const SPARKLINE = { width: 260, height: 92 };

const LEFT = 6;
const RIGHT = 254;
const TOP = 10;
const BOTTOM = 78;
const FILL_BOTTOM = 88;

export function createSparklinePaths({
  chartPoints,
}: Pick<PortfolioDisplayArtifact, 'chartPoints'>): { line: string; fill: string } | undefined {
  const values = chartPoints.map(({ value }) => value);
  if (values.length === 0) return undefined;
  const highest = Math.max(...values);
  const range = highest - Math.min(...values);

  const place = (x: number, y: number) => `${x.toFixed(2)} ${y.toFixed(2)}`;
  // A lone point is centred at 130, since the formula below would divide by zero.
  const xOf = (index: number) =>
    values.length === 1
      ? (LEFT + RIGHT) / 2
      : LEFT + ((RIGHT - LEFT) * index) / (values.length - 1);
  // Y grows downwards, so the highest value lands on 10 and the lowest on 78. Equal values have no
  // range to divide by and lie at 44.
  const yOf = (value: number) =>
    TOP + (BOTTOM - TOP) * (range === 0 ? 0.5 : (highest - value) / range);

  const line = `M ${values.map((value, index) => place(xOf(index), yOf(value))).join(' L ')}`;
  const end = place(xOf(values.length - 1), FILL_BOTTOM);
  return { line, fill: `${line} L ${end} L ${place(xOf(0), FILL_BOTTOM)} Z` };
}
