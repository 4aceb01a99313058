/*
 * Supplies the cards for generic incentives. An offer that can be joined or is under way gets a
 * medium card with text, progress, end date and a button; in any other status it falls back to the
 * shared offer card. The completed variant is the shared tile with its type fixed.
 */
import { Button, Text } from '@frontend/design-system-ui-kit-mobile';
import { ExpirationBadge } from '../../components';
import { RewardsHubCardMedium } from '../cards';
import { PlanProgressBar } from './PlanProgressBar';
import {
  type IncentiveIdProps,
  type PlanCardProps,
  PlanCompletedCard,
  PlanOfferCard,
  WithIncentive,
} from './planCards';
import { useIncentiveCard } from './useIncentiveCard';

/** Until then, the end of an offer is no news. */
const DAYS_THRESHOLD = 15;

function Offer({ plan }: PlanCardProps) {
  // Called before the early return below, because hooks must run in the same order on each render.
  const { title, body, buttonText, illustration, imageURL, onPress, ...card } = useIncentiveCard(
    plan,
    'generic',
  );
  // A finished one has nothing to ask for, and rather says how it went.
  if (card.status !== 'notEnrolled' && card.status !== 'enrolled') {
    // PlanOfferCard calls `useIncentiveCard` itself, so nothing from the result above has to be
    // passed on.
    return <PlanOfferCard plan={plan} type="generic" />;
  }
  // `card` still holds what was not taken apart above, among it the mapped plan for the progress
  // bar and the end date for the badge.
  return (
    <RewardsHubCardMedium
      {...{ illustration, imageURL }}
      body={
        <>
          <Text tone="neutral" type="body2">
            {body}
          </Text>
          <PlanProgressBar plan={card.plan} />
          <ExpirationBadge daysThreshold={DAYS_THRESHOLD} expiresAt={card.expiresAt} />
        </>
      }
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
    />
  );
}

const Completed = (props: PlanCardProps) => <PlanCompletedCard {...props} type="generic" />;

export const IncentiveOfferGenericGetMediumCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Offer} />
);

export const IncentiveCompletedGenericGetCarouselCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Completed} />
);
