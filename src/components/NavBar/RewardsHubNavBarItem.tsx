import { Gift } from '@frontend/design-system-icons';
import { Button, DotBadge } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsHubPill } from '@frontend/rewards-mobile';
import { useIsSubscriptionPlansEnabled, useUserHasSubscription } from '../../membership';
import { useOptionalRoute } from '../../navigation';

function Pill({ onOpen }: { onOpen: () => void }) {
  const arePlansOffered = useIsSubscriptionPlansEnabled();
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  const { text, isLoading, isHot, showPill, trackEntryAndDismiss } = useRewardsHubPill({
    extraAvailability: arePlansOffered && !hasActiveSubscriptionPlan,
  });
  if (!showPill || isLoading) return null;
  return (
    <DotBadge hide={!isHot}>
      <Button
        emphasis="low"
        iconStart={Gift}
        size="sm"
        text={text}
        onPress={() => {
          trackEntryAndDismiss();
          onOpen();
        }}
      />
    </DotBadge>
  );
}

export function RewardsHubNavBarItem() {
  const openHub = useOptionalRoute('RewardsHub');
  return openHub ? <Pill onOpen={() => openHub(undefined)} /> : null;
}
