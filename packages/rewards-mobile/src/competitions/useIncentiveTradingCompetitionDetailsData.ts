/*
 * Turns one incentive plan into what a competition card shows: a parsed incentive with its status,
 * the texts, a picture address and a press handler. Title and description come from the plan's
 * `cmsData` card, and translated generic texts stand in where `readText` yields nothing.
 */
import { useNow } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  getTradingCompetitionIncentiveStatus,
  type IncentivePlan,
  mapIncentive,
  readText,
} from '@frontend/rewards-core';
import { useMemo } from 'react';
import { useRewardsNavigation } from '../navigation';
import { useTranslation } from '../rewardsHub/incentives/texts';

/** What the hub's cards tell of a competition. */
export function useIncentiveTradingCompetitionDetailsData(plan: IncentivePlan) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  const now = useNow();
  // `planStatus` comes after the spread, so it replaces a field of that name from `mapIncentive`;
  // both are worked out from the same `now`.
  const parsedIncentive = useMemo(
    () => ({
      ...mapIncentive(plan, now),
      planStatus: getTradingCompetitionIncentiveStatus(plan, now),
    }),
    [plan, now],
  );
  const { card, draft } = plan.cmsData ?? {};
  const image = card?.image as { url?: unknown } | undefined;
  return {
    parsedIncentive,
    headingText: readText(card?.title) ?? t('rewardsHub.incentives.card.active.headingGeneric'),
    bodyText: readText(card?.description) ?? t('rewardsHub.incentives.card.active.bodyGeneric'),
    imageURL: readText(image?.url),
    draft,
    handlePress() {
      void trackingPlan.rewardsHubClicked({
        hubComponent: plan.name,
        ctaName: 'View details screen',
      });
      incentives.navigateToTradingCompetitionDetails({ incentiveId: plan.name });
    },
  };
}
