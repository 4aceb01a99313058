import { once } from 'node:events';
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { runExpo, takeTurn } from './bundleForBrowser';

const FOLDER = resolve(__dirname, '../dist/release');
const PLATFORMS = ['android', 'ios', 'web'];

/** As a release is made that has a backend and lacks every key. */
const SETTINGS = {
  CI: '1',
  EXPO_PUBLIC_CATALOGUE: '',
  EXPO_PUBLIC_VORLAN_IAPI_URL: 'https://api.vorlan.example',
};

/** What only development may show: the sandbox's addresses, and what its stand-ins say of themselves. */
const ONLY_IN_DEVELOPMENT = ['/sandbox/', 'stands in for', 'test wallet'];
const CHARACTERS_AROUND = 60;

/** Phones get their scripts compiled, which leaves texts as they are. */
const listScripts = () =>
  readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter((path) =>
    /\.(js|hbc)$/.test(path),
  );

function findIn(path: string): string[] {
  const script = readFileSync(join(FOLDER, path), 'latin1');
  return ONLY_IN_DEVELOPMENT.flatMap((text) => {
    const at = script.indexOf(text);
    const around = script.slice(Math.max(0, at - CHARACTERS_AROUND), at + CHARACTERS_AROUND);
    return at === -1 ? [] : [`"${text}" in ${path}: … ${around.replace(/[^ -~]+/g, ' ')} …`];
  });
}

/** Bundles the app for all platforms as its customers get it, and looks for what they must not see. */
async function checkRelease(): Promise<void> {
  const lock = await takeTurn();
  rmSync(FOLDER, { recursive: true, force: true });
  const platforms = PLATFORMS.flatMap((platform) => ['--platform', platform]);
  const tool = runExpo(['export', '--output-dir', FOLDER, ...platforms], { settings: SETTINGS });
  tool.stdout?.pipe(process.stdout);
  const [code] = await once(tool, 'close');
  lock.close();
  if (code !== 0) throw new Error('The release could not be bundled.');
  const scripts = listScripts();
  if (scripts.length < PLATFORMS.length) throw new Error('The release has too few scripts.');
  const found = scripts.flatMap(findIn);
  if (found.length > 0) throw new Error(`A release must not hold\n${found.join('\n')}`);
  process.stdout.write('The release holds nothing of the development app.\n');
}

checkRelease().catch((error: Error) => {
  process.stderr.write(`${error.message}\n`);
  process.exit(1);
});
