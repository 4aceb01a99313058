/*
 * Takes prop accounts through their stages: trading a challenge, passing it, being paid from a
 * funded account, and buying a first challenge. Each test signs in as a customer who is already at
 * the stage it needs, so none depends on another. Amounts that follow the market are matched by
 * their form, while fixed ones are compared exactly.
 */
import { expect, hurry, openAs, test } from './test';

test('a challenge is traded from the market list to the sale', async ({ page }) => {
  await openAs(page, 'demo', '/more');
  await page.getByText('Prop challenge').click();
  const account = page.getByTestId('PropsTradingScreen');
  await expect(account.getByTestId('PropEquity')).toContainText('$10,');
  await account.getByTestId('PropMarket-SOL/USD').click();
  await account.getByTestId('PropMarketActions').getByText('Buy', { exact: true }).click();

  const panel = page.getByTestId('PropBuyPanel');
  await panel.getByRole('radio', { name: '2×' }).click();
  await panel.getByText('10%', { exact: true }).click();
  // The amount depends on the live price, so any figure in SOL will do.
  await expect(panel).toContainText(/You get≈\s[\d.]+\sSOL/);
  await panel.getByTestId('ConfirmPropBuy').click();
  await expect(page.getByText(/You bought [\d.]+\sSOL/)).toBeVisible();

  await account.getByTestId('PropBalance-SOL/USD').click();
  const sale = page.getByTestId('PropSellPanel');
  await sale.getByRole('radio', { name: '50%' }).click();
  // The later choice has to replace the 50%: if half were sold, the balance would still be listed
  // further down.
  await sale.getByRole('radio', { name: 'All' }).click();
  await sale.getByTestId('ConfirmPropSell').click();
  await expect(page.getByText(/You sold [\d.]+\sSOL/)).toBeVisible();
  await expect(account.getByTestId('PropBalance-SOL/USD')).toBeHidden();
  await account.getByRole('button', { name: 'Trades of this account' }).click();
  await expect(page.getByTestId('PropTrade').first()).toContainText('Sold');
});

test('a challenge that reaches its target leads to a funded account', async ({ page, backend }) => {
  await openAs(page, 'demo', '/props');
  await expect(page.getByTestId('PropEquity')).toBeVisible();
  // No trade is made in this test, so the move of the price alone has to complete the challenge.
  // The equity is awaited first, so that the account is on screen when the price jumps.
  await backend.control('movePrice', { asset: 'BTC', to: '90000' });
  await expect(page.getByText('Challenge Passed')).toBeVisible();
  await page.getByText('Activate my funded account').click();
  await expect(page.getByRole('heading', { name: 'Funded account' })).toBeVisible();
});

test('a funded account pays its profit out, and ended ones can be looked at again', async ({
  page,
}) => {
  await openAs(page, 'trader', '/account');
  await page.getByText('Prop challenge').click();
  await expect(page.getByRole('heading', { name: 'Funded account' })).toBeVisible();
  await page.getByTestId('PropPayout').click();
  await page.getByTestId('ConfirmPropPayout').click();
  await expect(page.getByText(/is in your balance/)).toBeVisible();
  // Once the profit is paid out there is none left to ask for, and the button goes.
  await expect(page.getByTestId('PropPayout')).toBeHidden();
  await page.getByRole('button', { name: 'Your prop accounts' }).click();
  // The ended challenge is reached through the list of accounts, as the screen itself opens on the
  // funded one.
  await page.getByTestId('PropsAccountsSheet').getByText('Failed').click();
  await expect(page.getByText('Challenge Failed')).toBeVisible();
});

test('those without an account learn what a challenge is, and buy one', async ({ page }) => {
  await openAs(page, 'borrower', '/props');
  await expect(page.getByTestId('PropsLandingScreen')).toBeVisible();
  await page.getByText('Learn more').click();
  await hurry(page, () => expect(page.getByText('Then trade with our money')).toBeVisible());
  await page.getByText('Choose a challenge').click();
  await page.getByTestId('PropsPlansSheet').getByText('Starter').click();
  await page.getByTestId('PayForChallenge').click();
  // Exact, unlike the equity in the first test: nothing has been traded on the new account, so no
  // price can move it.
  await expect(page.getByTestId('PropEquity')).toHaveText('$5,000.00');
});
