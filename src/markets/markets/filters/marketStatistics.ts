import { flow$, fromObservableStore$ } from '@frontend/app-core';
import { marketCapDataSelector } from '../../../base/appLoading';
import { createStoreObservable } from '../../../base/observables';
import { allPricesReadAt$ } from '../prices/allPricesRead';

const statistics$ = fromObservableStore$(createStoreObservable(marketCapDataSelector));

/** What lists are sorted by. A new record with each reading of all prices, which they look at too. */
export const marketStatistics$ = flow$(() => {
  allPricesReadAt$.get();
  const statistics = statistics$.get();
  return statistics && { ...statistics };
});
