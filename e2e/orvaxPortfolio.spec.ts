import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

async function ask(page: Page, text: string) {
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
}

test('the portfolio, and from there all that is held', async ({ page }) => {
  await openAs(page, 'demo', '/orvax');
  await ask(page, 'How is my portfolio doing?');
  await expect(page.getByText('Past 30 days')).toBeVisible();
  await page.getByRole('button', { name: 'Show all my holdings' }).click();
  await expect(page.getByRole('heading', { name: 'Your holdings' })).toBeVisible();
});
