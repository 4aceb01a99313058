import { expect, test } from './test';

test('opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Vorlan')).toBeVisible();
});
