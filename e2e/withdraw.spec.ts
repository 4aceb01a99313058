/*
 * Withdraws coins, dollars and bitcoin over Lightning, and follows each to its outcome. The
 * helpers lead to the amount and then to an enabled confirm button, and the tests add the trouble
 * just before it is pressed. Counting the submit route shows that neither a double press nor a
 * lost answer sends money twice.
 */
import type { Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { encodeLightningRequest } from '../sandbox/features/funding/lightningRequests';
import { copyElsewhere } from './support/presses';
import { expect, openAs, passTime, test } from './test';

const SUBMIT = 'POST /withdrawals';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
const shown = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/**
 * Presses one row per screen, such as the asset and then the way to send it.
 */
async function pick(page: Page, ...rows: RegExp[]) {
  await openAs(page, 'demo', '/portfolio');
  await button(page, 'Withdraw').click();
  await shown(page, 'Available balance');
  for (const row of rows) await button(page, row).click();
}

/**
 * Types the amount on the on-screen keys, one character at a time: “25” presses 2 and then 5. It
 * returns once confirming is possible.
 */
async function review(page: Page, amount: string) {
  await shown(page, / available$/);
  for (const key of amount) await button(page, key).click();
  await button(page, 'Review').click();
  await expect(button(page, 'Confirm withdrawal')).toBeEnabled();
}

test('coins are withdrawn once, and followed to their receipt', async ({ page, backend }) => {
  // What is locked in Earn is not offered.
  await pick(page, /^Ethereum.*\b2\.66\d*\sETH/);
  await shown(page, 'Choose a network');
  await button(page, /^Ethereum/).click();
  await button(page, / available$/).click();
  await shown(page, 'Available to withdraw');
  await button(page, 'Got it').click();
  await review(page, '0.1');
  // The amount of 0.1 and the network fee of 0.0005, which the receipt shows again, add up to
  // 0.1005.
  await shown(page, /^0\.1005\sETH$/);
  // Half a second of delay keeps the first request under way while the second click lands.
  await backend.fault({ route: SUBMIT, delayMs: 500 });
  await button(page, 'Confirm withdrawal').dblclick();
  await shown(page, 'Your withdrawal is on its way');
  await backend.advanceClock(60_000);
  await shown(page, 'Withdrawal sent');
  await button(page, 'View receipt').click();
  await shown(page, /0\.0005\sETH/);
  expect(await backend.calls(SUBMIT)).toBe(1);
});

test('a bank transfer whose answer is lost is told after a reload', async ({ page, backend }) => {
  await pick(page, /^US Dollar/i, /^ACH/);
  await review(page, '25');
  await backend.fault({ route: SUBMIT, loseAnswer: true });
  // With the status route failing too, the app can't find out what became of the transfer, and
  // after 30 seconds it has to say so.
  await backend.fault({ route: 'GET /withdrawals/status', status: 503 });
  await button(page, 'Confirm withdrawal').click();
  await shown(page, /^Checking whether/);
  await passTime(page, 30_000);
  await expect(page.getByTestId('UnknownOutcome')).toBeVisible();
  // Lifted before the reload, so that the app can ask again and learn that the withdrawal went
  // through.
  await backend.endFaults();
  await page.reload();
  await shown(page, 'Your last withdrawal went through');
  expect(await backend.calls(SUBMIT)).toBe(1);
});

test('a Lightning request is checked, and then paid', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await pick(page, /^Bitcoin/, /Lightning/);
  const field = page.getByRole('textbox', { name: 'Lightning request' });
  await field.fill('bc1qnotarequest');
  await shown(page, 'This isn’t a Lightning request');
  await expect(field).toHaveAccessibleDescription(/This isn’t a Lightning request/);
  // Created at the present time, so that it hasn't expired. It carries its own amount, which is
  // why no keys are pressed before the review.
  const request = encodeLightningRequest(new Decimal('0.00025'), Date.now());
  await copyElsewhere(page, request);
  await button(page, 'Paste').click();
  await shown(page, 'Expires in');
  await button(page, 'Review').click();
  await button(page, 'Confirm withdrawal').click();
  await shown(page, /We’ve sent 0\.00025\sBTC/);
});
