/*
 * Declares the up-sell experiment, which defaults to not taking part, and adds its type to the
 * global flags.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  productUpSellExperiment: { defaultValue: NOT_IN_EXPERIMENT, alias: 'productUpSellExperiment' },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
