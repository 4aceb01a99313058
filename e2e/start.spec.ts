import { expect, openAs, test } from './test';

test('the start screen needs only the scripts of the page, and a failed chunk can be retried', async ({
  page,
}) => {
  const shared = '**/shared-*.js';
  await page.route(shared, (route) => route.abort());
  await page.goto('/');
  await page.getByTestId('WelcomeScreen').getByRole('button', { name: 'Sign in' }).click();
  const retry = page.getByRole('button', { name: /try again|retry/i });
  await expect(retry).toBeVisible();

  await page.unroute(shared);
  await retry.click();
  await expect(page.getByLabel('E-mail or username')).toBeVisible();
});

test('nothing joins the tabs or the portfolio’s tiles after they have been shown', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  const tabs = page.getByRole('tab');
  const tiles = page.getByTestId('QuickAccess').locator('> *');
  await expect(tabs.filter({ hasText: 'Earn' })).toBeVisible();
  await expect(tiles.filter({ hasText: 'Borrow' })).toBeVisible();

  await page.addInitScript(() => {
    const first: Record<string, number> = {};
    Object.assign(window, { first });
    new MutationObserver(() => {
      for (const selector of ['[role=tab]', '[data-testid=QuickAccess] > *'])
        first[selector] ||= document.querySelectorAll(selector).length;
    }).observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await expect(tabs.filter({ hasText: 'Earn' })).toBeVisible();
  await expect(tiles.filter({ hasText: 'Borrow' })).toBeVisible();
  const first = await page.evaluate(() =>
    Object.values((window as never as { first: object }).first),
  );
  expect(first).toEqual([await tabs.count(), await tiles.count()]);
});
