/*
 * Defines two feature flags, both false by default and true for demo, and adds them and three
 * experiments to the app's global types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  enableConsumerLoans: { defaultValue: false, demo: true },
  enableFirstEeaBorrowCheckbox: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    borrow_launch_de_nl_v1: 'experiment';
    borrow_flow_fee_exp_v1: 'experiment';
    boost_vs_expand_portfolio_borrow_exp_v1: 'experiment';
  }
}
