const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withGradleProperties = require('./withGradleProperties');

/** Google's wallet refuses an app that does not declare this. */
const withWallet = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'com.google.android.gms.wallet.api.enabled',
      'true',
    );
    return mod;
  });

/** The wallet's library takes its environment from the build alone, and is for tests unless told. */
module.exports = (config) =>
  withGradleProperties(withWallet(config), {
    GOOGLE_PAY_ENVIRONMENT: process.env.EXPO_PUBLIC_BUILD_PURPOSE ? 'TEST' : 'PRODUCTION',
  });
