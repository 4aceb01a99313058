export * from './createConfirmationScreen';
export * from './depositVerdict';
export * from './useConfirmationScreenBase';
export * from './useFundingSubmit';
export * from './useSubmitBankDeposit';
export * from './useSubmitDeposit';
