/*
 * Makes price alerts by dragging, by keyboard and by typing, and follows them until they fire or
 * are deleted. The first test keeps the price that each step arrives at and looks for the alert
 * under that figure. The backend fixture moves the market and loses an answer.
 */
import type { Page } from '@playwright/test';
import { dragLine, shownTarget } from './support/targetLine';
import { expect, hurry, openAs, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const inDollars = (price: number) =>
  price.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

async function startAlert(page: Page) {
  await button(page, 'New alert').click();
  await button(page, /^Solana SOL/)
    .first()
    .click();
}

test('an alert is dragged, changed by keyboard, and gone once it has fired', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/account');
  await button(page, 'Price alerts').click();
  await startAlert(page);
  await button(page, 'Choose your own price').click();
  const dragged = await dragLine(page, -300);
  await button(page, 'Set alert').click();
  await page.getByText(`Rises to ${inDollars(dragged)}`).click();

  await button(page, 'Change the price').click();
  const slider = page.getByRole('slider', { name: 'Target line' });
  await expect(slider).toBeEnabled();
  await slider.press('PageUp');
  await button(page, 'Lower the target').click();
  await expect(slider).not.toHaveAttribute('aria-valuetext', inDollars(dragged));
  // The figure and the text read out may change at different moments, so they are compared until
  // they agree, and only then is the new target read.
  await expect
    .poll(async () => inDollars(await shownTarget(page)))
    .toBe(await slider.getAttribute('aria-valuetext'));
  const raised = await shownTarget(page);
  expect(raised).toBeGreaterThan(dragged);
  await button(page, 'Set alert').click();
  await expect(page.getByText(`Rises to ${inDollars(raised)}`)).toBeVisible();

  // A tenth above the target, rounded up to a whole dollar: 151.25 gives 166.375 and so 167.
  await backend.control('movePrice', { asset: 'SOL', to: String(Math.ceil(raised * 1.1)) });
  await backend.advanceClock(1000);
  await hurry(page, () => expect(button(page, /Solana/)).toBeHidden());
});

test('a typed alert whose answer is lost is made once, and can be deleted', async ({
  page,
  backend,
}) => {
  await openAs(page, 'empty', '/alerts');
  await startAlert(page);
  await button(page, 'Choose your own price').click();
  await expect(page.getByTestId('TargetLine')).toBeVisible();
  await page.keyboard.type('12.5', { delay: 20 });
  await backend.fault({ route: 'POST /markets/alerts', loseAnswer: true });
  await button(page, 'Set alert').click();

  // The click needs exactly one match, so an alert made twice because of the lost answer would
  // fail here.
  await page.getByText('Falls to $12.50').click();
  await button(page, 'Delete alert').click();
  await expect(page.getByText('No price alerts')).toBeVisible();
});
