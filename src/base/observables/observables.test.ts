/*
 * Runs the observables and selectors against the real store, the local experiments and a mocked
 * query function. The tests share that one store and do not reset it, so their order counts: the
 * favourites are compared before the last but one test loads any assets.
 */
import { droplet$, setQuote } from '@frontend/app-core';
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { getDefaultCountry, getDefaultQuoteForCountry } from '@frontend/monorepo-intl-legacy';
import { setAccountProfile } from '@frontend/monorepo-user-account-legacy';
import type { GateName } from '@frontend/statsig';
import { setLocalExperiments } from '@frontend/statsig';
import { waitFor } from '@testing-library/react';
import { setAssets } from '../appLoading/appLoadingSlice';
import { store } from '../store/store';
import { appStore$ } from './appStore';
import { gate$ } from './gate';
import { createAuthenticatedZwebQueryObservable } from './gatedQueries';
import {
  ptlAssetsMapSelector,
  ptlTokenizedAssetsMapSelector,
  tokenizedAssetsSelector,
} from './ptlAssets';
import { getTokenizedAssetFromEquity, getUnderlyingEquitySymbol } from './symbolLookups';
import { areEquivalentUnifiedFavourites, normalizeUnifiedFavourites } from './unifiedFavourites';

const signIn = () => {
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken('token'));
};

test('the mirror of the store changes with what its selector gives, and only then', () => {
  const changes: unknown[] = [];
  const end = appStore$.profileCountry.onChange(({ value }) => changes.push(value));
  store.dispatch(setAccountProfile({ country: 'DE', created_time: 1, tier: 1, tier_bucket: 'x' }));
  store.dispatch(setQuote('CHF'));
  // The new quote rebuilds the whole record, but the country in it stays "DE", so its listener
  // hears of one change only.
  expect(changes).toEqual(['DE']);
  expect(appStore$.peek()).toMatchObject({
    quote: 'CHF',
    profileCountry: 'DE',
    isOnboardingRequired: false,
    portfolioBalanceVisible: true,
  });
  end();

  // "JPY" is not among the supported quotes, so the mirror shows the default of the country
  // instead.
  store.dispatch(setQuote('JPY'));
  expect(appStore$.quote.peek()).toBe(getDefaultQuoteForCountry(getDefaultCountry()));
});

test('a gated query runs only while the customer is signed in and its options allow it', async () => {
  // The query cache complains about a refetch that gives nothing.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const queryFn = jest.fn(async () => 'answer');
  const options$ = droplet$({ queryKey: ['gated'], queryFn, enabled: true, staleTime: 0 });
  const answer$ = createAuthenticatedZwebQueryObservable(options$);
  expect(answer$.get().isFetching).toBe(false);
  // Signed out, even a refetch by hand must not reach the query function.
  await answer$.get().refetch();
  expect(queryFn).not.toHaveBeenCalled();

  signIn();
  await waitFor(() => expect(answer$.get().data).toBe('answer'));
  // Now the customer is signed in but the options forbid the query, so the count below stays at
  // one.
  options$.enabled.set(false);
  await answer$.get().refetch();
  expect(queryFn).toHaveBeenCalledTimes(1);
  // Signing out comes first; the other way round, enabling the options would open the gate for a
  // moment and could start a fetch.
  store.dispatch(setAuthenticated(false));
  options$.enabled.set(true);
  expect(answer$.get().isFetching).toBe(false);
});

test('the instant-trade assets are mapped by name, the later of two winning', () => {
  const asset = (name: string, status: string, asset_class?: string) => ({
    name,
    status,
    asset_class,
    decimals: 8,
  });
  const twin = asset('AAPLx', 'tradable', 'tokenized_asset');
  // "BTC" stands here twice, and the map is expected to hold the later, tradable entry.
  const state = { ptl: { assets: [asset('BTC', 'soon'), twin, asset('BTC', 'tradable')] } };
  expect(ptlAssetsMapSelector(state)).toEqual({ BTC: state.ptl.assets[2], AAPLx: twin });
  expect(ptlTokenizedAssetsMapSelector(state)).toEqual({ AAPLx: twin });
  // A state without the slice gives an empty list and does not throw.
  expect(tokenizedAssetsSelector({})).toEqual([]);
});

test('an equity and its tokenized twin are one favourite', () => {
  const twin = { asset: 'AAPLx', asset_class: 'tokenized_asset' };
  const equity = { asset: 'AAPL', asset_class: 'equity' };
  const coin = { asset: 'AAPL', asset_class: 'currency' };
  // The twin "AAPLx" is traced to its equity, so both have the identity "AAPL". The coin of the
  // same name becomes "currency:AAPL" and stays apart.
  expect(areEquivalentUnifiedFavourites(twin, equity)).toBe(true);
  expect(areEquivalentUnifiedFavourites(equity, coin)).toBe(false);
  // The first of each identity stays: the equity gives way to the twin before it, and the copied
  // coin to the coin.
  expect(normalizeUnifiedFavourites([twin, equity, coin, { ...coin }])).toEqual([twin, coin]);
});

test('symbols are looked up in the assets once they are loaded', () => {
  // No assets are loaded yet, so the answer comes from the name alone.
  expect(getUnderlyingEquitySymbol('AVAx')).toBe('AVA');
  const load = (tokenizedAsset: string) =>
    store.dispatch(
      setAssets([
        { asset: tokenizedAsset, asset_class: 'tokenized_asset', decimals: 8, display_decimals: 4 },
        { asset: 'AVAx', decimals: 8, display_decimals: 4 },
      ]),
    );
  load('NFLXx');
  expect(getUnderlyingEquitySymbol('NFLXx')).toBe('NFLX');
  load('NFLXSPV');
  // "AVAx" is in the loaded list but not as a tokenized asset, so the guess from its name no
  // longer counts.
  expect(getUnderlyingEquitySymbol('AVAx')).toBeUndefined();
  // The second load replaced the first, so the equity now leads to "NFLXSPV", a name that does not
  // end in "x".
  expect(getTokenizedAssetFromEquity('NFLX')).toBe('NFLXSPV');
});

test('a gate follows the experiment service until it is disposed', () => {
  const beta$ = gate$('beta' as GateName);
  expect(beta$.get()).toEqual({ isLoading: false, value: false });
  setLocalExperiments({ beta: true });
  expect(beta$.value.get()).toBe(true);
  // After this the gate is switched back, but the droplet no longer listens and keeps its last
  // value.
  beta$.dispose();
  setLocalExperiments({});
  expect(beta$.value.get()).toBe(true);
});
