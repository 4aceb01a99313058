import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { exportTo, takeTurn } from '../bundling/bundleForBrowser';
import { createSandbox, type Sandbox } from '../sandbox/server';

const root = resolve(__dirname, '..');

interface Build {
  platform: string;
  project?: string;
  settings?: Record<string, string>;
}

/** No phone's release is made without its backend's address. Nobody runs these. */
const PHONE_SETTINGS = { EXPO_PUBLIC_VORLAN_IAPI_URL: 'https://api.vorlan.example' };

const BUILDS = {
  web: { platform: 'web' },
  android: { platform: 'android', settings: PHONE_SETTINGS },
  ios: { platform: 'ios', settings: PHONE_SETTINGS },
  benchmarks: { platform: 'web', settings: { EXPO_PUBLIC_CATALOGUE: '1' } },
  shell: { platform: 'web', project: 'bench/bare-shell' },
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

  async function folderOf(name: BuildName): Promise<string> {
    const folder = join(root, 'dist/bench', name);
    if (built.has(name) || (reuse && existsSync(join(folder, 'metadata.json')))) return folder;
    const { platform, project, settings = {} }: Build = BUILDS[name];
    const workers = maxWorkers ? ['--max-workers', maxWorkers] : [];
    const turn = await takeTurn();
    process.stderr.write(`Bundling "${name}" …\n`);
    try {
      await exportTo(folder, ['--platform', platform, ...workers], { project, settings });
    } finally {
      turn.close();
    }
    built.add(name);
    return folder;
  }

  return {
    folderOf,
    /** The address of the bundle, beside a development backend of its own. */
    async serve(name: BuildName): Promise<string> {
      const server = await createSandbox({ webRoot: await folderOf(name) });
      servers.push(server);
      return server.listen();
    },
    close: () => Promise.all(servers.map((server) => server.close())),
  };
}
