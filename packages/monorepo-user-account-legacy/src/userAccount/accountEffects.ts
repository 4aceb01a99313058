/*
 * Connects the account actions to the backend: load actions fetch settings, profile and
 * preferences, update actions save preferences, and each stored profile may start a look-up of the
 * Basel risk. Results go back as further actions, so the effects share no variables and read what
 * they need from the state. Loading and saving meet in `preferenceSaves`, which lets a load notice
 * that a key was saved while its answer was on the way. Work for a customer is bound to the
 * sign-in, by `whileSignedIn` or by the sign-out action.
 */
import {
  appStateSelector,
  type Effect,
  getRecoveryDelay,
  mayPass,
  queryClient,
  type StateWithAppShared,
  waitUntilOutdated,
} from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  filterSignOutAction,
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  whileSignedIn,
} from '@frontend/monorepo-auth-native-legacy';
import {
  createReadProfileQueryOptions,
  createReadSettingsQueryOptions,
  fetchAnew,
  getPreferences,
  getPreferencesCacheKeys,
  invalidateOperations,
  type PreferenceMap,
  sendOnce,
  UnknownOutcomeError,
  updatePreferences,
} from '@frontend/zweb-internal-handlers';
import { hashKey, type Query } from '@tanstack/react-query';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  map,
  repeat,
  retry,
  switchMap,
  takeUntil,
  throwError,
  timer,
} from 'rxjs';
import { createLoadingStateEpic } from '../loading/createLoadingStateEpic';
import { getAccountPreferencesTyped } from '../preferences/getAccountPreferencesTyped';
import { requestOptions } from '../requestOptions';
import {
  accountLoadFailed,
  accountPreferencesRefused,
  accountPreferencesSaved,
  loadAccountPreferences,
  loadAccountProfile,
  loadAccountSettings,
  setAccountBaselRisk,
  setAccountPreferences,
  setAccountProfile,
  setAccountSettings,
  updateAccountPreferences,
} from './actions';
import { getAccountBaselRisk } from './baselRisk';
import type { PreferenceChange, StateWithUserAccount } from './types';

export type AccountState = StateWithUserAccount & StateWithAuth & StateWithAuthenticationEncrypted;

const logger = getLogger('user-account');

/**
 * A failure becomes an `accountLoadFailed` action that names the part, so whoever handles it can
 * tell the loads apart.
 */
const loadSettings$ = createLoadingStateEpic(
  loadAccountSettings,
  () =>
    fetchAnew(queryClient, createReadSettingsQueryOptions({ params: { options: requestOptions } })),
  ({ data }) => [setAccountSettings(data.result)],
  { ...whileSignedIn, onFailure: (error) => [accountLoadFailed('settings', error)] },
);

const loadProfile$ = createLoadingStateEpic(
  loadAccountProfile,
  () =>
    fetchAnew(queryClient, createReadProfileQueryOptions({ params: { options: requestOptions } })),
  ({ data }) => [setAccountProfile(data.result)],
  { ...whileSignedIn, onFailure: (error) => [accountLoadFailed('profile', error)] },
);

/** Leaves out what was saved after the load began: its answer may be older. */
const loadPreferences$: Effect<AccountState> = (action$, state$) => {
  // A function and not a value, because it has to be read both before and after the request.
  const getSaves = () => state$.value.userAccount.preferenceSaves;
  return createLoadingStateEpic(
    loadAccountPreferences,
    async ({ payload: keys }): Promise<PreferenceMap> => {
      // Must be taken before the await; taken later, it would already include the saves it is
      // meant to detect.
      const before = getSaves();
      const preferences = await getAccountPreferencesTyped(keys);
      // Compared key by key: if "terms" was saved meanwhile and "global.language" was not, the
      // answer still supplies the language.
      const isNewest = ([key]: [string, unknown]) => getSaves()[key] === before[key];
      return Object.fromEntries(Object.entries(preferences).filter(isNewest));
    },
    (preferences) => [setAccountPreferences(preferences)],
    { ...whileSignedIn, onFailure: (error) => [accountLoadFailed('preferences', error)] },
  )(action$, state$);
};

