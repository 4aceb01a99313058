import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  bixobacksEnabled: { defaultValue: false, demo: true },
  /** Or "OFF"; "WITH_PLUS" has higher rates for members. */
  depositMatchIncentiveEnabled: { defaultValue: 'OFF', demo: 'WITH_PLUS' },
  depositMatchIncentiveV2Enabled: { defaultValue: false, demo: true },
  referrals: false,
  /** Each names the plan that the customer invites under. */
  referralPlansBucketExperiment: 'NOT_IN_EXPERIMENT',
  specialEventReferralPlanBucketExperiment: {
    defaultValue: 'NOT_IN_EXPERIMENT',
    demo: 'winter-special',
  },
  /** Its arm "A" has the spin game. */
  rewardsSpinToWinExperiment: { defaultValue: 'NOT_IN_EXPERIMENT', demo: 'A' },
  isReferralFlowEnabled: { defaultValue: false, alias: 'pumpkinEagleFloor', demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    referral_share_copy_code_cta_removal_v1: 'experiment';
  }
}
