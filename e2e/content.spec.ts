/*
 * Checks how documents of a content service appear in the catalogue: texts by country, pictures,
 * experiments and links. The first test takes the answers as they come, the others replace or cut
 * off a request. Routes and waits are set up before `goto`, because the page sends these requests
 * as it loads.
 */
import { expect, test } from './test';

const SECTION = '/catalogue?section=Content';

test('documents of the content service show, with their pictures and experiments', async ({
  page,
}) => {
  const picture = page.waitForResponse(/\/content\/auto-earn/);
  const impression = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().includes('/api/cms/'),
  );
  await page.goto(SECTION);
  await expect(page.getByText('Shown in BE')).toBeVisible();
  await expect(page.getByText('Transfers from a Belgian bank')).toBeVisible();
  await expect(page.getByText('Most bank transfers')).toBeHidden();
  // Either variation of the experiment will do, `How it works` or `How deposits work`.
  await expect(page.getByRole('button', { name: /how (it|deposits) work/i })).toBeVisible();
  expect((await picture).headers()['content-type']).toBe('image/jpeg');
  expect((await impression).ok()).toBe(true);
});

test('links lead to the allowed pages, and nowhere else', async ({ page, context }) => {
  const links = {
    Script: 'javascript:alert(1)',
    Lookalike: 'https://vorlan.example@evil.example/',
    Fees: 'https://support.vorlan.example/fees',
  };
  const structure = Object.entries(links).map(([label, url]) => ({
    _key: label,
    _type: 'contentButton',
    label,
    url,
  }));
  await page.route(/key=home-banner/, (route) =>
    route.fulfill({ json: { content: [{ key: 'links', name: 'Links', structure }] } }),
  );
  // Set on the context, because routes of a page don't cover the first request of a tab that it
  // opens.
  await context.route(/^https:/, (route) => route.fulfill({ body: 'A page' }));
  await page.goto(SECTION);

  const opened = context.waitForEvent('page');
  // `Fees` comes last on purpose: if an earlier link opened a page, that one would be caught first
  // and fail the check of the address.
  for (const name of ['Script', 'Lookalike', 'Fees']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await expect(await opened).toHaveURL(links.Fees);
  expect(context.pages()).toHaveLength(2);
});

test('without decisions an experiment shows its plain variation', async ({ page }) => {
  await page.route(/experimentation-decisions/, (route) => route.abort());
  await page.goto(SECTION);
  await expect(page.getByRole('button', { name: 'How it works' })).toBeVisible();
});
