/*
 * Turns flags and experiment variants into the yes-or-no answers that the cards ask for. Two of
 * the hooks also hand out startExperimentTracking, so the component decides when tracking starts.
 */
import { useBooleanFlag, useGetStartExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

/**
 * CONTROL and unknown variants count as not enabled.
 */
const isAOrB = (variant: string) => variant === 'A' || variant === 'B';

export const useNewCmsActionsEnabled = () => useBooleanFlag('neoTheatre');

export function useMarginExperimentVariant() {
  const { value, startExperimentTracking } = useGetStartExperiment('marginExperimentVariant');
  return { value, startExperimentTracking, isEnabled: isAOrB(value) };
}

/**
 * CONTROL is in the experiment without seeing the card: it gives true and false, A gives true and
 * true, and any other variant gives false twice.
 */
export function useIsVorlanPlusPotentialFeeSavedCardEnabled() {
  // With the automatic start off, reading the variant here does not start tracking; the caller
  // does that with the function returned below.
  const { variant, startExperimentTracking } = useExperiment(
    'vorlan_plus_show_potential_fee_saved_home_card',
    { autoStartExperiment: false },
  );
  return {
    isInPotentialFeeSavedCardExperiment: variant === 'A' || variant === 'CONTROL',
    isPotentialFeeSavedCardEnabled: variant === 'A',
    startExperimentTracking,
  };
}
