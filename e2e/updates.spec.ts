/*
 * Releases updates and store answers through the backend, and checks how the app takes them. Each
 * test prepares the backend before the first page load, because the app looks at startup. comeBack
 * triggers a further look without a reload, while page.reload stands for the next start of the
 * app, and several tests depend on that difference.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** As does coming back to the app, which is when it looks for news. */
const comeBack = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('a forced update that fails to load can be put off until the next start, and lets the app go once applied', async ({
  page,
  backend,
}) => {
  // The first download fails at the start and the second after coming back, so the one after the
  // reload succeeds.
  await backend.control('releaseUpdate', { isForced: true, failingDownloads: 2 });
  await openAs(page, 'demo', '/');
  await expect(page.getByText('The update could not be loaded')).toBeVisible();
  await press(page, 'Go on without it for now');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  // Listening starts before comeBack, or a quick answer could be missed.
  const failed = page.waitForResponse('**/sandbox/updates/scripts');
  await comeBack(page);
  await failed;
  // Checked after the second failure has arrived: having put the update off, the customer must not
  // be stopped again before the next start.
  await expect(page.getByTestId('ForceUpdateScreen')).toBeHidden();

  await page.reload();
  await press(page, 'Restart now');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  await comeBack(page);
  // The update is applied now, so another look must not ask for it again.
  await expect(page.getByTestId('ForceUpdateScreen')).toBeHidden();
});

test('a suggested update is offered among the notifications', async ({ page, backend }) => {
  await backend.control('releaseUpdate');
  await openAs(page, 'demo', '/notifications');
  await page.getByText('An update is ready').click();
  await expect(page.getByText('An update is ready')).toBeHidden();
});

test('a labs member looks for updates by hand, and takes none that is wrongly signed', async ({
  page,
  backend,
}) => {
  await backend.control('releaseUpdate', { isWronglySigned: true });
  await openAs(page, 'demo', '/account/preferences');
  await press(page, 'App updates');
  // The app has looked by itself, and tells of that only here.
  await expect(page.getByText('Failed', { exact: true })).toBeVisible();
  await press(page, 'Check for updates');
  await expect(page.getByText('The update is not signed by its maker')).toBeVisible();
  // Replaces the wrongly signed release with one whose first download fails, so the second round
  // of check and download gets through.
  await backend.control('releaseUpdate', { failingDownloads: 1 });
  await press(page, 'Check for updates');
  await press(page, 'Download update');
  await expect(page.getByText('Download failed')).toBeVisible();
  await press(page, 'Check for updates');
  await press(page, 'Download update');
  await press(page, 'Restart and install');
  await expect(page.getByTestId('OtaUpdatesScreen')).toBeHidden();
});

test('a page that no longer works is loaded anew, and is the newest then', async ({
  page,
  backend,
}) => {
  await backend.flags({}, { consumer_mobile_nudge_to_update: true });
  await openAs(page, 'demo', '/');
  await press(page, 'Load the new version');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // One look belongs to the start; a second one shows that pressing the button fetched the
  // manifest again.
  await expect.poll(() => backend.calls('GET /sandbox/updates/manifest')).toBeGreaterThan(1);
  await expect(page.getByTestId('ForceStoreUpdate')).toBeHidden();
});

test('whom the store calls a minor is let in once it vouches for an adult', async ({
  page,
  backend,
}) => {
  // Only userStatus changes between the two answers: '1' keeps the customer out, '0' lets them in.
  const answer = (userStatus: string) =>
    backend.control('setAppStore', { age: { isEligible: true, userStatus } });
  await answer('1');
  await page.goto('/');
  await expect(page.getByText('Vorlan is for adults')).toBeVisible();
  await press(page, 'Check again');
  // The store still gives the same answer, so checking again must not open the app.
  await expect(page.getByText('Your store hasn’t confirmed your age yet.')).toBeVisible();
  await answer('0');
  await press(page, 'Check again');
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
});

test('the store’s region and the first fees are told once', async ({ page, backend }) => {
  // Spaces and lower case are deliberate: the event must carry "GB".
  await backend.control('setAppStore', { country: ' gb ' });
  const events = () =>
    page.evaluate(() => {
      const told = ['storeRegionFetchSucceeded', 'qualifiedNTU'];
      const local = vorlanServices.getLocalEvents().map((event) => JSON.stringify(event));
      // Events are matched by name anywhere in their JSON, so their shape does not matter here.
      return local.filter((event) => told.some((name) => event.includes(name)));
    });
  await openAs(page, 'demo', '/');
  await expect.poll(events).toHaveLength(2);
  expect((await events()).join()).toContain('"countryCode":"GB"');
  await page.reload();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // A second call for the portfolio shows that the reloaded app has got as far as its data. An
  // empty list read earlier could just mean that nothing had been sent yet.
  await expect.poll(() => backend.calls('GET /portfolio/detail')).toBeGreaterThan(1);
  expect(await events()).toEqual([]);
});
