export * from './createWalletClient';
export type * from './types';
export * from './walletHooks';
