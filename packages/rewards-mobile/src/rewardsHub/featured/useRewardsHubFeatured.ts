import { isConsumer } from '@frontend/design-system-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useAccountCreationTime, useDepositMatchIncentiveFlag } from '@frontend/rewards-core';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIncentiveList } from '../../incentives/useUserIncentiveList';
import {
  incrementRewardsHubFeaturedIndex,
  rewardsHubFeaturedIndexSelector,
} from '../../store/rewardSlice';
import type { HubFamilyAnswer } from '../family';
import { getFeaturedItem } from '../items/chooseItems';
import type { RewardsHubItem } from '../items/types';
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
  const facts: HubFamilyAnswer['featured'] = Object.assign(
    {},
    ...families.map(({ featured }) => featured),
  );
  const { hierarchyInput } = buildFeaturedHierarchyInput({
    incentiveListData,
    depositMatchEnabled: useDepositMatchIncentiveFlag().isEnabled,
    filterExpired: true,
    refereePlan: facts?.refereePlan,
    referrerPlan: facts?.referrerPlan,
    daysSinceAccountCreation: createdAt ? Math.floor((Date.now() - createdAt) / DAY_MS) : null,
    shouldShowSpin: facts?.spinAvailable ?? false,
    isConsumer,
    isRewardsHubAvailable: useBooleanFlag('rewardsHubEnabled'),
    bixobacks: { isAvailable: facts?.bixobacksAvailable ?? false },
  });
  const { persist, slots } = getFeaturedSlots(hierarchyInput);
  // A slot whose item the hub doesn't show would leave the place empty.
  const featurable = slots.flatMap((slot) => getFeaturedItem(items, slot) ?? []);

  return {
    featuredItem: featurable[index % Math.max(1, featurable.length)],
    turnFeatured() {
      if (!persist) dispatch(incrementRewardsHubFeaturedIndex(featurable.length));
    },
  };
}
