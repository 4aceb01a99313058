import { expect, openAs, test } from './test';

test('screens that can’t be fetched offer a retry, and leave the rest of the app', async ({
  page,
}) => {
  // Before the idle app gets to them.
  await page.route('**/screens-*.js', async (route) => {
    const response = await route.fetch();
    if ((await response.text()).includes('LanguageDisclaimerSheet:')) await route.abort();
    else await route.fulfill({ response });
  });
  await openAs(page, 'demo');
  await page.getByRole('button', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();

  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();

  await page.unrouteAll({ behavior: 'wait' });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
});
