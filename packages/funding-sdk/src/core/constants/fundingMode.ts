/**
 * The two directions of money: into the account and out of it.
 */
export const FundingMode = {
  Deposit: 'deposit',
  Withdraw: 'withdraw',
} as const;
export type FundingMode = (typeof FundingMode)[keyof typeof FundingMode];
