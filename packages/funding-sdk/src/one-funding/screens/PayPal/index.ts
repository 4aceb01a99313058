export * from './useFiatDepositPayPalAccountDeleteConfirmationScreen';
export * from './useFiatDepositPayPalAccountManagementScreen';
export * from './useFiatDepositPayPalConfirmationScreen';
export * from './useFiatDepositPayPalConnectScreen';
