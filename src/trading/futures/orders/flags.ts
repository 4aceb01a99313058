/*
 * Defines the feature flag for futures orders, off by default, and adds its type and the names of
 * four experiments to the app's global declarations.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** A wallet may pay in other currencies than dollars. */
  nonUSDFuturesInstantEnabled: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    futures_instant_payments: 'experiment';
    perps_eea_default_leverage_variants_v1: 'experiment';
    perps_education_onboarding_flow_v1: 'experiment';
    perps_row_default_leverage_variants_v1: 'experiment';
  }
}
