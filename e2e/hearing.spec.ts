import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { expect, openAs, openTab, submitSignIn, takesPresses, test } from './test';

test.use({ isMobile: false, hasTouch: false });

test('a wrong password is told with its field, where the next one can be typed at once', async ({
  page,
}) => {
  await submitSignIn(page, 'demo@vorlan.test', 'not-the-password');
  const password = page.getByRole('textbox', { name: 'Password', exact: true });
  await expect(password).toBeFocused();
  await expect(password).toHaveAccessibleDescription(/don’t match an account/);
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
  await expect(section).toBeFocused();
  expect((await section.boundingBox())?.height).toBeGreaterThanOrEqual(44);

  await page.getByRole('button', { name: 'Account' }).first().click();
  await expect(page).toHaveTitle('Account – Vorlan');
  await page.goBack();
  await expect(page).toHaveTitle('Portfolio – Vorlan');
  await section.press('Enter');
  await screen.getByTestId('Holding-BTC').getByRole('button').click();
  await expect(page).toHaveTitle('Bitcoin – Vorlan');
});

test('the typed amount stays in sight on a small laptop at 200%', async ({ page }) => {
  await page.setViewportSize({ width: 683, height: 325 });
  await openAs(page, 'demo', '/#/asset/BTC');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  const amount = page.getByTestId('TradeAmount');
  await expect(amount).toBeVisible();
  await takesPresses(page);
  await page.keyboard.type('25');
  await expect(amount).toContainText('25');
  await expect(amount).toBeInViewport({ ratio: 0.9 });

  await openAs(page, 'demo', '/loans');
  await page
    .getByRole('button', { name: /^Borrow/ })
    .last()
    .click();
  const loan = page.getByTestId('BorrowAmount');
  await loan.click();
  await page.keyboard.type('500');
  await expect(loan).toContainText('500');
  // Nothing may lie over it.
  await loan.click({ trial: true });
});
