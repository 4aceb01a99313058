/*
 * Launches the store against prepared storage and a fake platform, and checks which shared state
 * survives, what is migrated and what the platform is told. A test may write a slice with
 * `storeSlice`, then calls `launch` and awaits `restored` before it looks at the state. Storage
 * and `stop` are shared between the tests, so each one ends by flushing the latest store and
 * clearing what was stored.
 */
import { EventEmitter } from 'node:events';
import { persistentStorage } from '@frontend/storage';
import { waitFor } from '@testing-library/react';
import { BehaviorSubject, of } from 'rxjs';
import {
  appHasPersistedState,
  appReady,
  appSharedRehydrated,
  type ColorScheme,
  createAppSharedEffects,
  createAppSharedReducer,
  createStore,
  type ModuleConfiguration,
  moduleManager,
  setAppLocale,
  setFeatureFlags,
  setSelectedTheme,
  themeSelector,
} from '..';

const STORED_KEY = 'persist:appShared';

// Passes the configuration through unchanged, so that `launch` supplies the reducers and effects
// itself.
moduleManager.defineModule('appShared', (configuration: ModuleConfiguration) => configuration);

/**
 * Encodes twice, each field on its own and then the whole, as redux-persist stores a slice. A
 * locale of fr-FR therefore lies in storage as a string that holds a quoted string.
 */
function storeSlice(fields: object, version = 1) {
  const entries = Object.entries({ ...fields, _persist: { version } });
  const texts = entries.map(([name, value]) => [name, JSON.stringify(value)]);
  persistentStorage.set(STORED_KEY, JSON.stringify(Object.fromEntries(texts)));
}

/**
 * The flush of the latest launch; a second launch in the same test replaces it.
 */
let stop: (() => Promise<unknown>) | undefined;

function launch(systemScheme: ColorScheme | null = null) {
  // Stands second among the external modules, after one without this method, so it can't be found
  // by taking the first.
  const plugin = { updatePhraseEnv: jest.fn() };
  const platform = {
    colorScheme$: new BehaviorSubject(systemScheme),
    appState$: of('background'),
    networkStatus$: of('DISCONNECTED' as const),
    setColorScheme: jest.fn(),
    setTrackingLocale: jest.fn(),
    getStringFlag: jest.fn(() => 'staging'),
    translationEngine: Object.assign(new EventEmitter(), {
      changeLanguage: jest.fn(async () => {}),
      modules: { external: [{}, plugin] },
    }),
  };
  moduleManager.configure({
    app: {},
    appShared: {
      reducers: { appShared: createAppSharedReducer() },
      effects: createAppSharedEffects(platform),
    },
  });
  const { store, persistor } = createStore();
  stop = persistor.flush;
  // Handed out without being awaited, so that a test can also dispatch before the stored state is
  // back.
  const restored = waitFor(() => expect(appSharedRehydrated(store.getState())).toBe(true));
  return { ...store, platform, plugin, restored };
}

// The flush comes first, since a write still pending could otherwise land in the storage of the
// next test.
afterEach(async () => {
  await stop?.();
  persistentStorage.clearAll();
});

test('choices last until the next launch; facts of the device do not', async () => {
  expect(await appHasPersistedState()).toBe(false);
  const first = launch();
  await first.restored;
  first.dispatch(setAppLocale('de-DE'));
  first.dispatch(appReady());
  // Writes the state out now, as the next launch reads only what has reached storage.
  await stop?.();
  expect(await appHasPersistedState()).toBe(true);

  const { getState, restored } = launch();
  await restored;
  // `ready` is false again although the first launch set it, and the last two values come from the
  // fake platform.
  expect(getState().appShared).toMatchObject({
    locale: 'de-DE',
    ready: false,
    appState: 'background',
    connectionStatus: 'DISCONNECTED',
  });
});

// The slice reader is at version 1. Version -1 is migrated, which turns "base" into "light", while
// version 2 and broken JSON both fall back to the "system" default.
test.each([
  ['of the first version is migrated', () => storeSlice({ selectedTheme: 'base' }, -1), 'light'],
  ['of a later version is set aside', () => storeSlice({ selectedTheme: 'dark' }, 2), 'system'],
  ['cut in half is set aside', () => persistentStorage.set(STORED_KEY, '{"selected'), 'system'],
])('a stored slice %s', async (_name, prepare, selectedTheme) => {
  prepare();
  const { getState, restored } = launch();
  await restored;
  expect(getState().appShared).toMatchObject({ selectedTheme });
});

// A system that names no scheme counts as light, even if dark was stored.
test.each([
  ['dark', 'light', 'light'],
  ['light', 'dark', 'dark'],
  ['dark', null, 'light'],
] as const)('a system that was %s and now says %s is followed', async (before, now, theme) => {
  storeSlice({ systemTheme: before });
  const { getState, platform, restored } = launch(now);
  await restored;
  expect(themeSelector(getState())).toBe(theme);
  // A change while the app runs is followed as well, not just the value found at launch.
  platform.colorScheme$.next(before);
  expect(themeSelector(getState())).toBe(before);
  // No theme was chosen, so the platform is never told to leave its own scheme.
  expect(platform.setColorScheme).not.toHaveBeenCalled();
});

test('stored flags stand in only until new ones are published', async () => {
  storeSlice({ featureFlags: { isNew: false } });
  const waiting = launch();
  await waiting.restored;
  expect(waiting.getState().appShared.featureFlags).toEqual({ isNew: false });

  const early = launch();
  // Dispatched before the stored flags are back, so restoring them must not overwrite the newer
  // value.
  early.dispatch(setFeatureFlags({ isNew: true }));
  await early.restored;
  expect(early.getState().appShared.featureFlags).toEqual({ isNew: true });
});

test('the chosen theme reaches the platform at the start and on each choice', async () => {
  storeSlice({ selectedTheme: 'dark' });
  const { dispatch, platform, restored } = launch();
  await restored;
  dispatch(setSelectedTheme('system'));
  // "system" reaches the platform as `undefined`, which takes the earlier "dark" back.
  expect(platform.setColorScheme.mock.calls).toEqual([['dark'], [undefined]]);
});

test('every locale is tracked, and all but the first change the language', async () => {
  storeSlice({ locale: 'fr-FR' });
  const { dispatch, platform, restored } = launch();
  await restored;
  dispatch(setAppLocale('de-DE'));
  // The same locale again is no change, so neither list of calls gets a further entry.
  dispatch(setAppLocale('de-DE'));
  expect(platform.setTrackingLocale.mock.calls).toEqual([['fr-FR'], ['de-DE']]);
  expect(platform.translationEngine.changeLanguage.mock.calls).toEqual([['de-DE']]);
});

test('the environment of over-the-air texts waits for the translation engine', async () => {
  const { dispatch, platform, plugin, restored } = launch();
  await restored;
  // Restoring the state isn't enough to set the environment while the engine has yet to report
  // "initialized".
  expect(plugin.updatePhraseEnv).not.toHaveBeenCalled();
  platform.translationEngine.emit('initialized');
  dispatch(appReady());
  dispatch(setFeatureFlags({}));
  // The exact list also proves that the events after the engine's start don't set the environment
  // a second time.
  expect(plugin.updatePhraseEnv.mock.calls).toEqual([['staging']]);
});
