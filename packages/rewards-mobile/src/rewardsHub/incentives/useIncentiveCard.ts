/*
 * Turns an incentive plan and the type it is filed under into the words, picture, reward and press
 * handler of a card. Texts that editors wrote come first, and translated ones fill the gaps.
 * Whether the plan is still open decides about the expiry date, the generic body and how the
 * reward is formatted.
 */
import {
  FundAccount,
  type IllustrationSource,
  Rewards2,
  Shield,
  Steps,
} from '@frontend/design-system-mobile-illustrations';
import { useNow } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  type IncentivePlan,
  type IncentivePlanStatus,
  mapIncentive,
  readText,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import type { RewardsHubIncentiveType } from '../items/types';
import { useTranslation } from './texts';

const ILLUSTRATIONS: Record<RewardsHubIncentiveType, IllustrationSource> = {
  depositMatch: FundAccount,
  depositMatchLegacy: FundAccount,
  generic: Rewards2,
  lossProtection: Shield,
  tradeGet: Rewards2,
  tradingCompetition: Steps,
};

/**
 * Any other status counts as finished, which drops the expiry date and the generic body.
 */
const OPEN: readonly IncentivePlanStatus[] = ['notEnrolled', 'enrolled'];

/** What every card of an incentive shows. `terms` stand in for words that editors left out. */
export function useIncentiveCard(
  plan: IncentivePlan,
  type: RewardsHubIncentiveType,
  terms?: string,
) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  // The status is worked out for the present time, so the lines below read `mapped` and not the
  // raw plan.
  const mapped = mapIncentive(plan, useNow());
  const { card, cta, draft } = plan.cmsData ?? {};
  const isOpen = OPEN.includes(mapped.planStatus);
  // A hook, so it runs for every plan, even where the result is dropped further down because there
  // is no amount or nothing is paid.
  const reward = useRewardAmountFormatted(mapped.maxReward, { isOwn: !isOpen });
  const { maxReward, planStatus } = mapped;
  // What was drawn isn't told, and whoever was shut out gets nothing.
  const isPaid = maxReward.type !== 'dynamicPayout' && planStatus !== 'ineligible';
  const image = card?.image as { url?: unknown } | undefined;
  return {
    plan: mapped,
    title: readText(card?.title) ?? t('rewardsHub.incentives.card.active.headingGeneric'),
    body:
      readText(card?.description) ??
      terms ??
      (isOpen ? t('rewardsHub.incentives.card.active.bodyGeneric') : undefined),
    imageURL: readText(image?.url),
    illustration: ILLUSTRATIONS[type],
    draft,
    buttonText:
      readText((cta?.customCta as { label?: unknown } | undefined)?.label) ??
      t('rewardsHub.incentives.card.details'),
    /** "$10", what a finished plan has brought; nothing where no amount is known. */
    reward: 'amount' in maxReward && isPaid ? reward : undefined,
    /** Only while there is something left to do. */
    expiresAt: isOpen ? mapped.expiryDate : undefined,
    status: mapped.planStatus,
    // The click is reported without waiting for it, so tracking can't delay the navigation. The
    // details screen is chosen by `type`, which therefore has to be the type the plan was filed
    // under.
    onPress() {
      void trackingPlan.rewardsHubClicked({
        hubComponent: plan.name,
        ctaName: 'View details screen',
      });
      incentives.navigateToIncentiveDetails({ incentiveId: plan.name, incentiveType: type });
    },
  };
}
