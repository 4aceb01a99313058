/*
 * Works out how much of an allocation can be taken out, and lists the strategies and allocations
 * of a single asset. Both hooks wait until the customer is signed in, and narrow the answer in
 * select, since the asset is not part of the request.
 */
import { queryRequestParam } from '@frontend/app-core';
import {
  type EarnAllocation,
  selectResult,
  useListAllocations,
  useListStrategies,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useIsAuthenticated } from './EarnSDKProvider';
import { ONE_MINUTE_MS } from './model/constants';
import { requestOptions } from './requestOptions';

/** All that is allocated, less what is on its way in or out. */
export function getMaximumDeallocationAmount({
  amount_allocated: amounts,
}: EarnAllocation): number {
  const moving = [amounts.bonding, amounts.unbonding, amounts.exit_queue];
  // A missing bucket counts as 0: of a total of 10 with 2 bonding and 3 unbonding, 5 can be taken
  // out.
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
      // Allocations carry the asset as native_asset, strategies as asset.
      select: (answer) => selectResult(answer).items.filter((item) => item.native_asset === asset),
    },
  });
