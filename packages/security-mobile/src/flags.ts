import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  increaseDeviceApprovalPooling: false,
  enableFinraDisclaimer: { defaultValue: false, demo: true },
  sharedSessionEnabled: false,
  socialSignInEnabled: false,
  enableNewOauthAuthorizeDesigns: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
