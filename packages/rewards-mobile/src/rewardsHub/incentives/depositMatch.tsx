import { Clock, CloseCircle, Lock } from '@frontend/design-system-icons';
import { useAssetFormatter } from '@frontend/formatting-core';
import {
  BASE_PLAN_ASSET,
  getDepositMatchExpirationDate,
  getDepositMatchIncentiveStatus,
  getExactAmountOptions,
  getShownDepositMatchStatus,
  type IncentivePlan,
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

function useStatus(plan: IncentivePlan): CardStatusProps {
  const { t } = useTranslation();
  const status = getShownDepositMatchStatus({ incentiveDetails: plan });
  switch (status) {
    case 'waitingForPromotionEnd':
    case 'rewardActive':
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
    case 'rewardCompleted':
      return { status: 'completed' };
    default:
      return { status };
  }
}

const Offer = ({ plan }: PlanCardProps) => (
  <PlanOfferCard
    expiresAt={getDepositMatchExpirationDate(plan)}
    plan={plan}
    type="depositMatch"
    {...useStatus(plan)}
  />
);

/** "$45", once it is paid. */
function usePayout({ deposit_match }: IncentivePlan): string | undefined {
  const amount = Number(deposit_match?.reward_payout?.amount);
  const format = useAssetFormatter(BASE_PLAN_ASSET, getExactAmountOptions(amount));
  return amount > 0 ? format(amount) : undefined;
}

const Completed = ({ plan }: PlanCardProps) => (
  <PlanCompletedCard
    badgeText={usePayout(plan)}
    plan={plan}
    type="depositMatch"
    {...useStatus(plan)}
  />
);

export const IncentiveOfferDepositMatchV2SmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Offer} />
);

export const IncentiveCompletedDepositMatchV2SmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Completed} />
);

const LegacyOffer = ({ plan }: PlanCardProps) => (
  <PlanOfferCard
    plan={plan}
    status={getDepositMatchIncentiveStatus(plan)}
    type="depositMatchLegacy"
  />
);
const LegacyCompleted = ({ plan }: PlanCardProps) => (
  <PlanCompletedCard
    badgeText={usePayout(plan)}
    plan={plan}
    status={getDepositMatchIncentiveStatus(plan)}
    type="depositMatchLegacy"
  />
);

export const IncentiveOfferDepositMatchSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={LegacyOffer} />
);

export const IncentiveCompletedDepositMatchSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={LegacyCompleted} />
);
