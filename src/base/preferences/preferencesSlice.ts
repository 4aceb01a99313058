/*
 * Holds the app's preferences in one Redux slice, which is stored through `persistSlice`, with the
 * selectors that read it. The stored fields form two groups: those of the customer go back to
 * their first values at a sign-out, those of the device stay. Two runtime fields beside them are
 * not named for storage. So the group in which a field is declared decides both its storage and
 * its fate at a sign-out, without a second list to keep up. The flag selectors at the end take
 * nothing from this state.
 */
import { type Persisted, persistSlice } from '@frontend/app-core';
import { isSignOutAction, logout, setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { preferenceMigrations } from './preferenceMigrations';

/**
 * These strings are stored on devices, and migration 4 writes 'amount' as a literal, so changing
 * one calls for a new migration.
 */
export const PNLDisplayVariant = { AMOUNT: 'amount', PERCENTAGE: 'percentage' } as const;
export type PNLDisplayVariant = (typeof PNLDisplayVariant)[keyof typeof PNLDisplayVariant];

/** The figure that a customer sees beside the value of what they own. */
export const PreferredPNLDisplayValue = {
  UNREALIZED_RETURN: 'unrealizedReturn',
  TODAYS_RETURN: 'todaysReturn',
} as const;
export type PreferredPNLDisplayValue =
  (typeof PreferredPNLDisplayValue)[keyof typeof PreferredPNLDisplayValue];

/**
 * The revision is part of the card's identity here: hiding one revision leaves the next one
 * visible.
 */
interface DiscoverCard {
  cardKey: string;
  revision: string | number;
}

/** What belongs to the signed-in customer and leaves the device with them. */
const customerPreferences = {
  favourites: [] as AssetReference[],
  recentlyTraded: [] as AssetReference[],
  recentSearches: [] as AssetReference[],
  /** By card and revision; a card is hidden until the time given, in milliseconds. */
  discoverCardsVisibility: {} as Record<string, { hiddenUntil: number }>,
  hasMadePtlOrder: false,
  hasViewedLaunchpad: false,
  /** When the first-use banner may show, in milliseconds since the epoch. */
  FTUEBannerTimer: undefined as number | undefined,
};

/** How the app looks and what has been explained on this device, whoever uses it. */
const devicePreferences = {
  areBalancesVisible: true,
  hasHiddenSmallBalances: false,
  hapticsEnabled: true,
  pnlDisplayVariant: PNLDisplayVariant.AMOUNT as PNLDisplayVariant,
  preferredPNLDisplay: undefined as PreferredPNLDisplayValue | undefined,
  hasSeenBuySuccessSheet: false,
  hasSeenSellSuccessSheet: false,
  hasSeenAutoEarnSuccessSheet: false,
  hasSeenFuturesIntroPanel: false,
  hasSeenUnifiedEquitiesFeatureIntroPanel: false,
  hasSeenIposIntroPanel: false,
  hasSeenAppRating: false,
};

/**
 * The state's type is derived from this object, which is why empty lists and undefined fields
 * carry a cast: without it they would be too narrow to take a value.
 */
const initialState = {
  ...customerPreferences,
  ...devicePreferences,
  /** The spot system's status as its socket tells it; missing until the first message. */
  systemStatus: undefined as string | undefined,
  /** True from the wish to change the account to the next sign-in. */
  isSwitchingAccount: false,
};

export type PreferencesState = typeof initialState;

/**
 * The selectors read `app`, so the reducer has to be mounted under the same name as
 * `PREFERENCES_REDUCER_KEY`.
 */
export interface StateWithPreferences {
  app: PreferencesState & Persisted;
}

/**
 * Serves as the slice's name, and so as the prefix of its action types, and as the key given to
 * `persistSlice`.
 */
const PREFERENCES_REDUCER_KEY = 'app';
const MAX_RECENT_ASSETS = 10;
/**
 * Counts different assets, not trades, because the recent list holds an asset once: three trades
 * of BTC count as one. A sign-out empties that list, so the count starts again.
 */
const ASSETS_TRADED_BEFORE_RATING = 3;
const DEFAULT_FAVOURITES: AssetReference[] = ['BTC', 'ETH', 'SOL'].map((asset) => ({
  asset,
  asset_class: 'currency',
}));

/**
 * Both name and class must agree, so equal names in two classes are two assets. It takes its
 * arguments one by one to fit `some` and `filter`.
 */
const isSameAsset = (a: AssetReference) => (b: AssetReference) =>
  a.asset === b.asset && a.asset_class === b.asset_class;

/**
 * Puts the newest first and removes its older entry before cutting. In a full list of ten, a known
 * asset moves to the front and nothing is lost; an unknown one makes eleven, and the last drops
 * out.
 */
const withNewest = (list: AssetReference[], newest: AssetReference): AssetReference[] =>
  [newest, ...list.filter((entry) => !isSameAsset(newest)(entry))].slice(0, MAX_RECENT_ASSETS);

/**
 * Used for writing and for reading, so that both find the same entry. Card 'a' in revision 2 gives
 * 'a:2', whether the revision is a number or a text.
 */
export const discoverCardKey = ({ cardKey, revision }: DiscoverCard) => `${cardKey}:${revision}`;

const slice = createSlice({
  name: PREFERENCES_REDUCER_KEY,
  initialState,
  reducers: {
    addRecentlyTraded: (state, { payload }: PayloadAction<AssetReference>) => {
      state.recentlyTraded = withNewest(state.recentlyTraded, payload);
    },
    addRecentSearch: (state, { payload }: PayloadAction<AssetReference>) => {
      state.recentSearches = withNewest(state.recentSearches, payload);
    },
    // Replaces the whole list as given, in its order and without a check for duplicates.
    setFavourites: (state, { payload }: PayloadAction<AssetReference[]>) => {
      state.favourites = payload;
    },
    // Appends at the end, and leaves the state as it is for a known asset. `keepWatchlist$` relies
    // on this when it adds the stored list to favourites that may be there already.
    addFavourite: (state, { payload }: PayloadAction<AssetReference>) => {
      if (!state.favourites.some(isSameAsset(payload))) state.favourites.push(payload);
    },
    removeFavourite: (state, { payload }: PayloadAction<AssetReference>) => {
      // `filter` makes a new list even if nothing matched, so a listener that compares by identity
      // sees a change.
      state.favourites = state.favourites.filter((entry) => !isSameAsset(payload)(entry));
    },
    /** For a new customer; a list that has been made already stays. */
    setDefaultFavourites: (state) => {
      // Emptiness is the only test, so a list that the customer has emptied is filled too when
      // this is dispatched.
      if (state.favourites.length === 0) state.favourites = DEFAULT_FAVOURITES;
    },
    hideDiscoverCard: {
      // Lets callers pass three plain arguments, while the reducer still gets a single payload.
      prepare: (cardKey: string, revision: string | number, hiddenUntil: number) => ({
        payload: { cardKey, revision, hiddenUntil },
      }),
      reducer: (state, { payload }: PayloadAction<DiscoverCard & { hiddenUntil: number }>) => {
        // Hiding the same revision again replaces its time; entries of other revisions stay.
        state.discoverCardsVisibility[discoverCardKey(payload)] = {
          hiddenUntil: payload.hiddenUntil,
        };
      },
    },
    setPNLDisplayVariant: (state, { payload }: PayloadAction<PNLDisplayVariant>) => {
      state.pnlDisplayVariant = payload;
    },
    setPreferredPNLDisplay: (state, { payload }: PayloadAction<PreferredPNLDisplayValue>) => {
      state.preferredPNLDisplay = payload;
    },
    setHasSeenBuySuccessSheet: (state) => {
      state.hasSeenBuySuccessSheet = true;
    },
    setHasSeenSellSuccessSheet: (state) => {
      state.hasSeenSellSuccessSheet = true;
    },
    setHasSeenAutoEarnSuccessSheet: (state) => {
      state.hasSeenAutoEarnSuccessSheet = true;
    },
    setHasSeenFuturesIntroPanel: (state) => {
      state.hasSeenFuturesIntroPanel = true;
    },
    setHasSeenUnifiedEquitiesFeatureIntroPanel: (state) => {
      state.hasSeenUnifiedEquitiesFeatureIntroPanel = true;
    },
    setHasSeenIposIntroPanel: (state) => {
      state.hasSeenIposIntroPanel = true;
    },
    setHasSeenAppRating: (state) => {
      state.hasSeenAppRating = true;
    },
    setHasViewedLaunchpad: (state) => {
      state.hasViewedLaunchpad = true;
    },
    setFTUEBannerTimer: (state, { payload }: PayloadAction<number>) => {
      state.FTUEBannerTimer = payload;
    },
    setBalancesVisible: (state, { payload }: PayloadAction<boolean>) => {
      state.areBalancesVisible = payload;
    },
    // Takes no payload and flips the current value, unlike `setBalancesVisible`, which is told the
    // new one. Two dispatches in a row cancel out.
    setHasHiddenSmallBalances: (state) => {
      state.hasHiddenSmallBalances = !state.hasHiddenSmallBalances;
    },
    setHapticsEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.hapticsEnabled = payload;
    },
    setHasMadePtlOrder: (state, { payload }: PayloadAction<boolean>) => {
      state.hasMadePtlOrder = payload;
    },
    setSystemStatus: (state, { payload }: PayloadAction<string>) => {
      state.systemStatus = payload;
    },
    setIsSwitchingAccount: (state, { payload }: PayloadAction<boolean>) => {
      state.isSwitchingAccount = payload;
    },
  },
  extraReducers: (builder) => {
    // Redux Toolkit demands that cases come before matchers. The matcher's spread keeps the
    // device's fields, the system status and what persistence has added to the state, and
    // overwrites only the customer's group.
    builder
      .addCase(setAuthenticated, (state, { payload }) => {
        // An action that reports a lost session leaves the flag up, so it lasts through the
        // sign-out until somebody is signed in.
        if (payload.authenticated) state.isSwitchingAccount = false;
      })
      .addMatcher(isSignOutAction, (state) => ({ ...state, ...customerPreferences }));
  },
});

