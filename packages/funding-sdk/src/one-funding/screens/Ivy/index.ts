export * from './useFiatDepositIvyConfirmationScreen';
