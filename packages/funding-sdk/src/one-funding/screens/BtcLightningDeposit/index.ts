export * from './useCryptoDepositBtcLightningAmountInputScreen';
export * from './useCryptoDepositBtcLightningRequestScreen';
