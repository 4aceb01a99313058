import type { ChartEntry } from '@frontend/design-system-ui-kit-mobile';

const HOUR = 3600;
const NOW = Math.floor(Date.now() / 1000);

/** A price by the hour that wanders in the same way each time. */
export function prices(count: number): ChartEntry[] {
  let value = 91_000;
  return Array.from({ length: count }, (_, index) => {
    const swing = Math.sin((index / count) * 18) / count / 6;
    value *= 1 + swing + Math.sin(index * index) / 500 + 0.07 / count;
    return { x: NOW - (count - 1 - index) * HOUR, y: value };
  });
}

export const week = prices(168);

/** What every chart must be able to show. */
export const oddSeries: [title: string, data: ChartEntry[]][] = [
  ['5,000 points', prices(5000)],
  ['Below zero', week.map(({ x, y }) => ({ x, y: y - 94_000 }))],
  ['Flat', week.map(({ x }) => ({ x, y: 0 }))],
  ['One point', week.slice(0, 1)],
  ['Nothing', []],
];

const wholeDollars = new Intl.NumberFormat('en-US', {
  style: 'currency',
  currency: 'USD',
  maximumFractionDigits: 0,
});

export const dollars = ({ y }: { y: number }) => wholeDollars.format(y);
