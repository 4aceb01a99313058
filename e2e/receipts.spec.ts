/*
 * Follows trades to their receipts, and documents to the files that the browser saves. Nearly
 * every step goes through press, and download pairs it with the browser's event to hand back a
 * file's name and content. Two tests give the backend a fault that strikes once, so the message
 * for a failure is seen before a second attempt gets through.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, test } from './test';

/**
 * exact holds for strings alone, while a pattern matches as it is written. Where several buttons
 * fit, the first in the document is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();

async function download(page: Page, button: string | RegExp) {
  // The wait starts before the press, as a download that begins at once would otherwise be missed.
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, button)]);
  // latin1 makes one character of each byte, so a PDF with binary parts can still be searched for
  // text.
  return { name: file.suggestedFilename(), text: await readFile(await file.path(), 'latin1') };
}

test('a trade’s receipt has its price, its fee and an id to copy, and can be made recurring', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openAs(page, 'demo', '/transactions');
  await press(page, /^Buy LINK/);
  const receipt = page.getByTestId('TransactionReceiptScreen');
  await expect(receipt).toContainText(/Price\$.*Amount\$.*Fee\$.*Total\$.*StatusCompleted/);

  await press(page, /^Reference ID/);
  await expect(page.getByText('Reference ID copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/-DEMO$/);

  await press(page, 'Make it recurring');
  // A digit from 1 to 9 shows that an amount came along; $0.00 would not match.
  await expect(page.getByTestId('TradeAmount')).toContainText(/[1-9]/);
});

test('a trade that was just made leads to its receipt', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Trade');
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
  await press(page, /^Bitcoin BTC/);
  await press(page, '$100');
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  await press(page, /^View receipt/);
  await expect(page.getByTestId('TransactionReceiptScreen')).toContainText(
    /Buy BTC.*for \$100\.00.*Completed/,
  );
});

test('statements and exports arrive as files', async ({ page, backend }) => {
  await openAs(page, 'demo', '/account');
  await press(page, 'Documents');
  await press(page, 'Account statements');
  // The first request uses up the fault, so the second press gets the file without endFaults.
  await backend.fault({ route: 'GET /reports/{id}/download', drop: true, times: 1 });
  await press(page, /^Download Account statement/);
  await expect(page.getByText('We couldn’t download this file.')).toBeVisible();
  expect(await download(page, /^Download Account statement/)).toEqual({
    name: expect.stringMatching(/^Account statement, \w+ \d{4}\.pdf$/),
    text: expect.stringMatching(/^%PDF.*CLOSING BALANCES.*BTC.*%%EOF\n$/s),
  });

  // One scroll may not reach a list's end if it grows on the way. Each round goes to the present
  // end and gives the oldest month 200 ms to appear, then toPass starts over without a pause.
  await expect(async () => {
    await page.getByTestId('Documents').evaluate((list) => {
      list.scrollTop = list.scrollHeight;
    });
    await expect(page.getByText('January 2021')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });

  await page.goBack();
  await press(page, 'Export history');
  await page.getByText('CSV', { exact: true }).click();
  expect(await download(page, 'Export')).toEqual({
    name: expect.stringMatching(/^ledgers-.*\.csv$/),
    text: expect.stringMatching(/^txid,time,type,.*\r\nT00001-DEMO,/),
  });
});

test('a list that failed can be loaded again, and an empty one says so', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['noDocuments'] });
  // The first answer fails and the retry finds the customer's empty list, so one walk meets both
  // messages.
  await backend.fault({ route: 'GET /reports', status: 400, times: 1 });
  await openAs(page, 'demo', '/documents/tax');
  await hurry(page, () => expect(page.getByText('We couldn’t load your documents')).toBeVisible());
  await press(page, /Retry|Try again/);
  await expect(page.getByText('No tax documents yet')).toBeVisible();
});
