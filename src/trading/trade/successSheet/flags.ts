/*
 * Declares the feature flags around the success sheets, and adds them and one experiment to the
 * global types, so their names are type-checked.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  iaSuccessSheetRevamp: { defaultValue: false, demo: true },
  iaStwSuccessSheet: { defaultValue: false, demo: true },
  iaAutoEarnUpsellSheet: false,
  iaBuyUpsellSheet: false,
  iaSellUpsellSheet: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    perps_ptl_sell_success_sheet_v1: 'experiment';
  }
}
