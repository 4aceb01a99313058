/*
 * Works out one feature's state for the current customer: a stored choice first, then the flag's
 * value, then false. It subscribes to the overrides and the user hash, so a new choice or another
 * customer updates the caller.
 */
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import {
  type BetaTestingFeature,
  type BetaTestingFeatureState,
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
  const overrides = byUser[getBetaTestingUserKey(useSelector(userHashSelector))];
  // A value that is not stable passes through unheld, leaving the place free for the loaded one.
  const value = stable ? getStableBetaTestingFeatureFlagValue(feature, flagValue) : flagValue;
  return getBetaTestingFeatureState(feature, { [feature]: value }, overrides ?? {});
}
