/*
 * Works out what a customer's strategies earn and have earned. `useEarnBalances` joins strategies
 * with allocations through `toEarnBalances`, which makes a row for each strategy that has an
 * allocation and sums the rows. `useEarnBalancesSummary` makes no such join: it reads lifetime
 * rewards from the allocations answer and adds three separate 30-day sums. Missing figures turn
 * into zeros in both, so `isKnown` has to be checked before a zero is shown as a fact.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type AllocationsList,
  type EarnStrategy,
  type listAllocations,
  useListAllocations as useAllocationsQuery,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useAccountId, useDisplayCurrency, useIsAuthenticated } from '../EarnSDKProvider';
import { getEarningAmounts } from '../model/pendingStatuses';
import type { AnswerOf, CallerOptions } from '../queries/types';
import { ALLOCATIONS_STALE_MS, useListAllocations } from '../queries/useListAllocations';
import { requestOptions } from '../requestOptions';
import { findAllocation } from '../views/joinAllocations';
import { type LockTypeSelector, useEarnStrategies } from '../views/useEarnStrategies';
import { useTotalPayoutRewards } from './totalRewards';

type Options = Omit<CallerOptions<AnswerOf<typeof listAllocations>, AllocationsList>, 'select'>;

export interface EarnBalance {
  asset: string;
  strategyId: string;
  native: number;
  converted: number;
  /**
   * In the requested currency and not in the asset, as it is read from the `converted` figure.
   */
  rewarded: number;
}

/**
 * The leading 0 gives `Decimal.sum` an argument when the list is empty. Decimal arithmetic makes
 * 0.1 and 0.2 add up to exactly 0.3.
 */
const sumOf = (figures: number[]) => Decimal.sum(0, ...figures).toNumber();

function toEarnBalances(
  strategies: readonly Pick<EarnStrategy, 'id' | 'asset'>[],
  allocations: AllocationsList['items'] | undefined,
) {
  const balances = strategies.flatMap(({ id, asset }): EarnBalance[] => {
    const allocation = findAllocation(allocations, id);
    // A strategy without an allocation gets no row at all, rather than a row of zeros.
    if (!allocation) return [];
    return [
      {
        asset,
        strategyId: id,
        ...getEarningAmounts(allocation),
        rewarded: Number(allocation.total_rewarded?.converted ?? 0),
      },
    ];
  });
  return {
    balances,
    total: sumOf(balances.map(({ converted }) => converted)),
    totalRewarded: sumOf(balances.map(({ rewarded }) => rewarded)),
  };
}

/** What earns in the strategies of some lock types, in the quote or else the display currency. */
export function useEarnBalances({
  quote,
  queryOptions: { enabled = true, ...options } = {},
  lockTypes = 'all',
}: {
  quote?: string;
  queryOptions?: Options;
  lockTypes?: LockTypeSelector;
} = {}) {
  const isAuthenticated = useIsAuthenticated();
  const accountId = useAccountId();
  const displayCurrency = useDisplayCurrency();
  // A quote that is passed in wins, and is enough for the request even while no display currency
  // is set.
  const currency = quote ?? displayCurrency;
  const strategies = useEarnStrategies({ lockTypes, enabled });
  // A caller may replace the stale time, but its `enabled` is only one of several conditions that
  // must hold together with a signed-in customer, an account id and a currency.
  const allocations = useAllocationsQuery({
    params: {
      query: {
        ...queryRequestParam,
        ...(accountId !== null && { account_id: accountId }),
        converted_asset: currency,
      },
      options: requestOptions,
    },
    options: {
      staleTime: ALLOCATIONS_STALE_MS,
      ...options,
      enabled: isAuthenticated && accountId !== null && Boolean(currency) && enabled,
    },
  });
  const { items, isIncomplete } = allocations.data ?? {};
  // All that is allocated can be summed without the strategies, which may lack one of them.
  const isOfAll = lockTypes === 'all';
  // For 'all', each allocation supplies the id and asset that a strategy would, and the join finds
  // it again by that id. For other lock types the strategies decide which allocations count.
  const held = isOfAll
    ? items?.map(({ strategy_id, native_asset }) => ({ id: strategy_id, asset: native_asset }))
    : strategies.strategies;
  return {
    ...toEarnBalances(held ?? [], items),
    isLoading: allocations.isLoading || (!isOfAll && strategies.isLoading),
    /** Without it, the sums mean nothing. */
    isKnown: items !== undefined && !isIncomplete && (isOfAll || strategies.data !== undefined),
    isError: strategies.isError || allocations.isError,
    refetch: allocations.refetch,
  };
}

/** Of what earns by itself. */
export const useRewardsBalances = (
  args: { options?: Options } = {},
  settings: { quote?: string } = { quote: 'USD' },
) => useEarnBalances({ quote: settings.quote, queryOptions: args.options, lockTypes: 'flex' });

export interface RewardsByCategory {
  hybrid: number;
  bonded: number;
  flex: number;
}

/**
 * Used both for the 30-day request and for the lifetime sum, so that the two bonded figures cover
 * the same lock types.
 */
const BONDED = ['bonded', 'timed', 'instant', 'custody'] as const;

/** Rewards since the start and of the last 30 days, in the display currency. */
export function useEarnBalancesSummary({ enabled = true } = {}) {
  const allocations = useListAllocations(undefined, { enabled });
  // Each call returns a single number for its lock types, so every category needs a call of its
  // own.
  const flex = useTotalPayoutRewards({ lockType: 'flex', enabled });
  const bonded = useTotalPayoutRewards({ lockType: BONDED, enabled });
  const hybrid = useTotalPayoutRewards({ lockType: 'hybrid', enabled });
  const { total_rewarded_usd_by_lock_type: lifetime, items } = allocations.data ?? {};
  // With 3 for bonded, 2 for timed and nothing for the other two, the bonded category is 5.
  const rewards: RewardsByCategory = {
    hybrid: Number(lifetime?.hybrid ?? 0),
    bonded: sumOf(BONDED.map((type) => Number(lifetime?.[type] ?? 0))),
    flex: Number(lifetime?.flex ?? 0),
  };
  const lastThirtyDays: RewardsByCategory = {
    hybrid: hybrid.data ?? 0,
    bonded: bonded.data ?? 0,
    flex: flex.data ?? 0,
  };
  // An empty list of allocations makes the lifetime rewards known even without figures, because
  // zero is then the answer. The 30-day figures are known only when all three sums are there.
  // `isError` speaks for the allocations alone; a 30-day sum that failed shows up through
  // `isKnown`.
  return {
    rewards,
    lastThirtyDays,
    isLoading: [allocations, flex, bonded, hybrid].some(({ isLoading }) => isLoading),
    /** What can't be read counts as nothing in the figures above. */
    isKnown: {
      rewards: lifetime !== undefined || items?.length === 0,
      lastThirtyDays: [flex, bonded, hybrid].every(({ data }) => data !== undefined),
    },
    isError: allocations.isError,
  };
}
