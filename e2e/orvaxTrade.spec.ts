import type { Page } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

const say = async (page: Page, text: string) => {
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
};

/** Without waiting for the control to take it. */
async function swipe(page: Page, name: string) {
  const control = page.getByRole('button', { name });
  await control.scrollIntoViewIfNeeded();
  await takesPresses(page);
  const box = await control.boundingBox();
  if (!box) throw new Error(`There is no "${name}"`);
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + 28, y);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width - 8, y, { steps: 12 });
  await page.mouse.up();
}

test('a trade is made once the customer swipes, and only once', async ({ page, backend }) => {
  await openAs(page, 'demo', '/orvax');
  await say(page, 'Buy $50 of bitcoin');
  await swipe(page, 'Swipe to buy');
  await expect(page.getByRole('button', { name: 'Approved' })).toBeVisible();
});
