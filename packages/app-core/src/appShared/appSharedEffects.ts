/*
 * Connects the appShared slice with the device. Three effects turn device streams into actions;
 * the other four carry the theme, the locale and a flag outward and end in `ignoreElements`, so
 * they dispatch nothing. They share the `platform` object and the store's state. Stored values
 * come in after the start, so what is handed out at startup waits for `appSharedRehydrated`;
 * without that wait the device would first be given defaults.
 */
import {
  combineLatest,
  concatMap,
  distinctUntilChanged,
  filter,
  fromEventPattern,
  ignoreElements,
  map,
  type Observable,
  skipUntil,
  skipWhile,
  take,
  tap,
  withLatestFrom,
} from 'rxjs';
import type { Effect } from '../store/moduleManager';
import { storedElsewhere } from '../store/persistSlice';
import {
  appSharedRehydrated,
  appStateChanged,
  type ColorScheme,
  type ConnectionStatus,
  colorSchemeSelector,
  connectionStatusChanged,
  localeSelector,
  type StateWithAppShared,
  setSelectedTheme,
  setSystemTheme,
  systemThemeSelector,
} from './appSharedSlice';

export interface TranslationEngine {
  changeLanguage(locale: string): Promise<unknown>;
  on(event: 'initialized', listener: () => void): void;
  off(event: 'initialized', listener: () => void): void;
  modules: { external: object[] };
}

interface OverTheAirPlugin {
  updatePhraseEnv(environment: string): void;
}

/** What the slice's effects read from the device and hand back to it. */
export interface AppSharedPlatform {
  colorScheme$: Observable<ColorScheme | null | undefined>;
  appState$: Observable<string>;
  /** The current status first, then each change. */
  networkStatus$: Observable<ConnectionStatus>;
  /**
   * Handed to `tap` detached from the platform object, as `setTrackingLocale` is, so an
   * implementation can't rely on `this`.
   */
  setColorScheme(scheme: ColorScheme | undefined): void;
  setTrackingLocale(locale: string): void;
  getStringFlag(key: 'phraseOverTheAirEnv'): string;
  translationEngine: TranslationEngine;
}

const isOverTheAirPlugin = (plugin: object): plugin is OverTheAirPlugin =>
  'updatePhraseEnv' in plugin;

export function createAppSharedEffects(platform: AppSharedPlatform): Effect<StateWithAppShared>[] {
  // Rehydration is a second trigger because it can change the stored theme while the device stays
  // silent. With the device on 'light' and 'dark' brought back from storage, the flip to true
  // dispatches 'light'. A missing scheme counts as 'light', and an equal theme dispatches nothing.
  const setSystemTheme$: Effect<StateWithAppShared> = (_action$, state$) =>
    combineLatest([
      platform.colorScheme$,
      // The stored slice brings back the theme that the system had in the last run.
      state$.pipe(map(appSharedRehydrated), distinctUntilChanged()),
    ]).pipe(
      map(([scheme]) => scheme || 'light'),
      withLatestFrom(state$),
      filter(([theme, state]) => theme !== systemThemeSelector(state)),
      map(([theme]) => setSystemTheme(theme)),
    );

  const setAppState$: Effect = () => platform.appState$.pipe(map(appStateChanged));

  const connectionStatus$: Effect = () =>
    platform.networkStatus$.pipe(map(connectionStatusChanged));

  // Reading the scheme from the state lets one path serve both actions, and turns 'system' into
  // undefined.
  const setSelectedThemeToNative$: Effect<StateWithAppShared> = (action$, state$) =>
    action$.pipe(
      filter((action) => setSelectedTheme.match(action) || storedElsewhere.match(action)),
      tap(() => platform.setColorScheme(colorSchemeSelector(state$.value))),
      ignoreElements(),
    );

  // Runs once, on the first rehydrated state. A user who follows the system has no scheme to
  // force, so the platform isn't called.
  const setSelectedThemeToNativeOnAppStart$: Effect<StateWithAppShared> = (_action$, state$) =>
    state$.pipe(
      skipWhile((state) => !appSharedRehydrated(state)),
      take(1),
      map(colorSchemeSelector),
      filter((scheme) => scheme !== undefined),
      tap(platform.setColorScheme),
      ignoreElements(),
    );

  const setLanguage$: Effect<StateWithAppShared> = (_action$, state$) =>
    state$.pipe(
      skipWhile((state) => !appSharedRehydrated(state)),
      map(localeSelector),
      distinctUntilChanged(),
      tap(platform.setTrackingLocale),
      // The intl provider applies the first locale when it starts the engine.
      concatMap(async (locale, index) => {
        // The index counts distinct locales since rehydration: 'en-US' at 0 is only tracked, a
        // later 'de-DE' at 1 changes the engine. `concatMap` lets one change finish before the
        // next begins, so the last locale chosen wins.
        if (index > 0) await platform.translationEngine.changeLanguage(locale);
      }),
      ignoreElements(),
    );

  const phraseOTAFeatureFlagWatcher$: Effect<StateWithAppShared> = (_action$, state$) => {
    const { translationEngine } = platform;
    const initialized$ = fromEventPattern(
      (listener) => translationEngine.on('initialized', listener),
      (listener) => translationEngine.off('initialized', listener),
    );
    // The flag is read again on every state that passes both gates, but plugins hear of it only
    // when its value differs from the one before.
    return state$.pipe(
      skipUntil(initialized$),
      skipWhile((state) => !appSharedRehydrated(state)),
      map(() => platform.getStringFlag('phraseOverTheAirEnv')),
      distinctUntilChanged(),
      tap((environment) => {
        for (const plugin of translationEngine.modules.external.filter(isOverTheAirPlugin)) {
          plugin.updatePhraseEnv(environment);
        }
      }),
      ignoreElements(),
    );
  };

  return [
    setSystemTheme$,
    setAppState$,
    connectionStatus$,
    setSelectedThemeToNative$,
    setSelectedThemeToNativeOnAppStart$,
    setLanguage$,
    phraseOTAFeatureFlagWatcher$,
  ];
}
