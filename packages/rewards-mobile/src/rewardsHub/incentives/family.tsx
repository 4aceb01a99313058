/*
 * Describes the incentive family to the hub: the two kinds of item it can show, and a hook that
 * reports which of them the customer has. The hook reads the list of plans, maps it to hub items
 * and passes on the list's loading state and refetch. Small adapters check for an `id` before they
 * hand an item to a component that needs an incentive.
 */
import { useUserIncentiveList } from '../../incentives/useUserIncentiveList';
import type { HubFamilyAnswer, HubKinds } from '../family';
import { mapIncentivesListResponseToRewardsHubItems } from '../items/mapIncentives';
import type { RewardsHubItem } from '../items/types';
import { useHandlerOptions } from '../items/useHandlerOptions';
import { IncentiveOfferSmallCard, RewardsHubIncentiveCard } from './RewardsHubIncentiveCard';
import { RewardsHubOffersIncentive } from './RewardsHubOffersIncentive';

interface ItemProps {
  hubItem: RewardsHubItem;
}

const FeaturedOffer = ({ hubItem }: ItemProps) =>
  'id' in hubItem ? <RewardsHubOffersIncentive hubItem={hubItem} /> : null;

/** A lone completed reward has room for a card across the hub. */
const LoneCompleted = ({ hubItem }: ItemProps) =>
  'id' in hubItem ? (
    <IncentiveOfferSmallCard incentiveId={hubItem.id} incentiveType={hubItem.type} />
  ) : null;

/**
 * A completed reward has two forms: `Card` draws it with the offer component, `Tile` with the one
 * that picks the completed variant.
 */
export const incentiveKinds: HubKinds = {
  offersIncentive: {
    priority: 30,
    section: 'offers',
    Card: RewardsHubIncentiveCard,
    group: 'offers',
    Featured: FeaturedOffer,
  },
  incentiveCompleted: {
    priority: 10,
    section: 'completed',
    Card: LoneCompleted,
    Tile: RewardsHubIncentiveCard,
  },
};

export function useIncentiveItems(): HubFamilyAnswer {
  const list = useUserIncentiveList();
  const { offers, completed } = mapIncentivesListResponseToRewardsHubItems(
    list,
    useHandlerOptions(),
  );
  // Offers come before completed rewards. `hasFailed` is wider than an error: a list that is being
  // tried again, or whose content is missing, counts as failed too.
  return {
    items: [...offers, ...completed],
    isLoading: list.isLoading,
    isRefreshing: list.isRefreshing,
    isTriedAgain: list.isTriedAgain,
    hasFailed: Boolean(list.error) || list.isTriedAgain || list.isContentMissing,
    section: 'offers',
    refetch: list.refetch,
  };
}
