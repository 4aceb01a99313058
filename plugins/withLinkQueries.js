/**
 * Declares the link schemes that the app may ask about, in Info.plist for iOS and as manifest
 * queries for Android. The iOS list is replaced as a whole, while Android's is added to.
 */
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** `Linking.canOpenURL` only tells of the schemes that a build declares; https is always known. */
module.exports = (config, { android, ios }) => {
  const withIos = withInfoPlist(config, (mod) => {
    mod.modResults.LSApplicationQueriesSchemes = ios;
    return mod;
  });
  return withAndroidManifest(withIos, (mod) => {
    const [queries] = mod.modResults.manifest.queries;
    const declared = queries.intent.map(({ data }) => data?.[0]?.$['android:scheme']);
    // Schemes that the manifest already has are skipped, so none of them is declared twice.
    for (const scheme of android.filter((name) => !declared.includes(name))) {
      queries.intent.push({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      });
    }
    return mod;
  });
};
