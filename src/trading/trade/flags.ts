/*
 * Defines one flag with the value false and adds its type to DeclaredFlags.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  tradeSearchApiAssetSelectors: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
