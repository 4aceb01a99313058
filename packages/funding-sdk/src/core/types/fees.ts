import type { AppliedFeeCapType, FeesCalculationMode } from '../constants/feeModes';

export interface FundingMethodFees {
  hasAnyFees: boolean;
  feeFixed: number;
  /** In per cent. */
  feePercentage: number;
  feeMax?: number;
  feeMin?: number;
  readonly isFirstTransactionFree: boolean;
  readonly feeHolidayDiscount?: number;
}

/** Amounts are decimal text in the method's asset. */
export interface FundingCalculatedFees {
  /** What the fee was computed for. */
  inputAmount: string;
  feeAmount: string;
  /** What arrives. */
  netAmount: string;
  /** What leaves. */
  totalAmount: string;
  feeDetails: {
    /** Before a fee holiday. */
    fee: string;
    appliedFeeCapType: AppliedFeeCapType;
    calculationMode: FeesCalculationMode;
  };
  feeToken?: string;
  fxBaseAsset?: string;
}

export interface FundingFxRate {
  fx_quote_id: string;
  fx_base: string;
  fx_quote: string;
  /** The price of one `fx_base` in `fx_quote`: the bid for deposits, the ask for withdrawals. */
  fx_bid: string;
  fx_ask: string;
  fx_rate_expires_at?: string;
}

export interface FxBaseCurrencyOptions {
  enableBrlStablecoinConversion?: boolean;
  enableMxnStablecoinConversion?: boolean;
}
