/*
 * Reads a JSON flag and reports the customer's variant to tracking from an effect.
 */
import { NOT_IN_EXPERIMENT, useJsonFlag } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';

/**
 * The last variant reported for each flag. It lives outside the hook, so remounting or using the
 * flag on a second screen doesn't report it again.
 */
const reported = new Map<string, string>();

/** A flag whose value is reported as an exposure, once for each variant while the app runs. */
export function useFundingExperiment(
  name: Parameters<typeof useJsonFlag>[0],
  { shouldEmitExperimentStarted = true } = {},
): unknown {
  const value: unknown = useJsonFlag(name);
  const isInExperiment = value !== undefined && value !== NOT_IN_EXPERIMENT;
  // An object is compared by its JSON text, so a new but equal object isn't taken for another
  // variant.
  const variant = typeof value === 'string' ? value : JSON.stringify(value);

  useEffect(() => {
    if (!shouldEmitExperimentStarted || !isInExperiment || reported.get(name) === variant) return;
    reported.set(name, variant);
    void trackingPlan.$experimentStarted({ 'Experiment name': name, 'Variant name': variant });
  }, [name, variant, isInExperiment, shouldEmitExperimentStarted]);
  return value;
}
