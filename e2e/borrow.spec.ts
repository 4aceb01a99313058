import type { Page } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

test('a customer borrows against their holdings, follows the loan and repays it', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, /^Borrow Without selling/);
  await press(page, /^Borrow$/);
  const slider = page.getByRole('slider', { name: 'Amount to borrow' });
  await takesPresses(page);
  const box = await slider.boundingBox();
  if (!box) throw new Error('The slider has no size');
  const [x, y] = [box.x + box.width / 2, box.y + box.height - 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y - 60, { steps: 8 });
  await page.mouse.up();
  await expect(slider).not.toHaveAttribute('aria-valuetext', '$0.00');
  const amount = (await slider.getAttribute('aria-valuetext')) ?? '';
  await expect(page.getByText(/^Costs \$/)).toBeVisible();
  await press(page, 'Continue');
  await page.getByRole('checkbox').click();
  await press(page, `Borrow ${amount}`);
  await expect(page.getByText(/is in your balance/)).toBeVisible();
  await press(page, /^See your loans/);

  const centre = page.getByTestId('LoanCentre');
  await expect(centre.getByTestId('BorrowedAmount')).toHaveText(amount);
  await backend.advanceClock(5 * 86_400_000);
  await centre.getByText(/^Due /).click();
  await expect(page.getByTestId('LoanDetail').getByText('Interest so far')).toBeVisible();
  await press(page, /^Repay$/);
  await press(page, 'Review');
  await press(page, /^Repay \$/);
  await expect(page.getByText('Your loan is repaid')).toBeVisible();
  await press(page, 'Done');
  await expect(centre.getByText('Boost your portfolio')).toBeVisible();
});

test('a link to borrowing starts the app where the customer can go on', async ({ page }) => {
  await openAs(page, 'borrower', '/#/borrow');
  await expect(page.getByTestId('BorrowFlow')).toBeVisible();
  await openAs(page, 'demo', '/#/borrow');
  await expect(page.getByText('Boost your portfolio')).toBeVisible();
});
