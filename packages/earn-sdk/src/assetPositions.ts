import { queryRequestParam } from '@frontend/app-core';
import {
  type EarnAllocation,
  type EarnStrategy,
  selectResult,
  useListAllocations,
  useListStrategies,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useIsAuthenticated } from './EarnSDKProvider';
import { requestOptions } from './requestOptions';

const ONE_MINUTE_MS = 60_000;

export type EarnStrategyWithAllocation = EarnStrategy & { allocation?: EarnAllocation };

export const isBondedStrategy = ({ lock_type }: EarnStrategy) => lock_type.type === 'bonded';
export const isHybridStrategy = ({ lock_type }: EarnStrategy) => lock_type.type === 'hybrid';
export const isOptInRewardsStrategy = ({ yield_source }: EarnStrategy) =>
  yield_source.type === 'opt_in_rewards';

/** All that is allocated, less what is on its way in or out. */
export function getMaximumDeallocationAmount({
  amount_allocated: amounts,
}: EarnAllocation): number {
  const moving = [amounts.bonding, amounts.unbonding, amounts.exit_queue];
  const held = Decimal.sum(...moving.map((bucket) => bucket?.native ?? 0));
  return Decimal.max(0, Decimal.sub(amounts.total.native, held)).toNumber();
}

export const useGetSingleAssetStrategies = ({ asset }: { asset: string }) =>
  useListStrategies({
    params: { query: queryRequestParam, options: requestOptions },
    options: {
      enabled: useIsAuthenticated(),
      select: (answer) => selectResult(answer).items.filter((item) => item.asset === asset),
    },
  });

export const useGetSingleAssetAllocations = ({ asset }: { asset: string }) =>
  useListAllocations({
    params: { query: queryRequestParam, options: requestOptions },
    options: {
      enabled: useIsAuthenticated(),
      staleTime: ONE_MINUTE_MS,
      select: (answer) => selectResult(answer).items.filter((item) => item.native_asset === asset),
    },
  });
