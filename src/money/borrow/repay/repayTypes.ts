import type { PtlQuoteV2Request } from '@frontend/zweb-internal-handlers';

/** One asset that can repay the loan. */
export interface LoanRepayBalanceOption {
  asset: string;
  assetClass: string;
  /** In the asset's own units. */
  availableBalance: number;
  availableValueInBorrowAsset: number;
  maxAmountDecimals: number;
  quoteAmountDecimals?: number;
  /** Its money is worth the same, and needs no sale. */
  isDirectRepayAsset: boolean;
  chargesRepayFee: boolean;
  /** The smallest amount that can be sold, in the asset's own units; none while it isn't known. */
  minimumSale?: number;
  isTradable?: boolean;
}

/** What an option pays, in the borrow asset. */
export interface LoanRepayAssetAmount {
  asset: LoanRepayBalanceOption;
  amount: number;
}

export type LoanRepayBulkQuotePayload = Required<PtlQuoteV2Request>;
