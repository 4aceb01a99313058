/*
 * Provides one shared icon descriptor that shows a credit card in a circle.
 */
import { CreditCard } from '@frontend/design-system-icons';
import type { FundingSDKIcon } from '../constants/icon';

export const CARD_ICON: FundingSDKIcon = { type: 'VDSIcon', vdsIcon: CreditCard, circle: true };
