/*
 * Decides whether to show the membership, an invitation to join or neither. Offers are asked for
 * only by customers who may join, and the subscription with its benefits only by members.
 */
import { useListSubscriptionOffers } from '@frontend/zweb-internal-handlers';
import { useResolvedSubscriptionBenefits } from './benefits';
import { useIsSubscriptionPlansEnabled, useUserHasSubscription } from './membershipStatus';
import { filterVorlanPlus, useUserSubscription } from './useUserSubscription';

export function useVorlanPlusVisibility() {
  const { hasActiveSubscriptionPlan: isMember, isLoading } = useUserHasSubscription();
  const mayJoin = useIsSubscriptionPlansEnabled() && !isMember;
  const offers = useListSubscriptionOffers({ options: { enabled: mayJoin } });
  const offer = offers.data?.offers.find(filterVorlanPlus);
  const subscription = useUserSubscription({ enabled: isMember });
  // Has to wait for the subscription, whose benefit ids are its input.
  const benefits = useResolvedSubscriptionBenefits({
    benefits: subscription.data?.benefits,
    enabled: isMember,
  });
  // For a member, loading means the benefits alone; for others, an offer that has arrived ends the
  // wait.
  return {
    shouldShowSubscriptionUpsell: mayJoin && offer?.benefits.includes('ptl/fees_1') === true,
    shouldShowActiveSubscription: isMember,
    benefits: benefits.data,
    isLoading: isMember ? benefits.isLoading : !offer && (isLoading || offers.isLoading),
    /** The member's benefits can't be learnt, so there is no use in waiting for them. */
    isError: isMember && (subscription.isError || benefits.isError),
  };
}
