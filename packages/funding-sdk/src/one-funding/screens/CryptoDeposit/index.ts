export * from './useCryptoDepositAddressScreen';
