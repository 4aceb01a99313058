/*
 * Starts a wallet deposit directly at the amount, with no start junction because this road has no
 * account to link or choose, and leaves the confirmation's events to the shared ON_ARRIVAL.
 */
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const ROAD = 'deposit.fiat.walletPay';

/** A deposit that the phone's wallet pays. */
export const walletPay = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'WalletPayDeposit' },
      to: `${ROAD}.amountInput`,
    },
  ],
  screens: {
    AmountInput: depositAmount(ROAD),
    FiatDepositWalletPayConfirmation: {
      state: `${ROAD}.confirmation`,
      hook: async () =>
        (await import('../../screens/WalletPay')).useFiatDepositWalletPayConfirmationScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
