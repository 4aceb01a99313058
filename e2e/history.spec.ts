/*
 * Checks that the browser's history holds no steps of a buying flow once it is finished or cut
 * short by a reload. Each test walks from the home screen into the flow, ends it, and then counts
 * its way back screen by screen.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, openTab, test } from './test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

test('neither back nor forward leads into a flow that is over', async ({ page }) => {
  await openAs(page);
  await openTab(page, 'Portfolio');
  await page
    .getByRole('button', { name: /^Bitcoin/ })
    .first()
    .click();
  await press(page, 'Buy');
  await press(page, '$100');
  await press(page, 'Review order');
  await page.goBack();
  // Going back once leads to the amount, which must have been kept, as it is not chosen again.
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();

  await page.goForward();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('AssetScreen')).toBeVisible();
  // The amount step must be gone from the page altogether, not merely hidden.
  await expect(page.getByTestId('DefineView')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('a reload in the middle of a flow leaves none of its steps behind', async ({ page }) => {
  await openAs(page);
  await openTab(page, 'Portfolio');
  await press(page, 'Buy');
  await page
    .getByRole('button', { name: /^Bitcoin BTC/ })
    .first()
    .click();
  await press(page, '$100');
  await press(page, 'Review order');
  await expect(page.getByTestId('SubmitOrder')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
  // One step back must reach the home screen; a leftover entry of the flow would show up here
  // instead.
  await page.goBack();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});
