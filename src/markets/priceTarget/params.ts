import type { ChartedAsset } from '@frontend/asset-stats';

export interface PriceTargetViewParams {
  variant: 'buy' | 'sell' | 'convert' | 'alert';
  baseAsset: ChartedAsset;
  quoteAsset: ChartedAsset;
  /** A target that was chosen before, or the empty text. */
  initialValue: string;
  /** Starts with the quote asset priced in the base asset. */
  initialReversed: boolean;
  requirePriceChange: boolean;
  analyticsProps: object;
  /** Closing the editor is left to the caller. Until a promise settles, the editor shows a wait. */
  onTargetPriceSelected: (
    targetPrice: string,
    reversed: boolean,
    currentPrice?: { amount: number },
  ) => unknown;
}
