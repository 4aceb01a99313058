/*
 * Brings trading competitions into the hub: `competitionKinds` says where and with which cards
 * their item is shown, and `useCompetitionItems` decides whether there is one. The item carries no
 * plan, since its card leads to the whole list.
 */
import { useNow } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { hasCompetitionEnded } from '@frontend/rewards-core';
import { isTradingCompetitionIncentive } from '../../incentiveDetails/tradingCompetition/plan';
import { useUserIncentiveList } from '../../incentives/useUserIncentiveList';
import type { HubFamilyAnswer, HubKinds } from '../family';
import type { RewardsHubItem } from '../items/types';
import { RewardsHubCompetitionsCard } from './CompetitionsCard';

interface ItemProps {
  hubItem: RewardsHubItem;
}

const SectionCard = (props: ItemProps) => <RewardsHubCompetitionsCard {...props} size="md" />;
const Featured = (props: ItemProps) => <RewardsHubCompetitionsCard {...props} size="lg" />;

export const competitionKinds: HubKinds = {
  competitionCompetitions: {
    priority: 10,
    section: 'competitions',
    Card: SectionCard,
    group: 'competition',
    Featured,
  },
};

/** One card leads to all competitions. That their list has failed is told among the offers. */
export function useCompetitionItems(): HubFamilyAnswer {
  const isEnabled = useBooleanFlag('rewardsHubTradingCompetitionsEnabled');
  // The flag goes into the list hook and is tested again below, so with the flag off there is no
  // item even if the hook has data.
  const { data, isLoading, isTriedAgain } = useUserIncentiveList(isEnabled);
  const now = useNow();
  // One competition that hasn't ended by `now` is enough: two open ones and an ended one still
  // give a single item.
  const hasAny =
    isEnabled &&
    data.some((plan) => isTradingCompetitionIncentive(plan) && !hasCompetitionEnded(plan, now));
  return { items: hasAny ? [{ kind: 'competitionCompetitions' }] : [], isLoading, isTriedAgain };
}
