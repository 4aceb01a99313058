/*
 * Holds the settings and device status that the whole app shares, with their actions, reducer and
 * selectors. An action creator wraps its argument in a named payload, the matching case writes it
 * to the state, and selectors read it back under `appShared`. `persistSlice` wraps the reducer
 * with a list of fields, a version and a migration, and its `_persist` record tells when stored
 * values are in. The theme is kept as two values, the user's choice and the system's, which
 * `themeSelector` joins.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { isRehydrationOf, type Persisted, persistSlice } from '../store/persistSlice';

export type ColorScheme = 'light' | 'dark';
/**
 * 'system' is a choice but not a scheme, so it has to go through `colorSchemeSelector` or
 * `themeSelector` before it can be drawn or forced.
 */
export type SelectedTheme = ColorScheme | 'system';
export type ConnectionStatus = 'CONNECTED' | 'DISCONNECTED';

export interface AppSharedState {
  quote: string;
  numberFormat: string;
  selectedTheme: SelectedTheme;
  systemTheme: ColorScheme;
  locale: string;
  appState: string;
  connectionStatus: ConnectionStatus;
  usdgTransfers: number;
  /**
   * Set by `appReady`; no case below turns it back to false.
   */
  ready: boolean;
  /** Empty until the flag service has published its first map. */
  featureFlags: Record<string, unknown>;
}

export interface StateWithAppShared {
  appShared: AppSharedState & Persisted;
}

/**
 * Must stay equal to the property name in `StateWithAppShared`, which the selectors read. The
 * rehydration matcher uses the same key.
 */
export const APP_SHARED_REDUCER_KEY = 'appShared';

/**
 * Keeps the argument types of `prepare` while giving the action one payload object:
 * `setQuote('EUR')` makes `{ type: 'APP_SHARED/SET_QUOTE', payload: { quote: 'EUR' } }`. Further
 * arguments, such as the index that an RxJS `map` passes along, reach `prepare` and are ignored
 * there.
 */
const withPayload = <Args extends unknown[], Payload>(
  type: string,
  prepare: (...args: Args) => Payload,
) => createAction(type, (...args: Args) => ({ payload: prepare(...args) }));

export const setQuote = withPayload('APP_SHARED/SET_QUOTE', (quote: string) => ({ quote }));
export const setNumberFormatSetting = withPayload(
  'APP_SHARED/SET_NUMBER_FORMAT',
  (numberFormat: string) => ({ numberFormat }),
);
export const setSelectedTheme = withPayload(
  'APP_SHARED/SET_SELECTED_THEME',
  (theme: SelectedTheme) => ({ theme }),
);
export const setSystemTheme = withPayload('APP_SHARED/SET_SYSTEM_THEME', (theme: ColorScheme) => ({
  theme,
}));
export const appStateChanged = withPayload('APP_SHARED/CHANGE_STATE', (appState: string) => ({
  appState,
}));
export const setAppLocale = withPayload('APP_SHARED/SET_APP_LOCALE', (locale: string) => ({
  locale,
}));
/**
 * Carries no number: the reducer adds one for each dispatch.
 */
export const updateUsdgTransfersCounter = createAction('APP_SHARED/SET_USDG_COUNTER');
export const appReady = createAction('APP_SHARED/READY');
export const connectionStatusChanged = withPayload(
  'APP_SHARED/CONNECTION_STATUS_CHANGED',
  (status: ConnectionStatus) => ({ status }),
);
export const setFeatureFlags = withPayload(
  'APP_SHARED/SET_FEATURE_FLAGS',
  (featureFlags: Record<string, unknown>) => ({ featureFlags }),
);
export const startExperiments = withPayload(
  'APP_SHARED/START_EXPERIMENTS',
  (experiments: Record<string, unknown>) => ({ experiments }),
);

/**
 * `initial` is spread over these, so a locale suggested by the device replaces 'en-US'.
 * `appState`, `connectionStatus` and `ready` are absent from the persisted `fields`, since they
 * describe the current run.
 */
const DEFAULTS: AppSharedState = {
  quote: 'USD',
  numberFormat: 'system',
  selectedTheme: 'system',
  systemTheme: 'light',
  locale: 'en-US',
  appState: 'active',
  connectionStatus: 'CONNECTED',
  usdgTransfers: 0,
  ready: false,
  featureFlags: {},
};

