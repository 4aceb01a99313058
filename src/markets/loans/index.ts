export { useBorrowAsset, useConvertedLoanAvailableAmount } from './loanAmounts';
export { useLoanEligibility } from './useLoanEligibility';
