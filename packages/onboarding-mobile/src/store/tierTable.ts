/*
 * Loads the tier table for the customer's country and reads it back from the store. A
 * `loadTierTable` action starts the fetch, and its result or failure returns as actions for the
 * reducer. A change of country clears a loaded table, after which another `loadTierTable` is
 * needed to fill it.
 */
import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  accountProfileCountrySelector,
  accountProfileSelector,
} from '@frontend/monorepo-user-account-legacy';
import { getTierTableInfo as fetchTierTable } from '@frontend/zweb-internal-handlers';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  map,
  of,
  pairwise,
  startWith,
  switchMap,
  takeUntil,
} from 'rxjs';
import { clearTierTable, loadTierTable, setTierTable, setTierTableLoadError } from './actions';
import type { StateWithOnboarding } from './reducer';
import type { OnboardingStoreState } from './selectors';

export const tierTableSelector = ({ onboarding }: StateWithOnboarding) =>
  onboarding.tierTable.config;
export const tierTableLoadErrorSelector = ({ onboarding }: StateWithOnboarding) =>
  onboarding.tierTable.loadError;
export const tierTableLoadedSelector = ({ onboarding }: StateWithOnboarding) =>
  onboarding.tierTable.isLoaded;
export const hasTierTableSelector = (state: StateWithOnboarding) =>
  tierTableSelector(state).length > 0;

/**
 * Tiers count from 1 and the array from 0, so tier 2 reads index 1. A table that is too short
 * gives `undefined`.
 */
const requirementsOf = (tier: number) => (state: StateWithOnboarding) =>
  tierTableSelector(state)[tier - 1]?.requirements;

export const tier1RequirementsSelector = requirementsOf(1);
export const tier2RequirementsSelector = requirementsOf(2);
export const tier3RequirementsSelector = requirementsOf(3);

/**
 * False can also mean that the table isn't there yet.
 */
const requiresField = (field: string) => (state: StateWithOnboarding) =>
  tier2RequirementsSelector(state)?.fields.includes(field) ?? false;

export const requiresSSNSelector = requiresField('ssn');
export const requiresOccupationSelector = requiresField('occupation');

export function getTierTableInfo(
  profile: { country?: string } | undefined,
  state: StateWithOnboarding,
) {
  // A table with rows is kept as it is, while an empty one is fetched again on the next load.
  if (!profile || hasTierTableSelector(state)) return EMPTY;
  // `defer` turns even a synchronous throw into a stream error, so `catchError` handles it and the
  // effect lives on. The error flag is reset before the answer arrives.
  return defer(() => fetchTierTable({ query: { country: profile.country } })).pipe(
    map(({ data }) => setTierTable(data.result ?? [])),
    catchError(() => of(setTierTableLoadError(true))),
    startWith(setTierTableLoadError(false)),
  );
}

/**
 * Sign-out ends just the running fetch, because `takeUntil` sits on the inner stream; later load
 * actions still work.
 */
const loadTierTable$: Effect<OnboardingStoreState> = (action$, state$) =>
  action$.pipe(
    filter(loadTierTable.match),
    switchMap(() =>
      getTierTableInfo(accountProfileSelector(state$.value), state$.value).pipe(
        takeUntil(filterSignOutAction(action$)),
      ),
    ),
  );

/**
 * `pairwise` needs two values, so the first country seen clears nothing.
 */
const clearTierTableOnNewCountry$: Effect<OnboardingStoreState> = (_action$, state$) =>
  state$.pipe(
    map(accountProfileCountrySelector),
    pairwise(),
    filter(([before, now]) => before !== now && tierTableLoadedSelector(state$.value)),
    map(() => clearTierTable()),
  );

export const tierTableEffects = [loadTierTable$, clearTierTableOnNewCountry$];
