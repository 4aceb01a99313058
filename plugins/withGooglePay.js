const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Google's wallet refuses an app that does not declare this. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'com.google.android.gms.wallet.api.enabled',
      'true',
    );
    return mod;
  });
