/*
 * Connects the funding code to the experiment service: gates, variants with exposure tracking, and
 * the rollout document for funding methods. The document is parsed into a resolver that asks the
 * client for gates and variants when a method is judged, not when the document is read. The hook
 * at the end keeps the latest reading in state and takes a new one whenever the client announces
 * changed values.
 */
import {
  asExperimentName,
  type ExperimentClient,
  type ExperimentName,
  type GateName,
  getExperimentVariant,
  getStatsigClient,
  onExperimentStarted,
  useExperimentVariant,
  useGate,
} from '@frontend/statsig';
import { useEffect, useState } from 'react';
import type { MethodConfigSources } from '../types';
import { createMethodConfigResolver, parseFundingMethodsConfigs } from './methodConfig';

export const useGateValue = (gate: GateName): { value: boolean } =>
  useGate({ key: gate, kind: 'gate' });

interface TrackingOptions {
  autoStartExperiment?: boolean;
  enabled?: boolean;
}

/**
 * The tracking callback is spread in last, so options cannot replace it.
 */
export const useExperimentVariantWithTracking = (name: ExperimentName, options?: TrackingOptions) =>
  useExperimentVariant(name, { ...options, onExperimentStarted });

export const getExperimentVariantWithTracking = (
  client: ExperimentClient,
  name: ExperimentName,
  options?: TrackingOptions,
) => getExperimentVariant(client, name, { ...options, onExperimentStarted });

function readRollouts(): Pick<MethodConfigSources, 'resolveMethodConfig'> & {
  statsigEnabled: boolean;
} {
  const client = getStatsigClient();
  const document = parseFundingMethodsConfigs(
    client.getDynamicConfig('funding_methods_configs').value,
  );
  // A document that cannot be used and an empty one count alike as none, which leaves the decision
  // to the flag.
  if (!document || Object.keys(document).length === 0) return { statsigEnabled: false };
  return {
    statsigEnabled: true,
    resolveMethodConfig: createMethodConfigResolver(document, {
      checkGate: (gate) => client.checkGate(gate),
      // Judging a method counts as taking part in its experiment, so the exposure starts with the
      // read.
      getVariant: (experiment) =>
        getExperimentVariantWithTracking(client, asExperimentName(experiment), {
          autoStartExperiment: true,
        }).variant,
    }),
  };
}

/** The experiment service decides which methods are offered once it has a document on them; until then the flag does. */
export function useResolveMethodConfig() {
  // The function itself is passed, so React calls it for the first render only.
  const [rollouts, setRollouts] = useState(readRollouts);
  useEffect(() => {
    const client = getStatsigClient();
    // Each reading is a new object, so readers render again and ask for new verdicts even if the
    // document is unchanged.
    const update = () => setRollouts(readRollouts());
    client.on('values_updated', update);
    // The same function reference has to be given to `off`, or the listener would outlive the
    // component.
    return () => client.off('values_updated', update);
  }, []);
  return rollouts;
}
