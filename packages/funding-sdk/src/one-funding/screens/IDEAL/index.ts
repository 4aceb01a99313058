export * from './useFiatDepositIdealConfirmationScreen';
export * from './useFiatDepositIdealConnectingScreen';
