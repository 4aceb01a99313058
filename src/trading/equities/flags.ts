import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** One test for both kinds of stocks, in the European Economic Area. */
  unifiedEquitiesHoldexOnboarding: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
