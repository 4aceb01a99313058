import { memo } from 'react';
import {
  type IncentiveIdProps,
  type PlanCardProps,
  PlanCompletedCard,
  PlanOfferCard,
  WithIncentive,
} from './planCards';

const Offer = (props: PlanCardProps) => <PlanOfferCard {...props} type="tradingCompetition" />;
const Completed = (props: PlanCardProps) => (
  <PlanCompletedCard {...props} type="tradingCompetition" />
);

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
