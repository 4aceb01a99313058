export { useBorrowAsset } from './loanAmounts';
export { useLoanEligibility } from './useLoanEligibility';
