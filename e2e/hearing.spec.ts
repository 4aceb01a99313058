/*
 * Checks what people who listen to the app or use it by keyboard alone get from it: page titles,
 * accessible names and descriptions, status messages and where the focus goes. Much of the typing
 * goes to the page rather than to a field, so it succeeds only if the app has put the focus in the
 * right place. Small helpers press buttons, find fields and wait for status messages, and the
 * sandbox is told beforehand to set up special situations.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { expect, openAs, openTab, submitSignIn, takesPresses, test } from './test';

// Holds for the whole file, which is about keyboards rather than touch.
test.use({ isMobile: false, hasTouch: false });

test('a wrong password is told with its field, where the next one can be typed at once', async ({
  page,
}) => {
  await submitSignIn(page, 'demo@vorlan.test', 'not-the-password');
  const password = page.getByRole('textbox', { name: 'Password', exact: true });
  await expect(password).toBeFocused();
  await expect(password).toHaveAccessibleDescription(/don’t match an account/);
  // Nothing is cleared first, so the typing itself must replace the wrong password. If it were
  // added to the end, the exact comparison below would fail.
  await page.keyboard.type(DEMO_PASSWORD);
  await expect(password).toHaveValue(DEMO_PASSWORD);
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('the portfolio tells what it shows, and stays in place under the keyboard', async ({
  page,
}) => {
  await openAs(page, 'demo');
  await expect(page).toHaveTitle('Home – Vorlan');
  await openTab(page, 'Portfolio');
  await expect(page).toHaveTitle('Portfolio – Vorlan');
  const screen = page.getByTestId('PortfolioScreen');
  await expect(
    screen.getByTestId('BalanceChange').getByRole('img', { name: /^(Up|Down)$/ }),
  ).toBeVisible();
  await expect(screen.getByRole('slider').first()).toHaveAttribute(
    'aria-valuetext',
    /^Chart from .*Lowest: /,
  );

  const section = screen.getByRole('button', { name: /^Crypto/ });
  await section.press('Enter');
  await expect(section).toHaveAttribute('aria-expanded', 'false');
  // Folding the section must not drop the focus, or a keyboard user would have to start again from
  // the top.
  await expect(section).toBeFocused();
  expect((await section.boundingBox())?.height).toBeGreaterThanOrEqual(44);

  await page.getByRole('button', { name: 'Account' }).first().click();
  await expect(page).toHaveTitle('Account – Vorlan');
  await page.goBack();
  await expect(page).toHaveTitle('Portfolio – Vorlan');
  // The section was folded before the visit to the account and must still be so, as this second
  // Enter has to unfold it to reach the holding.
  await section.press('Enter');
  await screen.getByTestId('Holding-BTC').getByRole('button').click();
  await expect(page).toHaveTitle('Bitcoin – Vorlan');
});

/**
 * Several buttons may share a name, so the last visible one is taken. The exact option has no
 * effect when the name is a pattern.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();

/**
 * Asks only that the message is in the page, since a status meant for hearing need not be visible.
 */
const expectToHear = (page: Page, text: string) =>
  expect(page.getByRole('status').filter({ hasText: text })).toBeAttached();

test('a long form is filled in by keys alone, in whatever way they lead on', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['accountReview'] });
  await openAs(page, 'demo');
  await press(page, 'Verify identity');
  await press(page, 'Start the review');
  await field(page, 'First name').click();
  // A full box of the date leads on by itself, and the key that does so too changes nothing.
  const typed = ['Dana', 'Enter', 'Moss', 'Tab', '02', 'Tab', '14', 'Enter', '1990', 'Tab'];
  // After "02" the focus is already on the day, and the Tab that follows must leave it there. If
  // it moved on as well, "14" would end up in the year.
  for (const text of typed) {
    if (text === 'Enter' || text === 'Tab') await page.keyboard.press(text);
    else await page.keyboard.type(text);
  }
  const values = {
    'First name': 'Dana',
    'Last name': 'Moss',
    Month: '02',
    Day: '14',
    Year: '1990',
  };
  for (const [name, value] of Object.entries(values)) {
    await expect(field(page, name)).toHaveValue(value);
    // Leaving a field by key must not mark a good entry as wrong.
    await expect(field(page, name)).not.toHaveAttribute('aria-invalid', 'true');
  }
  await expect(field(page, 'Year')).not.toBeFocused();
});

