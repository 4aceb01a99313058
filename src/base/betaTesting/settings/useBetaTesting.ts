/*
 * Gathers the state of the beta features for the settings sheet. The flag and the experiment first
 * pass through the store's held values, are then combined with the overrides of the current
 * customer, and leave as a list of the visible features.
 */
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useStoredValue } from '@frontend/storage';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useAgenticUIRedesignEnabledFeatureFlag } from '../agenticUIRedesign';
import { useAiHomeChangesExperiment } from '../aiHomeChanges';
import {
  BETA_TESTING_CONFIG,
  type BetaTestingFeature,
  type BetaTestingFeatureState,
  getBetaTestingFeatureState,
  getBetaTestingUserKey,
  getStableBetaTestingFeatureFlagValue,
  overridesByUser,
} from '../betaTestingStore';

/**
 * The order of the config's keys is also the order of the switches in the sheet.
 */
const FEATURES = Object.keys(BETA_TESTING_CONFIG) as BetaTestingFeature[];

/** What a tester may switch, and how each stands. */
export function useBetaTesting(): { features: BetaTestingFeatureState[] } {
  const redesign = useAgenticUIRedesignEnabledFeatureFlag();
  const home = useAiHomeChangesExperiment();
  // Undefined while loading, so that the store holds no provisional value. Without an override or
  // an earlier held value the feature then counts as disabled.
  const aiHomeChanges = home.isLoading ? undefined : home.isAiHomeChangesExperimentEnabled;
  const userKey = getBetaTestingUserKey(useSelector(userHashSelector));
  const [byUser] = useStoredValue(overridesByUser);
  const overrides = byUser[userKey];

  // The memo keeps the list identical between renders, and the editor's draft is memoized on that
  // list.
  const features = useMemo(() => {
    const defaults = {
      agenticUIRedesignEnabled: getStableBetaTestingFeatureFlagValue(
        'agenticUIRedesignEnabled',
        redesign,
      ),
      aiHomeChanges: getStableBetaTestingFeatureFlagValue('aiHomeChanges', aiHomeChanges),
    };
    return FEATURES.map((key) => getBetaTestingFeatureState(key, defaults, overrides ?? {})).filter(
      ({ isVisibleInBetaTesting }) => isVisibleInBetaTesting,
    );
  }, [redesign, aiHomeChanges, overrides]);
  return { features };
}
