/*
 * Loads `openInitialURL` three times against the same launch link and records what reaches the
 * stubbed `openDeepLink`.
 */
import type { LinkState } from './linkState';

const mockUpdate = { status: 'idle', tell: () => {} };
const mockOpened: string[] = [];
jest.mock('./openDeepLink', () => ({
  openDeepLink: async (link: string) => mockOpened.push(link) > 0,
}));
jest.mock('@frontend/support-center-mobile', () => ({ getInitialUrl: async () => undefined }));
jest.mock('./platformLinks', () => ({ getLaunchLink: async () => 'vorlan://reset/1' }));
jest.mock('@frontend/ota-updates-manager', () => ({
  otaUpdates: {
    getState: () => mockUpdate,
    subscribe(tell: () => void) {
      mockUpdate.tell = tell;
    },
  },
}));

async function startScripts(): Promise<void> {
  // The stored digest is read while the module loads, so each start needs a fresh copy of it.
  jest.resetModules();
  await require('./openInitialURL').openInitialURL({} as LinkState);
}

test('an update that starts the scripts anew follows the launch’s link no second time', async () => {
  await startScripts();
  mockUpdate.status = 'restarting';
  mockUpdate.tell();
  await startScripts();
  expect(mockOpened).toEqual(['vorlan://reset/1']);
  // Another launch, by another press on the same link.
  await startScripts();
  // The second start cleared the stored digest as it loaded, so the third has nothing to match.
  expect(mockOpened).toHaveLength(2);
});
