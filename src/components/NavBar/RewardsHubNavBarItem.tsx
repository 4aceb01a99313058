/*
 * Shows the way into the rewards hub as a pill with a dot, when the hub's route exists and the
 * rewards hook wants it shown. The outer component looks up the route and mounts the pill only if
 * there is one, so the pill's hooks don't run without a destination.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import { Gift } from '@frontend/design-system-icons';
import { Button, DotBadge, IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsHubPill } from '@frontend/rewards-mobile';
import { useIsSubscriptionPlansEnabled, useUserHasSubscription } from '../../membership';
import { useOptionalRoute } from '../../navigation';

function Pill({ onOpen }: { onOpen: () => void }) {
  const arePlansOffered = useIsSubscriptionPlansEnabled();
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  // The extra availability holds only for customers who could take a plan and have none.
  const { text, isLoading, isHot, showPill, trackEntryAndDismiss } = useRewardsHubPill({
    extraAvailability: arePlansOffered && !hasActiveSubscriptionPlan,
  });
  const isNarrow = useIsNarrow();
  if (!showPill || isLoading) return null;
  const open = () => {
    // Tracks the entry before the navigation starts.
    trackEntryAndDismiss();
    onOpen();
  };
  // Narrow screens get the icon alone, with the text as its label for screen readers.
  return (
    <DotBadge hide={!isHot}>
      {isNarrow ? (
        <IconButton accessibilityLabel={text} emphasis="low" icon={Gift} size="sm" onPress={open} />
      ) : (
        <Button emphasis="low" iconStart={Gift} size="sm" text={text} onPress={open} />
      )}
    </DotBadge>
  );
}

export function RewardsHubNavBarItem() {
  const openHub = useOptionalRoute('RewardsHub');
  return openHub ? <Pill onOpen={() => openHub(undefined)} /> : null;
}
