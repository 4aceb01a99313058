/*
 * Defines one experiment flag whose default is NOT_IN_EXPERIMENT, and merges its type, with one
 * more experiment key, into the global flag declarations.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  assetShareExperiment: {
    defaultValue: NOT_IN_EXPERIMENT,
    alias: 'assetShareExperiment',
    demo: 'A',
  },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    'exp-259_make_custom_orders_more_prominent_on_the_asset_pages_v1': 'experiment';
  }
}
