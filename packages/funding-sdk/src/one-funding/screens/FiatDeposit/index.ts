export * from './useFiatDepositBankDetailsScreen';
export * from './useFiatDepositInstructionsScreen';
export * from './useMethodActivationScreen';
