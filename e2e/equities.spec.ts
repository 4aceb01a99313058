/*
 * Follows shares through the app: transferred in from another broker, pre-ordered before their
 * listing, lent out, and reached by links. The tests act through the page, while backend.control
 * brings about what no customer can do, such as ending a transfer or listing a company. Where a
 * name occurs more than once, press and sees take the last match in the document.
 */
import type { Page } from '@playwright/test';
import { expect, fillSignIn, hurry, openAs, submitSignIn, test } from './test';

const DEMO = 'demo@vorlan.test';

/**
 * Playwright ignores exact when the name is a pattern, so it matters for strings alone; patterns
 * need their own anchors.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/**
 * Hidden copies are filtered out before the last one is taken, so a hidden element further down
 * can't fail the check.
 */
const sees = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible();

test('stocks are transferred in, and arrive in the portfolio', async ({ page, backend }) => {
  await openAs(page, 'demo', '/#/asset/FJDL');
  await press(page, 'Transfer in');
  await press(page, 'Transfer stocks in');
  await sees(page, 'Where are your stocks now?');
  await press(page, /Northgate Securities/);
  await press(page, 'Continue');
  await sees(page, 'Write the name in Latin letters');
  // The accent and the hyphen are deliberate: the summary further down has to show "Dana
  // MarquezMarsh", with the accent reduced to a plain letter and the hyphen dropped.
  await page.getByLabel('Name on the account').fill('Dana Márquez-Marsh');
  await page.getByLabel('Account number').fill('58213940');
  await press(page, 'Continue');

  await page.getByRole('searchbox').fill('Fjordal');
  // Waits until the search has narrowed the list to one stock before anything is ticked.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page
    .getByRole('checkbox', { name: /Fjordal/ })
    .first()
    .click();
  await press(page, 'Continue with 1 stock');
  // The leading zero has to vanish: "025" appears later as "+25.00 FJDL" and as a holding of
  // 25.00.
  await page.getByLabel(/Shares of Fjordal/).fill('025');
  await press(page, 'Continue');
  await sees(page, 'Dana MarquezMarsh');
  // Pressed with the box unticked, so this first attempt has to be refused; the second one goes
  // through.
  await press(page, 'Start transfer');
  await sees(page, 'Please confirm this first');
  await page.getByRole('checkbox').click();
  await press(page, 'Start transfer');
  await sees(page, 'Your transfer is on its way');
  await press(page, 'Done');

  // The same path now leads to the transfer under review, not to a second form.
  await press(page, 'Transfer in');
  await press(page, 'Transfer stocks in');
  await sees(page, 'A transfer is under review');
  await press(page, 'See its status');
  await page.getByText('+25.00 FJDL').click();
  await sees(page, 'Northgate Securities');

  await backend.control('endStockTransfers', { email: DEMO });
  await page.goto('/portfolio');
  await hurry(page, () => expect(page.getByTestId('Holding-FJDL')).toContainText('25.00'));
});

test('a coming share is pre-ordered, the pre-order cancelled, and another one filled', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/more');
  await press(page, /^Coming listings/);
  await page.getByRole('button', { name: 'Details' }).first().click();
  await sees(page, 'Builds arms and grippers');

  // Starts where the share can be pre-ordered and ends on the receipt. Cancelling there makes the
  // pre-order available again, which is why the function can run a second time.
  const order = async () => {
    await press(page, 'Pre-order shares');
    await press(page, '$250');
    await sees(page, 'About 8 shares');
    await press(page, 'Review pre-order');
    await page.getByRole('checkbox').click();
    await press(page, 'Place pre-order');
    await press(page, /^View receipt/);
    await sees(page, 'Accepted');
  };
  await order();
  await press(page, 'Cancel pre-order');
  await press(page, 'Yes, cancel it');
  await sees(page, 'Pre-order cancelled');
  await order();

  // Fills the second pre-order, the first being cancelled. "About 8 shares" was a rounded figure:
  // the holding checked at the end reads 7 and a fraction.
  await backend.control('listCompany', { id: 'lumara' });
  await hurry(page, () => sees(page, 'Complete'));
  await press(page, 'See my shares');
  await sees(page, 'You own');
  await page.goto('/portfolio');
  await hurry(page, () => expect(page.getByTestId('Holding-LUMRx')).toContainText('7.'));
});

test('a visitor who wants a coming share comes back to it once signed in', async ({ page }) => {
  await page.goto('/#/ipo/lumara');
  await press(page, 'Pre-order shares');
  await fillSignIn(page, DEMO);
  // Signing in leads back to the share, not into the order form, so the button is pressed again.
  // The click on $250 is the closing check, as it fails if that form doesn't open.
  await press(page, 'Pre-order shares');
  await press(page, '$250');
});

test('stocks are lent out, and taken back', async ({ page }) => {
  await openAs(page, 'demo', '/#/asset/ALDV');
  await press(page, /^Stock lending/);
  await sees(page, 'Earn on the stocks you hold');
  await press(page, 'Agree and start lending');
  await sees(page, 'On loan');
  await press(page, /^Payouts/);
  await sees(page, 'Pending');
  await press(page, 'Back');
  await press(page, 'Stop lending');
  // The button behind the dialog has the same name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Stop lending' }).click();
  await sees(page, 'Lending is switched off');
});

// Makes one test per link, none of which signs in. The tickers are in lower case here, so the
// links have to work regardless of case.
for (const [link, title] of [
  ['equities', 'Stocks and ETFs'],
  ['holdex', 'Tokenized stocks'],
  ['ipo/lumara', 'Lumara Robotics'],
  ['equity/aldv', /Alder & Vane/],
  ['tokenized-stock/aldvx', /Alder & Vane/],
] as const) {
  test(`a visitor can follow the link ${link}`, async ({ page }) => {
    await page.goto(`/#/${link}`);
    await sees(page, title);
  });
}

test('the link to a transfer waits for the sign-in', async ({ page }) => {
  await page.goto('/#/stock-transfer');
  await submitSignIn(page, DEMO);
  await sees(page, 'Where are your stocks now?');
});
