import { createLocalWallet } from './localWallet';

export const WALLET_TYPE: 'apple' | 'google' = 'google';

export const createDeviceWallet = () => createLocalWallet(WALLET_TYPE);
