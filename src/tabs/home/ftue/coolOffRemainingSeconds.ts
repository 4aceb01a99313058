import { flow$, fromObservableStore$ } from '@frontend/app-core';
import {
  getCoolOffStart,
  getRemainingTimeToDate,
  isAccountInCoolOffPeriodSelector,
} from '@frontend/onboarding-mobile';
import { checkGate } from '@frontend/statsig';
import { createStoreObservable, currentTime } from '../../../base/observables';

/** In seconds since the epoch; 0 for a customer who has nothing to wait out. */
const coolOffStart$ = fromObservableStore$(
  createStoreObservable((state) =>
    isAccountInCoolOffPeriodSelector(state)
      ? Number(getCoolOffStart(checkGate('finprom_completion_date'))(state)) || 0
      : 0,
  ),
);

/** Until a new customer in the UK may trade; 0 or less when they may. */
export const coolOffRemainingSeconds$ = flow$(() => {
  const start = coolOffStart$.get();
  return start && getRemainingTimeToDate(start, 1, currentTime.get());
});
