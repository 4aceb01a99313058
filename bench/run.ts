/*
 * Runs the benchmarks named on the command line, or the whole table if none is named, and prints
 * the text that each gives. They run one after another, each in a new browser, and ask the shared
 * builds for the address or folder they need. Some steer the page from this process, while others
 * are started by name inside the benchmark page. One that throws is reported and sets the exit
 * code, and the next still gets its turn.
 */
import { parseArgs } from 'node:util';
import { type Browser, chromium } from '@playwright/test';
import playwrightConfig, {
  findBrowser,
  HEADLESS_SHELL,
  WHOLE_BROWSERS,
} from '../playwright.config';
import { createBuilds } from './builds';
import { reportBundleSizes } from './bundleSizes';
import { measureChartScrubbing } from './chartScrubbing';
import { measureKeypad } from './keypad';
import { measureListScrolling, measureTransactionsScrolling } from './listScrolling';
import type { Ratio } from './measure';
import type { PageBenchmark } from './page';
import { measureRealSize } from './realSize';
import { measureStartScreen } from './startScreen';
import { reportTickerMemory } from './tickerMemory';

/**
 * Parsing is strict by default, so an unknown option throws here, before anything is built or
 * launched.
 */
const { values: options, positionals: askedNames } = parseArgs({
  allowPositionals: true,
  options: { 'max-workers': { type: 'string' }, reuse: { type: 'boolean' } },
});
const builds = createBuilds({ maxWorkers: options['max-workers'], reuse: options.reuse });

const print = (text: string) => process.stdout.write(`${text}\n`);
const describe = ({ name, ratio, aim }: Ratio) => `${ratio.toFixed(2)} (aim ${aim})  ${name}`;

async function openBenchmarkPage(browser: Browser) {
  const origin = await builds.serve('benchmarks');
  const page = await browser.newPage(playwrightConfig.use);
  await page.goto(`${origin}/bench`);
  // The address may have loaded before the bundle has set this function, and evaluating too early
  // would fail.
  await page.waitForFunction(() => globalThis.runBenchmark);
  return page;
}

/**
 * The name goes along as an argument because the inner function runs in the page, where this
 * closure doesn't exist.
 */
const inPage = (name: PageBenchmark) => async (browser: Browser) => {
  const page = await openBenchmarkPage(browser);
  return describe(await page.evaluate((name) => globalThis.runBenchmark(name), name));
};

/** Each gives the text to print. */
const BENCHMARKS: Record<string, (browser: Browser) => Promise<string>> = {
  start: async (browser) =>
    describe(
      await measureStartScreen(browser, await builds.serve('web'), await builds.serve('shell')),
    ),
  // Takes the folder and not an address, since it starts two backends of its own on it.
  realSize: async (browser) => measureRealSize(browser, await builds.folderOf('web')),
  request: inPage('request'),
  proofOfWork: inPage('proofOfWork'),
  formatting: inPage('formatting'),
  tickers: inPage('tickers'),
  search: inPage('search'),
  assistant: inPage('assistant'),
  // Needs the page itself, as the heap is read through the page's DevTools session; so it can't go
  // through inPage.
  memory: async (browser) => reportTickerMemory(await openBenchmarkPage(browser)),
  list: async (browser) =>
    describe(await measureListScrolling(browser, await builds.serve('benchmarks'))),
  transactions: inPage('transactions'),
  transactionsScrolling: async (browser) =>
    describe(await measureTransactionsScrolling(browser, await builds.serve('benchmarks'))),
  chart: async (browser) =>
    describe(await measureChartScrubbing(browser, await builds.serve('benchmarks'))),
  keypad: async (browser) =>
    describe(await measureKeypad(browser, await builds.serve('benchmarks'))),
  sizes: async () => reportBundleSizes(builds.folderOf),
};

/** In a browser of its own, so that what one benchmark leaves running costs the next nothing. */
async function runAlone(name: string): Promise<string> {
  const benchmark = BENCHMARKS[name];
  // Thrown before a browser is launched. The caller prints it like any other failure, so a
  // mistyped name shows the choices and the remaining names still run.
  if (!benchmark) throw new Error(`choose from ${Object.keys(BENCHMARKS).join(', ')}`);
  const browser = await chromium.launch({
    executablePath: findBrowser([...WHOLE_BROWSERS, HEADLESS_SHELL]),
    // Of Playwright's own, the whole one too.
    channel: 'chromium',
  });
  try {
    // Without this await, the browser would be closed while the benchmark is still running.
    return await benchmark(browser);
  } finally {
    await browser.close();
  }
}

/** A missed aim fails nothing; only a benchmark that could not be measured does. */
async function run(): Promise<void> {
  for (const name of askedNames.length > 0 ? askedNames : Object.keys(BENCHMARKS)) {
    try {
      print(await runAlone(name));
    } catch (error) {
      print(`"${name}" could not be measured. ${error}`);
      // Only sets the code, where process.exit() would skip the remaining benchmarks and the
      // closing of the builds.
      process.exitCode = 1;
    }
  }
  await builds.close();
}

void run();
