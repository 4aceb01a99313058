import { RESET_ALL_PREVIOUS_SCREENS, resetExcludingScreens } from '../screenRegistry/resetActions';
import type { EventTargets, Road, StateRow } from './types';
import { unbuilt } from './unbuilt';

const CRYPTO = 'withdrawal.crypto.standard.addressManagement';
const FIAT = 'withdrawal.fiat.standard.addressManagement';
const inBoth = (name: string) => [`${CRYPTO}.${name}`, `${FIAT}.${name}`];

/** Nobody goes back into a form that has been saved. */
const FORMS = ['CryptoWithdrawalCreateAddressForm', 'FiatWithdrawalEnterAccountDetailsForm'];

const SAVED: EventTargets = {
  SUCCESS: 'saved',
  CONFIRM_EMAIL: { to: 'emailConfirmation', actions: resetExcludingScreens(...FORMS) },
  PENDING_APPROVAL: { to: 'pendingApproval', actions: RESET_ALL_PREVIOUS_SCREENS },
  CONFIRM_APPROVAL_REQUEST_EMAIL: {
    to: 'approvalRequestEmailConfirmation',
    actions: RESET_ALL_PREVIOUS_SCREENS,
  },
};

const CHANGED: EventTargets = { ...SAVED, SUCCESS: 'targetBackBeforeCreateEditDelete' };

const junctions = (group: string): Record<string, StateRow> => ({
  [group]: { on: { SHOW_SETTINGS_LOCK: 'settingsLock' } },
  [`${group}.targetBackBeforeCreateEditDelete`]: { always: 'selection' },
  [`${group}.saved`]: {
    always: [
      { when: { type: 'isEntrypoint', params: 'addWithdrawalAddress' }, to: 'closed' },
      { to: 'amountInput', actions: resetExcludingScreens(...FORMS, 'WithdrawalAddressSelection') },
    ],
  },
});

/** The saved addresses and bank accounts to which a withdrawal can go. */
export const addressManagement = {
  screens: {
    WithdrawalAddressSelection: {
      state: inBoth('selection'),
      hook: unbuilt,
      on: {
        SELECT_ADDRESS_BY_MODEL: { to: 'amountInput', actions: 'selectAddressByModel' },
        ADD_ADDRESS: 'create',
        EDIT_ADDRESS: 'edit',
        DELETE_ADDRESS: 'delete',
      },
    },
    CryptoWithdrawalCreateAddressForm: {
      state: `${CRYPTO}.create`,
      hook: unbuilt,
      on: { ...SAVED, GAIN_TRUST: 'gainTrust' },
    },
    CryptoWithdrawalAddressGainTrust: {
      state: `${CRYPTO}.gainTrust`,
      hook: unbuilt,
      isPassing: true,
      on: { SUBMIT_ADDRESS: 'gainTrustSubmitting' },
    },
    CryptoWithdrawalAddressGainTrustSubmitting: {
      state: `${CRYPTO}.gainTrustSubmitting`,
      hook: unbuilt,
      isPassing: true,
      on: SAVED,
    },
    CryptoWithdrawalRenameAddressForm: {
      state: `${CRYPTO}.edit`,
      hook: unbuilt,
      on: { ...CHANGED, DELETE_ADDRESS: 'delete' },
    },
    FiatWithdrawalEnterAccountDetailsForm: { state: `${FIAT}.create`, hook: unbuilt, on: SAVED },
    FiatWithdrawalEditAccountForm: {
      state: `${FIAT}.edit`,
      hook: unbuilt,
      on: { ...CHANGED, DELETE_ADDRESS: 'delete' },
    },
    WithdrawalAddressDeleteConfirmation: {
      state: inBoth('delete'),
      hook: unbuilt,
      layer: 'Secondary',
      on: CHANGED,
    },
    WithdrawalAddressGslNotification: {
      state: inBoth('settingsLock'),
      hook: unbuilt,
      layer: 'Secondary',
    },
    WithdrawalAddressEmailConfirmation: {
      state: inBoth('emailConfirmation'),
      hook: unbuilt,
      isPassing: true,
      on: { SUCCESS: 'saved' },
    },
    WithdrawalAddressPendingApproval: { state: inBoth('pendingApproval'), hook: unbuilt },
    ApprovalRequestEmailConfirmation: {
      state: inBoth('approvalRequestEmailConfirmation'),
      hook: unbuilt,
    },
  },
  states: { ...junctions(CRYPTO), ...junctions(FIAT) },
} satisfies Road;
