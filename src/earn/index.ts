export * from './BtcVaultUpsellSheet';
export * from './useBtcVaultUpsellStartupTrigger';
