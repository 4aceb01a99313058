/*
 * Builds the short texts by which a stored card is recognised.
 */
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';

/**
 * Without digits the result is empty, and `getCardName` leaves it out: just "Visa".
 */
export const getCardDigits = ({ last_four_digits: digits }: InstantPayAccount) =>
  digits && `••••${digits}`;

/** "Visa ••••4242" */
export const getCardName = (card: InstantPayAccount) =>
  [card.card_type, getCardDigits(card)].filter(Boolean).join(' ');
