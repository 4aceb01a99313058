/*
 * Leads a BLIK deposit from the amount through code entry and confirmation to a pending screen,
 * and from there to the shared success screen. The amount row comes from `depositAmount`, but its
 * `on` is replaced as a whole, so NEXT goes to the code entry rather than straight to the
 * confirmation.
 */
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/Blik');

const ROAD = 'deposit.fiat.blik';

/** Zloty, paid with a code from the customer's bank and approved in its app. */
export const blik = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'AdyenPlnBlikDeposit' },
      to: `${ROAD}.amountInput`,
    },
  ],
  screens: {
    AmountInput: { ...depositAmount(ROAD), on: { NEXT: 'codeEntry' } },
    FiatPlnBlikCodeEntry: {
      state: `${ROAD}.codeEntry`,
      hook: async () => (await screens()).useFiatPlnBlikCodeEntryScreen,
      on: { NEXT: 'confirmation' },
    },
    FiatPlnBlikConfirmation: {
      state: `${ROAD}.confirmation`,
      // The history is cleared on the way to `pending`, so BACK cannot return to a code or a
      // confirmation that has already been used.
      hook: async () => (await screens()).useFiatPlnBlikConfirmationScreen,
      on: { SUCCESS: { to: 'pending', actions: RESET_ALL_PREVIOUS_SCREENS } },
    },
    FiatPlnBlikPending: {
      state: `${ROAD}.pending`,
      // Leaves for `deposit.success` once the money has come.
      hook: async () => (await screens()).useFiatPlnBlikPendingScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
