import { isNotInExperiment } from '../experiments/notInExperiment';
import { getFeatureFlagConfigs } from '../flags/flagConfigs';
import { getStringFlag } from '../flags/flagGetters';
import { flagMaps$, holdFlagMaps } from '../flags/flagStore';
import { connectLaunchDarkly } from './connectLaunchDarkly';
import { type ConnectableFlagClient, createFlagClient, type FlagClient } from './flagClient';

/** Flags that the maker's apps have in common live in a project of their own. */
export const SECONDARY_KEYS = { shared: 'shared' } as const;
export type SecondaryKey = keyof typeof SECONDARY_KEYS;

const MAIN_SOURCE = 'app';
const mainClient = createFlagClient(MAIN_SOURCE);
const secondaryClients: Record<SecondaryKey, ConnectableFlagClient> = {
  shared: createFlagClient('shared'),
};

export const allFlagClients = [mainClient, ...Object.values(secondaryClients)];

interface ExperimentDescriptor {
  alias?: string;
  variant?: string;
}

/** String flags that keep people out of an experiment by default are experiments. */
function getExperiments(): Record<string, ExperimentDescriptor> {
  const experiments = Object.entries(getFeatureFlagConfigs()).filter(([, { defaultValue }]) =>
    isNotInExperiment(defaultValue),
  );
  return Object.fromEntries(
    experiments.map(([key, { alias }]) => {
      const variant = getStringFlag(key);
      return [key, { alias, variant: isNotInExperiment(variant) ? undefined : variant }];
    }),
  );
}

export const getLDClient = (): FlagClient => mainClient;
export const getSecondaryLDClient = (key: SecondaryKey): FlagClient => secondaryClients[key];

export const launchDarklyService = {
  flags$: flagMaps$,
  get experiments() {
    return getExperiments();
  },
  getClient: getLDClient,
  getSecondaryClient: getSecondaryLDClient,
};

/** Called before the store is made; without keys the flags have their declared defaults. */
export function startFeatureFlags({
  mobileKey,
  sharedMobileKey,
}: {
  mobileKey?: string;
  sharedMobileKey?: string;
}): void {
  const connect = (client: ConnectableFlagClient, key: string) =>
    client.connect(connectLaunchDarkly(key, client.deliver));
  if (mobileKey) {
    holdFlagMaps(MAIN_SOURCE);
    connect(mainClient, mobileKey);
  }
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
