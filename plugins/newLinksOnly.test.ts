/** @jest-environment node */
import { execFileSync } from 'node:child_process';

const withNewLinksOnly = require('./withNewLinksOnly');

const ACTIVITY = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';

test('the activity that Expo generates drops an old link before anybody reads it', async () => {
  // The activity comes from the template of the installed Expo, so an upgrade that changes its
  // `onCreate` shows up here.
  const archive = require.resolve('expo/template.tgz');
  const contents = execFileSync('tar', ['-xzOf', archive, ACTIVITY], { encoding: 'utf8' });
  // Hands its input back unchanged, so what differs in the result is the plugin's work.
  const mainActivity = async (mod: object) => mod;
  const { mods } = withNewLinksOnly({ mods: { android: { mainActivity } } });
  const { modResults } = await mods.android.mainActivity({
    modRequest: {},
    modResults: { contents },
  });
  const code: string = modResults.contents;
  expect(code.match(/^import android\.content\.Intent$/gm)).toHaveLength(1);
  const [renewed, created] = ['intent = Intent(this', 'super.onCreate('].map((part) =>
    code.indexOf(part),
  );
  // `indexOf` gives -1 for a missing part. This rules that out for the first, and the next line
  // for the second.
  expect(renewed).toBeGreaterThan(0);
  expect(created).toBeGreaterThan(renewed ?? 0);
});
