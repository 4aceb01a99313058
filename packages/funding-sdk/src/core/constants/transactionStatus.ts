/** Matched by their exact text: a numbered status is one of its own. */
export const FundingSDKTransactionStatus = {
  Initial: 'Initial',
  Initiated: 'Initiated',
  Pending: 'Pending',
  Success: 'Success',
  Failure: 'Failure',
  Partial: 'Partial',
  Initial2: 'Initial2',
  Initial3: 'Initial3',
  Settled: 'Settled',
  Settled2: 'Settled2',
  Settled3: 'Settled3',
  Settled4: 'Settled4',
  EarlyConfirmed: 'EarlyConfirmed',
  OnHold: 'OnHold',
} as const;
export type FundingSDKTransactionStatus =
  (typeof FundingSDKTransactionStatus)[keyof typeof FundingSDKTransactionStatus];
