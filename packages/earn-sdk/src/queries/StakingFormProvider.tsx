/*
 * Gathers what a staking form has to know about one asset and shares it through a context. The
 * provider runs four queries, derives the balances from their answers and bundles both into
 * `facts`, on which `getAvailableAmount` works out the amount for a selection. Components below it
 * read all this with `useStakingForm`. Missing answers become empty lists or undefined balances,
 * so `isLoading` and `isError` tell whether those can be taken at their word.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useRequiredContext } from '@frontend/hooks';
import {
  type EarnAllocation,
  type EarnStrategy,
  useGetWithdrawalsLimits,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { createContext, type ReactNode, useMemo } from 'react';
import { useIsAuthenticated } from '../EarnSDKProvider';
import { getMaximumDeallocationAmount } from '../model/pendingStatuses';
import { isAutoEarnStrategy, isTransferSource } from '../model/predicates';
import { requestOptions } from '../requestOptions';
import { useGetSingleAssetAllocations } from './singleAsset/allocations';
import { useGetSingleAssetBalances } from './singleAsset/balances';
import { isNothingFound } from './singleAsset/selectOrThrow';
import { useGetSingleAssetStrategies } from './singleAsset/strategies';
import {
  getAvailableStakingAmount,
  type StakingBalanceId,
  type StakingFacts,
  type StakingSelection,
} from './stakingAmount';

interface StakingForm {
  asset: string;
  strategies: readonly EarnStrategy[];
  /** Of the asset. */
  allocations: readonly EarnAllocation[];
  /**
   * A missing entry means that the amount is unknown or that there is nothing of the kind; it is
   * not filled in as zero.
   */
  balances: Partial<Record<StakingBalanceId, string>>;
  isLoading: boolean;
  /** What is there can't be told. Having nothing is no error. */
  isError: boolean;
  refetch: () => void;
  /** In the asset. */
  getAvailableAmount: (selection: StakingSelection) => number;
}

const StakingFormContext = createContext<StakingForm | undefined>(undefined);

export const useStakingForm = () =>
  useRequiredContext(StakingFormContext, 'A staking form needs a StakingFormProvider above it');

/**
 * Adds up one amount from each allocation whose strategy passes `counts`: 1.5 and 2 give '3.5'.
 * Without a match it returns undefined, since `Decimal.sum` can't do without an argument.
 * `toFixed` writes even tiny sums without an exponent.
 */
function sumOver(
  { strategies, allocations }: Pick<StakingFacts, 'strategies' | 'allocations'>,
  counts: (strategy: EarnStrategy) => boolean,
  amountOf: (allocation: EarnAllocation) => Decimal.Value,
): string | undefined {
  // The test reads the strategy while the amount stands on the allocation, so the two are linked
  // by id.
  const ids = strategies.filter(counts).map(({ id }) => id);
  const counted = allocations.filter(({ strategy_id }) => ids.includes(strategy_id));
  if (counted.length === 0) return undefined;
  return Decimal.sum(...counted.map(amountOf)).toFixed();
}

interface Props {
  asset: string;
  /** Holds an allocation to a vault on a chain to what may leave the account. */
  enableWithdrawalLimits?: boolean;
  children: ReactNode;
}

export function StakingFormProvider({ asset, enableWithdrawalLimits = false, children }: Props) {
  const strategiesQuery = useGetSingleAssetStrategies({ asset });
  const allocationsQuery = useGetSingleAssetAllocations({ asset });
  const balanceQuery = useGetSingleAssetBalances({ asset });
  const limitsQuery = useGetWithdrawalsLimits({
    params: {
      query: { ...queryRequestParam, asset, full_precision: true },
      options: requestOptions,
    },
    options: { enabled: useIsAuthenticated() && enableWithdrawalLimits },
  });

  const strategies = strategiesQuery.data;
  const allocations = allocationsQuery.data;
  const balance = balanceQuery.data;
  const withdrawalLimit = limitsQuery.data?.limit?.limit;
  const isLoading = [strategiesQuery, allocationsQuery, balanceQuery, limitsQuery].some(
    (query) => query.isLoading,
  );
  // A failure counts only while there is no data, so a failed refetch behind an earlier answer is
  // no error. A query that is paused without data, as when offline, does count.
  const isError = [allocationsQuery, balanceQuery].some(
    ({ data, error, isPaused }) =>
      data === undefined && (isPaused || (error !== null && !isNothingFound(error))),
  );
  // Taken out of the queries so that the memo below can depend on the two functions and not on
  // whole query results.
  const refetchAllocations = allocationsQuery.refetch;
  const refetchBalance = balanceQuery.refetch;
  // As the context value, it must keep its identity between renders, or every reader of the
  // context would render again with the provider.
  const form = useMemo(() => {
    const known = { strategies: strategies ?? [], allocations: allocations ?? [] };
    const balances = {
      main: balance?.balance,
      hold: balance?.hold,
      // What is on its way in or out can't be staked again.
      bonded: sumOver(known, isTransferSource, getMaximumDeallocationAmount),
      flexible: sumOver(known, isAutoEarnStrategy, (each) => each.amount_allocated.total.native),
    };
    // The flag travels with the limit so that the calculation can tell a limit that wasn't asked
    // for from one that hasn't come.
    const facts = { ...known, balances, withdrawalLimit, enableWithdrawalLimits };
    return {
      asset,
      ...known,
      balances,
      isLoading,
      isError,
      // Only the allocations and the balance are fetched again; strategies and limits keep their
      // answers. Callers can't wait for the end of it.
      refetch() {
        void refetchAllocations();
        void refetchBalance();
      },
      getAvailableAmount: (selection: StakingSelection) =>
        getAvailableStakingAmount(facts, selection),
    };
  }, [
    asset,
    strategies,
    allocations,
    balance,
    withdrawalLimit,
    enableWithdrawalLimits,
    isLoading,
    isError,
    refetchAllocations,
    refetchBalance,
  ]);
  return <StakingFormContext value={form}>{children}</StakingFormContext>;
}
