export * from './useFiatDepositWorldPayAddCardScreen';
export * from './useFiatDepositWorldPayAddingCardScreen';
export * from './useFiatDepositWorldPayBillingAddressScreen';
export * from './useFiatDepositWorldPayCardRemovalScreen';
export * from './useFiatDepositWorldPayCardSelectionScreen';
export * from './useFiatDepositWorldPayConfirmationScreen';
