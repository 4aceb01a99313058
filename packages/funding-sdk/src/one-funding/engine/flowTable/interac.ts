/*
 * Serves the Interac e-Transfer in both directions. A deposit goes through amount, confirmation
 * and an embedded screen to the shared success; a withdrawal has no screens here and joins the
 * standard fiat road. Both rules in `takes` use the same guard, so the direction shows in the
 * target alone.
 */
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/Interac');

const ROAD = 'deposit.fiat.interac';

/** An e-Transfer comes as a request that the customer approves, and goes to a saved e-mail address. */
export const interac = {
  takes: [
    { when: 'isSDKListItemForInteracETransfer', to: `${ROAD}.amountInput` },
    { when: 'isSDKListItemForInteracETransfer', to: 'withdrawal.fiat.standard.start' },
  ],
  screens: {
    AmountInput: depositAmount(ROAD),
    FiatInteracConfirmation: {
      state: `${ROAD}.confirmation`,
      // SUCCESS here means a step forward, not the end. The history is cleared before `embed`, so
      // BACK does not return to a confirmation that has succeeded.
      hook: async () => (await screens()).useFiatInteracConfirmationScreen,
      on: { SUCCESS: { to: 'embed', actions: RESET_ALL_PREVIOUS_SCREENS } },
    },
    FiatInteracEmbed: {
      state: `${ROAD}.embed`,
      // The deposit is finished at this point, when ON_ARRIVAL takes it to `deposit.success`.
      hook: async () => (await screens()).useFiatInteracEmbedScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
