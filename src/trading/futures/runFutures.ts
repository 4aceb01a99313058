/*
 * Keeps the futures side alive for whoever uses the app: it starts the system, follows status,
 * balances and positions, and looks after the session. `runFutures` sets this going and hands back
 * one function that undoes it. Failures travel through the session error in `futuresStore$`, which
 * `startAnew$` watches in order to begin again. The feature flag's tracking and its reset on an
 * account change are set up once on import, so they outlive a single run.
 */
import { flow$, queryClient } from '@frontend/app-core';
import { portfolioKeys } from '@frontend/money-action';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { invalidateOperations, readAfterChange } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { concatMap, defer, EMPTY, Observable, repeat, switchMap } from 'rxjs';
import { waitForRetry } from '../../base/waitForRetry';
import { futuresBalancesStore$, futuresStore$ } from '../../markets/futures';

import {
  ACCOUNT_DETAILS_BACKGROUND_CHECK_MS,
  FUTURES_RESTRICTED_ERROR,
  SAFE_HOURS_TOKEN_REFRESH,
} from './auth/constants';
import { getFuturesTokenExpiry } from './auth/futuresApiService';
import { initializeFuturesSystem } from './auth/initializeFuturesSystem';
import { loadFuturesAccountDetails } from './auth/loadAccount';
import { renewFuturesSession } from './auth/session';
import { isErrorFalsySession } from './auth/sessionErrors';
import { fetchFuturesBalances } from './balances/fetchFuturesBalances';
import { futuresBalances } from './balances/futuresBalances';
import {
  resetFuturesTradingEnabledCache,
  trackFuturesFlagEnabled,
  updateFuturesTradingEnabledCache,
} from './flagCache';
import { stopLoadingFuturesLists } from './instruments/loadFuturesInstruments';
import {
  invalidateFuturesLedger,
  invalidateOpenOrdersQueries,
  invalidateOpenPositionsQueries,
} from './ledger/futuresLedger';
import { FuturesLogContext, getFuturesLogger } from './logger';
import { loadFuturesPositions } from './positions/loadFuturesPositions';
import { futuresStatus } from './status/futuresStatus';

const logger = getFuturesLogger(FuturesLogContext.AUTH);

/**
 * The present error goes out first, since a failure from before the subscription would otherwise
 * go unnoticed.
 */
const sessionFailure$ = new Observable<string | undefined>((follower) => {
  const failure$ = flow$(() => futuresStore$.errors.get().session);
  follower.next(failure$.peek());
  return failure$.subscribe((message) => follower.next(message));
});

/** A start that only failed on its way to the venue is made again, after growing pauses. */
const startAnew$ = sessionFailure$.pipe(
  switchMap((message) => {
    // A restriction or a session that is over would not go away by asking again.
    const isFinal = message === FUTURES_RESTRICTED_ERROR || isErrorFalsySession({ message });
    if (!message || isFinal) return EMPTY;
    // Each new message gets its own count. `defer` reads it anew on every round, so the waits are
    // asked for with 0, 1, 2 and so on, until the error changes and `switchMap` drops the loop.
    let failures = 0;
    return defer(() => waitForRetry(failures++)).pipe(concatMap(initializeFuturesSystem), repeat());
  }),
);

async function checkSession(): Promise<void> {
  if (!futuresStore$.isSignedIn.peek()) return;
  // An unknown expiry counts as long past and leads to a renewal. If that is refused, the account
  // is not read.
  const expiresAt = getFuturesTokenExpiry() ?? 0;
  if (expiresAt - backendNow() < SAFE_HOURS_TOKEN_REFRESH && !(await renewFuturesSession())) return;
  await loadFuturesAccountDetails();
}

/** What a position holds changes as it is opened or closed, which the venue may do by itself. */
const followPositions = (): (() => void) => {
  const usedMargin$ = flow$(() => futuresBalancesStore$.overview.get()?.usedMargin);
  let lastMargin = 0;
  // Going from 300 to 120 is a return of margin, from 0 to 300 is not. A missing overview counts
  // as 0.
  return usedMargin$.subscribe((margin = 0) => {
    const isReturned = margin < lastMargin;
    // Kept up to date even for a visitor, so that the next comparison starts from the latest
    // value.
    lastMargin = margin;
    if (!futuresStore$.isSignedIn.peek()) return;
    Promise.all([
      readAfterChange(loadFuturesPositions),
      invalidateOpenPositionsQueries(),
      invalidateOpenOrdersQueries(),
      invalidateFuturesLedger(),
      isReturned && invalidateOperations(queryClient, portfolioKeys()),
    ]).catch((error) => logger.error('The futures positions could not be read', error));
  });
};

trackFuturesFlagEnabled();
onAccountChange(resetFuturesTradingEnabledCache);

/** Runs for one customer, or for a visitor, until the returned function is called. */
export function runFutures(): () => void {
  updateFuturesTradingEnabledCache();
  void initializeFuturesSystem();
  // The last entry is the function itself, not its result: loading the lists stops only at the end
  // of the run.
  const ends = [
    futuresStatus.initialize(),
    futuresBalances.initialize(fetchFuturesBalances),
    followPositions(),
    stopLoadingFuturesLists,
  ];
  const checks = setInterval(() => {
    checkSession().catch((error) => logger.error('The futures account could not be read', error));
  }, ACCOUNT_DETAILS_BACKGROUND_CHECK_MS);
  const starts = startAnew$.subscribe();
  return () => {
    clearInterval(checks);
    starts.unsubscribe();
    for (const end of ends) end();
  };
}
