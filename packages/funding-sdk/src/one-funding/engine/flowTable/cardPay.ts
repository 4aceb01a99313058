/*
 * Moves a card deposit between choosing, adding and removing a card, the amount and the
 * confirmation. It starts at the list of cards; a new card passes through `addingCard` and joins
 * the same amount screen as a saved one. The general address events are reused for cards, so here
 * ADD_ADDRESS adds a card and DELETE_ADDRESS opens its removal.
 */
import { resetExcludingScreens } from '../rules/resetActions';
import { depositAmount } from './depositAmount';
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/WorldPay');

/**
 * Prefix of all the states below. Targets without it, such as 'amountInput', mean the state of
 * that name on this road.
 */
const ROAD = 'deposit.fiat.worldPay';

/** A deposit from a card, whose number only the card vault knows. */
export const cardPay = {
  takes: [
    { when: { type: 'isSDKListItemForFlow', params: 'CardPayDeposit' }, to: `${ROAD}.selection` },
  ],
  screens: {
    FiatDepositWorldPayCardSelection: {
      state: `${ROAD}.selection`,
      hook: async () => (await screens()).useFiatDepositWorldPayCardSelectionScreen,
      on: { NEXT: 'amountInput', ADD_ADDRESS: 'addCard', DELETE_ADDRESS: 'removal' },
    },
    FiatDepositWorldPayCardRemoval: {
      state: `${ROAD}.removal`,
      // SUCCESS names the list as its target, so the customer can go on with another card or add
      // one.
      hook: async () => (await screens()).useFiatDepositWorldPayCardRemovalScreen,
      layer: 'Secondary',
      on: { SUCCESS: 'selection' },
    },
    FiatDepositWorldPayAddCard: {
      state: `${ROAD}.addCard`,
      // EDIT_ADDRESS is meant literally here: it opens the billing address, whose SUBMIT_ADDRESS
      // comes back to this form.
      hook: async () => (await screens()).useFiatDepositWorldPayAddCardScreen,
      on: { NEXT: 'addingCard', EDIT_ADDRESS: 'billingAddress' },
    },
    FiatDepositWorldPayBillingAddress: {
      state: `${ROAD}.billingAddress`,
      hook: async () => (await screens()).useFiatDepositWorldPayBillingAddressScreen,
      on: { SUBMIT_ADDRESS: 'addCard' },
    },
    FiatDepositWorldPayAddingCard: {
      state: `${ROAD}.addingCard`,
      // NEXT on the form leads here first, and the amount follows on SUCCESS alone. The reset
      // names the card list, as the new card needs no choosing.
      hook: async () => (await screens()).useFiatDepositWorldPayAddingCardScreen,
      isPassing: true,
      on: {
        SUCCESS: {
          to: 'amountInput',
          actions: resetExcludingScreens('FiatDepositWorldPayCardSelection'),
        },
      },
    },
    AmountInput: {
      ...depositAmount(ROAD),
      on: { NEXT: 'confirmation', LIST_ADDRESSES: 'selection' },
    },
    FiatDepositWorldPayConfirmation: {
      state: `${ROAD}.confirmation`,
      // The amount screen reaches this with NEXT, while its LIST_ADDRESSES goes back to the cards.
      // Both are set after the spread of `depositAmount`, which has NEXT alone.
      hook: async () => (await screens()).useFiatDepositWorldPayConfirmationScreen,
      on: ON_ARRIVAL,
    },
  },
} satisfies Road;