/** Whoever reads other preferences needs no new answer. */
const readsAnyOf =
  (keys: readonly string[]) =>
  ({ queryKey }: Query): boolean => {
    const asked = queryKey.flatMap((part) => (part as { keys?: string[] } | undefined)?.keys ?? []);
    // A query that names no keys may contain any preference, so it counts as a reader too.
    return asked.length === 0 || asked.some((key) => keys.includes(key));
  };

async function areSaved(values: PreferenceChange['values']): Promise<boolean> {
  const query = { keys: Object.keys(values) };
  const saved = (await getPreferences({ query, options: requestOptions })).data.result;
  // The hash ignores the order of object keys, so a record that comes back reordered still counts
  // as saved. A missing entry hashes like null, so a change to null is met by no entry at all.
  return Object.entries(values).every(
    ([key, value]) => hashKey([saved?.[key]?.value]) === hashKey([value]),
  );
}

const updatePreferences$ = createLoadingStateEpic(
  updateAccountPreferences,
  ({ payload, meta: { id } }) =>
    defer(() => {
      const send = () => updatePreferences({ payload, options: requestOptions });
      // The second function settles an unclear outcome: it reads the values back, and sends again
      // only if one of them differs.
      return sendOnce(send, async () => (await areSaved(payload)) || send());
    }).pipe(
      map(() => accountPreferencesSaved({ id, values: payload })),
      catchError((error) => {
        logger.warn('A preference was not saved', { error });
        const isUnknown = error instanceof UnknownOutcomeError;
        // Handed on as a value like a successful save, so both outcomes reach the function below
        // and carry the id of their change.
        return [accountPreferencesRefused({ id, values: payload, isUnknown })];
      }),
    ),
  (outcome) => {
    // Not awaited, so the outcome is not held up. It runs after a refusal too, since the backend
    // may have the values if the outcome is unknown.
    void invalidateOperations(queryClient, [getPreferencesCacheKeys()], {
      predicate: readsAnyOf(Object.keys(outcome.payload.values)),
    });
    return [outcome];
  },
  whileSignedIn,
);

/** Nobody will send it. */
const refuseVisitorsPreferences$: Effect<AccountState> = (action$, state$) =>
  action$.pipe(
    filter(updateAccountPreferences.match),
    filter(() => !isAuthenticatedSelector(state$.value)),
    map(({ payload: values, meta: { id } }) => accountPreferencesRefused({ id, values })),
  );

/**
 * 24 hours: 24 × 60 × 60 × 1000 ms.
 */
const BASEL_RISK_LIFETIME_MS = 86_400_000;

/** A refused look-up is made again with the next load of the profile. */
const loadBaselRisk$: Effect<AccountState & StateWithAppShared> = (action$, state$) =>
  action$.pipe(
    filter(setAccountProfile.match),
    filter(() => state$.value.userAccount.baselRisk === undefined),
    switchMap(({ payload }) =>
      defer(() => getAccountBaselRisk(payload)).pipe(
        filter((risk) => risk !== undefined),
        map(setAccountBaselRisk),
        // Some screens wait for it.
        retry({
          // `failures` starts at 1, so the first delay is asked for with 0. An error that can't
          // pass is thrown on and ends the retries.
          delay: (error, failures) =>
            mayPass(error) ? timer(getRecoveryDelay(failures - 1)) : throwError(() => error),
        }),
        catchError((error) => {
          // Ends this round without an action, so the risk stays undefined and the next stored
          // profile passes the filter above.
          logger.warn('The Basel risk could not be read', { error });
          return EMPTY;
        }),
        repeat({
          // Asks again each time a round has completed and is outdated. This keeps the risk fresh,
          // because later profile loads are filtered out once a risk is stored.
          delay: () =>
            waitUntilOutdated(state$.pipe(map(appStateSelector)), BASEL_RISK_LIFETIME_MS),
        }),
        takeUntil(filterSignOutAction(action$)),
      ),
    ),
  );

/**
 * The effects are not exported one by one, so a new one has no way to run until it is listed here.
 */
export const accountEffects = [
  loadSettings$,
  loadProfile$,
  loadPreferences$,
  updatePreferences$,
  refuseVisitorsPreferences$,
  loadBaselRisk$,
];
