import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  phraseOverTheAirEnv: 'production',
  /** Raised to drop what installed apps have stored of the backend's answers. */
  cacheVersion: 1,
  maintenanceModeFullScreenEnabled: false,
  ignoreVorlanStatusAPI: false,
  enableSentryBetaLogs: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
