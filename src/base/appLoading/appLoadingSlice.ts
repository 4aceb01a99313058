/*
 * Defines the actions that ask for account data and public lists or deliver those lists, and
 * counts the retries of each kind of load. Asset and pair counts rise with an error action,
 * account counts with a request marked as a retry, and a fresh request sets them back to 0. The
 * loading effects read the account count to space their checks. The delivered lists are not kept
 * here: the assets reducer takes them from the same actions.
 */
import type { StateWithLoading } from '@frontend/monorepo-user-account-legacy';
import {
  accountPreferencesLoadedSelector,
  accountProfileLoadedSelector,
  accountSettingsLoadedSelector,
  createLoadingSelector,
  loadAccountPreferences,
  loadAccountProfile,
  loadAccountSettings,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import type { AssetInfo, MarketCaps, Pair } from '@frontend/zweb-internal-handlers';
import { createAction, createReducer } from '@reduxjs/toolkit';

export { createLoadingSelector };

/**
 * The two flags are independent: isRetry matters only to the count in this slice, while force
 * makes the effect load everything, however fresh it is. Left out, they mean a fresh request for
 * what is missing or stale.
 */
export const loadAccountData = createAction(
  'APP_LOADING/LOAD_ACCOUNT_DATA',
  (isRetry?: boolean, force?: boolean) => ({ payload: { isRetry, force } }),
);
export const loadSecondaryAccountData = createAction(
  'APP_LOADING/LOAD_SECONDARY_ACCOUNT_DATA',
  (isRetry?: boolean, force?: boolean, isExpress?: boolean) => ({
    payload: { isRetry, force, isExpress },
  }),
);

/** What the customer may trade instantly. */
export const loadPtlAssets = createAction('PTL/LOAD_ASSETS');

export const loadAssets = createAction('ASSET/LOAD_ASSETS');
export const loadAssetsError = createAction('ASSET/LOAD_ASSETS_ERROR', (error?: unknown) => ({
  payload: { error },
}));
/**
 * The assets reducer keeps only the list; prices and class travel along in the payload.
 */
export const setAssets = createAction(
  'ASSET/SET_ASSETS',
  (assets: AssetInfo[], assetPrices?: unknown, assetClass?: string) => ({
    payload: { assets, assetPrices, assetClass },
  }),
);
export const loadPairs = createAction('ASSET/LOAD_PAIRS');
export const loadPairsError = createAction('ASSET/LOAD_PAIRS_ERROR', (error?: unknown) => ({
  payload: { error },
}));
export const setPairs = createAction('ASSET/SET_PAIRS', (pairs: Pair[], assetClass?: string) => ({
  payload: { pairs, assetClass },
}));
/**
 * The age is in minutes, so the default of 1440 is one day.
 */
export const loadAssetMarketCaps = createAction(
  'ASSET/LOAD_ASSET_MARKET_CAPS',
  (maxAgeInMins = 1440) => ({ payload: { maxAgeInMins } }),
);
/**
 * After a failed load marketCaps is undefined and errors tells why. The assets reducer then keeps
 * what it had.
 */
export const setAssetMarketCaps = createAction(
  'ASSET/SET_ASSET_MARKET_CAPS',
  (
    fetchedAtTimestamp: number,
    marketCaps: MarketCaps['data'] | undefined,
    global: MarketCaps['global'],
    errors?: readonly unknown[],
  ) => ({
    payload: { fetchedAtTimestamp, marketCaps, global, errors },
  }),
);

/** How often each load was tried again since it was last asked for afresh. */
const initialState = {
  assetDataRetryCount: 0,
  assetPairDataRetryCount: 0,
  accountDataRetryCount: 0,
  secondaryAccountDataRetryCount: 0,
};

type AppLoadingState = typeof initialState;

export interface StateWithAppLoading {
  appLoading: AppLoadingState;
}

export const appLoadingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(loadAssets, (state) => {
      // The request carries no retry flag, so each one starts the count anew.
      state.assetDataRetryCount = 0;
    })
    .addCase(loadAssetsError, (state, { payload }) => {
      // An error action without an error value leaves the count as it is.
      if (payload.error) state.assetDataRetryCount += 1;
    })
    .addCase(loadPairs, (state) => {
      state.assetPairDataRetryCount = 0;
    })
    .addCase(loadPairsError, (state) => {
      // Unlike for the assets, the action counts even without an error value.
      state.assetPairDataRetryCount += 1;
    })
    .addCase(loadAccountData, (state, { payload }) => {
      // A fresh request followed by two retries gives 0, 1, 2, and the next fresh one 0 again. The
      // effect relies on this to begin with the shortest wait.
      state.accountDataRetryCount = payload.isRetry ? state.accountDataRetryCount + 1 : 0;
    })
    .addCase(loadSecondaryAccountData, (state, { payload }) => {
      state.secondaryAccountDataRetryCount = payload.isRetry
        ? state.secondaryAccountDataRetryCount + 1
        : 0;
    });
});

export const accountDataRetryCountSelector = ({ appLoading }: StateWithAppLoading) =>
  appLoading.accountDataRetryCount;

/** Whether everything is there that the customer's screens rely on. */
export const hasAppDataLoadedSelector = (state: StateWithUserAccount): boolean =>
  accountSettingsLoadedSelector(state) &&
  accountPreferencesLoadedSelector(state) &&
  accountProfileLoadedSelector(state);

type LoadingState = StateWithLoading;

/**
 * Each loading selector takes the type from the action itself, so the two stay in step if the type
 * is renamed.
 */
export const loadingAccountProfileSelector: (state: LoadingState) => boolean =
  createLoadingSelector(loadAccountProfile.type);
export const loadingAccountSettingsSelector: (state: LoadingState) => boolean =
  createLoadingSelector(loadAccountSettings.type);
export const loadingAccountPreferencesSelector: (state: LoadingState) => boolean =
  createLoadingSelector(loadAccountPreferences.type);
export const loadingAssetsSelector: (state: LoadingState) => boolean = createLoadingSelector(
  loadAssets.type,
);
