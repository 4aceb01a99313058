import { expect, openTab, signIn, signOut, test } from './test';

test('a customer signs in, changes tabs and signs out', async ({ page }) => {
  await signIn(page);
  await openTab(page, 'Portfolio');
  await expect(page.getByTestId('PortfolioScreen')).toBeVisible();
  await signOut(page);
});
