const {
  EXPO_PUBLIC_BUILD_FINGERPRINT: fingerprint = '0'.repeat(40),
  EXPO_PUBLIC_UPDATES_CERTIFICATE: codeSigningCertificate,
  EXPO_PUBLIC_UPDATES_OWNER: owner,
  EXPO_PUBLIC_UPDATES_PROJECT_ID: projectId,
  EXPO_PUBLIC_UPDATES_URL: url,
} = process.env;

/** Without the address of an update service, only the store updates the build. */
module.exports = ({ config }) => {
  if (!url) return { ...config, updates: { enabled: false } };
  if (!codeSigningCertificate) {
    throw new Error('EXPO_PUBLIC_UPDATES_CERTIFICATE must name the certificate of the updates');
  }
  return {
    ...config,
    owner,
    extra: { ...config.extra, projectId },
    // Updates only reach builds with the same native code.
    runtimeVersion: `${config.version.split('.').slice(0, 2).join('.')}-a-${fingerprint}`,
    updates: { ...config.updates, url, codeSigningCertificate },
  };
};
