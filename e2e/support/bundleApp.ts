import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const root = resolve(__dirname, '../..');
const bundles = join(root, 'dist/e2e');

/** Whatever is not named here counts as a source, so that a new folder cannot be overlooked. */
const NO_SOURCE =
  /^(\.(?!env)|(android|ios|bench|dist|docs|e2e|sandbox|testing|test-results)$|(jest|playwright)\.config)|node_modules$|\.(test\.tsx?|md|log)$/;
const SETTINGS = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_CATALOGUE: '1' };
/** A port serves as the lock because the system frees it however its holder ends. */
const LOCK_PORT = 18_081;
/** A run that began before the last edit may still be serving an earlier one. */
const BUNDLES_KEPT = 3;

const listSources = (folder = ''): string[] =>
  readdirSync(join(root, folder), { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (NO_SOURCE.test(path)) return [];
    return entry.isDirectory() ? listSources(path) : path;
  });

function folderOfPresentSources(): string {
  const settings = Object.entries({ ...process.env, ...SETTINGS }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  );
  const hash = createHash('sha1').update(JSON.stringify(settings.sort()));
  for (const path of listSources()) hash.update(path).update(readFileSync(join(root, path)));
  return join(bundles, hash.digest('hex').slice(0, 12));
}

/** The bundler takes every core, so the checkouts of one machine take turns. */
async function takeTurn() {
  for (let tries = 0; ; tries += 1) {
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
}

function removeOldBundles(): void {
  const newestFirst = readdirSync(bundles)
    .map((name) => join(bundles, name))
    .sort((one, other) => statSync(other).mtimeMs - statSync(one).mtimeMs);
  for (const folder of newestFirst.slice(BUNDLES_KEPT)) rmSync(folder, { recursive: true });
}

async function bundle(): Promise<string> {
  const lock = await takeTurn();
  try {
    // The sources may have changed during the wait.
    const folder = folderOfPresentSources();
    if (existsSync(folder)) return folder;
    const startedAt = Date.now();
    const unfinished = join(bundles, 'unfinished');
    process.stdout.write('Bundling the app …\n');
    execFileSync(
      process.execPath,
      [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', unfinished],
      { cwd: root, stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, ...SETTINGS } },
    );
    renameSync(unfinished, folder);
    removeOldBundles();
    process.stdout.write(`Bundled in ${Math.round((Date.now() - startedAt) / 1000)} s.\n`);
    return folder;
  } finally {
    lock.close();
  }
}

/** Names the app's bundle to the workers in `WEB_ROOT`, and makes it first if a source changed. */
export default async function bundleApp(): Promise<void> {
  if (process.env.WEB_ROOT) return;
  const folder = folderOfPresentSources();
  process.env.WEB_ROOT = existsSync(folder) ? folder : await bundle();
}
