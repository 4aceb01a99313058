import { queryClient } from '@frontend/app-core';
import {
  getAscendoAccountCacheKeys,
  getPropPositionsOverviewCacheKeys,
  invalidateOperations,
  listAscendoTradesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { Subject } from 'rxjs';
import { listAscendoAccountsCacheKeys } from '../operations';

/** Everything that an order changes. */
export const propsBalancesKeys = () => [
  listAscendoAccountsCacheKeys(),
  getAscendoAccountCacheKeys(),
  getPropPositionsOverviewCacheKeys(),
  listAscendoTradesCacheKeys(),
];

/** Makes the balances of the prop accounts load again. */
export const invalidatePropsBalances$ = new Subject<void>();

invalidatePropsBalances$.subscribe(
  () => void invalidateOperations(queryClient, propsBalancesKeys()),
);
