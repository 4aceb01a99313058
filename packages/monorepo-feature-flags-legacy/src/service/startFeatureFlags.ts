import { getFeatureFlagConfigs } from '../flags/flagConfigs';
import { holdFlagMaps } from '../flags/flagStore';
import { connectLaunchDarkly } from './connectLaunchDarkly';
import type { ConnectableFlagClient } from './flagClient';
import { MAIN_SOURCE, mainClient, secondaryClients } from './flagClients';
import { identifyLDContext } from './identifyLDContext';

interface FlagServiceKeys {
  mobileKey?: string;
  /** Key of the project that the maker's apps share. */
  sharedMobileKey?: string;
}

const connect = (client: ConnectableFlagClient, key: string) =>
  client.connect(connectLaunchDarkly(key, client.deliver));

/** Called before the store is made; without a key the flags have their declared defaults. */
export function startFeatureFlags({ mobileKey, sharedMobileKey }: FlagServiceKeys): void {
  if (!mobileKey) return;
  holdFlagMaps(MAIN_SOURCE);
  connect(mainClient, mobileKey);
  if (sharedMobileKey) connect(secondaryClients.shared, sharedMobileKey);
  // The service delivers nothing before it knows for whom.
  void identifyLDContext(undefined);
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
