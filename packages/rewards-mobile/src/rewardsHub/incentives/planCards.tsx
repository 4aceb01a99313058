import type { IncentivePlan } from '@frontend/rewards-core';
import type { ComponentType } from 'react';
import { useIncentiveDetails } from '../../incentives/useUserIncentiveList';
import {
  RewardsHubCardSmall,
  type RewardsHubCardSmallProps,
  RewardsHubCarouselCard,
  type RewardsHubCarouselCardProps,
} from '../cards';
import type { RewardsHubIncentiveType } from '../items/types';
import { PlanProgressBar } from './PlanProgressBar';
import { useIncentiveCard } from './useIncentiveCard';

export interface IncentiveIdProps {
  /** The plan's name. */
  incentiveId: string;
}

export interface PlanCardProps {
  plan: IncentivePlan;
}

/** Draws a plan's card once the plan is known. It stays while the list is read again. */
export function WithIncentive({
  incentiveId,
  card: Card,
}: IncentiveIdProps & { card: ComponentType<PlanCardProps> }) {
  const { incentiveDetails } = useIncentiveDetails(incentiveId);
  return incentiveDetails ? <Card plan={incentiveDetails} /> : null;
}

interface TypedPlan extends PlanCardProps {
  type: RewardsHubIncentiveType;
}

/** An open offer. Further properties replace what the plan itself gives. */
export function PlanOfferCard({
  plan,
  type,
  terms,
  ...changes
}: TypedPlan & Partial<RewardsHubCardSmallProps> & { terms?: string }) {
  const { title, body, draft, expiresAt, status, onPress, ...card } = useIncentiveCard(
    plan,
    type,
    terms,
  );
  const { illustration, imageURL } = card;
  return (
    <RewardsHubCardSmall
      {...{ title, body, draft, expiresAt, illustration, imageURL, onPress, status }}
      {...changes}
    >
      <PlanProgressBar plan={card.plan} />
    </RewardsHubCardSmall>
  );
}

/** A finished one, in the row of completed rewards. */
export function PlanCompletedCard({
  plan,
  type,
  ...changes
}: TypedPlan & Partial<RewardsHubCarouselCardProps>) {
  const { title, reward, illustration, imageURL, onPress, status } = useIncentiveCard(plan, type);
  return (
    <RewardsHubCarouselCard
      {...{ illustration, imageURL, onPress, status }}
      badgeText={reward}
      heading={title}
      {...changes}
    />
  );
}