/** Before themes came in pairs, the light one was stored as "base". */
const renameBaseTheme = (stored: AppSharedState): AppSharedState => {
  // Generic over strings because 'base' is no longer part of the theme types, and comparing it
  // with them directly would not compile. 'base' becomes 'light'; 'dark' and 'system' pass
  // unchanged.
  const rename = <Theme extends string>(theme: Theme) => (theme === 'base' ? 'light' : theme);
  return {
    ...stored,
    selectedTheme: rename(stored.selectedTheme),
    systemTheme: rename(stored.systemTheme),
  };
};

/** `initial` holds what the device suggests on a first start, such as its locale. */
export const createAppSharedReducer = (initial: Partial<AppSharedState> = {}) =>
  persistSlice<AppSharedState>(
    {
      key: APP_SHARED_REDUCER_KEY,
      version: 1,
      migrations: { 1: renameBaseTheme },
      fields: [
        'quote',
        'numberFormat',
        'selectedTheme',
        'systemTheme',
        'locale',
        'usdgTransfers',
        'featureFlags',
      ],
    },
    createReducer({ ...DEFAULTS, ...initial }, (builder) => {
      // The cases assign to an Immer draft, so the previous state object stays untouched and
      // selectors see a new one.
      builder
        .addCase(setQuote, (state, { payload }) => {
          state.quote = payload.quote;
        })
        .addCase(setNumberFormatSetting, (state, { payload }) => {
          state.numberFormat = payload.numberFormat;
        })
        .addCase(setSelectedTheme, (state, { payload }) => {
          state.selectedTheme = payload.theme;
        })
        .addCase(setSystemTheme, (state, { payload }) => {
          state.systemTheme = payload.theme;
        })
        .addCase(appStateChanged, (state, { payload }) => {
          state.appState = payload.appState;
        })
        .addCase(setAppLocale, (state, { payload }) => {
          state.locale = payload.locale;
        })
        .addCase(updateUsdgTransfersCounter, (state) => {
          state.usdgTransfers += 1;
        })
        .addCase(appReady, (state) => {
          state.ready = true;
        })
        .addCase(connectionStatusChanged, (state, { payload }) => {
          state.connectionStatus = payload.status;
        })
        .addCase(setFeatureFlags, (state, { payload }) => {
          // Replaces the whole map: a flag that is missing from the new one is gone, not kept from
          // before.
          state.featureFlags = payload.featureFlags;
        })
        .addMatcher(isRehydrationOf(APP_SHARED_REDUCER_KEY), (state) => {
          // Flags published in this run are newer than those stored by the last.
          if (Object.keys(state.featureFlags).length)
            state.featureFlags = { ...state.featureFlags };
        });
    }),
  );

export const quoteSelector = (state: StateWithAppShared) => state.appShared.quote;
export const numberFormatSettingSelector = (state: StateWithAppShared) =>
  state.appShared.numberFormat;
export const localeSelector = (state: StateWithAppShared) => state.appShared.locale;
/**
 * The part before the first hyphen: 'en-US' gives 'en', and a locale without a hyphen is given
 * whole. `split` yields at least one piece here, so the fallback mainly satisfies the index type.
 */
export const appLanguageSelector = (state: StateWithAppShared) =>
  state.appShared.locale.split('-')[0] ?? 'en';
export const systemThemeSelector = (state: StateWithAppShared) => state.appShared.systemTheme;
/** The scheme that the app forces on the platform; none while it follows the system. */
export const colorSchemeSelector = ({
  appShared: { selectedTheme },
}: StateWithAppShared): ColorScheme | undefined =>
  selectedTheme === 'system' ? undefined : selectedTheme;
/**
 * The user's choice wins over the system: 'light' stays 'light' on a dark device, while 'system'
 * with a `systemTheme` of 'dark' gives 'dark'.
 */
export const themeSelector = (state: StateWithAppShared): ColorScheme =>
  colorSchemeSelector(state) ?? systemThemeSelector(state);
export const appStateSelector = (state: StateWithAppShared) => state.appShared.appState;
export const appConnectionStatusSelector = (state: StateWithAppShared) =>
  state.appShared.connectionStatus;
export const isAppReadySelector = (state: StateWithAppShared) => state.appShared.ready;
/**
 * False also while `_persist` is missing, so callers can wait on it from the very first state.
 */
export const appSharedRehydrated = (state: StateWithAppShared) =>
  state.appShared._persist?.rehydrated === true;
