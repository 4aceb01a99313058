export * from './createConfirmationScreen';
export * from './createDeposit';
export * from './depositVerdict';
export * from './useConfirmationScreenBase';
export * from './useFundingSubmit';
export * from './useSubmitBankDeposit';
export * from './useUnsettledTransfer';
