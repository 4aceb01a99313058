/*
 * Renders the entry to the rewards hub in the nav bar. The outer component decides whether this
 * customer may have it at all, and the inner one whether there is a reason to show it and in which
 * form.
 */
import { InverseTheme, useAppDimensions } from '@frontend/design-system-core';
import { Gift } from '@frontend/design-system-icons';
import { Button, DotBadge, IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsHubPill } from '@frontend/rewards-mobile';
import { useOptionalRoute } from '../../base/navigation';
import {
  useIsSubscriptionPlansEnabled,
  useUserHasSubscription,
} from '../../customer/membershipStatus';
import { useRestrictedAccountActive } from '../../customer/support';

const look = { emphasis: 'high', size: 'sm', tone: 'neutral' } as const;

/**
 * A component of its own, so that its hooks only run once the hub can be opened and the account
 * isn't restricted.
 */
function Pill({ onOpen }: { onOpen: () => void }) {
  const arePlansOffered = useIsSubscriptionPlansEnabled();
  const { hasActiveSubscriptionPlan } = useUserHasSubscription();
  // An offered membership that the customer doesn't have yet is a further reason to show the pill,
  // even without promotions.
  const { text, isLoading, isHot, showPill, trackEntryAndDismiss } = useRewardsHubPill({
    extraAvailability: arePlansOffered && !hasActiveSubscriptionPlan,
  });
  // Large type needs as much room as a narrow screen. At a width of 390 the text fits with a font
  // scale of 1, but a scale of 1.2 gives 325, below 360, and leaves only the icon, with the text
  // as its label.
  const { width, fontScale } = useAppDimensions();
  if (!showPill || isLoading) return null;
  const open = () => {
    trackEntryAndDismiss();
    onOpen();
  };
  return (
    <DotBadge hide={!isHot}>
      <InverseTheme>
        {width / fontScale < 360 ? (
          <IconButton {...look} accessibilityLabel={text} icon={Gift} onPress={open} />
        ) : (
          <Button {...look} iconStart={Gift} text={text} onPress={open} />
        )}
      </InverseTheme>
    </DotBadge>
  );
}

export function RewardsHubNavBarItem() {
  const openHub = useOptionalRoute('RewardsHub');
  // A scammer may be telling this customer what to do.
  const isRestricted = useRestrictedAccountActive();
  return openHub && !isRestricted ? <Pill onOpen={() => openHub(undefined)} /> : null;
}
