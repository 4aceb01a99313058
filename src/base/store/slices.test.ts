/*
 * Checks the reducers of the feature registry as one state, and on the preferences slice how
 * redux-persist brings back what a device holds. Most tests are pure: they fold actions over a
 * state that starts anew with each call of after, so nothing passes from one to the next. The
 * tests of stored preferences write to persistentStorage first and then let a real store read it.
 * The import of the startup modules comes for its effect alone.
 */
import '../../shell/startup/modules';
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage } from '@frontend/storage';
import { combineReducers, legacy_createStore, type UnknownAction } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';
import { updateAssetsColorCode } from '../../markets/markets/assetColorCodes';
import { setHasEvaluatedAutoEarnPanel } from '../../money/earn/earnSlice';
import { updateAssetPriceChartData } from '../../trading/assetView/assetPriceChartSlice';
import { setAssetViewChartInterval } from '../../trading/assetView/assetViewSlice';
import * as loading from '../appLoading/appLoadingSlice';
import { deleteApprovedDevice, setApprovedDevices } from '../appLoading/securityActions';
import {
  addRecentlyTraded,
  preferencesReducer,
  setBalancesVisible,
} from '../preferences/preferencesSlice';
import { mergeFeatures } from '../registry/registry';

const reducer = combineReducers(mergeFeatures('reducers'));
/**
 * The undefined state makes every reducer give its initial value, and reduce then applies the
 * actions in order. Two calls never share a state, so their results can be compared.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce(reducer, reducer(undefined, { type: 'start' }));
const currency = (asset: string) => ({ asset, asset_class: 'currency' });

describe('stored preferences', () => {
  // Builds the text in the form that redux-persist stores: each field is serialised by itself,
  // then the object around them. So hapticsEnabled: false becomes "hapticsEnabled":"false". The
  // version in _persist decides which migrations run.
  const store = (version: number, fields: object) =>
    JSON.stringify(
      Object.fromEntries(
        Object.entries({ ...fields, _persist: { version } }).map(([key, value]) => [
          key,
          JSON.stringify(value),
        ]),
      ),
    );

  // Only the fields named in the last column are compared. From version 0, 'BTC' becomes { asset:
  // 'BTC', asset_class: 'currency' }, while hapticsEnabled comes through as it was. From version
  // 4, 'percentage' and the favourites stay, and only hasSeenAutoEarnSuccessSheet is set back.
  test.each([
    [
      'the first version names its assets anew',
      store(0, { recentlyTraded: ['BTC'], hasSeenBuySuccessSheet: true, hapticsEnabled: false }),
      {
        recentlyTraded: [currency('BTC')],
        favourites: [],
        discoverCardsVisibility: {},
        pnlDisplayVariant: 'amount',
        hasSeenBuySuccessSheet: false,
        hapticsEnabled: false,
      },
    ],
    [
      'a later version passes only the steps above it',
      store(4, {
        favourites: [currency('ETH')],
        pnlDisplayVariant: 'percentage',
        hasSeenAutoEarnSuccessSheet: true,
      }),
      {
        favourites: [currency('ETH')],
        pnlDisplayVariant: 'percentage',
        hasSeenAutoEarnSuccessSheet: false,
      },
    ],
    ['a newer app’s state is set aside', store(99, { favourites: 'other' }), { favourites: [] }],
    ['a damaged state is set aside', '{"favourites":', { favourites: [] }],
  ])('%s', async (_name, stored, restored) => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    // Must come before persistStore, which starts the reading.
    persistentStorage.set('persist:app', stored);
    const slice = legacy_createStore(preferencesReducer);
    await new Promise<void>((resolve) => {
      // The callback runs once the state is restored, which happens asynchronously, so persistor
      // is already assigned there. Pausing and flushing leaves no write pending that could reach
      // the next case.
      const persistor = persistStore(slice, null, () => {
        persistor.pause();
        void persistor.flush().then(() => resolve());
      });
    });
    expect(slice.getState()).toMatchObject(restored);
  });
});

test('a sign-out leaves what belongs to the device or to the launch', () => {
  const used = [
    setBalancesVisible(false),
    setAssetViewChartInterval('1W'),
    setHasEvaluatedAutoEarnPanel(),
    loading.loadAccountData(true),
  ];
  // The whole state is compared, so a slice that answers the sign-out by clearing one of these
  // values fails here.
  expect(after(...used, setAuthenticated(false))).toEqual(after(...used));
});

test('retries are counted until the load is asked for afresh', () => {
  const failures = [
    loading.loadAssetsError(new Error('down')),
    loading.loadAssetsError(),
    loading.loadPairsError(),
    loading.loadAccountData(true),
    loading.loadAccountData(true),
    loading.loadSecondaryAccountData(true),
  ];
  // The flag tells a retry from a new request: true raises the counter, false puts it back to 0.
  const fresh = [
    loading.loadAssets(),
    loading.loadPairs(),
    loading.loadAccountData(false),
    loading.loadSecondaryAccountData(false),
  ];
  // The counters are compared by their order in the slice, not by name, so a field added to
  // appLoading or moved within it changes these arrays.
  expect(Object.values(after(...failures).appLoading)).toEqual([1, 1, 2, 1]);
  expect(Object.values(after(...failures, ...fresh).appLoading)).toEqual([0, 0, 0, 0]);
});

test('a chart is kept once for each pair and interval', () => {
  const { assetPriceChart } = after(
    updateAssetPriceChartData('BTC/USD', [1], '24H'),
    updateAssetPriceChartData('BTC/USD', [2], '1W'),
    updateAssetPriceChartData('BTC/USD', [3], '24H'),
  );
  // The key joins pair and interval. The third update has the key of the first, so [3] replaces
  // [1], and the week's [2] stays.
  expect(assetPriceChart.data).toMatchObject({
    'BTC/USD-24H': { data: [3] },
    'BTC/USD-1W': { data: [2] },
  });
});

test('an asset traded again moves to the front', () => {
  const { app } = after(...['BTC', 'ETH', 'BTC'].map((name) => addRecentlyTraded(currency(name))));
  expect(app.recentlyTraded).toEqual([currency('BTC'), currency('ETH')]);
});

test('only the named device is deleted', () => {
  const devices = ['phone', 'tablet'].map((id) => ({ id, last_login: 0 }));
  const { security } = after(
    setApprovedDevices({ devices }),
    deleteApprovedDevice('unknown'),
    deleteApprovedDevice('phone'),
  );
  // An array must match in length, so exactly one device may remain, though its last_login need
  // not be named. The unknown id has removed nothing.
  expect(security).toMatchObject({ currentDeviceId: '', approvedDevices: [{ id: 'tablet' }] });
});

test('colour codes get their mark once', () => {
  const colored = (color_code: string) => ({ metadata: { color_code } });
  // A code without the mark gets it, one that has it is left alone, and an asset without metadata
  // passes through.
  expect(updateAssetsColorCode([colored('f7931a'), colored('#627eea'), {}])).toEqual([
    colored('#f7931a'),
    colored('#627eea'),
    {},
  ]);
});
