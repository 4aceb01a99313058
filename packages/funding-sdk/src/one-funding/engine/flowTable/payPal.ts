/*
 * Asks for the amount at once if a PayPal account is linked, and has the customer connect one
 * first if not. The confirmation can open a group of account states for picking, adding or
 * deleting an account, and that group leads back to the confirmation.
 */
import { resetExcludingScreens } from '../rules/resetActions';
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/PayPal');

const ROAD = 'deposit.fiat.paypal';

/** A deposit that is collected from a PayPal account which the customer has linked. */
export const payPal = {
  takes: [{ when: { type: 'isSDKListItemForFlow', params: 'PayPalDeposit' }, to: `${ROAD}.start` }],
  screens: {
    FiatDepositPayPalConnect: {
      state: [`${ROAD}.connect`, `${ROAD}.accounts.connect`],
      // One row serves two states, and SUCCESS resolves differently in each. From
      // deposit.fiat.paypal.connect, "connected" is deposit.fiat.paypal.connected, which goes on
      // to the amount. From accounts.connect the lookup meets accounts.connected first, which goes
      // to the confirmation.
      hook: async () => (await screens()).useFiatDepositPayPalConnectScreen,
      isPassing: true,
      on: { SUCCESS: 'connected' },
    },
    AmountInput: depositAmount(ROAD),
    FiatDepositPayPalConfirmation: {
      state: `${ROAD}.confirmation`,
      hook: async () => (await screens()).useFiatDepositPayPalConfirmationScreen,
      on: { ...ON_ARRIVAL, LIST_ADDRESSES: 'accounts.list' },
    },
    FiatDepositPayPalAccountManagement: {
      state: `${ROAD}.accounts.list`,
      hook: async () => (await screens()).useFiatDepositPayPalAccountManagementScreen,
      on: { NEXT: 'connected', ADD_ADDRESS: 'connect', DELETE_ADDRESS: 'delete' },
    },
    FiatDepositPayPalAccountDeleteConfirmation: {
      state: `${ROAD}.accounts.delete`,
      hook: async () => (await screens()).useFiatDepositPayPalAccountDeleteConfirmationScreen,
      layer: 'Secondary',
      on: { SUCCESS: 'list' },
    },
  },
  states: {
    [`${ROAD}.start`]: {
      always: [{ when: 'hasPayPalLinkedAccount', to: 'amountInput' }, 'connect'],
    },
    [`${ROAD}.connected`]: { always: 'amountInput' },
    [`${ROAD}.accounts.connected`]: {
      always: {
        to: 'confirmation',
        actions: resetExcludingScreens('FiatDepositPayPalAccountManagement'),
      },
    },
  },
} satisfies Road;
