import type { Tone } from '@frontend/design-system-core';
import type { EarnMode } from '@frontend/earn-sdk';

/** What the earn flow is opened with. */
export interface EarnFlowParams {
  mode: EarnMode;
  asset: string;
  /** Absent, the flow chooses. */
  strategyId?: string;
  restaking?: boolean;
  entryPoint?: 'Asset' | 'Deep Link';
  /** Goes past the input for several source assets. */
  skipMultipleInput?: boolean;
  /** Opens the review at once, with `nativeAmount`. */
  skipToReview?: boolean;
  /** In units of the asset. */
  nativeAmount?: string;
}

export interface HybridExecuteParams {
  nativeAmount: string;
  quoteId?: string;
  /** In seconds. */
  quoteExpiresAt?: number;
  /** By asset, how much of it to use. */
  assetsToConvert?: Record<string, number>;
}

export interface BuyAndEarnExecuteParams {
  nativeAmount: string;
  spendAmount: string;
}

export interface EarnInfoSheetParams {
  title: string;
  subtitle?: string;
  description?: string;
  /** Of the subtitle. */
  tone?: Tone;
  breakdowns?: readonly { left: string; right: string }[];
  /** What one unit of each source brings. */
  conversions?: readonly { asset: string; denomination_asset: string; unit_price: string }[];
}
