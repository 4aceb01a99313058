import { loadOnceOnline } from '@frontend/app-core';
import { persistentStorage } from '@frontend/storage';
import { LONGEST_LOADING_MS } from '@frontend/zweb-request';
import type { ExperimentClient } from './experimentClient';
import { buildStatsigUser, getOrCreateAbUuid } from './statsigUser';

/** After this long the app goes on with the values of the last run. */
const PATIENCE_MS = 3000;

const storageProvider = {
  isReady: () => true,
  isReadyResolver: () => null,
  getProviderName: () => 'persistent',
  getItem: (key: string) => persistentStorage.getString(key) ?? null,
  setItem: (key: string, value: string) => persistentStorage.set(key, value),
  removeItem: (key: string) => {
    persistentStorage.remove(key);
  },
  getAllKeys: () => persistentStorage.getAllKeys(),
};

/** Loads the service's library, which a build without a key never does. */
export async function connectStatsig(sdkKey: string): Promise<ExperimentClient> {
  const { StatsigClient } = await loadOnceOnline(() => import('@statsig/js-client'));
  const user = buildStatsigUser({ abUuid: getOrCreateAbUuid() });
  const client = new StatsigClient(sdkKey, user, {
    storageProvider,
    // What comes later is kept for the next run.
    networkConfig: { networkTimeoutMs: LONGEST_LOADING_MS },
  });
  await client.initializeAsync({ timeoutMs: PATIENCE_MS });
  return client;
}
