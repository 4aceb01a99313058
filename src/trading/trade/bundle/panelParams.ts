import type { AssetReference } from '@frontend/trading-utils';

/** One asset of a bundle's order. */
export interface AssetBreakdownEntry {
  asset: AssetReference & { subclass?: string };
  /** "0" before there is a quote. */
  amount: string;
  /** Its worth in the order's currency, without the fee. */
  display: { amount?: string; fee?: string; asset?: string };
  /** The asset's target weight in per cent; missing for one that the bundle no longer lists. */
  allocation?: string;
}

export type BundleQuoteDetailsParams = {
  navbarTitle: string;
  title: string;
  subtitle: string;
  data: readonly AssetBreakdownEntry[];
  symbol: string;
};

export type BundleCompositionParams = {
  data: readonly AssetBreakdownEntry[];
  symbol: string;
  tradeType: 'buy' | 'sell';
};

export type BundleBreakdownParams = {
  navbarTitle: string;
  title: string;
  data: readonly AssetBreakdownEntry[];
  symbol: string;
  tradeType: 'buy' | 'sell' | 'rebalance';
};
