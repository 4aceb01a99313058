import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  increaseDeviceApprovalPooling: false,
  enableFinraDisclaimer: { defaultValue: false, demo: true },
  sharedSessionEnabled: false,
  socialSignInEnabled: { defaultValue: false, demo: true },
  enableNewOauthAuthorizeDesigns: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
