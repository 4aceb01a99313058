import type { Page } from '@playwright/test';
import { expect } from '../test';
import { describeRestingView } from './camera';

/** By the title that it shows, or by its name alone, which may go on after a comma. */
export function findControl(page: Page, title: string) {
  const name = new RegExp(`^${title.replace(/[+$]/g, '\\$&')}(,|$)`);
  const titled = page.getByRole('button').filter({ has: page.getByText(title, { exact: true }) });
  return page
    .getByRole('tab', { name })
    .or(page.getByRole('button', { name }))
    .or(titled)
    .filter({ visible: true })
    .first();
}

/** Where the browser's history stands, which follows the app a moment later. */
export const readEntry = (page: Page) => page.evaluate<number>(() => history.state?.entry ?? 0);

/** By the app's own way back, however many screens that are. */
export async function returnTo(page: Page, entry: number) {
  // A finished flow may have left fewer, and a step of zero would be a reload.
  await page.evaluate((target) => {
    const steps = target - history.state.entry;
    if (steps < 0) history.go(steps);
  }, entry);
  await expect.poll(() => readEntry(page)).toBeLessThanOrEqual(entry);
}

/** Where a road has led. A screen whose code is still on its way has no heading yet. */
export async function readPlace(page: Page) {
  let { title } = await describeRestingView(page);
  for (let tries = 0; tries < 10 && title.endsWith(' '); tries += 1) {
    ({ title } = await describeRestingView(page));
  }
  return title;
}

/**
 * Walks each road and closes what it opened, and then walks all of them again: customers keep the
 * app open for days, and the second time has to lead where the first one did.
 */
export async function walkInTwoRounds(page: Page, roads: Record<string, () => Promise<unknown>>) {
  // What a link leads to opens a moment after the tabs.
  await page.waitForFunction(() => !location.hash || history.state?.entry > 0);
  await readPlace(page);
  const start = await readEntry(page);
  const places: Record<string, string> = {};
  for (const round of ['first', 'second']) {
    for (const [name, walk] of Object.entries(roads)) {
      await walk();
      const title = await readPlace(page);
      places[name] ??= title;
      expect(title, `${name}, ${round} round`).toBe(places[name]);
      await returnTo(page, start);
    }
  }
}
