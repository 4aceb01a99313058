export * from './createWalletClient';
export type * from './types';
export * from './WrongCodeError';
export * from './walletHooks';
