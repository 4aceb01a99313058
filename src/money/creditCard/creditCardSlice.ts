/*
 * Holds the card that is being entered, along with its vault token, a pending challenge and the
 * last error. The form's actions fill it piece by piece, the effects read it to build their
 * requests and write ids, challenges and errors back. `clearNewCard` empties it after a card was
 * added, and a sign-out resets it altogether. The selectors at the end also derive the billing
 * rules from the country of the account.
 */
import { persistSlice } from '@frontend/app-core';
import { isSignOutAction, sessionStorageService } from '@frontend/monorepo-auth-native-legacy';
import { getDefaultQuoteForCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import type { CreditCardChallenge } from '@frontend/zweb-internal-handlers';
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import {
  clearNewCard,
  type NewCard,
  type NewCardAddress,
  setCreditCardChallenge,
  setCreditCardError,
  setNewCardAddress,
  setNewCardCountry,
  setNewCardExpiry,
  setNewCardId,
  setNewCardName,
  setNewCardPostcode,
  setNewCardSecurityCode,
  setNewCardVaultTokenId,
} from '../../trading/trade';

interface CreditCardState {
  newCard: NewCard;
  newCardAddress: NewCardAddress;
  /** Known once the backend has added the card. */
  newCardId?: string;
  /**
   * Without it the adding effect sends no request and sets an error instead.
   */
  newCardVaultTokenId?: string;
  challengeNeeded?: boolean;
  challenge?: CreditCardChallenge;
  error?: string;
  /**
   * Survives `clearNewCard` and is the one field that is persisted; a sign-out resets it.
   */
  ignoreCurrencyWarningModal?: boolean;
}

export interface StateWithCreditCard {
  /**
   * The key has to match the one under `reducers` in `feature.ts`.
   */
  creditCard: CreditCardState;
}

export const CREDIT_CARD_REDUCER_KEY = 'creditCardReducer';

const initialState: CreditCardState = { newCard: {}, newCardAddress: {} };

/**
 * The matchers merge payloads into what is there, so a name followed by an expiry leaves both in
 * `newCard`. `void` makes those handlers return undefined: Immer then keeps the changed draft,
 * where a returned `newCard` would be taken for the whole new state.
 */
const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setCreditCardChallenge, (state, { payload }) => {
      state.challengeNeeded = payload.challengeNeeded;
      state.challenge = payload.challenge;
    })
    .addCase(setNewCardId, (state, { payload }) => {
      state.newCardId = payload.id;
    })
    .addCase(setNewCardVaultTokenId, (state, { payload }) => {
      state.newCardVaultTokenId = payload.vault_token_id;
    })
    .addCase(setCreditCardError, (state, { payload }) => {
      state.error = payload.error;
    })
    .addCase(clearNewCard, ({ ignoreCurrencyWarningModal }) => ({
      ...initialState,
      ignoreCurrencyWarningModal,
    }))
    .addMatcher(
      isAnyOf(setNewCardName, setNewCardExpiry, setNewCardSecurityCode),
      ({ newCard }, { payload }) => void Object.assign(newCard, payload),
    )
    .addMatcher(
      isAnyOf(setNewCardAddress, setNewCardPostcode, setNewCardCountry),
      ({ newCardAddress }, { payload }) => void Object.assign(newCardAddress, payload),
    )
    .addMatcher(isSignOutAction, () => initialState);
});

/** The card's details live in memory only. */
export const creditCardReducer = persistSlice<CreditCardState>(
  {
    key: CREDIT_CARD_REDUCER_KEY,
    version: 1,
    migrations: { 1: (stored) => stored },
    fields: ['ignoreCurrencyWarningModal'],
    storage: sessionStorageService,
    timeout: 0,
  },
  reducer,
);

type State = StateWithCreditCard;

export const creditCardChallengeNeededSelector = ({ creditCard }: State) =>
  creditCard.challengeNeeded;
export const creditCardChallengeSelector = ({ creditCard }: State) => creditCard.challenge;
export const creditCardErrorSelector = ({ creditCard }: State) => creditCard.error;
export const newCardSelector = ({ creditCard }: State) => creditCard.newCard;
export const newCardIdSelector = ({ creditCard }: State) => creditCard.newCardId;
export const newCardAddressSelector = ({ creditCard }: State) => creditCard.newCardAddress;

/**
 * False as well while the country isn't known.
 */
export const fixedBillingCountrySelector = (state: StateWithUserAccount) =>
  accountProfileCountrySelector(state) === 'US';

/** Cards are charged in the currency of the customer's country, once that is known. */
export function creditCardDefaultCurrencySelector(state: StateWithUserAccount): string | undefined {
  // The effects answer an undefined currency with an error and send nothing.
  const country = accountProfileCountrySelector(state);
  return country ? getDefaultQuoteForCountry(country) : undefined;
}
