/*
 * Declares the flag of the first-use experiment, which by default is outside the experiment, and
 * adds its type and two experiment names to the global declarations.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  ftueHomeScreenExperiment: {
    defaultValue: NOT_IN_EXPERIMENT,
    alias: 'ftueHomeScreenExperiment',
    demo: 'A',
  },
});

declare global {
  // Merges with declarations of the same name elsewhere.
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    'exp-286_single_action_ctas_in_the_home_page_v1': 'experiment';
    launchpad: 'experiment';
  }
}
