/*
 * Keeps preferences in step with two sources outside their slice. One effect turns changed account
 * preferences into actions that set them in the app, and puts the defaults back at a sign-out. The
 * other loads the signed-in customer's watchlist from the device into the favourites, then writes
 * each later change of them back.
 */
import {
  type Effect,
  type StateWithAppShared,
  setNumberFormatSetting,
  setQuote,
} from '@frontend/app-core';
import { isSignOutAction, type StateWithAuth } from '@frontend/monorepo-auth-native-legacy';
import { getDefaultCountry, getDefaultQuoteForCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountPreferencesRefused,
  accountPreferencesSelector,
  extractAccountPreferencesValue,
  type StateWithUserAccount,
  setAccountPreferences,
  updateAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue, getCustomerKey } from '@frontend/storage';
import type { AssetReference } from '@frontend/trading-utils';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  distinctUntilChanged,
  EMPTY,
  ignoreElements,
  map,
  merge,
  mergeMap,
  switchMap,
  tap,
} from 'rxjs';
import { type AccountSetting, accountSettingNames, accountSettings } from './accountSettings';
import { addFavourite, favoritesSelector, type StateWithPreferences } from './preferencesSlice';

type State = StateWithAppShared & StateWithAuth & StateWithPreferences & StateWithUserAccount;

/**
 * A refused action carries the keys under `payload.values`, a change has them in the payload
 * itself. Other actions give an empty list, so nothing is followed.
 */
function getChangedKeys(action: UnknownAction): string[] {
  if (accountPreferencesRefused.match(action)) return Object.keys(action.payload.values);
  const isChange = setAccountPreferences.match(action) || updateAccountPreferences.match(action);
  return isChange ? Object.keys(action.payload) : [];
}

/** What the customer chose on any device holds on this one too, and a refused choice no longer. */
const followAccount$: Effect<State> = (action$, state$) => {
  /** What the app had before the account held a choice. */
  const former = new Map<AccountSetting, string>();

  // With 'USD' in the app and 'EUR' in the account, 'USD' is noted and 'EUR' applied; if the
  // account later holds no choice, 'USD' is applied again. A value that is not offered changes
  // nothing.
  function follow(name: AccountSetting): UnknownAction[] {
    const { selector, toAction, isOffered } = accountSettings[name];
    const preferences = accountPreferencesSelector(state$.value);
    const chosen = extractAccountPreferencesValue<string>(preferences, name) ?? former.get(name);
    // Noted once only, and before the returned action is dispatched: later the selector would give
    // the account's choice instead.
    if (!former.has(name)) former.set(name, selector(state$.value));
    return chosen && isOffered(chosen) ? [toAction(chosen)] : [];
  }

  return action$.pipe(
    mergeMap((action) => {
      // The next customer may have chosen nothing, and must not get the former one's choices.
      if (isSignOutAction(action)) {
        former.clear();
        return [
          setQuote(getDefaultQuoteForCountry(getDefaultCountry())),
          setNumberFormatSetting('system'),
        ];
      }
      const keys = getChangedKeys(action);
      return accountSettingNames.filter((name) => keys.includes(name)).flatMap(follow);
    }),
  );
};

/** No backend has it, so it waits on the device for the customer's next sign-in. */
const watchlist = defineStoredValue<AssetReference[]>('watchlist', {
  default: [],
  owner: 'customer',
});

const keepWatchlist$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(({ auth }) => (auth.authenticated ? getCustomerKey('') : undefined)),
    distinctUntilChanged(),
    switchMap((customer) => {
      // Without a customer nothing is read or written, and `switchMap` has already dropped the
      // former customer's subscription.
      if (!customer) return EMPTY;
      // Read before `changes$` can write to the same place.
      const kept = watchlist.get().map((asset) => addFavourite(asset));
      const changes$ = state$.pipe(map(favoritesSelector), distinctUntilChanged());
      // `addFavourite` skips what is there already; `ignoreElements` keeps the saved lists from
      // being dispatched as actions.
      return merge(kept, changes$.pipe(tap(watchlist.set), ignoreElements()));
    }),
  );

export const preferencesEffects = [followAccount$, keepWatchlist$];
