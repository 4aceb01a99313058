/*
 * Supplies the cards for incentives that reward trading a given volume. The offer puts the
 * formatted amounts into a sentence of its own for the shared offer card, while the completed tile
 * uses the shared card as it is.
 */
import { useIncentiveTradeGetDetailsData } from '../../incentives/useIncentiveTradeGetDetailsData';
import {
  type IncentiveIdProps,
  type PlanCardProps,
  PlanCompletedCard,
  PlanOfferCard,
  WithIncentive,
} from './planCards';
import { useTranslation } from './texts';

function Offer({ plan }: PlanCardProps) {
  const { t } = useTranslation();
  const { rewardAmountFormatted, tradeAmountFormatted } = useIncentiveTradeGetDetailsData(plan);
  // Handed over as `terms`, which PlanOfferCard passes on to `useIncentiveCard`. A volume of
  // "$100" and a reward of "$5" give "Trade for $100 and get $5."
  const terms = t('rewardsHub.incentives.card.active.trade_get.body', {
    reward: rewardAmountFormatted,
    volume: tradeAmountFormatted,
  });
  return <PlanOfferCard plan={plan} terms={terms} type="tradeGet" />;
}

const Completed = (props: PlanCardProps) => <PlanCompletedCard {...props} type="tradeGet" />;

export const IncentiveOfferTradeGetSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Offer} />
);

export const IncentiveCompletedTradeGetSmallCard = (props: IncentiveIdProps) => (
  <WithIncentive {...props} card={Completed} />
);
