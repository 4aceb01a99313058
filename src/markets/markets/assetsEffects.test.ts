/*
 * Runs the asset effects in a real store against the sandbox and checks what reaches the state and
 * the observables. The first test makes both requests fail before they succeed. The second sets
 * the age of the market caps by hand to show when a new request is due.
 */
import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { runStore } from '../../../testing/runStore';
import { loadAssetMarketCaps, setAssetMarketCaps } from '../../base/appLoading/appLoadingSlice';
import { assetsLoadedSelector, marketCapDataSelector } from '../../base/appLoading/assetsSlice';
import { assetsByPrice$, marketCapData$ } from '../../base/observables/assets';

jest.mock('@frontend/monorepo-websocket-legacy', () => ({
  ...jest.requireActual('@frontend/monorepo-websocket-legacy'),
  // A short constant wait in place of the growing one, so that the retries finish within the test.
  getExponentialBackoff: () => 10,
}));

const app = runStore();

test('the assets and their market caps are asked for again until they come', async () => {
  await app.sandbox.fault({ route: 'GET /markets/assets', status: 500, times: 2 });
  await app.sandbox.fault({ route: 'GET /markets/market-cap', status: 500, times: 1 });
  app.dispatch(appReady());
  await app.until((state) => assetsLoadedSelector(state) && marketCapDataSelector(state));
  // It's megabytes long, and the formatters have it too.
  expect(await app.sandbox.calls('GET /markets/assets')).toBe(1);
  expect(marketCapData$.peek().BTC?.market_cap_rank).toBe(1);
  expect(assetsByPrice$.peek()[0]?.asset).toBe('BTC');
});

test('market caps are asked for only once they are too old, and outlast a failure', async () => {
  // Empty caps, dated ten minutes back, make a new request visible: `BTC` can come only from an
  // answer.
  app.dispatch(setAssetMarketCaps(Date.now() - 10 * 60_000, {}, undefined));
  app.dispatch(loadAssetMarketCaps());
  await app.settle();
  expect(marketCapData$.peek()).toEqual({});

  // The age has now reached the limit of ten minutes, and an age equal to the limit is already too
  // old.
  app.dispatch(loadAssetMarketCaps(10));
  await app.settle();
  // This is what the effect dispatches after a failure: no caps at all. The ones loaded before
  // must survive it.
  app.dispatch(setAssetMarketCaps(Date.now(), undefined, undefined, []));
  expect(marketCapData$.peek()).toHaveProperty('BTC');
});
