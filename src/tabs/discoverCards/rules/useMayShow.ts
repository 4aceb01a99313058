import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { type RouteName, useOptionalRoute } from '../../../base/navigation';
import { useSnoozeDiscoverCard } from '../card';
import { type CardKey, CONCRETE_CARDS } from '../concreteCards';

const DEALS: readonly RouteName[] = ['Trade', 'EarnAmountInputFlow'];

/**
 * The card is not snoozed, and leads somewhere: for a visitor, most routes don't exist, and a deal
 * is for who may make it now.
 */
export function useMayShow(key: CardKey): boolean {
  const { revision, route } = CONCRETE_CARDS[key];
  const { isHidden } = useSnoozeDiscoverCard(key, revision);
  const mayTrade = useSelector(tradingAccessSelector) === 'active';
  const isOpen = useOptionalRoute(route) !== undefined && (mayTrade || !DEALS.includes(route));
  return isOpen && !isHidden;
}