test('what Enter sent in vain is corrected at once', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Sign in');
  await press(page, 'Forgot your password?');
  // No field is clicked, so the form must have focused its own when it opened.
  await page.keyboard.type('demo');
  await page.keyboard.press('Enter');
  const email = field(page, 'E-mail');
  await expect(email).toHaveAttribute('aria-invalid', 'true');
  // Here the typing must add to what is there, with the caret still at the end: "demo" becomes the
  // full address.
  await page.keyboard.type('@vorlan.test');
  await expect(email).toHaveValue('demo@vorlan.test');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('check-email')).toBeVisible();
});

test('an order says what it waits for, and a new price that it is there', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/asset/BTC');
  await press(page, 'Buy');
  await expect(page.getByTestId('TradeAmount')).toBeVisible();
  await takesPresses(page);
  await page.keyboard.type('25');
  await press(page, 'Review order');
  await expect(page.getByText(/This price holds/)).toBeVisible();
  // Lets the price run out at once instead of waiting for it.
  await backend.control('expireQuotes');
  await press(page, 'Get a new price');
  await expectToHear(page, 'You have a new price');
  await press(page, 'Back');

  await press(page, 'Order type');
  await page.getByText('At a target price').click();
  // No target has been entered yet, so instead of a review the status names the missing price, and
  // the digits typed next must go straight into it.
  await press(page, 'Review order');
  await expectToHear(page, 'Buy when 1 BTC costs');
  await page.keyboard.type('40000');
  await expectToHear(page, '$40,000');
});

test('a network is told with its fee, and a copied address as copied', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Withdraw');
  await press(page, /^(Ethereum|ETH)/);
  await expect(page.getByRole('button', { name: /^Ethereum, .*fee.*, .*min/i })).toBeVisible();

  // The browser may refuse to write to the clipboard without this, and then nothing would be
  // announced as copied.
  await page.context().grantPermissions(['clipboard-write']);
  await page.goto('/#/deposit/XRP');
  await press(page, 'I understand');
  await press(page, 'Copy address');
  await expectToHear(page, 'Copied');
});

test('the page of a stock that one owns begins at its name', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await page.getByTestId('Holding-ALDV').getByRole('button').press('Enter');
  await expect(page.getByRole('heading', { name: /^Alder/, level: 1 })).toBeFocused();
});

test('the typed amount stays in sight on a small laptop at 200%', async ({ page }) => {
  // A window of 1366 by 650 has this many pixels left when zoomed to 200%.
  await page.setViewportSize({ width: 683, height: 325 });
  await openAs(page, 'demo', '/#/asset/BTC');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  const amount = page.getByTestId('TradeAmount');
  await expect(amount).toBeVisible();
  await takesPresses(page);
  await page.keyboard.type('25');
  await expect(amount).toContainText('25');
  // At least nine tenths of the amount must lie within the window, not just an edge of it.
  await expect(amount).toBeInViewport({ ratio: 0.9 });

  await openAs(page, 'demo', '/loans');
  await page
    .getByRole('button', { name: /^Borrow/ })
    .last()
    .click();
  const loan = page.getByTestId('BorrowAmount');
  const slider = page.getByRole('slider', { name: 'Amount to borrow' });
  await expect(slider).toHaveAttribute('aria-orientation', 'vertical');
  // Presses nothing, but fails if the text is covered or cannot be scrolled to.
  await page.getByText(/^Up to/).click({ trial: true });
  await loan.click();
  await page.keyboard.type('500');
  await expect(loan).toContainText('500');
  // Nothing may lie over it.
  await loan.click({ trial: true });
});
