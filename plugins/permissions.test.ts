/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { AppSchemes } from '../packages/linking/src/addresses';

/**
 * Keep the keys in alphabetical order: the test compares them, as they stand, with a sorted list.
 * The values only tell the reader the reason.
 */
const NEEDED_ON_ANDROID = {
  'android.permission.ACCESS_COARSE_LOCATION': 'verifying an address',
  'android.permission.ACCESS_FINE_LOCATION': 'verifying an address',
  'android.permission.ACCESS_NETWORK_STATE': 'saying that the phone is offline',
  'android.permission.CAMERA': 'codes and documents',
  'android.permission.DETECT_SCREEN_CAPTURE': 'offering to share a chart',
  'android.permission.INTERNET': 'everything',
  'android.permission.POST_NOTIFICATIONS': 'push notifications',
  'android.permission.RECORD_AUDIO': 'calls to support',
  'android.permission.USE_BIOMETRIC': 'unlocking the app',
  'android.permission.USE_FINGERPRINT': 'the same before Android 9',
  'android.permission.VIBRATE': 'haptics',
  'com.google.android.gms.permission.AD_ID': 'attribution',
  'com.sec.android.app.samsungapps.accesspermission.ASAA_PROVIDER.READ': 'the age range',
};

/**
 * `[^>]*?` stays within one tag but may cross line breaks, so the name need not be the first
 * attribute. `matchAll` throws without the `g` flag.
 */
const PERMISSION = /<uses-permission\s[^>]*?android:name="([^"]+)"/g;
const libraries = readdirSync('node_modules').flatMap((name) =>
  name.startsWith('@')
    ? readdirSync(`node_modules/${name}`).map((part) => `${name}/${part}`)
    : name,
);

/**
 * Evaluates the app's config with its plugins once, for all tests below, without writing native
 * projects. The output can exceed Node's default buffer of 1 MiB, at which the child would be
 * ended.
 */
const { ios, _internal } = JSON.parse(
  execFileSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'],
    { encoding: 'utf8', env: { ...process.env, EXPO_OFFLINE: '1' }, maxBuffer: 1e8 },
  ),
);

test.each(['en', 'de', 'es', 'fr'])('iOS says in "%s" what each permission is for', (language) => {
  const texts = JSON.parse(readFileSync(`assets/permissions/${language}.json`, 'utf8')).ios;
  const asked = Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'));
  // Equality works both ways: a permission without a text fails, and so does a text for a
  // permission that is not asked for.
  expect(Object.keys(texts).sort()).toEqual(asked.sort());
});

test('Android gives the app the permissions that a feature needs, and no other', () => {
  const declared: { $: Record<string, string> }[] =
    _internal.modResults.android.manifest.manifest['uses-permission'];
  // An entry with `tools:node="remove"` takes a permission out of the merged manifest, even one
  // that a library brings.
  const isBlocked = (name: string) =>
    declared.some(({ $ }) => $['android:name'] === name && $['tools:node'] === 'remove');
  const ofLibraries = libraries
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(path))
    .flatMap((path) => [...readFileSync(path, 'utf8').matchAll(PERMISSION)])
    .map(([, name = '']) => name);
  // The set counts a permission once, however many libraries ask for it. Entries marked for
  // removal are in it too, until the filter below drops them.
  const given = new Set([...ofLibraries, ...declared.map(({ $ }) => $['android:name'] ?? '')]);
  expect([...given].filter((name) => !isBlocked(name)).sort()).toEqual(
    Object.keys(NEEDED_ON_ANDROID),
  );
});

test('both phones may say whether the apps are there that ours asks about', () => {
  const schemes = Object.values(AppSchemes).map(({ urlScheme }) => urlScheme.replace('://', ''));
  const [queries] = _internal.modResults.android.manifest.manifest.queries;
  // An intent without data gives undefined here, which `arrayContaining` passes over.
  const onAndroid = queries.intent.map(
    ({ data }: { data?: { $: Record<string, string> }[] }) => data?.[0]?.$['android:scheme'],
  );
  expect(ios.infoPlist.LSApplicationQueriesSchemes).toEqual(
    expect.arrayContaining([...schemes, 'itms-apps']),
  );
  expect(onAndroid).toEqual(expect.arrayContaining([...schemes, 'http', 'https', 'market']));
});

test('screens may choose the colour of the status bar’s texts', () => {
  expect(ios.infoPlist.UIViewControllerBasedStatusBarAppearance).toBe(true);
});

test('the store’s build takes real cards from Google’s wallet, which any other only tests', () => {
  // The config was read with this process's environment, so `EXPO_PUBLIC_BUILD_PURPOSE` must be
  // unset here: with any purpose the value would be `TEST`.
  const { gradleProperties } = _internal.modResults.android;
  expect(gradleProperties).toContainEqual({
    type: 'property',
    key: 'GOOGLE_PAY_ENVIRONMENT',
    value: 'PRODUCTION',
  });
});

test('what is patched for iOS is never taken precompiled, without its patch', () => {
  const patched = readdirSync('patches')
    .filter((file) => /^diff .*\/ios\//m.test(readFileSync(`patches/${file}`, 'utf8')))
    .map((file) => file.replace(/\+[^+]+$/, '').replace('+', '/'));
  const { expo } = JSON.parse(readFileSync('package.json', 'utf8'));
  // Order matters as well: the list in package.json has to follow that of the patch files.
  expect(expo.autolinking.ios.buildFromSource).toEqual(patched);
});
