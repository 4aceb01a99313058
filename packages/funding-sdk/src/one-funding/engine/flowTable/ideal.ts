/*
 * Leads an iDEAL deposit from the amount to a confirmation, then to a connecting screen that waits
 * for the money and ends at the shared success screen.
 */
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/IDEAL');

/**
 * Also passed to `depositAmount`, which builds the state `deposit.fiat.ideal.amountInput` from it;
 * this must match the target in `takes`.
 */
const ROAD = 'deposit.fiat.ideal';

/** A deposit that the customer approves at their Dutch bank. */
export const ideal = {
  takes: [
    { when: { type: 'isSDKListItemForFlow', params: 'IdealDeposit' }, to: `${ROAD}.amountInput` },
  ],
  screens: {
    AmountInput: depositAmount(ROAD),
    FiatDepositIdealConfirmation: {
      state: `${ROAD}.confirmation`,
      // Listens for CONFIRM and not NEXT, so its hook has to send that event to move on.
      hook: async () => (await screens()).useFiatDepositIdealConfirmationScreen,
      on: { CONFIRM: 'connecting' },
    },
    FiatDepositIdealConnecting: {
      state: `${ROAD}.connecting`,
      hook: async () => (await screens()).useFiatDepositIdealConnectingScreen,
      isPassing: true,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
