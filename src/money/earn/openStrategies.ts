import {
  type EarnStrategyWithAllocation,
  getMaximumDeallocationAmount,
  getRoomUnderCap,
  isAutoEarnStrategy,
  isRestakingStrategy,
  isTransferSource,
  useAllEarnStrategiesWithAllocation,
} from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';
import { isBtcVault, useIsBtcVaultEnabled } from '../../markets/earnRates';

type Strategies = readonly EarnStrategyWithAllocation[];

/** What is staked already, and can be staked again. */
function getStakedAmount({ asset }: EarnStrategyWithAllocation, strategies: Strategies): number {
  const source = strategies.find((each) => each.asset === asset && isTransferSource(each));
  return source?.allocation ? getMaximumDeallocationAmount(source.allocation) : 0;
}

/** In the asset, how much of the free balance or of the stake a strategy takes now. */
export function getAllocatableAmount(
  strategy: EarnStrategyWithAllocation,
  strategies: Strategies,
  freeBalance: Decimal.Value,
): Decimal {
  const source = isRestakingStrategy(strategy)
    ? getStakedAmount(strategy, strategies)
    : freeBalance;
  return Decimal.min(source, getRoomUnderCap(strategy, strategy.allocation) ?? source);
}

/** Those that take something of the asset in. Only who has staked it can stake it again. */
export const getOpenStrategies = (asset: string, strategies: Strategies) =>
  strategies.filter((strategy) => {
    if (strategy.asset !== asset || !strategy.can_allocate || isAutoEarnStrategy(strategy))
      return false;
    if (!isRestakingStrategy(strategy)) return true;
    const staked = getAllocatableAmount(strategy, strategies, 0);
    return staked.gt(0) && staked.gte(strategy.user_min ?? 0);
  });

/** Those that give something of the asset back now. Auto-earn follows the balance by itself. */
export const getReleasableStrategies = (asset: string, strategies: Strategies) =>
  strategies.filter(
    (strategy) =>
      strategy.asset === asset &&
      !isAutoEarnStrategy(strategy) &&
      strategy.can_deallocate === true &&
      strategy.allocation !== undefined &&
      getMaximumDeallocationAmount(strategy.allocation) > 0,
  );

/** Every strategy with what the customer has in it, closed where the app doesn't offer it. */
export function useOfferedStrategies() {
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const { strategies, ...query } = useAllEarnStrategiesWithAllocation();
  return {
    strategies: strategies.map((strategy) =>
      isBtcVaultEnabled || !isBtcVault(strategy) ? strategy : { ...strategy, can_allocate: false },
    ),
    ...query,
  };
}
