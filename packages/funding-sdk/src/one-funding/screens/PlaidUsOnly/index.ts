export * from './accountScreens';
export * from './confirmationScreens';
export * from './useFiatDepositPlaidUSConnectScreen';
