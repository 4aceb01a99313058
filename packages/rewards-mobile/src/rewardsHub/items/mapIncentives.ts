import type { IncentivePlan } from '@frontend/rewards-core';
import {
  depositMatchHandler,
  depositMatchHandlerLegacy,
  genericHandler,
  lossProtectionHandler,
  tradeGetHandler,
  tradingCompetitionHandler,
} from './handlers';
import type {
  IncentiveListAnswer,
  RewardsHubHandlerOptions,
  RewardsHubIncentiveItems,
  RewardsHubIncentiveType,
  RewardsHubItemHandler,
} from './types';

/** The first that owns a plan decides about it; the last one owns every plan. */
const HANDLERS: readonly RewardsHubItemHandler[] = [
  tradeGetHandler,
  lossProtectionHandler,
  depositMatchHandler,
  depositMatchHandlerLegacy,
  tradingCompetitionHandler,
  genericHandler,
];

const NO_ITEMS: RewardsHubIncentiveItems = { offers: [], completed: [] };

/** Files the customer's incentives into open offers and completed rewards, in the list's order. */
export function mapIncentivesListResponseToRewardsHubItems(
  { error, isAvailable, data }: IncentiveListAnswer,
  options: RewardsHubHandlerOptions,
): RewardsHubIncentiveItems {
  if (error || !isAvailable || !data) return NO_ITEMS;
  return data.reduce((items, plan) => {
    const owner = HANDLERS.find((handler) => handler.isType(plan, options));
    return owner?.shouldInclude(plan, options) ? owner.accumulate(items, plan, options) : items;
  }, NO_ITEMS);
}

/** How the hub files a plan, which also says where its details are. */
export function getIncentiveType(
  plan: IncentivePlan,
  options: RewardsHubHandlerOptions,
): RewardsHubIncentiveType {
  const owner = HANDLERS.find((handler) => handler.isType(plan, options));
  const filed = owner?.accumulate(NO_ITEMS, plan, options) ?? NO_ITEMS;
  return [...filed.offers, ...filed.completed][0]?.type ?? 'generic';
}
