/*
 * Describes the referral cards to the hub and decides which of them a customer gets.
 * `referralKinds` says where a kind stands and how it is drawn, while `useReferralItems` turns the
 * referral plans into items of those kinds. The hook also reports the state of the query and the
 * plans that may be featured.
 */
import { useReferralPlansData } from '../../referrals/data';
import type { HubFamilyAnswer, HubKind, HubKinds } from '../family';
import type { RewardsHubItem } from '../items/types';
import { RewardsHubReferralsCard } from './RewardsHubReferralsCard';
import { RewardsHubSpecialEventCard } from './specialEvent';

interface ItemProps {
  hubItem: RewardsHubItem;
}

const Card = ({ hubItem }: ItemProps) => <RewardsHubReferralsCard hubItem={hubItem} size="md" />;
const Featured = ({ hubItem }: ItemProps) => (
  <RewardsHubReferralsCard hubItem={hubItem} size="lg" />
);

/**
 * `satisfies` checks the shared fields without widening them, so the spreads below still count as
 * having `section` and `Card`.
 */
const kind = { section: 'referrals', Card } satisfies Partial<HubKind>;

/**
 * `referrerPlanNotFound` has no `Featured`, which agrees with the card table, where it has no
 * large card.
 */
export const referralKinds: HubKinds = {
  specialEventReferrals: {
    priority: 10,
    section: 'specialEvents',
    Card: () => <RewardsHubSpecialEventCard size="md" />,
    group: 'specialEvent',
    Featured: () => <RewardsHubSpecialEventCard size="lg" />,
  },
  referee: { ...kind, priority: 10, group: 'referee', Featured },
  referrerPlanFound: { ...kind, priority: 20, group: 'referrer', Featured },
  referrerPlanNotFound: { ...kind, priority: 30 },
};

export function useReferralItems(): HubFamilyAnswer {
  const { referralUserType, referrerPlans, refereePlan, ...query } = useReferralPlansData();
  const { isLoading, isTriedAgain, isRefreshing, error, refetch } = query;
  const isReferee = referralUserType === 'referee';
  const items: RewardsHubItem[] = [];
  // Independent of the choice below, so an event can stand beside a referee or referrer card. An
  // event with a default plan gives two items, an event alone gives one, and with neither the
  // customer sees "not found". While there are no referrer plans at all, only a referee gets an
  // item.
  if (referrerPlans?.specialEventPlan) items.push({ kind: 'specialEventReferrals' });
  if (isReferee) items.push({ kind: 'referee' });
  else if (referrerPlans?.defaultPlan) items.push({ kind: 'referrerPlanFound' });
  // An event invites too, and "no invitations" below it would be wrong.
  else if (referrerPlans && !referrerPlans.specialEventPlan)
    items.push({ kind: 'referrerPlanNotFound' });
  // A share of fees lasts for months, and leaves nothing to claim.
  const isToClaim = isReferee && refereePlan?.type !== 'revshare';
  // A first load isn't a failure, but a load that is tried again still counts as one until it
  // ends. At most one of the two featured plans is set, because both depend on `isReferee`.
  return {
    items,
    isLoading,
    isTriedAgain,
    isRefreshing,
    hasFailed: Boolean(error) || (isLoading && isTriedAgain),
    section: 'referrals',
    refetch,
    featured: {
      refereePlan: isToClaim ? refereePlan : undefined,
      referrerPlan: isReferee ? undefined : referrerPlans?.defaultPlan,
    },
  };
}
