import { isConsumer } from '@frontend/design-system-core';
import { useNow } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  useAccountCreationTime,
  useDepositMatchIncentiveFlag,
  useRewardsHubSettings,
} from '@frontend/rewards-core';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIncentiveList } from '../../incentives/useUserIncentiveList';
import {
  incrementRewardsHubFeaturedIndex,
  rewardsHubFeaturedIndexSelector,
} from '../../store/rewardSlice';
import type { HubFamilyAnswer } from '../family';
import { getHubKind } from '../hubFamilies';
import { getFeaturedItem } from '../items/chooseItems';
import { keyOf, type RewardsHubItem } from '../items/types';
import { buildFeaturedHierarchyInput } from './buildFeaturedHierarchyInput';
import { getFeaturedSlots } from './getFeaturedSlots';

const DAY_MS = 86_400_000;

export interface FeaturedChoice {
  featuredItem: RewardsHubItem | undefined;
  /** Chooses the one for the next visit. */
  turnFeatured: () => void;
}

/** The item at the top of the hub: one after the other of those that may stand there. */
export function useRewardsHubFeatured(
  families: readonly HubFamilyAnswer[],
  items: readonly RewardsHubItem[],
): FeaturedChoice {
  const dispatch = useDispatch();
  const index = useSelector(rewardsHubFeaturedIndexSelector);
  const { data: incentiveListData } = useUserIncentiveList();
  const createdAt = useAccountCreationTime();
  const { featuredItemIds } = useRewardsHubSettings();
  const facts: HubFamilyAnswer['featured'] = Object.assign(
    {},
    ...families.map(({ featured }) => featured),
  );
  const now = useNow();
  const { hierarchyInput } = buildFeaturedHierarchyInput(
    {
      incentiveListData,
      depositMatchEnabled: useDepositMatchIncentiveFlag().isEnabled,
      filterExpired: true,
      refereePlan: facts?.refereePlan,
      referrerPlan: facts?.referrerPlan,
      daysSinceAccountCreation: createdAt ? Math.floor((now - createdAt) / DAY_MS) : null,
      shouldShowSpin: facts?.spinAvailable ?? false,
      isConsumer,
      isRewardsHubAvailable: useBooleanFlag('rewardsHubEnabled'),
      bixobacks: { isAvailable: facts?.bixobacksAvailable ?? false },
    },
    now,
  );
  const { persist, slots } = getFeaturedSlots(hierarchyInput);
  // A slot whose item has no card for the top would leave the place empty.
  const candidates = items.filter((item) => getHubKind(item)?.Featured);
  const offered = slots.flatMap((slot) => getFeaturedItem(candidates, slot) ?? []);
  // What editors want featured comes first, in their order; but a reward to claim stands alone, and
  // a spin is nothing to look at until there is one again.
  const choice = candidates.filter(
    (item) => offered.includes(item) || !(persist || item.kind === 'spinToWinCalendar'),
  );
  const chosen = featuredItemIds.flatMap((id) => choice.find((item) => keyOf(item) === id) ?? []);
  const featurable = [...new Set([...chosen, ...offered])];

  return {
    featuredItem: featurable[index % Math.max(1, featurable.length)],
    turnFeatured() {
      // While the hub loads there is nothing to turn, and the next visit would start over.
      if (!persist && featurable.length > 0) {
        dispatch(incrementRewardsHubFeaturedIndex(featurable.length));
      }
    },
  };
}
