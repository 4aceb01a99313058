import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';

/** The simple editor has the line and the keypad, and neither intervals nor step buttons. */
export const useSimplePriceTargetExperiment = () => ({
  simplePriceTarget: useExperiment('simplePriceTargetExperiment') === 'A',
});
