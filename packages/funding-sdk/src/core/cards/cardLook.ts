import { CreditCard } from '@frontend/design-system-icons';
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';
import type { FundingSDKIcon } from '../types/icon';

export const CARD_ICON: FundingSDKIcon = { type: 'VDSIcon', vdsIcon: CreditCard, circle: true };

/** "Visa ••••4242" */
export const getCardName = ({ card_type, last_four_digits }: InstantPayAccount) =>
  [card_type, last_four_digits && `••••${last_four_digits}`].filter(Boolean).join(' ');
