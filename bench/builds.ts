import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { createSandbox, type Sandbox } from '../sandbox/server';

const root = resolve(__dirname, '..');

interface Build {
  platform: string;
  project?: string;
  settings?: Record<string, string>;
}

const BUILDS = {
  web: { platform: 'web' },
  android: { platform: 'android' },
  ios: { platform: 'ios' },
  benchmarks: { platform: 'web', settings: { EXPO_PUBLIC_CATALOGUE: '1' } },
  empty: { platform: 'web', project: 'bench/empty-app' },
} satisfies Record<string, Build>;

export type BuildName = keyof typeof BUILDS;

interface Options {
  maxWorkers?: string;
  /** Keeps the bundles of the last run. */
  reuse?: boolean;
}

/** Makes each bundle when a benchmark first asks for it. */
export function createBuilds({ maxWorkers, reuse }: Options) {
  const built = new Set<BuildName>();
  const servers: Sandbox[] = [];

  function folderOf(name: BuildName): string {
    const folder = join(root, 'dist/bench', name);
    if (built.has(name) || (reuse && existsSync(join(folder, 'metadata.json')))) return folder;
    const { platform, project = '.', settings }: Build = BUILDS[name];
    const workers = maxWorkers ? ['--max-workers', maxWorkers] : [];
    process.stderr.write(`Bundling "${name}" …\n`);
    execFileSync('npx', ['expo', 'export', '-p', platform, '--output-dir', folder, ...workers], {
      cwd: join(root, project),
      stdio: ['ignore', 'ignore', 'pipe'],
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    });
    built.add(name);
    return folder;
  }

  return {
    folderOf,
    /** The address of the bundle, beside a development backend of its own. */
    async serve(name: BuildName): Promise<string> {
      const server = await createSandbox({ webRoot: folderOf(name) });
      servers.push(server);
      return server.listen();
    },
    close: () => Promise.all(servers.map((server) => server.close())),
  };
}
