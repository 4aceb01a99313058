export * from './selectionScreens';
export * from './useFiatDepositPlaidEUConfirmationScreen';
