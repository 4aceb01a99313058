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
    refusals += 1;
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
