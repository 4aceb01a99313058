export * from './createWalletClient';
export * from './defineWallet';
export type * from './types';
export * from './WrongCodeError';
export * from './walletHooks';
