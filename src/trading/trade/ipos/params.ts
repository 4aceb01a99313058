/** The amount is in the currency that pays. */
export type IpoReviewParams = {
  symbol: string;
  assetClass: string;
  amount: string;
  currency: string;
};
