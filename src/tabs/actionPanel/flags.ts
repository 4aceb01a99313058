import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** One button among the legacy tabs opens the action panel, in place of "Sell" and "Buy" above them. */
  tabBarTradeButton: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
