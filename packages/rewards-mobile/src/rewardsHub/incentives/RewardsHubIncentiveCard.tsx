/*
 * Picks the card component for an incentive by its type and by whether it is an open offer or a
 * completed reward. One table holds both variants for each type, two memoised components read from
 * it, and RewardsHubIncentiveCard chooses between these two for a hub item. Only the id is handed
 * on, so the chosen card has to find the plan by itself.
 */
import { type ComponentType, memo } from 'react';
import type { RewardsHubIncentiveType, RewardsHubItem } from '../items/types';
import {
  IncentiveCompletedDepositMatchSmallCard,
  IncentiveCompletedDepositMatchV2SmallCard,
  IncentiveOfferDepositMatchSmallCard,
  IncentiveOfferDepositMatchV2SmallCard,
} from './depositMatch';
import {
  IncentiveCompletedGenericGetCarouselCard,
  IncentiveOfferGenericGetMediumCard,
} from './generic';
import {
  IncentiveCompletedLossProtectionSmallCard,
  IncentiveOfferLossProtectionSmallCard,
} from './lossProtection';
import type { IncentiveIdProps } from './planCards';
import { IncentiveCompletedTradeGetSmallCard, IncentiveOfferTradeGetSmallCard } from './tradeGet';
import {
  IncentiveCompletedTradingCompetitionCarouselCard,
  IncentiveOfferTradingCompetitionSmallCard,
} from './tradingCompetition';

interface IncentiveCards {
  /** Across the hub: an open offer, or the only completed reward. */
  offer: ComponentType<IncentiveIdProps>;
  /** A tile in the row of completed rewards. */
  completed: ComponentType<IncentiveIdProps>;
}

/**
 * The Record type makes the compiler demand an entry for each incentive type, so a new type needs
 * both of its cards here. Mind the names: `depositMatch` uses the V2 cards, and
 * `depositMatchLegacy` the ones without a suffix.
 */
const CARDS: Record<RewardsHubIncentiveType, IncentiveCards> = {
  depositMatch: {
    offer: IncentiveOfferDepositMatchV2SmallCard,
    completed: IncentiveCompletedDepositMatchV2SmallCard,
  },
  depositMatchLegacy: {
    offer: IncentiveOfferDepositMatchSmallCard,
    completed: IncentiveCompletedDepositMatchSmallCard,
  },
  generic: {
    offer: IncentiveOfferGenericGetMediumCard,
    completed: IncentiveCompletedGenericGetCarouselCard,
  },
  lossProtection: {
    offer: IncentiveOfferLossProtectionSmallCard,
    completed: IncentiveCompletedLossProtectionSmallCard,
  },
  tradeGet: {
    offer: IncentiveOfferTradeGetSmallCard,
    completed: IncentiveCompletedTradeGetSmallCard,
  },
  tradingCompetition: {
    offer: IncentiveOfferTradingCompetitionSmallCard,
    completed: IncentiveCompletedTradingCompetitionCarouselCard,
  },
};

interface IncentiveCardProps extends IncentiveIdProps {
  incentiveType: RewardsHubIncentiveType;
}

export const IncentiveOfferSmallCard = memo(function IncentiveOfferSmallCard({
  incentiveId,
  incentiveType,
}: IncentiveCardProps) {
  // The optional chaining covers a type that is not in the table at run time: `Card` is then
  // undefined and no element is created, where reading `offer` directly would throw.
  const Card = CARDS[incentiveType]?.offer;
  return Card && <Card incentiveId={incentiveId} />;
});

export const IncentiveCompletedSmallCard = memo(function IncentiveCompletedSmallCard({
  incentiveId,
  incentiveType,
}: IncentiveCardProps) {
  const Card = CARDS[incentiveType]?.completed;
  return Card && <Card incentiveId={incentiveId} />;
});

/** Nothing for an item that is no incentive. */
export function RewardsHubIncentiveCard({ hubItem }: { hubItem: RewardsHubItem }) {
  // Having an `id` is what tells incentive items from the rest of the union; after this check
  // `type` can be read too.
  if (!('id' in hubItem)) return null;
  const { kind, id, type } = hubItem;
  // Every kind but 'offersIncentive' gets the tile here. A lone completed reward, which takes the
  // wide card, is therefore drawn through IncentiveOfferSmallCard directly in family.tsx.
  const Card = kind === 'offersIncentive' ? IncentiveOfferSmallCard : IncentiveCompletedSmallCard;
  return <Card incentiveId={id} incentiveType={type} />;
}
