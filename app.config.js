const { ios: permissionTexts } = require('./assets/permissions/en.json');

const {
  EXPO_PUBLIC_BUILD_FINGERPRINT: fingerprint = '0'.repeat(40),
  EXPO_PUBLIC_UPDATES_CERTIFICATE: codeSigningCertificate,
  EXPO_PUBLIC_UPDATES_OWNER: owner,
  EXPO_PUBLIC_UPDATES_PROJECT_ID: projectId,
  EXPO_PUBLIC_UPDATES_URL: url,
  EXPO_PUBLIC_VORLAN_DOMAIN: domain,
  SKIP_REACT_COMPILER,
} = process.env;

/** Without the address of an update service, only the store updates the build. */
function configureUpdates(config) {
  if (!url) return { updates: { enabled: false } };
  if (!codeSigningCertificate) {
    throw new Error('EXPO_PUBLIC_UPDATES_CERTIFICATE must name the certificate of the updates');
  }
  return {
    owner,
    extra: { ...config.extra, projectId },
    // Updates only reach builds with the same native code.
    runtimeVersion: `${config.version.split('.').slice(0, 2).join('.')}-a-${fingerprint}`,
    updates: { ...config.updates, url, codeSigningCertificate },
  };
}

module.exports = ({ config }) => ({
  ...config,
  ...configureUpdates(config),
  experiments: { ...config.experiments, reactCompiler: SKIP_REACT_COMPILER !== '1' },
  ios: {
    ...config.ios,
    infoPlist: {
      ...permissionTexts,
      // Without it, no screen may choose the colour of the status bar's texts.
      UIViewControllerBasedStatusBarAppearance: true,
    },
    // iOS offers a domain's passkeys only to apps that name it.
    ...(domain && { associatedDomains: [`webcredentials:${domain}`] }),
  },
});
