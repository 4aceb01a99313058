/*
 * Defines the Redux actions through which a new card is filled in, challenged and saved, and a
 * stored one deleted. Nothing here keeps state or talks to a server. The setters carry partial
 * payloads picked from the two interfaces, so a field renamed there changes the matching action
 * too.
 */
import type { CreditCardChallenge } from '@frontend/zweb-internal-handlers';
import { createAction } from '@reduxjs/toolkit';

/** The card's number is never here: it is typed into the vault's own form. */
export interface NewCard {
  name?: string;
  expiration?: { month: number; year: number };
  security_code?: string;
}

export interface NewCardAddress {
  address1?: string;
  address2?: string;
  city?: string;
  province?: string;
  postal_code?: string;
  country?: string;
}

export const setNewCardName = createAction<Pick<NewCard, 'name'>>('CREDIT_CARD/SET_NAME');
export const setNewCardExpiry = createAction<Pick<NewCard, 'expiration'>>('CREDIT_CARD/SET_EXPIRY');
export const setNewCardSecurityCode = createAction<Pick<NewCard, 'security_code'>>(
  'CREDIT_CARD/SET_SECURITY_CODE',
);
export const setNewCardAddress = createAction<NewCardAddress>('CREDIT_CARD/SET_ADDRESS');
export const setNewCardPostcode = createAction<Pick<NewCardAddress, 'postal_code'>>(
  'CREDIT_CARD/SET_POSTCODE',
);
export const setNewCardCountry =
  createAction<Pick<NewCardAddress, 'country'>>('CREDIT_CARD/SET_COUNTRY');
export const setNewCardVaultTokenId = createAction<{ vault_token_id: string }>(
  'CREDIT_CARD/SET_VAULT_TOKEN_ID',
);
export const setNewCardId = createAction<{ id?: string }>('CREDIT_CARD/SET_ID');
/**
 * The type lets `challengeNeeded` be true with no `challenge`, so whoever reads the payload has to
 * check for both.
 */
export const setCreditCardChallenge = createAction<{
  challengeNeeded: boolean;
  challenge?: CreditCardChallenge;
}>('CREDIT_CARD/SET_CHALLENGE');
export const clearNewCard = createAction('CREDIT_CARD/CLEAR_NEW_CARD');

/** Without an error it clears the last one. */
export const setCreditCardError = createAction('CREDIT_CARD/SET_ERROR', (error?: string) => ({
  payload: { error },
}));

/**
 * It carries no payload, so whatever handles it must get the card's details from elsewhere.
 */
export const addCreditCard = createAction('CREDIT_CARD/ADD');
/** `paRes` is what the issuer's 3-D Secure check returned. */
export const confirmCreditCardChallenge = createAction(
  'CREDIT_CARD/CONFIRM_CHALLENGE',
  (paRes: string) => ({ payload: { paRes } }),
);
/**
 * Takes the bare id and wraps it: `deleteCreditCard('a')` has the payload `{ cardId: 'a' }`.
 */
export const deleteCreditCard = createAction('CREDIT_CARD/DELETE', (cardId: string) => ({
  payload: { cardId },
}));
/**
 * It repeats the id, so that a reducer can tell which card is gone without remembering the
 * request.
 */
export const deleteCreditCardSuccess = createAction(
  'CREDIT_CARD/DELETE_SUCCESS',
  (cardId: string) => ({ payload: { cardId } }),
);
