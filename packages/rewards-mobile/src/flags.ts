import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  lossProtectionEnabled: { defaultValue: false, demo: true },
  rewardsHubEnabled: true,
  userActivationIncentivesEnabled: true,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
