import { Button } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { RewardsHubCardMedium } from '../cards';
import { PlanProgressBar } from './PlanProgressBar';
import {
  type IncentiveIdProps,
  type PlanCardProps,
  PlanCompletedCard,
  WithIncentive,
} from './planCards';
import { useIncentiveCard } from './useIncentiveCard';

function Offer({ plan }: PlanCardProps) {
  const { title, body, buttonText, illustration, imageURL, onPress, ...card } = useIncentiveCard(
    plan,
    'generic',
  );
  return (
    <RewardsHubCardMedium
      {...{ body, illustration, imageURL }}
      buttons={[
        <Button
          accessibilityLabel={`${buttonText}: ${title}`}
          emphasis="medium"
          key="details"
          onPress={onPress}
          size="sm"
          text={buttonText}
        />,
      ]}
      heading={title}
    >
      <PlanProgressBar plan={card.plan} />
    </RewardsHubCardMedium>
  );
}

const Completed = (props: PlanCardProps) => <PlanCompletedCard {...props} type="generic" />;

export const IncentiveOfferGenericGetMediumCard = memo(function GenericOffer(
  props: IncentiveIdProps,
) {
  return <WithIncentive {...props} card={Offer} />;
});

export const IncentiveCompletedGenericGetCarouselCard = memo(function GenericCompleted(
  props: IncentiveIdProps,
) {
  return <WithIncentive {...props} card={Completed} />;
});
