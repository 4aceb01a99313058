export * from './copScreens';
export * from './depositDetailScreens';
export * from './identityScreens';
export * from './useFiatLatamFxMethodAmountInputScreen';
export * from './useFiatLatamFxMethodWithdrawalAvailableBalanceScreen';
export * from './useFiatLatamFxMethodWithdrawalConfirmationScreen';
export * from './useFxMethodInstructionsScreen';
