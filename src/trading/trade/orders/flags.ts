/*
 * Defines the ipos flag, off by default, and adds it and one experiment to the global flag types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ ipos: { defaultValue: false, demo: true } });

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    custom_order_price_target_restriction_v1: 'experiment';
  }
}
