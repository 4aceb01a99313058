/*
 * Checks the Explore tab for customers and visitors: its sections, lists and film, links straight
 * to a list, and its behaviour when content fails or grows old. Content comes from one backend
 * route, which the last test first makes fail and later counts calls to. The small helpers at the
 * top find elements by role, so the tests rely on accessible names.
 */
import type { Page } from '@playwright/test';
import { expect, expectToMove, hurry, openAs, openTab, passTime, pressUntil, test } from './test';

const explore = (page: Page) => page.getByTestId('ExploreScreen');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const choose = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

test('a customer looks around, and finds lists, a theme, a film and an asset', async ({
  page,
  camera,
}) => {
  await openAs(page);
  await openTab(page, 'Explore');
  await expect(button(page, 'See all: Most popular')).toBeVisible();
  await expectToMove(page.getByTestId('cms-section-most-popular').getByRole('button').nth(2));
  await camera.take('all');
  await expect(explore(page).getByText('Where does Bitcoin go next?')).toBeVisible();
  await button(page, /^In the|A little every week/).click();
  const film = page.getByTestId('ExploreFullScreenVideo');
  // Progress has to leave 0 before Pause is pressed, which shows that the film was really playing.
  await expect(film.getByRole('progressbar')).not.toHaveAttribute('aria-valuenow', '0');
  await film.getByRole('button', { name: 'Pause' }).click();
  await film.getByRole('button', { name: 'Start with bitcoin' }).click();
  await expect(page.getByRole('heading', { name: 'Bitcoin', exact: true })).toBeVisible();
  await page.goBack();

  await choose(page, 'Crypto');
  await button(page, /Base networks/).click();
  await expect(page.getByTestId('SimpleAssetList').getByText('Cardano')).toBeVisible();
  await page.goBack();
  await choose(page, 'Stocks');
  await button(page, /^Technology/).click();
  await expect(page.getByTestId('SimpleAssetList').getByText('Corvane')).toBeVisible();
});

test('a link opens its section’s list above the tab, and a visitor explores too', async ({
  page,
  camera,
}) => {
  await page.goto('/#/explore/crypto/12');
  await expect(page.getByRole('heading', { name: 'Top gainers' })).toBeVisible();
  await expect(page.getByTestId('SimpleAssetList').getByText('Solana')).toBeVisible();
  // The list was opened directly by its link, so going back works only if the app has put the tab
  // underneath it.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Crypto', selected: true })).toBeVisible();
  await camera.take('visitor');
  // What is for customers leads through the sign-in.
  await button(page, /^Rewards every week/).click();
  await expect(page.getByTestId('sign-in')).toBeVisible();
});

test('content that can’t be had says so, and comes back; what is stale is read again', async ({
  page,
  backend,
}) => {
  // No times is given, so the fault isn't limited to one request and lasts until endFaults. It has
  // to end before "Try again" is pressed, or the retry would meet the 503 as well.
  await backend.fault({ route: 'GET /api/consumer/cms', status: 503 });
  await openAs(page, 'demo', '/explore');
  await hurry(page, () => expect(page.getByText('We couldn’t load Explore')).toBeVisible());
  await backend.endFaults();
  await pressUntil(button(page, 'Try again'), explore(page).getByText('In the spotlight'));

  const calls = () => backend.calls('GET /api/consumer/cms');
  // Counted after the content has loaded. Five minutes later the number has to be higher, by
  // however many calls.
  const before = await calls();
  await passTime(page, 300_000);
  await expect.poll(calls).toBeGreaterThan(before);
});
