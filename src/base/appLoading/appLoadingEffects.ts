/*
 * Loads the signed-in customer's account and keeps checking until all of it has arrived. A new
 * token, the choice of a country and a retry all end in loadAccountData; the main effect then
 * looks up the session, works out the missing loads from the state, dispatches them and schedules
 * the next check. The slice counts those checks, and the count sets the wait. Single loads that
 * fail are retried separately, with a count for each action type.
 */
import { type Effect, LONGEST_RECOVERY_MS, mayPass } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  sessionService,
  setCsrfAuthToken,
} from '@frontend/monorepo-auth-native-legacy';
import {
  accountPreferencesLoadedSelector,
  accountProfileLoadedSelector,
  accountSettingsLoadedSelector,
  lastAccountFetchSelector,
  loadAccountPreferences,
  loadAccountProfile,
  loadAccountSettings,
  neededLoadFailed,
  type StateWithLoading,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import {
  hasSentVerificationStatusSelector,
  profileUpdateSubmitted,
  type StateWithAccountCreation,
  setHasSentVerificationStatus,
} from '@frontend/onboarding-accounts-mobile';
import type { StateWithOnboarding } from '@frontend/onboarding-mobile';
import { getDepositMethodsCacheKeys, invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  concat,
  EMPTY,
  filter,
  from,
  map,
  mergeMap,
  type Observable,
  switchMap,
  takeUntil,
} from 'rxjs';
import { setDefaultFavourites } from '../preferences';
import { queryClient } from '../queryClient';
import { waitForRetry } from '../waitForRetry';
import {
  accountDataRetryCountSelector,
  hasAppDataLoadedSelector,
  loadAccountData,
  loadingAccountPreferencesSelector,
  loadingAccountProfileSelector,
  loadingAccountSettingsSelector,
  type StateWithAppLoading,
} from './appLoadingSlice';
import { getApprovedDevices } from './securityActions';
import { verificationStatusSelector } from './verificationStatus';

type State = StateWithAuth &
  StateWithAuthenticationEncrypted &
  StateWithUserAccount &
  StateWithLoading &
  StateWithAppLoading &
  StateWithOnboarding &
  StateWithAccountCreation;

const logger = getLogger('app-loading');

const FRESH_FOR_MS = 60_000;

/** What every screen needs of the customer's stored choices. */
const PREFERENCE_KEYS = [
  'global.display_currency',
  'global.numbers_format',
  'global.favorite_assets',
  'global.language',
  'global.terms_acknowledgement',
  'global.earn.auto_earn_takeover_completed',
  'global.earn.auto_earn_enrollment_tos_completed',
  'global.earn.auto_earn_trade_upsell_last_seen',
  'global.earn.auto_earn_enrollment',
  'global.referrals_ui',
];

/** Gives the action once the back-off is over or the network is back. */
export const retryLoad = (action: UnknownAction, retryCount: number): Observable<UnknownAction> =>
  waitForRetry(retryCount).pipe(map(() => action));

/**
 * Never rejects: an error let through would end the stream of loadAccountData$, which catches
 * none, and later requests would go unheard. Only a definite false stops a load.
 */
async function hasSession(): Promise<boolean> {
  try {
    return await sessionService.hasSession();
  } catch (error) {
    // The backend refuses whoever has none.
    logger.error('The session could not be looked up', { error });
    return true;
  }
}

/**
 * An account that was never fetched is stale. Otherwise the limit is inclusive: 59_999 ms after
 * the fetch it is fresh, at 60_000 ms it is stale.
 */
const isStale = (state: State): boolean => {
  const lastFetch = lastAccountFetchSelector(state);
  return !lastFetch || Date.now() - lastFetch.getTime() >= FRESH_FOR_MS;
};

function getMissingLoads(state: State, isEverythingWanted: boolean): UnknownAction[] {
  // When everything is wanted, even a load that is under way is asked for again. Otherwise a part
  // is skipped if it has arrived or is on its way, so repeated checks don't double a request.
  const isWanted = (isLoaded: boolean, isLoading: boolean) =>
    isEverythingWanted || (!isLoaded && !isLoading);
  const loads: UnknownAction[] = [];
  if (isWanted(accountSettingsLoadedSelector(state), loadingAccountSettingsSelector(state))) {
    loads.push(loadAccountSettings());
  }
  if (isWanted(accountPreferencesLoadedSelector(state), loadingAccountPreferencesSelector(state))) {
    loads.push(loadAccountPreferences(PREFERENCE_KEYS));
  }
  // The devices have no check of their own; they are asked for whenever the profile is.
  if (isWanted(accountProfileLoadedSelector(state), loadingAccountProfileSelector(state))) {
    loads.push(loadAccountProfile(), getApprovedDevices());
  }
  // This fetches nothing, but marks the status as sent once there is one. It doesn't depend on
  // isEverythingWanted, and because it makes the list non-empty, one more check follows.
  if (!hasSentVerificationStatusSelector(state) && verificationStatusSelector(state)) {
    loads.push(setHasSentVerificationStatus());
  }
  return loads;
}

/** Asks for what is missing, and again later, until nothing is. */
const loadAccountData$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(loadAccountData.match),
    map(({ payload }) => ({ isForced: payload.force, state: state$.value })),
    switchMap((load) =>
      isAuthenticatedSelector(load.state)
        ? from(hasSession()).pipe(
            filter(Boolean),
            map(() => load),
          )
        : EMPTY,
    ),
    switchMap(({ isForced, state }) => {
      // The state was taken when the action came in, before the session lookup, so freshness,
      // missing loads and retry count all belong to the same moment.
      const isEverythingWanted = isForced || isStale(state);
      if (isEverythingWanted) {
        void invalidateOperations(queryClient, [getDepositMethodsCacheKeys()]);
      }
      // The loads go out first and the next check follows after the wait. A newer loadAccountData
      // switches away from this stream, so there is one pending check at a time. If only the
      // settings fail on a first check with count 0, the next one raises the count to 1 and asks
      // for the settings alone.
      const loads = getMissingLoads(state, isEverythingWanted);
      // A load that is still on its way may yet fail, so the checks go on until it has arrived.
      return loads.length === 0 && hasAppDataLoadedSelector(state)
        ? EMPTY
        : concat(
            from(loads),
            retryLoad(loadAccountData(true), accountDataRetryCountSelector(state)),
          );
    }),
  );

