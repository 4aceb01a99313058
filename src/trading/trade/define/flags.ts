/*
 * Declares the flags that this step reads, with their defaults, and adds their types to the global
 * interfaces.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  enablePDTRestrictions: { defaultValue: false, demo: true },
  forex: { defaultValue: false, demo: true },
  instantBuyBankTransferMessageExperiment: NOT_IN_EXPERIMENT,
  numericKeyboard: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  // This experiment has no entry in defineFlags above, so its name is declared by hand.
  interface DeclaredExperiments {
    'exp-257_custom_order_discoverability_v1': 'experiment';
  }
}
