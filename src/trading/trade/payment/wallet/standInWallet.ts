import { createLocalWallet } from './localWallet.standIn';
import type { WalletPayModule } from './walletPayModule';

/** Says that it can't pay, so that no screen offers it. */
const absentWallet: WalletPayModule = {
  authorize: async () => undefined,
  getConstants: () => ({ available: false }),
  setup() {},
  canPay: async () => false,
  openSetup() {},
  dismiss() {},
};

export const createStandInWallet = (type: 'apple' | 'google'): WalletPayModule =>
  createLocalWallet?.(type) ?? absentWallet;
