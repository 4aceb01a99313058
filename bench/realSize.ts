/*
 * Compares what everyday steps cost the browser in a market of real size with their cost in the
 * usual one. Two forked backends serve the same web folder, and a new page walks through the steps
 * against each of them in turn, round after round. A meter on the page gives the busy time and the
 * longest task of a step. The medians over the rounds then become one line of text for each step,
 * with the aims printed beside the figures and not enforced.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import { EVERYDAY } from '../e2e/support/everyday';
import { openAs } from '../e2e/support/openAs';
import { skipIntroductions } from '../e2e/support/skipIntroductions';
import playwrightConfig from '../playwright.config';
import { World } from '../sandbox/core/world';
import { median } from './measure';

const ROUNDS = 3;
const MOST_TIMES = 2;
const LONGEST_TASK_MS = 200;
/** In per cent of the time. */
const AT_REST = 95;

/** What is still going on once a step's end can be seen belongs to it. */
const REST_MS = 1000;
const IDLE_MS = 10_000;
const IDLE = 'ten idle seconds on ';

interface Cost {
  /** All that the page's own thread did: of its scripts, the newest browsers name only a part. */
  busyMs: number;
  longestTaskMs: number;
}

/**
 * The child sends its address only after it has begun to listen, so waiting for the first message
 * is also waiting until it can serve. Closing the channel is enough to end it, as it exits on
 * 'disconnect'.
 */
async function serveWorld(webRoot: string, isRealSize: boolean) {
  const server = fork(join(__dirname, 'worldServer.ts'), [webRoot], {
    execArgv: ['--import', 'tsx'],
    env: { ...process.env, REAL_SIZE: isRealSize ? '1' : '' },
  });
  const [origin] = await once(server, 'message');
  return { origin: String(origin), close: () => server.disconnect() };
}

declare global {
  var longestTask: number;
}

/**
 * Playwright sends this function to the page as text, so it can use nothing from this module. The
 * observer only ever raises the maximum; the meter sets it back to 0 before a step.
 */
const watchTasks = () => {
  globalThis.longestTask = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) longestTask = Math.max(longestTask, duration);
  }).observe({ type: 'longtask' });
};

async function createMeter(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  // The browser counts TaskDuration in seconds and adds it up from the start, so a step's cost is
  // a difference: 1.2 before and 1.5 after make 300 ms. A missing metric gives NaN, which shows in
  // the printed line where a 0 would pass for a good result.
  const readBusyMs = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  };
  return async (step: () => Promise<unknown>): Promise<Cost> => {
    await page.evaluate('longestTask = 0');
    const before = await readBusyMs();
    await step();
    const busyMs = (await readBusyMs()) - before;
    return { busyMs, longestTaskMs: await page.evaluate(() => longestTask) };
  };
}

type Costs = Record<string, Cost>;

/** A customer's few minutes, from a fresh start. */
async function walk(browser: Browser, baseURL: string): Promise<Costs> {
  const page = await browser.newPage({ ...playwrightConfig.use, baseURL });
  await skipIntroductions(page.context(), new World());
  await page.addInitScript(watchTasks);
  await openAs(page);
  const measure = await createMeter(page);
  const costs: Costs = {};
  const idleOn = async (tab: string) => {
    // Lets the work of the step before die down, which would otherwise be counted as idle cost.
    await page.waitForTimeout(5 * REST_MS);
    costs[IDLE + tab] = await measure(() => page.waitForTimeout(IDLE_MS));
  };
  await idleOn('Home');
  for (const [name, step] of Object.entries(EVERYDAY)) {
    costs[name] = await measure(async () => {
      await step(page);
      await page.waitForTimeout(REST_MS);
    });
    // Has to come right after this step, while its tab is still showing. The name must match the
    // key in EVERYDAY, or this measurement silently drops out.
    if (name === 'Portfolio opens') await idleOn('Portfolio');
  }
  await page.close();
  return costs;
}

function describe(name: string, large: Cost[], small: Cost[]): string {
  const of = (costs: Cost[], figure: keyof Cost) => median(costs.map((cost) => cost[figure]));
  const [largeMs, smallMs] = [of(large, 'busyMs'), of(small, 'busyMs')];
  // Taken from the large market alone, and only meaningful for the idle steps, which last IDLE_MS:
  // 300 ms of work in 10,000 leave 97% at rest.
  const atRest = 100 - (100 * largeMs) / IDLE_MS;
  const facts = [
    `${(largeMs / smallMs).toFixed(2)} (aim ${MOST_TIMES})  ${name}: ${largeMs.toFixed()} ms of work for ${smallMs.toFixed()}`,
    `longest task ${of(large, 'longestTaskMs').toFixed()} ms (aim ${LONGEST_TASK_MS})`,
    ...(name.startsWith(IDLE) ? [`at rest ${atRest.toFixed()}% (aim ${AT_REST}%)`] : []),
  ];
  return facts.join(', ');
}

/** What customers do most, in a market of real size and in the usual one, in turns. */
export async function measureRealSize(browser: Browser, webRoot: string): Promise<string> {
  const servers = [await serveWorld(webRoot, true), await serveWorld(webRoot, false)] as const;
  const [large, small]: [Costs[], Costs[]] = [[], []];
  try {
    for (let round = 0; round < ROUNDS; round += 1) {
      // Taking turns within a round spreads a slow spell of the machine over both sides.
      large.push(await walk(browser, servers[0].origin));
      small.push(await walk(browser, servers[1].origin));
    }
  } finally {
    for (const { close } of servers) close();
  }
  const names = Object.keys(large[0] ?? {});
  const costsOf = (name: string, walks: Costs[]) => walks.flatMap((costs) => costs[name] ?? []);
  return names.map((name) => describe(name, costsOf(name, large), costsOf(name, small))).join('\n');
}
