/*
 * Checks that pressing “Buy” on a restricted product leads to the application or test it calls
 * for, and that the order form opens once this is done. Each test gives the demo customer one
 * situation, opens an asset by its route and answers page by page through the shared helpers. The
 * last test also has to wait out a cooling-off period.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, passTime, test } from './test';

const email = 'demo@vorlan.test';

/**
 * Here exact applies to strings alone, and patterns bring their own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

/**
 * Each click waits for its button to appear, so one list of names can lead across several screens.
 */
async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).click();
}

/**
 * Picks one option for each question on the page and presses “Continue” once at the end. Three
 * names therefore answer three questions of the same page.
 */
async function choose(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await page.getByRole('radio', { name, exact: true }).click();
  await press(page, 'Continue');
}

/**
 * The heading is awaited first because all() doesn't wait: it takes the boxes present at that
 * moment, and on a page still loading it could tick none.
 */
async function tickAll(page: Page, heading: string, submit: string) {
  await expect(page.getByText(heading)).toBeVisible();
  // Beside the label, which may hold a link.
  for (const box of await page.getByRole('checkbox').all())
    await box.click({ position: { x: 12, y: 12 } });
  await press(page, submit);
}

/**
 * Presses “Buy” a second time, since the application ends on its own screen and not in the order
 * form.
 */
async function expectBuyingToOpen(page: Page) {
  await press(page, 'Done', 'Buy');
  await expect(button(page, 'Review order')).toBeVisible();
}

test('buying a stock leads to the broker’s application, and opens after it', async ({
  page,
  backend,
}) => {
  await backend.situations({ [email]: ['noStockAccount'] });
  await openAs(page, 'demo', '/#/asset/QTRA');
  await press(page, 'Buy', 'Open a stock account', 'None of these apply');
  await choose(page, 'No');
  await tickAll(page, 'Review the agreements', 'Agree and open account');
  await expectBuyingToOpen(page);
});

test('buying a tokenized stock leads to the EU’s test, and opens after it', async ({
  page,
  backend,
}) => {
  await backend.situations({ [email]: ['mifidTokenizedStocks'] });
  await openAs(page, 'demo', '/#/asset/QTRAx');
  await press(page, 'Buy', 'Answer a few questions');
  await choose(page, 'Where I live');
  await tickAll(page, 'Certify your tax details', 'Continue');
  await choose(page, /^Retail client/);
  await choose(page, 'A token that tracks its price');
  await tickAll(page, 'Terms for retail clients', 'Continue');
  await expectBuyingToOpen(page);
});

test('a new investor in the UK may buy after the test and a day’s wait', async ({
  page,
  backend,
}) => {
  await backend.situations({ [email]: ['ukNewInvestor'] });
  await openAs(page, 'demo', '/#/asset/ETH');
  await press(page, 'Buy');
  await choose(page, /^High-net-worth/);
  // Opens with the class of investor and then asks for the ground and the amount, so the helper
  // for plain choices doesn't fit here.
  await page.getByRole('radio', { name: /^An income/ }).click();
  await page.getByRole('textbox', { name: 'Amount (£)' }).fill('120000');
  await press(page, 'Continue', 'I accept');
  await tickAll(page, 'Crypto is a high-risk investment', 'I understand');
  await choose(page, 'All of it', 'Nobody', 'No, that depends on demand');
  await expect(page.getByText('Assessment done')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText(/24-hour cooling-off period/)).toBeVisible();
  await press(page, 'Close');
  // Just after the start of a 24-hour wait, a little under 24 hours are left. The pattern takes 20
  // to 29, so a slow run still passes.
  await expect(button(page, /^Available in 2\d:/)).toBeDisabled();

  // One full day: 24 × 3,600 × 1,000 milliseconds.
  await passTime(page, 86_400_000);
  // After the wait “Buy” asks once more for a confirmation before the order form can open.
  await press(page, 'Buy', 'Yes, continue');
  await expectBuyingToOpen(page);
});
