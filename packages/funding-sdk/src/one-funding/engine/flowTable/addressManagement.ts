/*
 * Describes the part of a withdrawal in which a destination is picked, added, renamed, removed or
 * confirmed, as rows that tie a screen to its states and its events to the next state. Crypto and
 * fiat have parallel state groups, and shared screens carry one state in either group. A form that
 * saves goes to the `saved` junction, which ends the flow or leads on to the amount; a changed
 * entry returns to the list instead. The resets run on the way, so that finished screens cannot be
 * reached by going back.
 */
import { RESET_ALL_PREVIOUS_SCREENS, resetExcludingScreens } from '../rules/resetActions';
import type { EventTargets, Road, StateRow } from './types';

const hooks = () => import('../../screens/WithdrawalAddressManagement');

/**
 * Short targets such as 'saved' are read within the group of the current state, so both groups
 * must use the same state names wherever they share a screen or a target map.
 */
const CRYPTO = 'withdrawal.crypto.standard.addressManagement';
const FIAT = 'withdrawal.fiat.standard.addressManagement';
/**
 * `inBoth('delete')` gives the `delete` state under the crypto prefix and the one under the fiat
 * prefix, so that a single row covers both.
 */
const inBoth = (name: string) => [`${CRYPTO}.${name}`, `${FIAT}.${name}`];

/** Nobody goes back into a form that has been saved. */
const FORMS = [
  'CryptoWithdrawalCreateAddressForm',
  'CryptoWithdrawalRenameAddressForm',
  'FiatWithdrawalEnterAccountDetailsForm',
  'FiatWithdrawalEnterAccountDetailsFieldByFieldForm',
  'FiatWithdrawalEditAccountForm',
];

/**
 * The outcomes that the forms share. A mail to confirm drops the forms from the way back but
 * leaves the list, whereas a pending approval clears everything, because there is nothing left to
 * do in this flow.
 */
const SAVED: EventTargets = {
  SUCCESS: 'saved',
  CONFIRM_EMAIL: { to: 'emailConfirmation', actions: resetExcludingScreens(...FORMS) },
  PENDING_APPROVAL: { to: 'pendingApproval', actions: RESET_ALL_PREVIOUS_SCREENS },
  CONFIRM_APPROVAL_REQUEST_EMAIL: {
    to: 'approvalRequestEmailConfirmation',
    actions: RESET_ALL_PREVIOUS_SCREENS,
  },
};

/**
 * SUCCESS must come after the spread, since the later key wins. The other outcomes stay as in
 * SAVED.
 */
const CHANGED: EventTargets = { ...SAVED, SUCCESS: 'targetBackBeforeCreateEditDelete' };

/**
 * States without a screen, which move on at once. In `saved` the guarded target has to stand
 * first: a flow opened just to add an address closes, and the unguarded second target would
 * otherwise catch it and ask for an amount.
 */