/**
 * The authenticated flag has to be set before the token arrives, since it is read at that moment.
 * An empty token starts nothing.
 */
const loadAccountDataOnAuthenticated$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(setCsrfAuthToken.match),
    filter(({ payload }) => Boolean(payload) && state$.value.auth.authenticated),
    map(() => loadAccountData(false)),
  );

/** What the account may do depends on the country, so everything loaded before is out of date. */
const loadAccountDataOnCountrySelected$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(profileUpdateSubmitted.match),
    filter(() => isAuthenticatedSelector(state$.value)),
    mergeMap(() => [loadAccountData(false, true), setDefaultFavourites()]),
  );

/** A failure so long after the last one belongs to another outage. */
const OUTAGE_MS = 2 * LONGEST_RECOVERY_MS;

const retryNeededLoads$: Effect = (action$) => {
  // Kept as long as the effect runs, by the type of the load, so one failing load doesn't lengthen
  // the wait of another.
  const failures: Record<string, { count: number; at: number }> = {};
  return action$.pipe(
    filter(neededLoadFailed.match),
    filter(({ payload }) => mayPass(payload.error)),
    mergeMap(({ payload: { load } }) => {
      const now = Date.now();
      const { count, at } = failures[load.type] ?? { count: -1, at: now };
      // A first failure gives -1 + 1 = 0, the next ones 1 and 2. The gap is measured from the
      // latest failure, so a long outage with frequent failures goes on counting, and only a pause
      // longer than OUTAGE_MS starts again at 0.
      const retryCount = now - at > OUTAGE_MS ? 0 : count + 1;
      failures[load.type] = { count: retryCount, at: now };
      // Whoever asks for it meanwhile ends the wait.
      const isAsked$ = action$.pipe(filter(({ type }) => type === load.type));
      // If the load is asked for elsewhere, that request takes over; should it fail as well, its
      // own failure starts the next wait with a higher count.
      return retryLoad(load, retryCount).pipe(takeUntil(isAsked$));
    }),
  );
};

export const appLoadingEffects = [
  loadAccountData$,
  loadAccountDataOnAuthenticated$,
  loadAccountDataOnCountrySelected$,
  retryNeededLoads$,
];
