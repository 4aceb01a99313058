import type { FlagKey } from '../define';
import { isNotInExperiment } from '../experiments/notInExperiment';
import { getFeatureFlagConfigs } from '../flags/flagConfigs';
import { getStringFlag } from '../flags/flagGetters';
import { flagMaps$ } from '../flags/flagStore';
import { getLDClient, getSecondaryLDClient } from './flagClients';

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
      const variant = getStringFlag(key as FlagKey<string>);
      return [key, { alias, variant: isNotInExperiment(variant) ? undefined : variant }];
    }),
  );
}

export const launchDarklyService = {
  flags$: flagMaps$,
  get experiments() {
    return getExperiments();
  },
  getClient: getLDClient,
  getSecondaryClient: getSecondaryLDClient,
};
