/*
 * Leads a payment from the choice of a bank through the amount to the confirmation. The amount is
 * the hub: it can reopen the bank list or the choice of a payment scheme, and both lead back to
 * it. A chosen scheme travels in the event's list item and is stored on the way back.
 */
import type { PlaidSchema } from '../../../core/constants';
import { getFieldIfExists } from '../../../core/utils';
import type { MachineArguments } from '../../context/machine';
import { ON_ARRIVAL } from './frame';
import type { Action, Road } from './types';

const screens = () => import('../../screens/PlaidEU');

const ROAD = 'deposit.fiat.plaidEU';

const SELECT_SCHEME: Action = {
  type: 'setSDKState',
  // A function, since the scheme is known only once the event arrives.
  params({ event }: MachineArguments) {
    // Only some events carry a list item, so the check narrows the type; an event without one
    // gives undefined.
    const item = 'sdkListItem' in event ? event.sdkListItem : undefined;
    const plaidSchema = getFieldIfExists(item, 'plaidSchema') as PlaidSchema | undefined;
    // Filed under the same flow name by which the list item was matched.
    return { flowSpecific: { PlaidEUDeposit: { plaidSchema } } };
  },
};

/** One payment, to which the customer consents at their own European or British bank. */
export const plaidEU = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'PlaidEUDeposit' },
      to: `${ROAD}.bankSelection`,
    },
  ],
  screens: {
    FiatDepositPlaidEUBankSelection: {
      state: `${ROAD}.bankSelection`,
      hook: async () => (await screens()).useFiatDepositPlaidEUBankSelectionScreen,
      on: { NEXT: 'amountInput' },
    },
    AmountInput: {
      state: `${ROAD}.amountInput`,
      hook: async () => (await import('../../screens/AmountInput')).useAmountInputScreen,
      isAutoProceeding: true,
      on: {
        NEXT: 'confirmation',
        LIST_ADDRESSES: 'bankSelection',
        LIST_PAYMENT_SCHEMES: 'modeSelection',
      },
    },
    FiatDepositPlaidEUSEPAModeSelection: {
      state: `${ROAD}.modeSelection`,
      hook: async () => (await screens()).useFiatDepositPlaidEUSEPAModeSelectionScreen,
      on: { SELECT_SDK_LIST_ITEM: { to: 'amountInput', actions: SELECT_SCHEME } },
    },
    FiatDepositPlaidEUConfirmation: {
      state: `${ROAD}.confirmation`,
      hook: async () => (await screens()).useFiatDepositPlaidEUConfirmationScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
