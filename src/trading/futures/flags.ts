/*
 * Declares the two futures flags and adds their types to the global `DeclaredFlags`.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  futuresTradingEnabled: { defaultValue: false, demo: true },
  valmereFuturesTradingEnabled: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
