import { useOptionalRoute } from '../../../base/navigation';
import { useSnoozeDiscoverCard } from '../card';
import { type CardKey, CONCRETE_CARDS } from '../concreteCards';

/** The card is not snoozed, and leads somewhere: for a visitor, most routes don't exist. */
export function useMayShow(key: CardKey): boolean {
  const { revision, route } = CONCRETE_CARDS[key];
  const { isHidden } = useSnoozeDiscoverCard(key, revision);
  return useOptionalRoute(route) !== undefined && !isHidden;
}
