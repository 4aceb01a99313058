import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useUserHasSubscription } from '../../customer/membershipStatus';

const reported = defineStoredValue<boolean | null>(
  'VorlanPlusSubscriptionStatusTracking.prevTrackedHasActiveVorlanPlusSubscription',
  {
    default: null,
    owner: 'device',
    schema: { parse: (stored) => (typeof stored === 'boolean' ? stored : null) },
  },
);

/** Tells analytics of the membership, once for each sign-in and each change. */
export function VorlanPlusSubscriptionTracking() {
  const isSignedOut = useSelector(signedOutSelector);
  const userId = useSelector(userHashSelector);
  const { hasActiveSubscriptionPlan: isMember, isKnown } = useUserHasSubscription();
  useEffect(() => {
    if (isSignedOut) return reported.reset();
    // Each start has to load who the customer is. A status that could not be read is no news.
    if (!userId || !isKnown || reported.get() === isMember) return;
    void trackingPlan.identify({ userId, hasActiveVorlanPlusSubscription: isMember });
    reported.set(isMember);
  }, [isSignedOut, userId, isMember, isKnown]);
  return null;
}
