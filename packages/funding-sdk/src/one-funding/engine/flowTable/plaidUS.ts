/*
 * Links and manages a US bank account for two parallel groups of states, one for deposits and one
 * for instant withdrawals. Each start junction goes to the connect screen if there is no account
 * to use, and otherwise selects one where none is set and asks for the amount. Most screens serve
 * both groups, while the confirmations differ and the states section adds the events that only one
 * direction knows.
 */
import { RESET_ALL_PREVIOUS_SCREENS, resetExcludingScreens } from '../rules/resetActions';
import { ON_ARRIVAL } from './frame';
import type { EventTargets, Road } from './types';

const amount = () => import('../../screens/AmountInput');
const screens = () => import('../../screens/PlaidUsOnly');

const DEPOSIT = 'deposit.fiat.plaidUS';
const RTP = 'withdrawal.fiat.plaidRTP';
/**
 * Gives one row a state in each direction: inBoth('connect') is deposit.fiat.plaidUS.connect and
 * withdrawal.fiat.plaidRTP.connect. A short target such as "amountInput" then resolves within the
 * direction the customer is in.
 */
const inBoth = (name: string) => [`${DEPOSIT}.${name}`, `${RTP}.${name}`];

/**
 * Asked twice: at the deposit's start, where it leads to the connect screen even if accounts
 * exist, and after linking, where it closes the flow. Without "as const" the name would widen to
 * string and no longer fit Guard.
 */
const IS_ONLY_LINKING = {
  type: 'isEntrypoint',
  params: 'depositFiatPlaidUSConnectBankAccount',
} as const;

/**
 * Shared by linking and by picking an account, so both reach the amount with the same reset.
 * Spread beside a guard, it becomes a conditional transition.
 */
const TO_AMOUNT = {
  to: 'amountInput',
  actions: resetExcludingScreens('FiatPlaidUsAccountManagement', 'FiatDepositPlaidUSConnect'),
};

const TO_ACCOUNTS: EventTargets = {
  LIST_ADDRESSES: 'accounts',
  ADD_ADDRESS: 'connect',
  REAUTHORIZE_ACCOUNT: 'connect',
};

/** A linked US bank account, from which deposits are drawn and to which instant withdrawals go. */
export const plaidUS = {
  takes: [
    { when: { type: 'isSDKListItemForFlow', params: 'PlaidUSDeposit' }, to: `${DEPOSIT}.start` },
    { when: { type: 'isSDKListItemForFlow', params: 'PlaidUSWithdrawalRTP' }, to: `${RTP}.start` },
  ],
  screens: {
    FiatDepositPlaidUSConnect: {
      state: inBoth('connect'),
      // The first entry has the same outcome as the last. Its place matters when the linking-only
      // guard holds too, because the first match wins and the flow then goes on to the amount
      // instead of closing.
      hook: async () => (await screens()).useFiatDepositPlaidUSConnectScreen,
      on: {
        SUCCESS: [
          { when: 'isEntrypointDepositWithConnectedBankAccount', ...TO_AMOUNT },
          { when: IS_ONLY_LINKING, to: 'closed' },
          TO_AMOUNT,
        ],
      },
    },
    AmountInput: {
      state: inBoth('amountInput'),
      // Holds only what both directions share. The states nameMismatch and availableBalance exist
      // in one direction each, so their events are added per state further down.
      hook: async () => (await amount()).useAmountInputScreen,
      isAutoProceeding: true,
      on: { ...TO_ACCOUNTS, NEXT: 'confirmation' },
    },
    WithdrawalAvailableBalance: {
      state: `${RTP}.availableBalance`,
      hook: async () => (await amount()).useWithdrawalAvailableBalanceScreen,
      layer: 'Secondary',
    },
    FiatPlaidUsAccountManagement: {
      state: inBoth('accounts'),
      hook: async () => (await screens()).useFiatPlaidUsAccountManagementScreen,
      on: {
        NEXT: TO_AMOUNT,
        ADD_ADDRESS: 'connect',
        REAUTHORIZE_ACCOUNT: 'connect',
        DELETE_ADDRESS: 'removal',
      },
    },
    FiatDepositPlaidUSAccountDeleteConfirmation: {
      state: inBoth('removal'),
      hook: async () => (await screens()).useFiatDepositPlaidUSAccountDeleteConfirmationScreen,
      layer: 'Secondary',
      on: { SUCCESS: 'accounts' },
    },
    FiatDepositPlaidUsNameMismatch: {
      state: `${DEPOSIT}.nameMismatch`,
      hook: async () => (await screens()).useFiatDepositPlaidUsNameMismatchScreen,
      isPassing: true,
      on: TO_ACCOUNTS,
    },
    FiatDepositPlaidUSConfirmation: {
      state: `${DEPOSIT}.confirmation`,
      hook: async () => (await screens()).useFiatDepositPlaidUSConfirmationScreen,
      on: { ...ON_ARRIVAL, NAME_MISMATCH: 'nameMismatch' },
    },
    FiatWithdrawalPlaidRTPConfirmation: {
      state: `${RTP}.confirmation`,
      // This road has no "status", so the lookup climbs from withdrawal.fiat.plaidRTP to
      // withdrawal.status, which the withdrawal road defines.
      hook: async () => (await screens()).useFiatWithdrawalPlaidRTPConfirmationScreen,
      on: { SUCCESS: { to: 'status', actions: RESET_ALL_PREVIOUS_SCREENS } },
    },
  },
  states: {
    [`${DEPOSIT}.start`]: {
      always: [
        { when: IS_ONLY_LINKING, to: 'connect' },
        { when: 'hasNoPlaidUSAccounts', to: 'connect' },
        { to: 'amountInput', actions: 'selectPlaidUSAccountIfNotSet' },
      ],
    },
    [`${DEPOSIT}.amountInput`]: { on: { AUTO_NAME_MISMATCH: 'nameMismatch' } },
    [`${RTP}.start`]: {
      always: [
        { when: 'hasNoPlaidRTPLinkedAccounts', to: 'connect' },
        { to: 'amountInput', actions: 'selectPlaidRTPAccountIfNotSet' },
      ],
    },
    [`${RTP}.amountInput`]: { on: { SHOW_AVAILABLE_BALANCE: 'availableBalance' } },
  },
} satisfies Road;
