/*
 * Declares the flags of the discover cards with their defaults and adds their names and types to
 * the global interfaces. The flag hooks in experiments.ts ask for the same names.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

/**
 * The cast on the empty list matters: without it the element type could not be inferred as string.
 */
export const flags = defineFlags({
  airdropBenefitEnabled: { defaultValue: false, demo: true },
  marginExperimentVariant: { defaultValue: NOT_IN_EXPERIMENT, alias: 'marginExperimentVariant' },
  neoTheatre: { defaultValue: false, demo: true },
  /** The assets that the backend converts to USDG without a fee. */
  usdgFeeFreeConversions: { defaultValue: [] as string[] },
});

declare global {
  // Derived from the object above, so a new flag needs no second declaration here.
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  // The key has to match the string given to useExperiment in experiments.ts.
  interface DeclaredExperiments {
    vorlan_plus_show_potential_fee_saved_home_card: 'experiment';
  }
}
