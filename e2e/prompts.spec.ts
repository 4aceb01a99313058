/*
 * Checks which sheets the app puts before a customer at launch, how often, and that bad answers
 * from the backend bring up none. Situations are set before the app opens. Where a test expects no
 * sheet, it first waits for the request that could have caused one, since an absence proves
 * nothing earlier.
 */
import { expect, openAs, openTab, signIn, signOut, test } from './test';

const DEMO = 'demo@vorlan.test';

test('a reward at risk is told once, by name and with its deadline', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['gracePeriod'] });
  await openAs(page);
  const sheet = page.getByRole('dialog', { name: 'Your reward is at risk' });
  await expect(sheet).toContainText(/“Winter deposit match”.* by .*\d:\d\d/);
  await sheet.getByRole('button', { name: 'Not now' }).click();
  await expect(sheet).toBeHidden();

  // The wait is set up before the reload, or a quick answer could slip by unseen.
  const plans = page.waitForResponse('**/rewards/incentives*');
  await page.reload();
  await plans;
  await openTab(page, 'Portfolio');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a margin call is told at every launch, and to nobody else', async ({ page, backend }) => {
  await backend.situations({ [DEMO]: ['marginCall'] });
  await openAs(page);
  const sheet = page.getByRole('dialog', { name: 'Your loan is in margin call' });
  await expect(sheet).toBeVisible();
  await page.reload();
  // The sheet was left open before the reload, so this press finds the one that the second launch
  // brought.
  await sheet.getByRole('button', { name: 'Not now' }).click();

  await signOut(page);
  const loans = page.waitForResponse('**/borvik/v1/loans*');
  await signIn(page, 'empty@vorlan.test');
  await loans;
  await openTab(page, 'Portfolio');
  await expect(sheet).toBeHidden();
});

test('nothing is asked about the account of a visitor who is not signed in', async ({ page }) => {
  const refused: string[] = [];
  // Listens from before the sign-in, so it also catches what the app asks for as a visitor.
  page.on('response', (response) => {
    if (response.status() === 401) refused.push(response.url());
  });
  await signIn(page, DEMO);
  expect(refused).toEqual([]);
});

// Each row gives one status to all four requests. { length: 1 } has a length like a list but is no
// array, and undefined fields are left out of the JSON altogether.
for (const [what, status, plans, dataset, loans] of [
  ['a failing backend', 500, undefined, undefined, undefined],
  ['no lists', 200, { length: 1 }, [], 'none'],
  ['unreadable content', 200, [{ name: 'a' }], { length: 1 }, []],
  [
    'broken entries',
    200,
    [null, {}, { name: 'a' }],
    [null, { name: 'a', platforms: 1 }],
    [{}, null],
  ],
] as const) {
  test(`promotions and loans with ${what} leave the app as it is`, async ({ page }) => {
    const answers = Object.entries({
      '**/rewards/incentives*': { result: plans, errors: [] },
      '**/cms/data*': { dataset },
      '**/borvik/v1/loans*': { result: { loans }, errors: [] },
      '**/support/messaging/token': { result: null, errors: [] },
    });
    for (const [url, json] of answers)
      await page.route(url, (route) => route.fulfill({ status, json }));
    const answered = Promise.all(answers.map(([url]) => page.waitForResponse(url)));
    await openAs(page);
    await answered;
    await openTab(page, 'Portfolio');
    await expect(page.getByTestId('Holding-BTC')).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
  });
}
