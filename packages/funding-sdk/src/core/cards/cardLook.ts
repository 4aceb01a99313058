/*
 * Gives the icon and the name under which a card is shown.
 */
import { CreditCard } from '@frontend/design-system-icons';
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';
import type { FundingSDKIcon } from '../types/icon';

export const CARD_ICON: FundingSDKIcon = { type: 'VDSIcon', vdsIcon: CreditCard, circle: true };

/**
 * Without digits the result is empty too, and getCardName leaves it out: just "Visa".
 */
export const getCardDigits = ({ last_four_digits: digits }: InstantPayAccount) =>
  digits && `••••${digits}`;

/** "Visa ••••4242" */
export const getCardName = (card: InstantPayAccount) =>
  [card.card_type, getCardDigits(card)].filter(Boolean).join(' ');
