/*
 * Shortens and picks the texts by which a recipient is shown.
 */
import { formatIBAN } from '@frontend/funding-sdk';

export { formatIBAN };

export interface RecipientIdentifier {
  type: 'account' | 'contact_id' | 'email' | 'username' | 'iban';
  username?: string;
  email?: string;
  iban?: string;
}

const MAX_IDENTIFIER_LENGTH = 16;

/**
 * The dots come on top of the limit: 16 characters stay whole, 17 become 16 and three dots.
 */
export const formatIdentifier = (text = ''): string =>
  text.length > MAX_IDENTIFIER_LENGTH ? `${text.slice(0, MAX_IDENTIFIER_LENGTH)}...` : text;

/**
 * An account goes by its username, or by its email if that is missing or empty. A `contact_id` has
 * nothing to show and gives `undefined`.
 */
export const getPrimaryIdentifier = ({ type, username, email, iban }: RecipientIdentifier) =>
  ({ account: username || email, email, username, iban: formatIBAN(iban), contact_id: undefined })[
    type
  ];
