export * from './useWithdrawalConfirmationScreen';
export * from './useWithdrawalStatusScreen';
