/*
 * Supplies the offer and completed cards for deposit matches, each in a V2 and a legacy variant.
 * The exported components take an id, let WithIncentive find the plan, and pass it to an inner
 * card that works out the status and overrides what the shared plan cards would show. The variants
 * differ in how they derive the status, but turn it into icon, text and tone through the same
 * `useStatus`.
 */
import { Clock, CloseCircle, Lock } from '@frontend/design-system-icons';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  BASE_PLAN_ASSET,
  type DepositMatchIncentiveStatus,
  type DepositMatchStatus,
  getDepositMatchExpirationDate,
  getDepositMatchIncentiveStatus,
  getShownDepositMatchStatus,
  hasPassed,
  type IncentivePlan,
  isDepositMatchClawedBack,
} from '@frontend/rewards-core';
import type { CardStatusProps } from '../cards';
import {
  type IncentiveIdProps,
  type PlanCardProps,
  PlanCompletedCard,
  PlanOfferCard,
  WithIncentive,
} from './planCards';
import { useTranslation } from './texts';

/** Whoever never joined or deposited enough can do so only until the end. */
function useCardStatus(plan: IncentivePlan) {
  // One reading of the clock serves the status and the end date, so the two can't disagree about
  // the moment.
  const now = useNow();
  const status = getShownDepositMatchStatus({ incentiveDetails: plan }, now);
  const isOver = hasPassed(getDepositMatchExpirationDate(plan, now), now);
  // Other statuses outlive the end: past the date 'enrolled' turns into 'expired', while
  // 'rewardActive' stays as it is.
  const isMissed = isOver && (status === 'enrolled' || status === 'notEnrolled');
  return useStatus(isMissed ? 'expired' : status);
}

function useLegacyCardStatus(plan: IncentivePlan) {
  // No end date is compared here. The helper's status is used as it comes, unless the reward was
  // clawed back, which takes precedence.
  const status = getDepositMatchIncentiveStatus(plan, useNow());
  return useStatus(isDepositMatchClawedBack(plan) ? 'clawedBack' : status);
}

/**
 * The result is spread over the shared plan cards' own values and so wins over them. Cases that
 * return only a status leave icon, text and tone to the card.
 */
function useStatus(status: DepositMatchStatus | DepositMatchIncentiveStatus): CardStatusProps {
  const { t } = useTranslation();
  switch (status) {
    case 'waitingForPromotionEnd':
    case 'rewardActive':
      // The status also ends the text key, so 'rewardActive' reads "Paid, on hold". Renaming a
      // status means renaming its key in texts.ts as well.
      return {
        status,
        statusIcon: status === 'rewardActive' ? Lock : Clock,
        statusText: t(`rewardsHub.incentives.card.deposit_match.${status}`),
        statusTone: 'brand',
      };
    case 'clawedBack':
      return {
        status,
        statusIcon: CloseCircle,
        statusText: t('rewardsHub.incentives.card.deposit_match.clawedBack'),
        statusTone: 'negative',
      };
    // Renamed because the shared looks have an entry for 'completed' but none for
    // 'rewardCompleted'.
    case 'rewardCompleted':
      return { status: 'completed' };
    default:
      return { status };
  }
}

const Offer = ({ plan }: PlanCardProps) => (
  <PlanOfferCard
    expiresAt={getDepositMatchExpirationDate(plan, useNow())}
    plan={plan}
    type="depositMatch"
    {...useCardStatus(plan)}
  />
);

/** "$45", once it is paid. */
function usePayout({ deposit_match }: IncentivePlan): string | undefined {
  // Without a payout this is `Number(undefined)`, which is NaN. NaN is not greater than 0, so a
  // missing amount gives no text, just as 0 does.
  const amount = Number(deposit_match?.reward_payout?.amount);
  const format = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact', isOwn: true });
  return amount > 0 ? format(amount) : undefined;
}

/**
 * `badgeText` is passed even when it is undefined, and PlanCompletedCard spreads it last. It thus
 * replaces the plan's reward too: before the payout the badge has no text.
 */
const Completed = ({ plan }: PlanCardProps) => (
  <PlanCompletedCard
    badgeText={usePayout(plan)}
    plan={plan}
    type="depositMatch"
    {...useCardStatus(plan)}
  />
);

export const IncentiveOfferDepositMatchV2SmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Offer} />
);

export const IncentiveCompletedDepositMatchV2SmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Completed} />
);

/**
 * Passes no end date, so the one from `useIncentiveCard` stays in place.
 */
const LegacyOffer = ({ plan }: PlanCardProps) => (
  <PlanOfferCard plan={plan} type="depositMatchLegacy" {...useLegacyCardStatus(plan)} />
);
const LegacyCompleted = ({ plan }: PlanCardProps) => (
  <PlanCompletedCard
    badgeText={usePayout(plan)}
    plan={plan}
    type="depositMatchLegacy"
    {...useLegacyCardStatus(plan)}
  />
);

export const IncentiveOfferDepositMatchSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={LegacyOffer} />
);

export const IncentiveCompletedDepositMatchSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={LegacyCompleted} />
);
