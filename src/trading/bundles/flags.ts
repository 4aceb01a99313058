/*
 * Declares the feature flags once and derives the global `DeclaredFlags` types from that object,
 * so a flag added here is typed as well.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  bundleAprBadgeEnabled: { defaultValue: false, demo: true },
  bundlesShortIntro: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
