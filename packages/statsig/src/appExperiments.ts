import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import { type EvaluationOptions, getStatsigClient } from './experimentClient';
import { type ExperimentExposure, useExperimentVariant } from './experimentVariant';
import type { ExperimentName, GateName } from './names';
import { useClientValue } from './useStatsigClient';

export function onExperimentStarted({ experimentName, variant }: ExperimentExposure): void {
  void trackingPlan.$experimentStarted({
    'Experiment name': experimentName,
    'Variant name': variant,
  });
}

/** Reports the exposure by itself, unless the caller wants to choose the moment. */
export const useExperiment = (
  experimentName: ExperimentName,
  { autoStartExperiment = true }: { autoStartExperiment?: boolean } = {},
) => useExperimentVariant(experimentName, { autoStartExperiment, onExperimentStarted });

export const checkGate = (name: GateName, options?: EvaluationOptions): boolean =>
  getStatsigClient().checkGate(name, options);

export interface GateDefinition {
  kind: 'gate';
  key: GateName;
}

export function useGate(gate: GateName | GateDefinition): { value: boolean } {
  const name = typeof gate === 'string' ? gate : gate.key;
  const value = useClientValue(() => checkGate(name, { disableExposureLog: true }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new value is an exposure
  useEffect(() => {
    checkGate(name);
  }, [name, value]);
  return { value };
}
