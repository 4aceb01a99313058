/*
 * Reads two experiments of the asset page, each switched on by variant A. The first doesn't start
 * by itself, so its caller has to call `startExperimentTracking`.
 */
import { useExperiment as useFlagExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { useExperiment } from '@frontend/statsig';

/** Puts the order at a target price beside Buy. */
export function useAssetPageCtaExperiment() {
  const { variant, startExperimentTracking } = useExperiment(
    'exp-259_make_custom_orders_more_prominent_on_the_asset_pages_v1',
    { autoStartExperiment: false },
  );
  return { variant, isEnabled: variant === 'A', startExperimentTracking };
}

export const useAssetShareExperiment = () => ({
  isShareAssetExperimentEnabled: useFlagExperiment('assetShareExperiment') === 'A',
});
