/*
 * Reads an experiment's variant and starts it automatically unless `options` says otherwise;
 * `onExperimentStarted` comes last, so options can't replace it.
 */
import { type ExperimentName, onExperimentStarted, useExperimentVariant } from '@frontend/statsig';

export const useRewardExperiment = (
  experimentName: ExperimentName,
  options?: { autoStartExperiment?: boolean; enabled?: boolean },
) =>
  useExperimentVariant(experimentName, {
    autoStartExperiment: true,
    ...options,
    onExperimentStarted,
  });
