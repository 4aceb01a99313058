/*
 * Runs a cash withdrawal as a table of states, screens and events. A matching list item lands on
 * "start", which shows the instructions while they are not acknowledged and otherwise goes
 * straight to the amount. From there NEXT leads through confirmation, disclosures and fraud
 * warning. EXPIRED on either of the last two returns to the confirmation.
 */
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import type { Road } from './types';

/**
 * Wrapped in a function, so the import runs only when a hook of this road is asked for.
 */
const amount = () => import('../../screens/AmountInput');
const screens = () => import('../../screens/MoneyGram');

/**
 * Most targets below are short names within this path: "confirmation" on the disclosures resolves
 * to withdrawal.fiat.moneyGram.confirmation. Rename a state and its targets must follow.
 */
const ROAD = 'withdrawal.fiat.moneyGram';

/** Cash that the customer collects at an agent. A quote that lapses on the way is reviewed anew. */
export const moneyGram = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'MoneyGramWithdrawal' },
      to: `${ROAD}.start`,
    },
  ],
  screens: {
    MoneyGramInstructions: {
      state: `${ROAD}.instructions`,
      hook: async () => (await screens()).useMoneyGramInstructionsScreen,
      isPassing: true,
      on: { NEXT: 'amountInput' },
    },
    AmountInput: {
      state: `${ROAD}.amountInput`,
      hook: async () => (await amount()).useAmountInputScreen,
      isAutoProceeding: true,
      on: { NEXT: 'confirmation', SHOW_AVAILABLE_BALANCE: 'availableBalance' },
    },
    WithdrawalAvailableBalance: {
      state: `${ROAD}.availableBalance`,
      hook: async () => (await amount()).useWithdrawalAvailableBalanceScreen,
      layer: 'Secondary',
    },
    MoneyGramWithdrawalConfirmation: {
      state: `${ROAD}.confirmation`,
      hook: async () => (await screens()).useMoneyGramWithdrawalConfirmationScreen,
      on: { NEXT: 'disclosures' },
    },
    MoneyGramWithdrawalDisclosures: {
      state: `${ROAD}.disclosures`,
      hook: async () => (await screens()).useMoneyGramWithdrawalDisclosuresScreen,
      on: { NEXT: 'fraudWarning', EXPIRED: 'confirmation' },
    },
    MoneyGramWithdrawalFraudWarning: {
      state: `${ROAD}.fraudWarning`,
      hook: async () => (await screens()).useMoneyGramWithdrawalFraudWarningScreen,
      on: {
        SUCCESS: { to: 'deposit.success', actions: RESET_ALL_PREVIOUS_SCREENS },
        EXPIRED: 'confirmation',
      },
    },
  },
  states: {
    [`${ROAD}.start`]: {
      always: [{ when: 'isMethodInstructionsNotAcknowledged', to: 'instructions' }, 'amountInput'],
    },
  },
} satisfies Road;
