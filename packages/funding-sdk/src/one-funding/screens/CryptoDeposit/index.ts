export * from './addressSheets';
export * from './useCryptoDepositAddressScreen';
export * from './useCryptoDepositInstructionsScreen';
