import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  preferenceCenterNotificationPermissionPromo: { defaultValue: NOT_IN_EXPERIMENT, demo: '1' },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
