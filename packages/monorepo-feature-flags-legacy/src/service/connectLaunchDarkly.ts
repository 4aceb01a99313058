import { loadOnceOnline } from '@frontend/app-core';
import { persistentStorage } from '@frontend/storage';
import type { DeliverFlags, FlagService } from './flagClient';

const storage = {
  get: async (key: string) => persistentStorage.getString(key) ?? null,
  set: async (key: string, value: string) => persistentStorage.set(key, value),
  clear: async (key: string) => {
    persistentStorage.remove(key);
  },
};

/** Loads the service's library, which a build without a key never does. */
export async function connectLaunchDarkly(
  mobileKey: string,
  deliver: DeliverFlags,
): Promise<FlagService> {
  const sdk = await loadOnceOnline(() => import('@launchdarkly/react-native-client-sdk'));
  const client = new sdk.ReactNativeLDClient(mobileKey, sdk.AutoEnvAttributes.Disabled, {
    storage,
  });
  const deliverAll = () => deliver(client.allFlags());
  client.on('change', deliverAll);
  return {
    identify: async (context) => {
      await client.identify(context);
      deliverAll();
    },
  };
}
