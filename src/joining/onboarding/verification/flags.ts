/*
 * Defines the banner tone flag as false and adds its type, with that of an experiment, to the
 * global declarations.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ revampedKycBannerTone: false });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    verification_success_cta_layouts_v1: 'experiment';
  }
}
