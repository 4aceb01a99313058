/*
 * Turns the feature states into a draft of on and off selections, and writes changed selections
 * back as overrides.
 */
import { useMemo } from 'react';
import { type BetaTestingFeature, setBetaTestingOverride } from '../betaTestingStore';
import { useBetaTesting } from './useBetaTesting';

export type BetaTestingSelections = Partial<Record<BetaTestingFeature, boolean>>;

export function useBetaTestingEditor() {
  const { features } = useBetaTesting();
  const draftSelections: BetaTestingSelections = useMemo(
    () => Object.fromEntries(features.map(({ key, isEnabled }) => [key, isEnabled])),
    [features],
  );

  function saveSelections(chosen: BetaTestingSelections): void {
    // With the flag on and an override of 'disabled', choosing true equals the flag, so the
    // override is removed. While the flag is still undefined no choice equals it, and an explicit
    // override is stored.
    for (const { key, isEnabled, featureFlagEnabled } of features) {
      const choice = chosen[key];
      if (choice === undefined || choice === isEnabled) continue;
      const override = choice ? 'enabled' : 'disabled';
      // What equals the flag follows it again, also when the flag changes later.
      setBetaTestingOverride(key, choice === featureFlagEnabled ? undefined : override);
    }
  }

  return { features, draftSelections, saveSelections };
}
