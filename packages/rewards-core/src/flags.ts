import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** Or "OFF"; "WITH_PLUS" has higher rates for members. */
  depositMatchIncentiveEnabled: { defaultValue: 'OFF', demo: 'WITH_PLUS' },
  depositMatchIncentiveV2Enabled: { defaultValue: false, demo: true },
  referrals: false,
  isReferralFlowEnabled: { defaultValue: false, alias: 'pumpkinEagleFloor', demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
