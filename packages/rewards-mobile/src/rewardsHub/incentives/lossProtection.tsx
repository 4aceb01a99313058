/*
 * Draws the cards for loss protection, where a customer's first buy is covered up to an amount.
 * The state of that first trade decides which offer card appears: one that leads to choosing an
 * asset, or one that reports on the cover. Completed ones become a tile. Amounts and status come
 * from `useIncentiveLossProtectionDetailsData`, and the cards are built directly on the hub's
 * basic cards instead of the shared plan cards.
 */
import { Shield } from '@frontend/design-system-mobile-illustrations';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { IncentivePlan } from '@frontend/rewards-core';
import { useIncentiveLossProtectionDetailsData } from '../../incentives/lossProtection';
import { useRewardsNavigation } from '../../navigation';
import { RewardsHubCardSmall, RewardsHubCarouselCard } from '../cards';
import { type IncentiveIdProps, type PlanCardProps, WithIncentive } from './planCards';
import { useTranslation } from './texts';

interface IncentiveDetailsProps {
  incentiveDetails: IncentivePlan;
}

/** Offers the protected first trade, and later says that it was missed. */
export function NotStartedCard({ incentiveDetails: plan }: IncentiveDetailsProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  const terms = useIncentiveLossProtectionDetailsData(plan);
  // Once expired, the card shows that status in place of the end date; before that it shows the
  // date and no status.
  const isExpired = terms.incentiveStatus === 'expired';
  return (
    <RewardsHubCardSmall
      body={t('rewardsHub.incentives.card.active.loss_protection.not_started.body', {
        amount: terms.maxReimbursmentAmountFormatted,
      })}
      expiresAt={isExpired ? undefined : terms.expiresAt}
      illustration={Shield}
      onPress={() => {
        // The tracking call isn't awaited, so navigation starts without waiting for it.
        void trackingPlan.rewardsHubClicked({ hubComponent: plan.name, ctaName: 'Invest' });
        incentives.navigateToLossProtectionAssetSelection();
      }}
      status={isExpired ? 'expired' : undefined}
      title={t('rewardsHub.incentives.card.active.loss_protection.not_started.heading.nocolor', {
        spendAmount: terms.spendAmountFormatted,
      })}
    />
  );
}

/** The cover runs by itself, so there is nowhere to lead to. */
export function InProgressCard({ incentiveDetails: plan }: IncentiveDetailsProps) {
  const { t } = useTranslation();
  const terms = useIncentiveLossProtectionDetailsData(plan);
  // The body says "by then", which refers to the end date, so the two are shown together and only
  // while the cover runs. In other statuses the heading and the status remain.
  const isRunning = terms.incentiveStatus === 'enrolled';
  return (
    <RewardsHubCardSmall
      body={
        isRunning
          ? t('rewardsHub.incentives.card.active.loss_protection.in_progress.body')
          : undefined
      }
      expiresAt={isRunning ? terms.expiresAt : undefined}
      illustration={Shield}
      status={terms.incentiveStatus}
      title={t('rewardsHub.incentives.card.active.loss_protection.in_progress.heading', {
        amount: terms.maxReimbursmentAmountFormatted,
      })}
    />
  );
}

function Offer({ plan }: PlanCardProps) {
  const state = plan.instance?.loss_protection?.first_trade.state;
  // Both 'waiting' and 'suspended_no_trade' count as not started, and lead to the card that offers
  // the buy.
  const isStarted = state !== 'waiting' && state !== 'suspended_no_trade';
  // The two are separate components with hooks of their own, so a change of state swaps one for
  // the other instead of altering the hooks of a mounted card.
  const Card = isStarted ? InProgressCard : NotStartedCard;
  return <Card incentiveDetails={plan} />;
}

function Completed({ plan }: PlanCardProps) {
  const { t } = useTranslation();
  const terms = useIncentiveLossProtectionDetailsData(plan);
  // The heading names the amount of the buy, unlike InProgressCard, which names the most that is
  // paid back.
  return (
    <RewardsHubCarouselCard
      heading={t('rewardsHub.incentives.card.completed.loss_protection.heading', {
        amount: terms.spendAmountFormatted,
      })}
      illustration={Shield}
      status={terms.incentiveStatus}
    />
  );
}

/**
 * The inner cards call their hooks with the plan, so WithIncentive mounts them only once it is
 * known.
 */
export const IncentiveOfferLossProtectionSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Offer} />
);

export const IncentiveCompletedLossProtectionSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Completed} />
);
