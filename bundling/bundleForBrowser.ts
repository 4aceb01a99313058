import { type ChildProcess, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:net';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const root = resolve(__dirname, '..');

/** Whatever is not named here counts as a source, so that a new folder cannot be overlooked. */
const NO_SOURCE =
  /^(\.(?!env)|(android|ios|bench|dist|docs|e2e|sandbox|testing|test-results)$|(jest|playwright)\.config)|node_modules$|\.(test\.tsx?|md|log)$/;
const SETTINGS = { EXPO_PUBLIC_CATALOGUE: '1' };
/** A port serves as the lock because the system frees it however its holder ends. */
const LOCK_PORT = 18_081;
/** Whoever began before the last edit may still be serving an earlier one. */
const BUNDLES_KEPT = 3;

/** What each purpose asks of the bundler: its bundles lie in a folder of that name. */
const PURPOSES = {
  /** As a release is made. */
  e2e: { settings: {}, options: [] },
  /**
   * For looking around on this machine: no file is made smaller, and it is there far sooner. A clock that
   * the compiler would stop is found by `testing/clock.test.ts`, and by the browser tests.
   */
  start: { settings: { SKIP_REACT_COMPILER: '1' }, options: ['--no-minify'] },
};

interface BundleOptions {
  purpose: keyof typeof PURPOSES;
  /** Told how many files have been compiled: none as it begins, and then now and again. */
  onProgress?: (files: number) => void;
}

const listSources = (folder = ''): string[] =>
  readdirSync(join(root, folder), { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (NO_SOURCE.test(path)) return [];
    return entry.isDirectory() ? listSources(path) : path;
  });

function nameOfPresentSources(): string {
  const settings = Object.entries({ ...process.env, ...SETTINGS }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  );
  const hash = createHash('sha1').update(JSON.stringify(settings.sort()));
  for (const path of listSources()) hash.update(path).update(readFileSync(join(root, path)));
  return hash.digest('hex').slice(0, 12);
}

/**
 * The bundler takes every core, so the checkouts of one machine take turns. There is none for whom
 * another has done the work meanwhile.
 */
export async function takeTurn(): Promise<Server>;
export async function takeTurn(isDone: () => boolean): Promise<Server | undefined>;
export async function takeTurn(isDone = () => false): Promise<Server | undefined> {
  for (let tries = 0; !isDone(); tries += 1) {
    const lock = createServer();
    try {
      await once(lock.listen(LOCK_PORT, '127.0.0.1'), 'listening');
      return lock;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
      if (tries === 0) process.stdout.write(`Waiting for another bundler (port ${LOCK_PORT}) …\n`);
      await wait(200);
    }
  }
  return undefined;
}

function removeOldBundles(bundles: string): void {
  const newestFirst = readdirSync(bundles)
    .map((name) => join(bundles, name))
    .sort((one, other) => statSync(other).mtimeMs - statSync(one).mtimeMs);
  for (const folder of newestFirst.slice(BUNDLES_KEPT)) rmSync(folder, { recursive: true });
}

interface ToolOptions {
  /** The folder of another app than this one. */
  project?: string;
  settings: Record<string, string>;
  /** Leaves the terminal to the tool, which may ask questions and draw a menu there. */
  hasTerminal?: boolean;
  onProgress?: BundleOptions['onProgress'];
}

/** Runs Expo's tool, and ends it with this process. */
export function runExpo(
  options: string[],
  { project = '.', settings, hasTerminal, onProgress }: ToolOptions,
): ChildProcess {
  const tool = spawn(
    process.execPath,
    // Compiling makes many short-lived objects. With more room for them, it takes a tenth less time.
    ['--max-semi-space-size=64', require.resolve('expo/bin/cli'), ...options],
    {
      cwd: join(root, project),
      stdio: hasTerminal
        ? ['inherit', 'inherit', 'inherit', 'ipc']
        : ['ignore', 'pipe', 'inherit', 'ipc'],
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    },
  );
  tool.on('message', ({ compiledFiles }: { compiledFiles: number }) => onProgress?.(compiledFiles));
  process.on('exit', () => tool.kill());
  return tool;
}

/** Bundles an app for the platforms that the options name. */
export async function exportTo(
  folder: string,
  options: string[],
  { settings, ...others }: ToolOptions,
): Promise<void> {
  const tool = runExpo(['export', '--output-dir', folder, ...options], {
    settings: { CI: '1', ...settings },
    ...others,
  });
  // It tells there what is wrong with a file, among much that nobody needs when all is well.
  let output = '';
  tool.stdout?.on('data', (text) => {
    output += text;
  });
  const [code] = await once(tool, 'close');
  if (code !== 0) throw new Error(`${output}\n${folder} could not be made.`);
}

/** The folder with the app's bundle for browsers, which is made only if a source has changed. */
export async function bundleForBrowser({ purpose, onProgress }: BundleOptions): Promise<string> {
  const bundles = join(root, 'dist', purpose);
  const folderOfPresentSources = () => join(bundles, nameOfPresentSources());
  const present = folderOfPresentSources();
  if (existsSync(present)) return present;

  const lock = await takeTurn(() => existsSync(present));
  if (!lock) return present;
  try {
    // The sources may have changed during the wait.
    const folder = folderOfPresentSources();
    if (existsSync(folder)) return folder;
    onProgress?.(0);
    const unfinished = join(bundles, 'unfinished');
    const { settings, options } = PURPOSES[purpose];
    await exportTo(unfinished, ['--platform', 'web', ...options], {
      settings: { ...SETTINGS, ...settings },
      onProgress,
    });
    renameSync(unfinished, folder);
    removeOldBundles(bundles);
    return folder;
  } finally {
    lock.close();
  }
}
