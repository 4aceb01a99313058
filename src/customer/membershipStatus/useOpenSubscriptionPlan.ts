import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useRootNavigation } from '../../base/navigation';
import {
  useIsSubscriptionPlansEnabled,
  useIsTradingStatusKnown,
  useUserHasSubscription,
} from './membershipStatus';

const hasOffer$ = defineLastAnswer('has_subscription_offer', [true, false]);

/** What couldn't be loaded is no refusal: until it is known, the last answer stands in. */
function useHasSubscriptionOffer(): boolean {
  const isOffered = useIsSubscriptionPlansEnabled();
  const isStatusKnown = useIsTradingStatusKnown();
  const { isKnown } = useUserHasSubscription();
  const isSure = isOffered || (isStatusKnown && isKnown);
  return useLastAnswer(hasOffer$, isSure ? isOffered : undefined) ?? false;
}

/** The way to the membership. Without an offer, a control that leads there has to stay away. */
export function useOpenSubscriptionPlan() {
  const navigation = useRootNavigation();
  const { hasActiveSubscriptionPlan, isLoading } = useUserHasSubscription();
  return {
    hasNoSubscriptionOffer: !useHasSubscriptionOffer(),
    hasActiveSubscriptionPlan,
    isLoading,
    openSubscriptionPlan: () => navigation.navigate('SubscriptionPlans'),
  };
}

export const useHasActiveVorlanPlusSubscription = (): boolean =>
  useUserHasSubscription().hasActiveSubscriptionPlan;
