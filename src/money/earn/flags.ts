/*
 * Declares the feature's flags with their defaults and makes their names known to the whole app's
 * types.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  earnBottomTabAvailable: { defaultValue: false, demo: true },
  enableAPYConversion: false,
  enableBtcVault: { defaultValue: false, demo: true },
  enableBuyAndEarnTesting: false,
  enableBuyAndEarnUsdcFlow: { defaultValue: false, demo: true },
  enableDefiEarnCard: { defaultValue: false, demo: true },
  enableMultipleAssetStaking: { defaultValue: false, demo: true },
  micaMuvtRegulatoryNoticeEnabled: false,
  showAutoEarnPill: { defaultValue: false, demo: true },
});

/**
 * Merges into the global interfaces. A flag added above follows by itself through `typeof flags`,
 * but an experiment or gate has to be listed here by hand.
 */
declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    consumer_mobile_earn_l1_tab_v1: 'experiment';
    consumer_mobile_enable_rewards: 'gate';
    consumer_mobile_enable_staking_disclaimer_ca: 'gate';
    multi_asset_flow_default_percentage_v1: 'experiment';
  }
}
