import app from '../../app.json';

const { name, slug, version, ios } = app.expo;
const runtimeVersion = `3.61-a-${process.env.EXPO_PUBLIC_BUILD_FINGERPRINT ?? '0'.repeat(40)}`;

/** Describes the installed build to the installer of over-the-air updates. */
export const appConfig = {
  name,
  slug,
  bundleVersion: version,
  buildNumber: ios.buildNumber,
  owner: process.env.EXPO_PUBLIC_UPDATES_OWNER ?? '',
  extra: {
    /** An offered update whose index is higher must be installed at once. */
    otaUpdateCriticalIndex: 0,
    projectId: process.env.EXPO_PUBLIC_UPDATES_PROJECT_ID ?? '',
  },
  updates: {
    url: process.env.EXPO_PUBLIC_UPDATES_URL ?? '',
    enabled: true,
    codeSigningCertificate: process.env.EXPO_PUBLIC_UPDATES_CERTIFICATE ?? '',
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  },
  android: { runtimeVersion },
  ios: { runtimeVersion },
} as const;