export const {
  addFavourite,
  addRecentlyTraded,
  addRecentSearch,
  hideDiscoverCard,
  removeFavourite,
  setBalancesVisible,
  setDefaultFavourites,
  setFavourites,
  setFTUEBannerTimer,
  setHapticsEnabled,
  setHasHiddenSmallBalances,
  setHasMadePtlOrder,
  setHasSeenAppRating,
  setHasSeenAutoEarnSuccessSheet,
  setHasSeenBuySuccessSheet,
  setHasSeenFuturesIntroPanel,
  setHasSeenIposIntroPanel,
  setHasSeenSellSuccessSheet,
  setHasSeenUnifiedEquitiesFeatureIntroPanel,
  setHasViewedLaunchpad,
  setIsSwitchingAccount,
  setPNLDisplayVariant,
  setPreferredPNLDisplay,
  setSystemStatus,
} = slice.actions;

/** What every sign-out control dispatches. */
export const appLogout = logout;

/**
 * The version equals the highest step in `preferenceMigrations`, and the two must rise together.
 * `Object.keys` also finds fields whose first value is undefined, such as `FTUEBannerTimer`, as
 * long as they are written out in their group.
 */
export const preferencesReducer = persistSlice<PreferencesState>(
  {
    key: PREFERENCES_REDUCER_KEY,
    version: 7,
    migrations: preferenceMigrations,
    fields: [
      ...(Object.keys(customerPreferences) as (keyof typeof customerPreferences)[]),
      ...(Object.keys(devicePreferences) as (keyof typeof devicePreferences)[]),
    ],
  },
  slice.reducer,
);

