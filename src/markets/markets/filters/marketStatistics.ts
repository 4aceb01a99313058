import { flow$, fromObservableStore$ } from '@frontend/app-core';
import { marketCapData$ } from '../../../base/observables';
import { allPricesReadAt$ } from '../prices/allPricesRead';

const statistics$ = fromObservableStore$(marketCapData$);

/** What lists are sorted by. A new record with each reading of all prices, which they look at too. */
export const marketStatistics$ = flow$(() => {
  allPricesReadAt$.get();
  return { ...statistics$.get() };
});
