import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** The apps in which a linked bank may pay scheduled orders; this one is "CM". */
  unifiedRecurringPlaidAch: { defaultValue: [] as string[], demo: ['CM'] },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
