/*
 * Draws the button that opens the customer's transactions once a plan is completed, and keeps it
 * visible but disabled while the payout is pending.
 */
import { isPro } from '@frontend/design-system-core';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import type { IncentivePlanStatus } from '@frontend/rewards-core';
import { useRewardsNavigation } from '../navigation';
import { useTranslation } from './texts';
import { DETAILS_SCREEN, getTappedTitle, trackPressed } from './tracking';

interface ViewTransactionsButtonProps {
  incentiveName: string;
  incentiveStatus: IncentivePlanStatus;
  displayedIn?: string;
  /** Closes the panel that holds the button. */
  isInPanel?: boolean;
}

/** Leads to the payout, once there is one. */
export function ViewTransactionsButton({
  incentiveName,
  incentiveStatus,
  displayedIn = DETAILS_SCREEN,
  isInPanel = false,
}: ViewTransactionsButtonProps) {
  const { t } = useTranslation();
  const { goBack, incentives } = useRewardsNavigation();
  return (
    <Button
      disabled={incentiveStatus === 'pendingPayout'}
      emphasis="medium"
      onPress={() => {
        // Only a completed plan goes on to tracking and navigation. `disabled` covers just
        // "pendingPayout", so this check holds for the remaining statuses.
        if (incentiveStatus !== 'completed') return;
        trackPressed({
          title: getTappedTitle(incentiveName),
          displayedIn,
          ctaName: 'View Transactions',
        });
        // The panel is closed first, while it is still the current screen; after the navigation,
        // `goBack` could leave the transactions instead.
        if (isInPanel) goBack();
        incentives.navigateToTransactions();
      }}
      size="xxl"
      text={t(
        isPro
          ? 'rewardsHub.incentivesDetails.ctaButton.viewLedger'
          : 'rewardsHub.incentivesDetails.ctaButton.viewTransactions',
      )}
      tone="primary"
    />
  );
}
