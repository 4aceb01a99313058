/*
 * Declares the flag for consumer loans, off by default, and adds it and an experiment to the
 * app-wide types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ enableConsumerLoans: false });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    borrow_launch_de_nl_v1: 'experiment';
  }
}
