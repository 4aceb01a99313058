/*
 * Draws the two cards of a trading competition: a small one for the offer and a carousel one for
 * the completed plan. The exported cards take the props that identify an incentive and hand them
 * to `WithIncentive` with the inner component to draw. Both inner components read their texts,
 * image and press handler from the same hook, so the two cards can't disagree about a plan.
 */
import { Rewards2 } from '@frontend/design-system-mobile-illustrations';
import { memo } from 'react';
import { useIncentiveTradingCompetitionDetailsData } from '../../competitions/useIncentiveTradingCompetitionDetailsData';
import { RewardsHubCardSmall, RewardsHubCarouselCard } from '../cards';
import { type IncentiveIdProps, type PlanCardProps, WithIncentive } from './planCards';

function Offer({ plan }: PlanCardProps) {
  const { parsedIncentive, headingText, bodyText, imageURL, draft, handlePress } =
    useIncentiveTradingCompetitionDetailsData(plan);
  return (
    <RewardsHubCardSmall
      body={bodyText}
      draft={draft}
      expiresAt={parsedIncentive.expiryDate}
      illustration={Rewards2}
      imageURL={imageURL}
      onPress={handlePress}
      status={parsedIncentive.planStatus}
      title={headingText}
    />
  );
}

/**
 * Passes on no body, draft mark or expiry date, unlike `Offer`: a finished competition is told by
 * its heading, image and status.
 */
function Completed({ plan }: PlanCardProps) {
  const { parsedIncentive, headingText, imageURL, handlePress } =
    useIncentiveTradingCompetitionDetailsData(plan);
  return (
    <RewardsHubCarouselCard
      heading={headingText}
      illustration={Rewards2}
      imageURL={imageURL}
      onPress={handlePress}
      status={parsedIncentive.planStatus}
    />
  );
}

export const IncentiveOfferTradingCompetitionSmallCard = memo(function CompetitionOffer(
  props: IncentiveIdProps,
) {
  return <WithIncentive {...props} card={Offer} />;
});

export const IncentiveCompletedTradingCompetitionCarouselCard = memo(function CompetitionCompleted(
  props: IncentiveIdProps,
) {
  return <WithIncentive {...props} card={Completed} />;
});
