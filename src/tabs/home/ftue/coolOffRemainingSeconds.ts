import { flow$, fromObservableStore$ } from '@frontend/app-core';
import {
  accountCreationDateSelector,
  accountFinPromCompletedAtSelector,
} from '@frontend/monorepo-user-account-legacy';
import { isAccountInCoolOffPeriodSelector } from '@frontend/onboarding-mobile';
import { checkGate } from '@frontend/statsig';
import { createStoreObservable, currentTime } from '../../../base/observables';

const COOL_OFF_SECONDS = 86_400;

/** In seconds since the epoch; 0 for a customer who has nothing to wait out. */
const coolOffStart$ = fromObservableStore$(
  createStoreObservable((state) => {
    if (!isAccountInCoolOffPeriodSelector(state)) return 0;
    const start = checkGate('finprom_completion_date')
      ? accountFinPromCompletedAtSelector(state)
      : accountCreationDateSelector(state);
    return Number(start) || 0;
  }),
);

const coolOffEnd$ = flow$(() => coolOffStart$.get() && coolOffStart$.get() + COOL_OFF_SECONDS);

/** Until a new customer in the UK may trade; 0 or less when they may. */
export const coolOffRemainingSeconds$ = flow$(() => {
  const end = coolOffEnd$.get();
  return end && end - currentTime.get() / 1000;
});
