import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** The programme's stage, by its id in the content. */
  loyaltyActiveReleaseStage: { defaultValue: 'NOT_IN_EXPERIMENT', demo: 'stage3' },
  lossProtectionEnabled: { defaultValue: false, demo: true },
  /** Its arm "A" asks whoever never invites anybody for the reason. */
  referralsFeedback: { defaultValue: 'NOT_IN_EXPERIMENT', demo: 'A' },
  rewardsHubEnabled: { defaultValue: false, demo: true },
  rewardsHubTradingCompetitionsEnabled: { defaultValue: false, demo: true },
  userActivationIncentivesEnabled: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    enable_loyalty: 'gate';
    loyalty_leaderboard: 'gate';
    revshare_web: 'gate';
  }
}
