/*
 * Declares two flags, false by default with a demo value of true, and types them globally.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  onboardingSalesQuestions: { defaultValue: false, demo: true },
  onboardingWatchList: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
