/*
 * Moves ETH from the main account to the Bixo account and back again. The second half depends on
 * the first: it can return only the 0.1 that was sent. The submit route is counted, so that a lost
 * answer and a double press can't pass for two transfers.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const SUBMIT = 'POST /wallet-accounts/transfers';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const shown = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/**
 * Waits for the available balance, so callers can start on the amount at once.
 */
async function openTransfer(page: Page) {
  await press(page, 'Transfer');
  await shown(page, 'Move money');
  await press(page, 'Between your accounts');
  await shown(page, / available$/);
}

test('coins go to Bixo once, and all of them come back', async ({ page, backend }) => {
  await openAs(page, 'demo', '/portfolio');
  await openTransfer(page);
  await press(page, 'About accounts');
  await shown(page, 'Total net worth');
  // The keys 0, separator and 1 make 0.1. The pattern below allows further zeros, such as 0.10.
  await press(page, 'OK', /^Change asset/, /^Ethereum/, '0', 'Decimal separator', '1', 'Review');
  await shown(page, /^Transfer 0\.10*\sETH$/);
  // The transfer is made but its answer is lost, and then the button is pressed twice. Success
  // must be shown with a single call.
  await backend.fault({ route: SUBMIT, loseAnswer: true, times: 1 });
  await button(page, 'Confirm transfer').dblclick();
  await shown(page, /^You moved 0\.10*\sETH to your Bixo account/);
  expect(await backend.calls(SUBMIT)).toBe(1);
  await press(page, 'Done');

  await openTransfer(page);
  // Swapped, the source holds 0.1 ETH, so 2 is too much and the review stays closed. “Max” then
  // replaces it with the whole balance.
  await press(page, 'Swap accounts', /^Change asset/, /^Ethereum/, '2');
  await shown(page, /^Only 0\.10*\sETH available$/);
  await expect(button(page, 'Review')).toBeDisabled();
  await press(page, 'Max', 'Review', 'Confirm transfer', 'View receipt');
  await shown(page, 'From Bixo');
});
