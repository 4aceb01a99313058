import { isAppReadySelector } from '@frontend/app-core';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue } from '@frontend/storage';
import { createStoreObservable } from '../observables';
import { store } from '../store';

/** The features that a beta tester may switch. */
export const BETA_TESTING_CONFIG = {
  agenticUIRedesignEnabled: { isVisibleInBetaTesting: true },
  aiHomeChanges: { isVisibleInBetaTesting: true },
} as const;

export type BetaTestingFeature = keyof typeof BETA_TESTING_CONFIG;
export type BetaTestingChoice = 'enabled' | 'disabled';
export type BetaTestingOverrides = Partial<Record<BetaTestingFeature, BetaTestingChoice>>;

export interface BetaTestingFeatureState {
  key: BetaTestingFeature;
  isEnabled: boolean;
  /** What the flag says, before the override; nothing while it loads. */
  featureFlagEnabled: boolean | undefined;
  isVisibleInBetaTesting: boolean;
}

/** The device's, because a visitor's choices have to outlast a restart too. */
export const overridesByUser = defineStoredValue<Record<string, BetaTestingOverrides>>(
  'betaTesting.overridesByUser',
  { default: {}, owner: 'device' },
);

export const betaTestingUserHash$ = createStoreObservable(userHashSelector);

/** Under this key each customer of the device has overrides of their own. */
export const getBetaTestingUserKey = (userHash: string | undefined): string =>
  userHash ? `user:${userHash}` : 'signed-out';

/** Without a choice the feature follows its flag again. */
export function setBetaTestingOverride(
  feature: BetaTestingFeature,
  choice: BetaTestingChoice | undefined,
): void {
  const userKey = getBetaTestingUserKey(betaTestingUserHash$.peek());
  overridesByUser.set((all) => ({ ...all, [userKey]: { ...all[userKey], [feature]: choice } }));
}

const heldValues = new Map<string, boolean>();

/**
 * The flag may change while the app starts. From then on its value is held until the next start,
 * since a feature that comes or goes under the customer's hands is worse than a late one.
 */
export function getStableBetaTestingFeatureFlagValue(
  feature: BetaTestingFeature,
  value: boolean | undefined,
): boolean | undefined {
  const isHeld = heldValues.has(feature) && isAppReadySelector(store.getState());
  if (!isHeld && value !== undefined) heldValues.set(feature, value);
  return heldValues.get(feature);
}

export function getBetaTestingFeatureState(
  feature: BetaTestingFeature,
  flagValues: Partial<Record<BetaTestingFeature, boolean>>,
  overrides: BetaTestingOverrides,
): BetaTestingFeatureState {
  const choice = overrides[feature];
  const featureFlagEnabled = flagValues[feature];
  return {
    key: feature,
    isEnabled: choice ? choice === 'enabled' : (featureFlagEnabled ?? false),
    featureFlagEnabled,
    ...BETA_TESTING_CONFIG[feature],
  };
}
