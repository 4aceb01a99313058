import { createStandInWallet } from './standInWallet';

export const WALLET_TYPE: 'apple' | 'google' = 'google';

export const createDeviceWallet = () => createStandInWallet(WALLET_TYPE);
