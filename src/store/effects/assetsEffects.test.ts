import '../../../testing/actionLog';
import { appReady } from '@frontend/app-core';
import { runStore } from '../../../testing/runStore';
import { assetsLoadedSelector } from '../reducers/assets';

jest.mock('@frontend/monorepo-websocket-legacy', () => ({
  ...jest.requireActual('@frontend/monorepo-websocket-legacy'),
  getExponentialBackoff: () => 10,
}));

const app = runStore();

test('the list of assets is asked for again until it comes', async () => {
  await app.sandbox.fault({ route: 'GET /markets/assets', status: 500, times: 2 });
  app.dispatch(appReady());
  await app.until(assetsLoadedSelector);
  expect(app.takeActions(/LOAD_ASSETS_ERROR/)).toHaveLength(2);
});
