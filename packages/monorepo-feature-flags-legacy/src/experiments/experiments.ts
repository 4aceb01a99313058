/*
 * Reads the flags that choose an experiment's variant and reports the start of the experiment to
 * the tracking plan. Two hooks return the value with a callback, for the caller to report when it
 * likes; the other two build on them and run that callback in an effect. Either way the report
 * passes through `track` and the one map of started experiments that the whole module shares.
 */
import { type TrackingPlan, useTrackingPlanContext } from '@frontend/monorepo-tracking-legacy';
import { useCallback, useEffect } from 'react';
import type { FlagKey } from '../define';
import { getFeatureFlagConfigs } from '../flags/flagConfigs';
import { useBooleanFlag, useStringFlag } from '../flags/flagHooks';
import { isNotInExperiment } from './notInExperiment';
import { startExperiment } from './startExperiment';

const startedExperimentsCache = new Map<string, string | boolean>();

export const clearStartedExperimentsCache = (): void => startedExperimentsCache.clear();

function track(plan: TrackingPlan, name: string | undefined, variant: string | boolean): void {
  // A flag without a name for its experiment is never reported, nor entered in the map.
  if (!name || !startExperiment(startedExperimentsCache, name, variant)) return;
  // Matters for booleans alone: `true` is sent as `active`, while a string such as `blue` goes out
  // as it is.
  const booleanVariant = variant ? 'active' : 'inactive';
  void plan.$experimentStarted({
    'Experiment name': name,
    'Variant name': typeof variant === 'string' ? variant : booleanVariant,
  });
}

interface StartableExperiment<Value> {
  value: Value;
  startExperimentTracking: () => void;
}

const getAlias = (key: string) => getFeatureFlagConfigs()[key]?.alias;

/** For screens that show the variant later than they read it. */
export function useGetStartExperiment(key: FlagKey<string>): StartableExperiment<string> {
  const value = useStringFlag(key);
  const plan = useTrackingPlanContext();
  const alias = getAlias(key);
  const startExperimentTracking = useCallback(() => {
    // Somebody left out, for example with `NOT_IN_EXPERIMENT_` and a reason, must not count as a
    // participant.
    if (typeof value === 'string' && !isNotInExperiment(value)) track(plan, alias, value);
  }, [plan, alias, value]);
  return { value, startExperimentTracking };
}

/** Both arms are reported. `experimentName` names a flag that was declared without an alias. */
export function useGetStartBoolExperiment(
  key: FlagKey<boolean>,
  experimentName?: string,
): StartableExperiment<boolean> {
  const value = useBooleanFlag(key);
  const plan = useTrackingPlanContext();
  // A declared alias wins over the caller's name.
  const name = getAlias(key) ?? experimentName;
  const startExperimentTracking = useCallback(() => track(plan, name, value), [plan, name, value]);
  return { value, startExperimentTracking };
}

export function useExperiment(key: FlagKey<string>): string {
  const { value, startExperimentTracking } = useGetStartExperiment(key);
  // The callback changes with the plan, alias or value, so a new variant runs the effect again.
  useEffect(startExperimentTracking, [startExperimentTracking]);
  return value;
}

export function useBoolExperiment(key: FlagKey<boolean>, experimentName?: string): boolean {
  const { value, startExperimentTracking } = useGetStartBoolExperiment(key, experimentName);
  useEffect(startExperimentTracking, [startExperimentTracking]);
  return value;
}
