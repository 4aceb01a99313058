import { getAssetClass } from '../../../../markets/markets';
import type { PortfolioBuilderAllocation } from './types';

export const SEPARATOR = ' · ';

export function formatPercentLabelWorklet(percentage: number): string {
  'worklet';
  const tenths = Math.round(percentage * 10);
  const whole = Math.trunc(tenths / 10);
  return tenths % 10 === 0 ? `${whole}%` : `${whole}.${tenths % 10}%`;
}

/** "$1,234.50". The formatters of the app can't run on the UI thread. */
export function formatDollarLabelWorklet(amount: number): string {
  'worklet';
  const [whole = '', cents] = amount.toFixed(2).split('.');
  return `$${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${cents}`;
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
  const [only, ...others] = new Set(allocations.map(({ assetClass }) => getAssetClass(assetClass)));
  if (!only) return 'Assets';
  return others.length > 0 ? 'Mixed' : GROUPS[only];
}
