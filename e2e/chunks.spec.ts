import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

test.use({ preloads: true });

test('screens that can’t be fetched offer a retry, and leave the rest of the app', async ({
  page,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  let refusals = 0;
  const expectRefusals = (count: number) => expect.poll(() => refusals).toBe(count);
  let isAway = true;
  await page.route('**/screens-*.js', async (route) => {
    const response = await route.fetch();
    const isAccount = (await response.text()).includes('VisitorAccount:');
    if (!isAccount || !isAway) return route.fulfill({ response });
    await route.abort();
    // The app also looks whether the file is still there.
    if (route.request().resourceType() === 'script') refusals += 1;
  });
  await openAs(page, 'demo');
  // The idle app has its one try first: later, it might fetch them ahead of the last press.
  await hurry(page, () => expectRefusals(1));
  await press('Account');
  await expectRefusals(2);

  await press('Go back');
  await press('Account');
  await expectRefusals(3);
  await press('Try again');
  await expectRefusals(4);

  isAway = false;
  await press('Try again');
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
});

/** As a host without the files of an earlier release answers: in its own way, or with the page itself. */
const GONE = [
  { status: 404, body: 'Not found' },
  { status: 200, contentType: 'text/html', body: '<!doctype html>' },
];

/** Until the next page asks for them, which has the names of the new release. */
async function takeFilesAway(page: Page, { answer = GONE[0], pages = 1, files = '*' } = {}) {
  let pagesLeft = pages;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) pagesLeft -= 1;
  });
  const headers = { 'x-content-type-options': 'nosniff' };
  await page.route(`**/_expo/**/${files}.js`, (route) =>
    pagesLeft > 0 ? route.fulfill({ ...answer, headers }) : route.continue(),
  );
}

test.describe('of a release that is gone', () => {
  test.use({ preloads: false });

  for (const answer of GONE) {
    test(`a screen opens in a new page, where a missing file is answered with ${answer.status}`, async ({
      page,
    }) => {
      await openAs(page, 'demo');
      // Without the others, which the start fetches when idle, the page could be loaded anew before the press.
      await takeFilesAway(page, { answer, files: 'screens-*' });
      await page.getByRole('button', { name: 'Account', exact: true }).click();
      await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
      await expect(page).toHaveURL(/account$/);
    });
  }

  test('an order that is being entered is lost only with the customer’s word', async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    await openAs(page, 'demo');
    for (const name of ['Trade', /^Buy/, /^Bitcoin BTC/, /^\$100$/]) await press(name);
    await page.getByTestId('PaymentMethodButton').click();
    await press('Add a payment method');
    await takeFilesAway(page);
    await press('Add a card');
    await press('Load the new version');
    await expect(page.getByTestId('HomeScreen')).toBeVisible();
  });

  test('an old page from a cache is loaded anew instead of staying blank', async ({ page }) => {
    await takeFilesAway(page, { pages: 2 });
    await page.goto('/');
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  });
});
