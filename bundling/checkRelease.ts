import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { exportTo, takeTurn } from './bundleForBrowser';

const FOLDER = resolve(__dirname, '../dist/release');
const PLATFORMS = ['android', 'ios', 'web'];

const BACKEND = 'https://api.vorlan.example';

/** As a release is made that has a backend and lacks every key. */
const SETTINGS = { EXPO_PUBLIC_CATALOGUE: '', EXPO_PUBLIC_VORLAN_IAPI_URL: BACKEND };

/** What only development may show: the sandbox's addresses, and what its stand-ins say of themselves. */
const ONLY_IN_DEVELOPMENT = ['/sandbox/', 'stands in for', 'test wallet'];
const CHARACTERS_AROUND = 60;

/** Compiled for a phone, a text with a character beyond ASCII, such as ’, takes two bytes for each. */
const toWideText = (text: string) => Buffer.from(text, 'utf16le').toString('latin1');

function findIn(path: string): string[] {
  const script = readFileSync(path, 'latin1');
  return ONLY_IN_DEVELOPMENT.flatMap((text) => {
    const at = Math.max(script.indexOf(text), script.indexOf(toWideText(text)));
    const around = script.slice(Math.max(0, at - CHARACTERS_AROUND), at + 2 * CHARACTERS_AROUND);
    return at === -1 ? [] : [`"${text}" in ${path}: … ${around.replace(/[^ -~]+/g, '')} …`];
  });
}

const listScripts = () =>
  readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.(js|hbc)$/.test(path))
    .map((path) => join(FOLDER, path));

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** As Expo does for a release, but without optimising, which takes another minute for each phone. */
function compileForPhones(): void {
  const folder = dirname(require.resolve('hermes-compiler/package.json'));
  const compiler = join(folder, 'hermesc', COMPILERS[process.platform] ?? '');
  for (const script of listScripts()) {
    const options = ['-Og', '-w', '-emit-binary', '-out', script.replace(/js$/, 'hbc'), script];
    const { status } = spawnSync(compiler, options, { stdio: 'inherit' });
    if (status !== 0) throw new Error(`${script} could not be compiled.`);
    rmSync(script);
  }
}

/** The bundles of one platform lie in one folder. Each has the backend's address, or can't be searched. */
function checkScripts(platforms: number): void {
  const scripts = listScripts();
  const searchable = scripts.filter((path) => readFileSync(path, 'latin1').includes(BACKEND));
  if (new Set(searchable.map(dirname)).size < platforms) {
    throw new Error(`${FOLDER} lacks a release for ${BACKEND}, or has one that can't be searched.`);
  }
  const found = scripts.flatMap(findIn);
  if (found.length > 0) throw new Error(`A release must not hold\n${found.join('\n')}`);
}

/** With all that its customers get, though a phone has it in a smaller and quicker form. */
async function bundleRelease(platforms: string[]): Promise<void> {
  const lock = await takeTurn();
  rmSync(FOLDER, { recursive: true, force: true });
  const options = platforms.flatMap((platform) => ['--platform', platform]);
  // What only makes a phone's code smaller or quicker changes nothing of what is looked for.
  const isForPhones = !platforms.includes('web');
  if (isForPhones) options.push('--no-minify', '--no-bytecode');
  const settings = isForPhones ? { ...SETTINGS, SKIP_REACT_COMPILER: '1' } : SETTINGS;
  process.stdout.write(`Bundling the release for ${platforms.join(', ')} …\n`);
  await exportTo(FOLDER, options, { settings });
  lock.close();
  if (isForPhones) compileForPhones();
}

/** Looks for what no customer must see, in a new release for the platforms that are named or else for all. */
async function checkRelease(named: string[]): Promise<void> {
  const platforms = named.length > 0 ? named : PLATFORMS;
  await bundleRelease(platforms);
  checkScripts(platforms.length);
  process.stdout.write('The release holds nothing of the development app.\n');
}

checkRelease(process.argv.slice(2)).catch((error: Error) => {
  process.stderr.write(`${error.message}\n`);
  process.exit(1);
});