const junctions = (group: string): Record<string, StateRow> => ({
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
      // ADD_ADDRESS leads to `create` in both groups, but to different things: under crypto that
      // is the form itself, under fiat a junction that chooses between the two account forms. The
      // mail and approval targets carry no reset here, as no form has been filled in.
      hook: async () => (await hooks()).useWithdrawalAddressSelectionScreen,
      on: {
        SELECT_ADDRESS_BY_MODEL: {
          to: 'amountInput',
          actions: ['selectAddressByModel', resetExcludingScreens('WithdrawalAddressSelection')],
        },
        ADD_ADDRESS: 'create',
        EDIT_ADDRESS: 'edit',
        DELETE_ADDRESS: 'delete',
        CONFIRM_EMAIL: 'emailConfirmation',
        PENDING_APPROVAL: 'pendingApproval',
      },
    },
    CryptoWithdrawalCreateAddressForm: {
      state: `${CRYPTO}.create`,
      // Adds a detour to the usual outcomes: GAIN_TRUST leads through `gainTrust` and
      // `gainTrustSubmitting`, and the latter then ends with the same SAVED targets as a direct
      // save.
      hook: async () => (await hooks()).useCryptoWithdrawalCreateAddressFormScreen,
      on: { ...SAVED, GAIN_TRUST: 'gainTrust' },
    },
    CryptoWithdrawalAddressGainTrust: {
      state: `${CRYPTO}.gainTrust`,
      hook: async () => (await hooks()).useCryptoWithdrawalAddressGainTrustScreen,
      isPassing: true,
      on: { SUBMIT_ADDRESS: 'gainTrustSubmitting' },
    },
    CryptoWithdrawalAddressGainTrustSubmitting: {
      state: `${CRYPTO}.gainTrustSubmitting`,
      hook: async () => (await hooks()).useCryptoWithdrawalAddressGainTrustSubmittingScreen,
      isPassing: true,
      on: SAVED,
    },
    CryptoWithdrawalRenameAddressForm: {
      state: `${CRYPTO}.edit`,
      // CHANGED rather than SAVED, so a successful rename leads back to the list and not on to the
      // amount.
      hook: async () => (await hooks()).useCryptoWithdrawalRenameAddressFormScreen,
      on: { ...CHANGED, DELETE_ADDRESS: 'delete' },
    },
    FiatWithdrawalEnterAccountDetailsForm: {
      state: `${FIAT}.wholeForm`,
      // Reached from the fiat `create` junction when `doesMethodAskForAccountHolder` does not
      // hold; otherwise the field-by-field form is used. Both end with the same targets.
      hook: async () => (await hooks()).useFiatWithdrawalEnterAccountDetailsFormScreen,
      on: SAVED,
    },
    FiatWithdrawalEnterAccountDetailsFieldByFieldForm: {
      state: `${FIAT}.fieldByFieldForm`,
      hook: async () => (await hooks()).useFiatWithdrawalEnterAccountDetailsFieldByFieldFormScreen,
      on: SAVED,
    },
    FiatWithdrawalEditAccountForm: {
      state: `${FIAT}.edit`,
      hook: async () => (await hooks()).useFiatWithdrawalEditAccountFormScreen,
      on: { ...CHANGED, DELETE_ADDRESS: 'delete' },
    },
    WithdrawalAddressDeleteConfirmation: {
      state: inBoth('delete'),
      // Can be opened from the list and from either edit form. With CHANGED, a direct success goes
      // to the list, whichever of them it was opened from.
      hook: async () => (await hooks()).useWithdrawalAddressDeleteConfirmationScreen,
      layer: 'Secondary',
      on: CHANGED,
    },
    WithdrawalAddressGslNotification: {
      // It stands in for the screens whose work the lock holds.
      state: [],
      hook: async () => (await hooks()).useWithdrawalAddressGslNotificationScreen,
    },
    WithdrawalAddressEmailConfirmation: {
      state: inBoth('emailConfirmation'),
      // SUCCESS passes through `saved`, so the choice between closing and asking for the amount is
      // made in one place, with or without a mail.
      hook: async () => (await hooks()).useWithdrawalAddressEmailConfirmationScreen,
      isPassing: true,
      on: { SUCCESS: 'saved' },
    },
    WithdrawalAddressPendingApproval: {
      state: inBoth('pendingApproval'),
      hook: async () => (await hooks()).useWithdrawalAddressPendingApprovalScreen,
    },
    ApprovalRequestEmailConfirmation: {
      state: inBoth('approvalRequestEmailConfirmation'),
      hook: async () => (await hooks()).useApprovalRequestEmailConfirmationScreen,
    },
  },
  states: {
    ...junctions(CRYPTO),
    ...junctions(FIAT),
    [`${FIAT}.create`]: {
      always: [{ when: 'doesMethodAskForAccountHolder', to: 'fieldByFieldForm' }, 'wholeForm'],
    },
  },
} satisfies Road;
