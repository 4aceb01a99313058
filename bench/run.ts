import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import playwrightConfig from '../playwright.config';
import { createSandbox } from '../sandbox/server';
import { measureChartScrubbing } from './chartScrubbing';
import { measureListScrolling } from './listScrolling';
import { compare, type Ratio } from './measure';
import { reportTickerMemory } from './tickerMemory';

const root = resolve(__dirname, '..');
const output = (name: string) => join(root, 'dist/bench', name);
const print = (text: string) => process.stdout.write(`${text}\n`);

function exportApp(platform: string, name: string, settings = {}, folder = root): void {
  execFileSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', output(name)], {
    cwd: folder,
    stdio: 'ignore',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
  });
}

const filesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file));

const bundleSize = (name: string): number =>
  filesIn(output(name))
    .filter((file) => /\.(js|hbc)$/.test(file))
    .reduce((total, file) => total + statSync(file).size, 0);

async function serve(name: string) {
  const sandbox = await createSandbox({ webRoot: output(name) });
  return { url: await sandbox.listen(), close: sandbox.close };
}

/** Opens the address as a new visitor and waits for its first picture. */
async function appear(browser: Browser, url: string): Promise<void> {
  const context = await browser.newContext(playwrightConfig.use);
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  await page.locator('#root > *').first().waitFor();
  await page.getByText(/\S/).first().waitFor();
  await context.close();
}

async function run(): Promise<void> {
  print('Building …');
  exportApp('web', 'web');
  exportApp('android', 'android');
  exportApp('ios', 'ios');
  exportApp('web', 'benchmarks', { EXPO_PUBLIC_CATALOGUE: '1' });
  exportApp('web', 'empty', {}, join(root, 'bench/empty-app'));

  const [app, empty, benchmarks] = await Promise.all(['web', 'empty', 'benchmarks'].map(serve));
  if (!app || !empty || !benchmarks) return;
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  const ratios: Ratio[] = [
    {
      name: 'The start screen against an empty app',
      ratio: await compare(
        () => appear(browser, app.url),
        () => appear(browser, empty.url),
      ),
      aim: 1.5,
    },
  ];
  const page = await browser.newPage(playwrightConfig.use);
  await page.goto(`${benchmarks.url}/bench`);
  await page.waitForFunction(() => globalThis.runBenchmarks);
  ratios.push(...((await page.evaluate(() => globalThis.runBenchmarks?.())) ?? []));
  ratios.push(await measureListScrolling(browser, benchmarks.url));
  ratios.push(await measureChartScrubbing(browser, benchmarks.url));

  for (const { name, ratio, aim } of ratios) print(`${ratio.toFixed(2)} (aim ${aim})  ${name}`);
  print(await reportTickerMemory(page));
  for (const platform of ['web', 'android', 'ios']) {
    print(`${(bundleSize(platform) / 1_000_000).toFixed(2)} MB  The ${platform} bundle`);
  }
  await browser.close();
  await Promise.all([app, empty, benchmarks].map(({ close }) => close()));
}

run().catch((error) => {
  print(String(error));
  process.exitCode = 1;
});
