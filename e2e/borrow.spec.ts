import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

test('a customer borrows against their holdings, follows the loan and repays it', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/loans');
  await press(page, /^Borrow$/);
  const slider = page.getByRole('slider', { name: 'Amount to borrow' });
  await slider.press('ArrowUp');
  await expect(page.getByText(/^Costs \$/)).toBeVisible();
  await press(page, 'Continue');
  await page.getByRole('checkbox').click();
  await press(page, /^Borrow \$/);
  await expect(page.getByText(/is in your balance/)).toBeVisible();
  await press(page, /^See your loans/);

  const centre = page.getByTestId('LoanCentre');
  await expect(centre.getByTestId('BorrowedAmount')).toHaveText('$100.00');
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
