import type { Page } from '@playwright/test';
import { describeRestingView } from './support/camera';
import { findControl } from './support/rounds';
import { expect, hurry, openAs, openTab, passTime, test } from './test';

const TABS = ['Home', 'Explore', 'Portfolio', 'Earn', 'More'];

/** What each tab shows, without the figures. */
async function describeTabs(page: Page) {
  const views: Record<string, string[]> = {};
  for (const name of TABS) {
    await openTab(page, name);
    await expect(async () => {
      const { key = '', isLoading } = await describeRestingView(page);
      expect(isLoading, name).toBe(false);
      // Lists are sorted by prices that move.
      views[name] = key.split('|').sort();
      expect(views[name].length, name).toBeGreaterThan(5);
    }).toPass();
  }
  await openTab(page, 'Home');
  return views;
}

test('a start without any answer is made good once the backend is back', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo');
  await describeRestingView(page);
  const calls: Record<string, number> = await (await page.request.get('/sandbox/calls')).json();
  const routes = Object.keys(calls).filter((route) =>
    /^GET \/(?!sandbox|_expo)[^.*]+$/.test(route),
  );
  let whole = await describeTabs(page);
  // Prices come by a connection of their own, for which nothing shows that it waits.
  await expect(async () => {
    const before = whole;
    whole = await describeTabs(page);
    expect(whole).toEqual(before);
  }).toPass();

  for (const route of routes) await backend.fault({ route, status: 503 });
  await page.reload();
  for (let seconds = 0; seconds < 40; seconds += 5) await passTime(page, 5000);
  await backend.endFaults();
  await hurry(page, () =>
    expect(async () => expect(await describeTabs(page)).toEqual(whole)).toPass(),
  );

  // None of what was not known is taken for a no.
  await findControl(page, 'Trade').click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
  await page.getByRole('button', { name: /^Bitcoin BTC/ }).click();
  await expect(page.getByRole('button', { name: 'Review order' })).toBeVisible();
});
