/*
 * Listens to actions and state and reloads data that a step in the onboarding has made stale. One
 * effect answers an action, two watch a condition turn from false to true and send the same pair
 * of loads, and the last refreshes the equity account queries without sending any action. The
 * state watchers go through afterRehydration, and the equities one also skips its first value, so
 * that a condition already met at the start triggers nothing.
 */
import type { Effect } from '@frontend/app-core';
import {
  accountProfileSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import {
  equitiesTraderOnboardingFlowSelector,
  isFullyVerifiedSelector,
  isOnboardingRequiredSelector,
  type StateWithOnboarding,
  verificationTier2Complete,
} from '@frontend/onboarding-mobile';
import {
  getEquityAccountInfoCacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { filter, ignoreElements, map, mergeMap, pairwise, skip, tap } from 'rxjs';
import { loadPtlAssets, loadSecondaryAccountData } from '../../base/appLoading';
import { queryClient } from '../../base/queryClient';
import { afterRehydration } from '../../base/store';
import { getPtlMethodsWithDelay } from '../../trading/trade';

type State = StateWithUserAccount & StateWithOnboarding;

/**
 * Either flag is enough; an action with both false loads nothing.
 */
const tier2Complete$: Effect = (action$) =>
  action$.pipe(
    filter(verificationTier2Complete.match),
    filter(({ payload }) => payload.isExpress || payload.isStarter),
    map(() => loadSecondaryAccountData(false, true, true)),
  );

/** A step in the verification opens ways to pay and assets; a status that becomes known is no step. */
const reloadTradeDataWhen =
  (isReached: (state: State) => boolean | undefined): Effect<State> =>
  (_action$, state$) =>
    state$.pipe(
      afterRehydration(isReached),
      pairwise(),
      filter(([before, now]) => before === false && now === true),
      mergeMap(() => [getPtlMethodsWithDelay(), loadPtlAssets()]),
    );

/**
 * Undefined while there is no profile: a customer who turns out to be verified goes from undefined
 * to true, which the strict check for false ignores. Going from false to true does reload.
 */
const onVerificationStatusUpdate$ = reloadTradeDataWhen((state) =>
  accountProfileSelector(state) ? isFullyVerifiedSelector(state) : undefined,
);
const onOboardingStatusUpdate$ = reloadTradeDataWhen(
  (state) => !isOnboardingRequiredSelector(state),
);

/** The broker opens its account when the application is through. */
const onEquitiesOnboarded$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    afterRehydration((state) => !equitiesTraderOnboardingFlowSelector(state)),
    skip(1),
    filter(Boolean),
    tap(() => void invalidateOperations(queryClient, [getEquityAccountInfoCacheKeys()])),
    ignoreElements(),
  );

export const onboardingEffects = [
  onEquitiesOnboarded$,
  tier2Complete$,
  onVerificationStatusUpdate$,
  onOboardingStatusUpdate$,
];
