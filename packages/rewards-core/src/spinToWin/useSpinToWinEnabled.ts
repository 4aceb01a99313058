/*
 * Tells whether the customer is in variant A of the experiment.
 */
import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';

export const useSpinToWinEnabled = (): boolean =>
  useExperiment('rewardsSpinToWinExperiment') === 'A';
