import type { Page } from '@playwright/test';
import { WINDOWS } from './support/windows';
import { expect, openAs, test } from './test';

test.use(WINDOWS.laptop);

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

for (const [path, steps, amount, next, end] of [
  ['/transfer', [], '25', 'Review', 'Confirm transfer'],
  ['/#/earn/allocate/SOL', [], '5', 'Review', 'Stake'],
  ['/futures', [/^Bitcoin/, 'Long', 'Accept and continue'], '50', 'Submit', 'Open long position'],
  ['/loans', [/^Borrow/], '500', 'Continue', /^Borrow \$/],
] as const) {
  test(`Enter after the amount leads on from ${path}`, async ({ page }) => {
    await openAs(page, 'demo', path);
    for (const step of steps) await button(page, step).click();
    await expect(page.getByTestId(/Amount$/).filter({ visible: true })).toBeVisible();
    await page.keyboard.type(amount);
    await button(page, next).click({ trial: true });
    await page.keyboard.press('Enter');
    await expect(button(page, end)).toBeVisible();
  });
}
