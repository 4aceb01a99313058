import { useGetStartExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

const FTUE_HOME_VARIANTS = ['A', 'B', 'C'];

/** Variant "A" has the buy and sell buttons on the home page instead of in the tab bar. */
export function useExperiment286() {
  const { variant } = useExperiment('exp-286_single_action_ctas_in_the_home_page_v1');
  return { variant, isVariantA: variant === 'A' };
}

/** The exposure counts only once the caller says so. */
export function useFtueHomeScreenVariant() {
  const { value, startExperimentTracking } = useGetStartExperiment('ftueHomeScreenExperiment');
  return { variant: value, isEnabled: FTUE_HOME_VARIANTS.includes(value), startExperimentTracking };
}
