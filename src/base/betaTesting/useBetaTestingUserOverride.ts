import { useObserved } from '@frontend/hooks';
import { useStoredValue } from '@frontend/storage';
import {
  type BetaTestingFeature,
  type BetaTestingFeatureState,
  betaTestingUserHash$,
  getBetaTestingFeatureState,
  getBetaTestingUserKey,
  getStableBetaTestingFeatureFlagValue,
  overridesByUser,
} from './betaTestingStore';

/** `stable` is off while the value is still loading, so that no passing value is held. */
export function useBetaTestingUserOverride(
  feature: BetaTestingFeature,
  flagValue: boolean | undefined,
  stable = true,
): BetaTestingFeatureState {
  const [byUser] = useStoredValue(overridesByUser);
  const overrides = byUser[useObserved(() => getBetaTestingUserKey(betaTestingUserHash$.get()))];
  const value = stable ? getStableBetaTestingFeatureFlagValue(feature, flagValue) : flagValue;
  return getBetaTestingFeatureState(feature, { [feature]: value }, overrides ?? {});
}
