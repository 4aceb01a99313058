import { FailureMessage, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { DeferredRouteLoader } from '../../components/DeferredRouteLoader';
import {
  useIsSubscriptionPlansEnabled,
  useIsTradingStatusKnown,
  useUserHasSubscription,
} from '../../customer/membershipStatus';

/** Gives way to joining or managing, as soon as it is known which applies, or goes back to it. */
export function SubscriptionPlansDeepLinkView() {
  const navigation = useRootNavigation();
  const isOffered = useIsSubscriptionPlansEnabled();
  const isOfferedToTraders = useBooleanFlag('enableSubscriptionPlans');
  const isSettled = useIsTradingStatusKnown() || isOffered || !isOfferedToTraders;
  const { hasEverHadSubscriptionPlan, isKnown, error, refetch } = useUserHasSubscription();

  useFocusEffect(
    useCallback(() => {
      if (!isKnown || !isSettled) return;
      const target = hasEverHadSubscriptionPlan
        ? 'SubscriptionPlansManage'
        : 'SubscriptionPlansJoin';
      const timer = setTimeout(() => {
        if (isOffered) navigation.popTo(target);
        else navigation.goBack();
      }, 0);
      return () => clearTimeout(timer);
    }, [isKnown, isOffered, isSettled, hasEverHadSubscriptionPlan, navigation]),
  );

  // Taken for a customer without a membership, a member would be asked to pay twice.
  if (isKnown || !error) return <DeferredRouteLoader />;
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />}>
      <FailureMessage flex onRetry={() => void refetch()} size="screen" />
    </Screen>
  );
}
