/*
 * Turns actions into loads of what a trade needs. Signing in loads the assets; loading the
 * secondary account data does so too, and also asks for a delayed refresh of the payment methods.
 * Assets are written to the slice, while the methods are only invalidated in the query cache.
 */
import { type Effect, queryRequestParam } from '@frontend/app-core';
import {
  filterSignOutAction,
  isAuthenticatedSelector,
  setCsrfAuthToken,
  whileSignedIn,
} from '@frontend/monorepo-auth-native-legacy';
import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import {
  createGetPtlAssetsQueryOptions,
  fetchAnew,
  instantMethodsCacheKeys,
  operationKeyPrefix,
} from '@frontend/zweb-internal-handlers';
import { filter, ignoreElements, map, mergeMap, switchMap, takeUntil, tap, timer } from 'rxjs';
import { loadPtlAssets, loadSecondaryAccountData } from '../../base/appLoading';
import { queryClient } from '../../base/queryClient';
import { getPtlMethods, getPtlMethodsWithDelay, setPtlAssets } from './ptlSlice';

/** The backend opens the ways to pay a moment after it has changed the account's status. */
const METHODS_DELAY_MS = 3000;

/** An asset can be paused, and be back, at any time of the day. */
const ASSETS_LIFETIME_MS = 300_000;

const loadPtlAssets$ = createLoadingStateEpic(
  loadPtlAssets,
  () =>
    fetchAnew(
      queryClient,
      createGetPtlAssetsQueryOptions({ params: { query: queryRequestParam } }),
    ),
  ({ data }) => [setPtlAssets(data.result)],
  { ...whileSignedIn, isNeeded: true, lifetimeMs: ASSETS_LIFETIME_MS },
);

const loadPtlAssetsAtSignIn$: Effect = (action$) =>
  action$.pipe(
    filter(setCsrfAuthToken.match),
    map(() => loadPtlAssets()),
  );

/**
 * Emits nothing: passing the action on would dispatch it again, and it would match here without
 * end.
 */
const getPtlMethods$: Effect = (action$) =>
  action$.pipe(
    filter(getPtlMethods.match),
    tap(() => {
      // By default only queries in use are fetched again; 'all' includes those that no screen is
      // showing.
      void queryClient.invalidateQueries({
        queryKey: operationKeyPrefix(instantMethodsCacheKeys()),
        refetchType: 'all',
      });
    }),
    ignoreElements(),
  );

/**
 * A new request restarts the wait: requests at 0 and 2 seconds lead to one refresh, at 5 seconds.
 * Signing out during the wait cancels it, and a request made while signed out is dropped.
 */
const getPtlMethodsWithDelay$: Effect = (action$, state$) =>
  action$.pipe(
    filter(getPtlMethodsWithDelay.match),
    filter(() => isAuthenticatedSelector(state$.value)),
    switchMap(() => timer(METHODS_DELAY_MS).pipe(takeUntil(filterSignOutAction(action$)))),
    map(() => getPtlMethods()),
  );

const loadSecondaryAccountData$: Effect = (action$) =>
  action$.pipe(
    filter(loadSecondaryAccountData.match),
    mergeMap(() => [getPtlMethodsWithDelay(), loadPtlAssets()]),
  );

export const ptlEffects = [
  loadPtlAssets$,
  loadPtlAssetsAtSignIn$,
  getPtlMethods$,
  getPtlMethodsWithDelay$,
  loadSecondaryAccountData$,
];
