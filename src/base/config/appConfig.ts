import app from '../../../app.json';

const { name, slug, version, ios, extra, updates } = app.expo;
const runtimeVersion = `3.61-a-${process.env.EXPO_PUBLIC_BUILD_FINGERPRINT ?? '0'.repeat(40)}`;

/** Describes the installed build. `app.config.js` gives the same to the phones' own projects. */
export const appConfig = {
  name,
  slug,
  bundleVersion: version,
  buildNumber: ios.buildNumber,
  owner: process.env.EXPO_PUBLIC_UPDATES_OWNER ?? '',
  extra: {
    /** An offered update whose index is higher must be installed at once. */
    otaUpdateCriticalIndex: extra.otaUpdateCriticalIndex,
    projectId: process.env.EXPO_PUBLIC_UPDATES_PROJECT_ID ?? '',
  },
  updates: {
    url: process.env.EXPO_PUBLIC_UPDATES_URL ?? '',
    enabled: updates.enabled,
    codeSigningCertificate: process.env.EXPO_PUBLIC_UPDATES_CERTIFICATE ?? '',
    codeSigningMetadata: updates.codeSigningMetadata,
  },
  android: { runtimeVersion },
  ios: { runtimeVersion },
} as const;
