/*
 * Declares the feature's flags with their defaults, and adds their names and one experiment's to
 * the global types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  boostedStabelcoinBenefitEnabled: { defaultValue: false, demo: true },
  enableSubscriptionPlans: { defaultValue: false, demo: true },
  usePreferencesAPI: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    vorlan_plus_fees_saved_v1: 'experiment';
  }
}
