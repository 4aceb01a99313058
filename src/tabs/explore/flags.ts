/*
 * Defines two flags, off by default, and adds them to the global flag types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  exploreConsumerBu: false,
  exploreSearchViewAcs: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
