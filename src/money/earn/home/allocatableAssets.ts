import {
  compareAvailableBalance,
  type EarnStrategyWithAllocation,
  isHybridStrategy,
  isRestakingStrategy,
} from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';
import { getAllocatableAmount, getOpenStrategies } from '../openStrategies';

interface Holding {
  asset: string;
  class?: string;
  cash_balance?: string | number;
  cash_value?: string | number;
  /** What is neither locked nor promised to an order. */
  avail_trade?: string;
  avail_trade_value?: string;
}

export interface AllocatableAsset {
  asset: string;
  availableBalance: number;
  /** In the display currency. */
  quoteAvailableBalance: number;
  strategies: EarnStrategyWithAllocation[];
}

/** The free balance, or else what is staked and could be staked again. */
function toAllocatableAsset(
  { asset, avail_trade = '0', avail_trade_value = '0', cash_balance, cash_value }: Holding,
  strategies: readonly EarnStrategyWithAllocation[],
): AllocatableAsset | undefined {
  const open = getOpenStrategies(asset, strategies).filter((strategy) => {
    const amount = getAllocatableAmount(strategy, strategies, avail_trade);
    // A vault takes other assets too.
    return amount.gt(0) && (isHybridStrategy(strategy) || amount.gte(strategy.user_min ?? 0));
  });
  const [first] = open;
  if (!first) return undefined;
  if (open.some((strategy) => !isRestakingStrategy(strategy))) {
    const quoteAvailableBalance = Number(avail_trade_value);
    const availableBalance = Number(avail_trade);
    return { asset, availableBalance, quoteAvailableBalance, strategies: open };
  }
  const staked = getAllocatableAmount(first, strategies, 0);
  const worth = staked.mul(cash_value ?? 0).div(Number(cash_balance) || 1);
  return {
    asset,
    availableBalance: staked.toNumber(),
    quoteAvailableBalance: worth.toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber(),
    strategies: open,
  };
}

/** What the customer holds and could put to earn, the most valuable first. */
export const getAllocatableAssets = (
  strategies: readonly EarnStrategyWithAllocation[],
  holdings: readonly Holding[],
): AllocatableAsset[] =>
  holdings
    .filter((held) => (held.class ?? 'currency') === 'currency')
    .flatMap((held) => toAllocatableAsset(held, strategies) ?? [])
    .sort(compareAvailableBalance);
