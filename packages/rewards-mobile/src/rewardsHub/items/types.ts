import type { IncentivePlan } from '@frontend/rewards-core';
import type { IncentiveType } from '../../navigation';

/** How an incentive is filed, which chooses its card and its details screen. */
export type RewardsHubIncentiveType = IncentiveType;

export type IncentiveItemKind = 'offersIncentive' | 'incentiveCompleted';

export type RewardsHubItemKind =
  | IncentiveItemKind
  | 'spinToWinFtue'
  | 'spinToWinCalendar'
  | 'spinToWinNotTraded'
  | 'spinToWinError'
  | 'spinToWinCompleted'
  | 'loyalty'
  | 'offersBixobacks'
  | 'offersFuturesLeaderboard'
  | 'referee'
  | 'referrerPlanFound'
  | 'referrerPlanNotFound'
  | 'competitionCompetitions'
  | 'specialEventReferrals';

export interface IncentiveItem {
  kind: IncentiveItemKind;
  /** The plan's name. */
  id: string;
  type: RewardsHubIncentiveType;
}

/** One entry of the hub. Cards of other kinds find their data by themselves. */
export type RewardsHubItem =
  IncentiveItem | { kind: Exclude<RewardsHubItemKind, IncentiveItemKind> };

/** An incentive is known by its plan, and of every other kind there is one. */
export const keyOf = (item: RewardsHubItem): string => ('id' in item ? item.id : item.kind);

export interface RewardsHubIncentiveItems {
  offers: readonly IncentiveItem[];
  completed: readonly IncentiveItem[];
}

export interface RewardsHubHandlerOptions {
  depositMatchEnabled: boolean;
  lossProtectionEnabled: boolean;
  rewardsHubTradingCompetitionsEnabled: boolean;
  /** In milliseconds. */
  now: number;
}

export interface RewardsHubItemHandler {
  isType(plan: IncentivePlan, options: RewardsHubHandlerOptions): boolean;
  /** Whether a plan of the type is shown at all. */
  shouldInclude(plan: IncentivePlan, options: RewardsHubHandlerOptions): boolean;
  accumulate(
    items: RewardsHubIncentiveItems,
    plan: IncentivePlan,
    options: RewardsHubHandlerOptions,
  ): RewardsHubIncentiveItems;
}

/** What the hub reads of the customer's incentive list. */
export interface IncentiveListAnswer {
  data: readonly IncentivePlan[] | undefined;
  error: unknown;
  isAvailable: boolean;
}
