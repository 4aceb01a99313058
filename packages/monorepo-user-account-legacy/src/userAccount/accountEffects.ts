import { type Effect, queryClient, queryRetry } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  filterSignOutAction,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
  whileSignedIn,
} from '@frontend/monorepo-auth-native-legacy';
import {
  getPreferencesCacheKeys,
  invalidateOperations,
  type PreferenceMap,
  readProfile,
  readSettings,
  updatePreferences,
} from '@frontend/zweb-internal-handlers';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  from,
  map,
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
import type { StateWithUserAccount } from './types';

export type AccountState = StateWithUserAccount & StateWithAuth & StateWithAuthenticationEncrypted;

const logger = getLogger('user-account');
const FIRST_RETRY_DELAY_MS = 1000;

const loadSettings$ = createLoadingStateEpic(
  loadAccountSettings,
  () => readSettings({ options: requestOptions }),
  ({ data }) => [setAccountSettings(data.result)],
  { ...whileSignedIn, onFailure: () => [accountLoadFailed(loadAccountSettings.type)] },
);

const loadProfile$ = createLoadingStateEpic(
  loadAccountProfile,
  () => readProfile({ options: requestOptions }),
  ({ data }) => [setAccountProfile(data.result)],
  { ...whileSignedIn, onFailure: () => [accountLoadFailed(loadAccountProfile.type)] },
);

const loadPreferences$ = createLoadingStateEpic(
  loadAccountPreferences,
  ({ payload: keys }) => getAccountPreferencesTyped(keys),
  (preferences) => [setAccountPreferences(preferences)],
  { ...whileSignedIn, onFailure: () => [accountLoadFailed(loadAccountPreferences.type)] },
);

const toPreferences = (values: Readonly<Record<string, unknown>>): PreferenceMap =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, { value, is_valid: true }]),
  );

/** The map follows once the backend holds the values. */
const updatePreferences$ = createLoadingStateEpic(
  updateAccountPreferences,
  ({ payload }) =>
    defer(() => updatePreferences({ payload, options: requestOptions })).pipe(
      retry({
        delay: (error, failures) =>
          queryRetry(failures - 1, error)
            ? timer(FIRST_RETRY_DELAY_MS * 2 ** (failures - 1))
            : throwError(() => error),
      }),
      map(() => payload),
    ),
  (values) => {
    void invalidateOperations(queryClient, [getPreferencesCacheKeys()]);
    return [setAccountPreferences(toPreferences(values))];
  },
  whileSignedIn,
);

/** A failed look-up is made again with the next load of the profile. */
const loadBaselRisk$: Effect<AccountState> = (action$, state$) =>
  action$.pipe(
    filter(setAccountProfile.match),
    filter(() => state$.value.userAccount.baselRisk === undefined),
    switchMap(({ payload }) =>
      from(getAccountBaselRisk(payload)).pipe(
        filter((risk) => risk !== undefined),
        map(setAccountBaselRisk),
        catchError((error) => {
          logger.warn('The Basel risk could not be read', { error });
          return EMPTY;
        }),
        takeUntil(filterSignOutAction(action$)),
      ),
    ),
  );

export const accountEffects = [
  loadSettings$,
  loadProfile$,
  loadPreferences$,
  updatePreferences$,
  loadBaselRisk$,
];
