import type { Effect } from '@frontend/app-core';
import { VerificationState } from '@frontend/kyc-flows';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  loadAccountProfile,
  loadAccountSettings,
  setAccountProfile,
  setAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  distinctUntilChanged,
  EMPTY,
  filter,
  first,
  forkJoin,
  interval,
  map,
  merge,
  mergeMap,
  of,
  startWith,
  switchMap,
  takeUntil,
  timeout,
  timer,
} from 'rxjs';
import {
  checkTier3VerificationStatus,
  getDocuments,
  getKycFlows,
  setDocuments,
  TIER_3_POLL_MS,
  tier3VerificationSuccessful,
  verificationTier3Failed,
} from './actions';
import {
  hasInvalidDocumentsSelector,
  isFullyVerifiedSelector,
  isInReviewSelector,
  offeredVerificationStateSelector,
  type OnboardingStoreState as State,
  verificationDocumentsSelector,
} from './selectors';

function decide(state: State): UnknownAction[] {
  if (isFullyVerifiedSelector(state)) return [tier3VerificationSuccessful()];
  const uploaded = verificationDocumentsSelector(state)?.documents_uploaded ?? [];
  const isDecided =
    uploaded.length > 0 && uploaded.every(({ status }) => ['FAILED', 'VERIFIED'].includes(status));
  if (isDecided) return [verificationTier3Failed()];
  return hasInvalidDocumentsSelector(state)
    ? [verificationTier3Failed(), checkTier3VerificationStatus()]
    : [checkTier3VerificationStatus()];
}

const ANSWERS = [setAccountSettings, setAccountProfile, setDocuments];
const ANSWERS_TIMEOUT_MS = 30_000;

export const checkTier3VerificationStatus$: Effect<State> = (action$, state$) => {
  const pass$ = forkJoin(
    ANSWERS.map(({ type }) => action$.pipe(first((action) => action.type === type))),
  ).pipe(
    mergeMap(() => decide(state$.value)),
    // A failed load sends no answer, and one lost request must not end the polling.
    timeout({ first: ANSWERS_TIMEOUT_MS, with: () => of(checkTier3VerificationStatus()) }),
    startWith(loadAccountSettings(), loadAccountProfile(), getDocuments()),
  );
  const untilVerified$ = action$.pipe(
    filter(checkTier3VerificationStatus.match),
    switchMap(({ payload }) => timer(payload.delay)),
    takeUntil(action$.pipe(filter(tier3VerificationSuccessful.match))),
    switchMap(() => pass$),
  );
  // Each sign-out drops what is under way, and the next customer's polling starts anew.
  return filterSignOutAction(action$).pipe(
    startWith(undefined),
    switchMap(() => untilVerified$),
  );
};

/**
 * A review ends without a word from the backend, and its verdict is in the flows. So those are asked for
 * during any review: the polling above knows only the account's own, and ends with the first success.
 */
export const followReview$: Effect<State> = (action$, state$) =>
  merge(
    state$.pipe(
      map((state) => offeredVerificationStateSelector(state) === VerificationState.PENDING),
      distinctUntilChanged(),
      filter(Boolean),
      map(() => checkTier3VerificationStatus()),
    ),
    state$.pipe(
      map(isInReviewSelector),
      distinctUntilChanged(),
      switchMap((isInReview) => (isInReview ? interval(TIER_3_POLL_MS) : EMPTY)),
      map(() => getKycFlows()),
    ),
    action$.pipe(
      filter(
        (action) =>
          tier3VerificationSuccessful.match(action) || verificationTier3Failed.match(action),
      ),
      map(() => getKycFlows()),
    ),
  );

export const tier3Effects = [checkTier3VerificationStatus$, followReview$];
