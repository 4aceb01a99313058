import { getSoundFields, parseStoredRecord, persistentStorage } from '@frontend/storage';
import { getFeatureFlagConfigs } from '../flags/flagConfigs';
import { connectLaunchDarkly } from './connectLaunchDarkly';
import type { ConnectableFlagClient } from './flagClient';
import { mainClient, secondaryClients } from './flagClients';

interface FlagServiceKeys {
  mobileKey?: string;
  /** Key of the project that the maker's apps share. */
  sharedMobileKey?: string;
}

/** A stored value that is not of the kind of the flag's default is set aside. */
function readStoredFlags(item: string): Record<string, unknown> {
  const defaults = Object.entries(getFeatureFlagConfigs()).map(([key, { alias, defaultValue }]) => [
    alias ?? key,
    defaultValue,
  ]);
  const stored = parseStoredRecord(persistentStorage.getString(item), {});
  return getSoundFields<Record<string, unknown>>(stored, Object.fromEntries(defaults));
}

/** The library loads later than the first screen, which gets the values of the last run. */
function connect(client: ConnectableFlagClient, key: string): void {
  const item = `feature-flags.${client.source}`;
  client.deliver(readStoredFlags(item));
  client.connect(
    connectLaunchDarkly(key, (values) => {
      client.deliver(values);
      persistentStorage.set(item, JSON.stringify(values));
    }),
  );
}

/**
 * Without a key the flags have their declared defaults. The service delivers nothing before
 * `identifyLDContext` has told it for whom. Called once the modules are configured.
 */
export function startFeatureFlags({ mobileKey, sharedMobileKey }: FlagServiceKeys): void {
  if (mobileKey) connect(mainClient, mobileKey);
  if (sharedMobileKey) connect(secondaryClients.shared, sharedMobileKey);
}

/** Replaces what the app's own client holds, each flag under the key that the code asks for. */
export function setLocalFlags(flags: Record<string, unknown>): void {
  const configs = getFeatureFlagConfigs();
  mainClient.deliver(
    Object.fromEntries(
      Object.entries(flags).map(([key, value]) => [configs[key]?.alias ?? key, value]),
    ),
  );
}
