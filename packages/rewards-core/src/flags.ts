import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  referrals: false,
  isReferralFlowEnabled: { defaultValue: false, alias: 'pumpkinEagleFloor', demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
