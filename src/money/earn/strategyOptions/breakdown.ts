import {
  type EarnAllocation,
  type EarnLockType,
  type EarnStrategy,
  type EarnStrategyWithAllocation,
  getAllocationAmounts,
  getEarningAmounts,
  hasActiveAllocation,
  isAutoEarnStrategy,
  isBondedStrategy,
  isHybridStrategy,
  isRestakingStrategy,
  isTimedStrategy,
  RewardTypes,
} from '@frontend/earn-sdk';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { Decimal } from 'decimal.js';

export type BreakdownType = 'bonded' | 'restaking' | 'flexible' | 'hybrid' | 'available';

/** One part of an asset's holdings. */
export interface BreakdownEntry {
  type: BreakdownType;
  label: string;
  description: string;
  /** In percent. */
  apr: { high: number };
  /** Missing for what isn't allocated. */
  strategy?: EarnStrategyWithAllocation;
  /** In the asset. */
  allocated: { native: number };
}

const sum = (amounts: number[]) => Decimal.sum(0, ...amounts).toNumber();

export const getAllocatedAmount = (
  strategies: EarnStrategyWithAllocation | readonly EarnStrategyWithAllocation[],
) => {
  const amounts = [strategies].flat().map(getAllocationAmounts);
  return {
    native: sum(amounts.map(({ native }) => native)),
    converted: sum(amounts.map(({ converted }) => converted)),
  };
};

/** In the asset, without what is on its way back and without what is free all the same. */
export const sumStaying = (strategies: readonly EarnStrategyWithAllocation[]): number =>
  sum(
    strategies
      .filter((strategy) => !isAutoEarnStrategy(strategy))
      .map(({ allocation }) => (allocation ? getEarningAmounts(allocation).native : 0)),
  );

/** The same with what is on its way back. */
export const sumBound = (strategies: readonly EarnStrategyWithAllocation[]): number =>
  getAllocatedAmount(strategies.filter((strategy) => !isAutoEarnStrategy(strategy))).native;

/** Not known unless it is of every allocation. */
export function getRewardedAmount(
  strategies: readonly EarnStrategyWithAllocation[],
): number | undefined {
  const rewards = strategies.flatMap(({ allocation }) =>
    allocation ? Number(allocation.total_rewarded_usd?.converted) : [],
  );
  return rewards.some(Number.isNaN) ? undefined : sum(rewards);
}

export function getBreakdownType(strategy: EarnStrategy): BreakdownType {
  if (isHybridStrategy(strategy)) return 'hybrid';
  if (isRestakingStrategy(strategy)) return 'restaking';
  return isBondedStrategy(strategy) || isTimedStrategy(strategy) ? 'bonded' : 'flexible';
}

export const isHeld = ({ allocation }: EarnStrategyWithAllocation): boolean =>
  allocation !== undefined && hasActiveAllocation(allocation);

const STAKED_COINS = ['BTC', 'ETH'];

interface RewardAssetArgs {
  strategy: EarnStrategy;
  /** Some of the rewards are paid in the staked coin itself. */
  isPartial: boolean;
  t: Translate<'ADP.EARN.PAID_IN_ASSET' | 'ADP.EARN.PAID_IN_ASSET_PARTIAL'>;
}

/** For a staked coin that pays in one other asset. */
export function getRewardAssetInfo({
  strategy: { asset: staked, yield_source, reward_assets = {} },
  isPartial,
  t,
}: RewardAssetArgs): string | undefined {
  if (!STAKED_COINS.includes(staked) || yield_source.type !== RewardTypes.Staking) return undefined;
  const [asset, ...more] = Object.keys(reward_assets).filter((code) => code !== staked);
  if (!asset || more.length > 0) return undefined;
  return t(isPartial ? 'ADP.EARN.PAID_IN_ASSET_PARTIAL' : 'ADP.EARN.PAID_IN_ASSET', { asset });
}

interface Balances {
  allocations: readonly EarnAllocation[] | undefined;
  strategies: readonly EarnStrategy[];
  lockTypes: readonly EarnLockType[];
}

/** What is allocated under some lock types. */
export function sumAllocated({ allocations, strategies, lockTypes }: Balances) {
  if (!allocations) return undefined;
  const counted = allocations.filter(({ strategy_id }) => {
    const strategy = strategies.find(({ id }) => id === strategy_id);
    return strategy && lockTypes.includes(strategy.lock_type.type);
  });
  const totals = counted.map(({ amount_allocated }) => amount_allocated.total);
  return {
    native: sum(totals.map(({ native }) => Number(native))),
    converted: sum(totals.map(({ converted }) => Number(converted))),
  };
}
