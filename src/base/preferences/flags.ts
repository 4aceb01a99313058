/*
 * Defines two feature flags and merges their types into the global `DeclaredFlags` interface.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  koinlyIntegration: { defaultValue: false, demo: true },
  walletPayCreditCards: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
