import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

const DEMO = 'demo@vorlan.test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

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
  await page.getByLabel('Name on the account').fill('Dana Márquez-Marsh');
  await page.getByLabel('Account number').fill('58213940');
  await press(page, 'Continue');

  await page.getByRole('searchbox').fill('Fjordal');
  await page
    .getByRole('checkbox', { name: /Fjordal/ })
    .first()
    .click();
  await press(page, 'Continue with 1 stock');
  await page.getByLabel(/Shares of Fjordal/).fill('025');
  await press(page, 'Continue');
  await sees(page, 'Dana MarquezMarsh');
  await press(page, 'Start transfer');
  await sees(page, 'Please confirm this first');
  await page.getByRole('checkbox').click();
  await press(page, 'Start transfer');
  await sees(page, 'Your transfer is on its way');
  await press(page, 'Done');

  await press(page, 'Transfer in');
  await press(page, 'Transfer stocks in');
  await sees(page, 'A transfer is under review');
  await press(page, 'See its status');
  await page.getByText('+25.00 FJDL').click();
  await sees(page, 'Northgate Securities');

  await backend.control('endStockTransfers', { email: DEMO });
  await page.goto('/portfolio');
  await hurry(page, () => sees(page, /Fjordal Shipping/));
});