type State = StateWithPreferences;

/**
 * Returns the list itself rather than a copy: `keepWatchlist$` compares by identity to tell
 * whether it has changed.
 */
export const favoritesSelector = ({ app }: State) => app.favourites;
export const recentlyTradedSelector = ({ app }: State) => app.recentlyTraded;
export const recentlySearchedSelector = ({ app }: State) => app.recentSearches;
export const discoverCardsVisibilitySelector = ({ app }: State) => app.discoverCardsVisibility;
/**
 * Undefined for a card that was never hidden in this revision. The time is not compared with the
 * clock here, so a past one is returned as well, and the caller has to judge it.
 */
export const getCardHiddenUntilSelector =
  (card: DiscoverCard) =>
  ({ app }: State) =>
    app.discoverCardsVisibility[discoverCardKey(card)]?.hiddenUntil;
export const pnlDisplayVariantSelector = ({ app }: State) => app.pnlDisplayVariant;
export const preferredPNLDisplaySelector = ({ app }: State) => app.preferredPNLDisplay;
export const hasSeenBuySuccessSheetSelector = ({ app }: State) => app.hasSeenBuySuccessSheet;
export const hasSeenSellSuccessSheetSelector = ({ app }: State) => app.hasSeenSellSuccessSheet;
export const hasSeenAutoEarnSuccessSheetSelector = ({ app }: State) =>
  app.hasSeenAutoEarnSuccessSheet;
export const hasSeenFuturesIntroPanelSelector = ({ app }: State) => app.hasSeenFuturesIntroPanel;
export const hasSeenUnifiedEquitiesFeatureIntroPanelSelector = ({ app }: State) =>
  app.hasSeenUnifiedEquitiesFeatureIntroPanel;
export const hasSeenIposIntroPanelSelector = ({ app }: State) => app.hasSeenIposIntroPanel;
export const hasViewedLaunchpadSelector = ({ app }: State) => app.hasViewedLaunchpad;
/**
 * Undefined until a time is set, and again after a sign-out.
 */
export const FTUEBannerTimerSelector = ({ app }: State) => app.FTUEBannerTimer;
export const balancesVisibilitySelector = ({ app }: State) => app.areBalancesVisible;
export const hasHiddenSmallBalancesSelector = ({ app }: State) => app.hasHiddenSmallBalances;
export const hapticsEnabledSelector = ({ app }: State) => app.hapticsEnabled;
export const hasMadePtlOrderSelector = ({ app }: State) => app.hasMadePtlOrder;
export const isSwitchingAccountSelector = ({ app }: State) => app.isSwitchingAccount;

/** Once on a device, and only of somebody who has traded enough to have an opinion. */
export const canShowAppRatingSelector = ({ app }: State) =>
  app.recentlyTraded.length >= ASSETS_TRADED_BEFORE_RATING && !app.hasSeenAppRating;

// The flag service decides these for each account; every change of its flags reaches the store.
export const isWalletPayCreditCardEnabledSelector = () => getBooleanFlag('walletPayCreditCards');
export const isKoinlyAvailableSelector = () => getBooleanFlag('koinlyIntegration');

/** While the spot system is not fully online, some services are limited. */
export const appDegradedSelector = ({ app }: State) =>
  app.systemStatus !== undefined && app.systemStatus !== 'online';
