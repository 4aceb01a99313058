import { expect, test } from './test';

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
