/*
 * Defines one experiment flag and merges its type into the global interface of declared flags.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ simplePriceTargetExperiment: NOT_IN_EXPERIMENT });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
