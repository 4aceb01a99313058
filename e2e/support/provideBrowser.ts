import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findBrowser, WHOLE_BROWSERS } from '../../playwright.config';

/** Playwright's own may be there and yet lack libraries of the system. */
async function startsOwn(): Promise<boolean> {
  try {
    await (await chromium.launch()).close();
    return existsSync(chromium.executablePath());
  } catch {
    return false;
  }
}

/** Ubuntu's `chromium-browser` may only tell how to install one, and a setting may name none. */
function requireToRun(browser: string): void {
  if (spawnSync(browser, ['--version'], { stdio: 'ignore' }).status === 0) return;
  throw new Error(
    `The browser tests need Chromium or Chrome, and ${browser} does not run.\n` +
      'Name the program of another in BROWSER_PATH. "npm run test:unit" needs none.',
  );
}

async function isThere(): Promise<boolean> {
  // Whole, since the headless shell has no camera.
  const browser = findBrowser(WHOLE_BROWSERS);
  if (browser) requireToRun(browser);
  return browser !== undefined || (await startsOwn());
}

const playwright = (command: string) => [
  process.execPath,
  require.resolve('@playwright/test/cli'),
  command,
  'chromium',
];

/** Each line is tried only if those before it have brought no browser. */
function* waysToInstall() {
  yield [playwright('install')];
  if (process.getuid?.() !== 0) return;
  if (existsSync(chromium.executablePath())) yield [playwright('install-deps')];
  const install = ['apt-get', 'install', '-qy', '--no-install-recommends'];
  yield [
    ['apt-get', 'update', '-q'],
    [...install, 'chromium', 'chromium-headless-shell'],
  ];
}

/** Comes before all tests, since the browser's are the last, and would fail one by one. */
export default async function provideBrowser(): Promise<void> {
  if (await isThere()) return;
  process.stdout.write('Installing Chromium for the browser tests …\n');
  for (const commands of waysToInstall()) {
    for (const [command = '', ...options] of commands) {
      spawnSync(command, options, {
        stdio: 'ignore',
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    }
    if (await isThere()) return;
  }
  throw new Error(
    'The browser tests need Chromium or Chrome, and it could not be installed here.\n' +
      'Install it, or name its program in BROWSER_PATH. "npm run test:unit" needs none.',
  );
}

if (require.main === module) {
  provideBrowser().catch((error: Error) => {
    process.stderr.write(`${error.message}\n`);
    process.exit(1);
  });
}
