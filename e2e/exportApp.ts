import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { webRoot } from './webRoot';

/** Bundles the app once for all tests. `REUSE_BUNDLE=1` keeps the last one while writing tests. */
export default function exportApp(): void {
  if (process.env.REUSE_BUNDLE && existsSync(webRoot)) return;
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', webRoot], {
    stdio: 'inherit',
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_CATALOGUE: '1',
    },
  });
}
