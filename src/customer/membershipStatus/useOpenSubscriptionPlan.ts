import { useRootNavigation } from '../../base/navigation';
import { useIsSubscriptionPlansEnabled, useUserHasSubscription } from './membershipStatus';

/** The way to the membership. Without an offer, a control that leads there has to stay away. */
export function useOpenSubscriptionPlan() {
  const navigation = useRootNavigation();
  const { hasActiveSubscriptionPlan, isLoading } = useUserHasSubscription();
  return {
    hasNoSubscriptionOffer: !useIsSubscriptionPlansEnabled(),
    hasActiveSubscriptionPlan,
    isLoading,
    openSubscriptionPlan: () => navigation.navigate('SubscriptionPlans'),
  };
}

export const useHasActiveVorlanPlusSubscription = (): boolean =>
  useUserHasSubscription().hasActiveSubscriptionPlan;
