import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/Ivy');

const ROAD = 'deposit.fiat.ivy';

/** A bank transfer that Ivy prepares, and the customer approves at their bank. */
export const ivy = {
  takes: [
    { when: { type: 'isSDKListItemForFlow', params: 'IvyDeposit' }, to: `${ROAD}.amountInput` },
  ],
  screens: {
    AmountInput: depositAmount(ROAD),
    FiatDepositIvyConfirmation: {
      state: `${ROAD}.confirmation`,
      hook: async () => (await screens()).useFiatDepositIvyConfirmationScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
