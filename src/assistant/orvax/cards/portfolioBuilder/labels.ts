/*
 * Builds the card's texts for shares, dollar amounts and the kind of assets. The two number
 * formatters are worklets that use plain arithmetic and string work, and take the marks of a
 * language as an argument, with English ones as the default.
 */
import { getAssetClass } from '../../../../markets/markets';
import { ENGLISH_MARKS, type NumberMarks } from '../numberMarks';
import type { PortfolioBuilderAllocation } from './types';

export const SEPARATOR = ' · ';

// The formatters of the app can't run on the UI thread.

export function formatPercentLabelWorklet(percentage: number, marks?: NumberMarks): string {
  'worklet';
  const { decimalSeparator, percent } = marks ?? ENGLISH_MARKS;
  // Counting in whole tenths rounds once, before the split: 12.25 becomes 123, so 12 and 3, and
  // 99.99 becomes 1000, so "100%" without a decimal.
  const tenths = Math.round(percentage * 10);
  const whole = Math.trunc(tenths / 10);
  return (tenths % 10 === 0 ? whole : whole + decimalSeparator + (tenths % 10)) + percent;
}

/** "$1,234.50", or "1.234,50 $" */
export function formatDollarLabelWorklet(amount: number, marks?: NumberMarks): string {
  'worklet';
  const { decimalSeparator, groupSeparator, beforeDollars, afterDollars } = marks ?? ENGLISH_MARKS;
  // `toFixed` rounds before the grouping, so 999.999 becomes "1000.00" and then "$1,000.00". It
  // writes a point in any language, which makes the split reliable.
  const [whole = '', cents] = amount.toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, groupSeparator);
  return beforeDollars + grouped + decimalSeparator + cents + afterDollars;
}

const GROUPS = {
  bundle: 'Bundles',
  currency: 'Crypto',
  equity: 'Equities',
  fcm: 'Futures',
  network: 'Networks',
  protocol: 'Protocols',
  tokenized_asset: 'Tokenized Assets',
  spot: 'Digital Assets',
};

/** What kind of assets the card holds. */
export function getPortfolioGroupLabel(allocations: readonly PortfolioBuilderAllocation[]): string {
  // The set is built from the mapped classes, so different raw classes that map to the same one
  // don't count as mixed. Only an empty list leaves `only` undefined.
  const [only, ...others] = new Set(allocations.map(({ assetClass }) => getAssetClass(assetClass)));
  if (!only) return 'Assets';
  return others.length > 0 ? 'Mixed' : GROUPS[only];
}
