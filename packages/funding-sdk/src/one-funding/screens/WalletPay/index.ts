export * from './useFiatDepositWalletPayConfirmationScreen';
