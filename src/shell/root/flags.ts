import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  phraseOverTheAirEnv: 'production',
  /** Raised when the stored copies of the backend's answers get another shape. */
  cacheVersion: 1,
  maintenanceModeFullScreenEnabled: false,
  ignoreVorlanStatusAPI: false,
  enableSentryBetaLogs: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
