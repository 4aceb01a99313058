/*
 * Adds up, for each asset, what is allocated and what has been rewarded over all strategies of one
 * lock type. The hook filters the strategies and leaves the sums to a plain function that can also
 * be given another way to read the allocated amount.
 */
import {
  type EarnAllocation,
  type EarnLockType,
  type EarnStrategyWithAllocation,
  useAllEarnStrategiesWithAllocation,
} from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';
import { useMemo } from 'react';

interface Amounts {
  native: number;
  converted: number;
}

export interface RewardAllocationInfo {
  asset: string;
  amountAllocated: Amounts;
  amountRewarded: Amounts;
}

type Figures = { native?: string | number; converted?: string | number } | undefined;

/**
 * The sums are made in decimals, so 0.1 and 0.2 give 0.3. A missing figure counts as zero, but a
 * text that isn't a number makes Decimal throw.
 */
const add = (sum: Amounts | undefined, amounts: Figures): Amounts => ({
  native: Decimal.add(sum?.native ?? 0, amounts?.native ?? 0).toNumber(),
  converted: Decimal.add(sum?.converted ?? 0, amounts?.converted ?? 0).toNumber(),
});

/** All that is allocated, also what is on its way in or out. */
const getTotal = ({ amount_allocated }: EarnAllocation): Figures => amount_allocated.total;

/** An asset can be in several strategies of one type, whose amounts add up. */
export function sumByAsset(
  strategies: readonly Pick<EarnStrategyWithAllocation, 'asset' | 'allocation'>[],
  getAmounts = getTotal,
) {
  const infos = new Map<string, RewardAllocationInfo>();
  // A strategy without an allocation still gives its asset an entry, with zeros.
  for (const { asset, allocation } of strategies) {
    const sum = infos.get(asset);
    infos.set(asset, {
      asset,
      amountAllocated: add(sum?.amountAllocated, allocation && getAmounts(allocation)),
      amountRewarded: add(sum?.amountRewarded, allocation?.total_rewarded),
    });
  }
  return infos;
}

export function useAssetsRewardAllocationInfo({ type }: { type: EarnLockType }) {
  const { strategies, ...query } = useAllEarnStrategiesWithAllocation();
  const strategiesMap = useMemo(
    () => sumByAsset(strategies.filter(({ lock_type }) => lock_type.type === type)),
    [strategies, type],
  );
  return { strategiesMap, ...query };
}
