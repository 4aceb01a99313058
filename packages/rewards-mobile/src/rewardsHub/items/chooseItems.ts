/*
 * Picks the hub item that a featured slot stands for, and orders items by the priority of their
 * kind. Slots of a fixed type are matched by kind, the remaining ones by the incentive's id.
 */
import type { FeaturedSlot } from '../featured';
import {
  featuredSpinToWinRewardsHubItemKinds,
  rewardsHubItemsPrioritizationMap,
} from '../hubFamilies';
import type { RewardsHubItem } from './types';

function isMeant(item: RewardsHubItem, slot: FeaturedSlot): boolean {
  switch (slot.type) {
    case 'referee-claim':
      return item.kind === 'referee';
    case 'spin':
      return featuredSpinToWinRewardsHubItemKinds.includes(item.kind);
    case 'referral-get':
      return item.kind === 'referrerPlanFound';
    case 'bixobacks':
      return item.kind === 'offersBixobacks';
    case 'empty-hub':
      // No item fits an empty hub, so `getFeaturedItem` finds nothing for it.
      return false;
    default:
      return 'id' in item && item.id === slot.incentiveId;
  }
}

/** The item that a slot features, if the hub has it. */
export const getFeaturedItem = (
  items: readonly RewardsHubItem[],
  slot: FeaturedSlot | undefined,
): RewardsHubItem | undefined => slot && items.find((item) => isMeant(item, slot));

/**
 * Lower numbers come first: 5 against 10 gives -5. A kind without a priority goes last, and two of
 * them give 0 and keep their order, where `Infinity` would give `NaN`.
 */
const priorityOf = ({ kind }: RewardsHubItem): number =>
  rewardsHubItemsPrioritizationMap[kind]?.priority ?? Number.MAX_SAFE_INTEGER;

/**
 * Sorts a copy, since `sort` changes its array in place and the caller's list is readonly.
 */
export const sortRewardsHubItemsByPriority = (
  items: readonly RewardsHubItem[],
): readonly RewardsHubItem[] =>
  [...items].sort((one, other) => priorityOf(one) - priorityOf(other));
