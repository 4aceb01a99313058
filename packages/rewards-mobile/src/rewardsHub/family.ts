import type { ComponentType } from 'react';
import type { FeaturedHierarchyInput } from './featured';
import type { RewardsHubItem, RewardsHubItemKind } from './items/types';

export type HubSection = 'specialEvents' | 'competitions' | 'offers' | 'referrals' | 'completed';

/** What is featured for one kind of slot. */
export type FeaturedGroup =
  'spinToWin' | 'referee' | 'specialEvent' | 'referrer' | 'offers' | 'competition';

type ItemCard = ComponentType<{ hubItem: RewardsHubItem }>;

/** How the hub shows one kind of item. Without a card for a place, it isn't shown there. */
export interface HubKind {
  /** Within its section, the lowest comes first. */
  priority: number;
  section: HubSection;
  /** Across the section. */
  Card?: ItemCard;
  /** In the row of completed rewards, once there are several. */
  Tile?: ItemCard;
  group?: FeaturedGroup;
  /** At the top of the hub. */
  Featured?: ItemCard;
}

export type HubKinds = Partial<Record<RewardsHubItemKind, HubKind>>;

/** What one family of rewards has for the customer. */
export interface HubFamilyAnswer {
  items: readonly RewardsHubItem[];
  /** For the first time. The whole hub waits for it, so it has to end. */
  isLoading: boolean;
  /** Still loading, after a failure: the hub waits no longer once it has anything else to show. */
  isTriedAgain?: boolean;
  isRefreshing?: boolean;
  hasFailed?: boolean;
  /** Where a failure is told while others have something to show. */
  section?: HubSection;
  refetch?: () => unknown;
  /** What it brings to the choice of the featured card. */
  featured?: Partial<
    Pick<
      FeaturedHierarchyInput,
      'refereePlan' | 'referrerPlan' | 'spinAvailable' | 'bixobacksAvailable'
    >
  >;
}
