import { useSelector } from '@legendapp/state/react';
import {
  type BetaTestingFeature,
  type BetaTestingFeatureState,
  betaTestingStore$,
  betaTestingUserHash$,
  getBetaTestingFeatureState,
  getBetaTestingUserKey,
  getStableBetaTestingFeatureFlagValue,
} from './betaTestingStore';

/** `stable` is off while the value is still loading, so that no passing value is held. */
export function useBetaTestingUserOverride(
  feature: BetaTestingFeature,
  flagValue: boolean | undefined,
  stable = true,
): BetaTestingFeatureState {
  const overrides = useSelector(() =>
    betaTestingStore$.overridesByUser[getBetaTestingUserKey(betaTestingUserHash$.get())]?.get(),
  );
  const value = stable ? getStableBetaTestingFeatureFlagValue(feature, flagValue) : flagValue;
  return getBetaTestingFeatureState(feature, { [feature]: value }, overrides ?? {});
}
