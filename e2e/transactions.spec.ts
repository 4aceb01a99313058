/*
 * Checks the transaction history: its filters, its paging, its receipts and the place of new
 * trades. The tests read rows in document order through rows and expectTopRow, so the top row
 * shows both what a filter let through and how the list is sorted. scrollTo brings later pages in
 * by moving the list itself, and needs the history to be open already.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, searchFor, test } from './test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const rows = (page: Page) => page.getByTestId('TransactionItem');

/** The first in the document, which is where the keyboard and a screen reader begin. */
const expectTopRow = (page: Page, text: RegExp) => expect(rows(page).first()).toHaveText(text);

async function scrollTo(page: Page, text: string | RegExp) {
  // Each pass scrolls by one screen and gives the text 150 ms to show. If it doesn't, the next
  // pass follows at once, which also covers a page that is still loading: at the end of the list
  // the browser clamps scrollTop, and new rows make room for more.
  await expect(async () => {
    await page.getByTestId('TransactionsList').evaluate((list) => {
      list.scrollTop += list.clientHeight;
    });
    await expect(page.getByText(text).first()).toBeInViewport({ timeout: 150 });
  }).toPass({ intervals: [0] });
}

test('the history is narrowed by type, asset and period, and says when nothing matches', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Transactions');
  await expectTopRow(page, /Deposit.*In progress.*\+\$500\.00/);

  await press(page, 'Type');
  await page.getByRole('checkbox', { name: 'Trades' }).click();
  await press(page, 'Apply (1)');
  await expectTopRow(page, /Buy LINK/);

  await press(page, 'Asset');
  await page.getByRole('searchbox').fill('sola');
  // The list follows the typing a moment later, and moves its rows.
  await expect(page.getByRole('checkbox', { name: /Bitcoin/ })).toHaveCount(0);
  await page.getByRole('checkbox', { name: /Solana/ }).click();
  // The number counts the choices within this filter, so it is 1 again although a type is already
  // set.
  await press(page, 'Apply (1)');
  await expect(rows(page)).toHaveCount(2);

  await press(page, 'Period');
  await page.getByRole('radio', { name: 'Last 30 days' }).click();
  await press(page, 'Apply');
  await expect(page.getByText('Nothing matches these filters')).toBeVisible();
  await press(page, 'Clear filters');
  // A deposit is no trade, so its return shows that the type filter was cleared along with the
  // period.
  await expectTopRow(page, /Deposit/);
});

test('the history pages to its end, past a page that fails', async ({ page, backend }) => {
  await openAs(page, 'demo', '/transactions');
  await expect(rows(page).first()).toBeVisible();
  // Set only after the first rows are there, so that it is a later page that fails.
  await backend.fault({ route: 'GET /portfolio/transactions', status: 400 });
  await page.getByTestId('TransactionsList').evaluate((list) => {
    list.scrollTop = list.scrollHeight;
  });
  await hurry(page, () => expect(page.getByTestId('Alert')).toBeVisible());
  await press(page, 'Cancel');
  // Ended before the retry, which would otherwise run into the same fault.
  await backend.endFaults();
  // The retry belongs to the failure message inside the list; the alert was only dismissed.
  await page.getByTestId('FailureMessage').getByRole('button').click();
  await scrollTo(page, 'That’s everything');
  // Reached only if paging went on after the failed page.
  await expect(page.getByText('+$25,000.00')).toBeVisible();
});

test('a scheduled order that could not run says why', async ({ page }) => {
  await openAs(page, 'history', '/transactions');
  await press(page, 'Asset');
  await page.getByRole('checkbox', { name: /Bitcoin BTC/ }).click();
  await press(page, 'Apply (1)');
  await press(page, 'Type');
  await page.getByRole('checkbox', { name: 'Trades' }).click();
  await press(page, 'Apply (1)');
  // Both filters are in force here, so the top row is the latest bitcoin trade.
  await expectTopRow(page, /Buy BTC.*Failed/);
  await rows(page).first().click();
  await expect(page.getByText(/The price was moving too fast/)).toBeVisible();
  await expect(page.getByText('Price-target order')).toBeVisible();
});

test('a trade just made stands at the top', async ({ page }) => {
  await openAs(page, 'demo', '/transactions');
  // Makes sure the history has been loaded once before the trade. The later visit then has to show
  // the new row and not the list as it was.
  await expectTopRow(page, /Deposit/);
  await press(page, 'Back');
  await press(page, 'Trade');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Buy Crypto/ })
    .click();
  await page
    .getByRole('button', { name: /^Solana SOL/ })
    .first()
    .click();
  await press(page, '$100');
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  await press(page, 'Done');
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await press(page, 'Transactions');
  await expectTopRow(page, /Buy SOL.*\$100\.00/);
});

test('a row that was recycled opens its own receipt, and the Tab key follows the rows', async ({
  page,
}) => {
  await openAs(page, 'demo', '/transactions');
  await expect(rows(page).first()).toBeVisible();
  await scrollTo(page, 'That’s everything');
  // Gives the vertical positions in document order, the order in which the Tab key moves.
  const readTops = () =>
    rows(page).evaluateAll((all) => all.map((row) => row.getBoundingClientRect().top));
  // Repeated until the rows have settled after the scrolling. Tops of 0, 72, 144 pass; 144, 0, 72
  // fail, because the first row in the document would stand last on screen. The copy is needed as
  // sort works in place.
  await expect(async () => {
    const tops = await readTops();
    expect(tops).toEqual([...tops].sort((one, other) => one - other));
  }).toPass();
  // This element may have shown another row before, so the receipt's amount is compared with the
  // row pressed.
  await page.getByText('+$25,000.00').click();
  await expect(page.getByTestId('ReceiptAmount')).toHaveText('$25,000.00');
});

test('shares just bought lead to their receipt, over the history', async ({ page, backend }) => {
  // The market is opened first, so that the order can complete within the test.
  await backend.control('stockMarket', { state: 'open' });
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Trade');
  await page.getByRole('dialog').getByRole('button', { name: /^Buy/ }).first().click();
  await searchFor(page, 'ALDV');
  await page
    .getByRole('button', { name: / ALDV\b/ })
    .first()
    .click();
  await press(page, '$100');
  await press(page, 'Review order');
  await page.getByTestId('SubmitOrder').click();
  await press(page, /^View receipt/);
  await expect(page.getByTestId('TransactionReceiptScreen')).toContainText(/Buy ALDV.*Completed/);
  // Looked up within the receipt, because the history beneath it can have a Back button too.
  await page.getByTestId('TransactionReceiptScreen').getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('TransactionReceiptScreen')).toBeHidden();
  await expectTopRow(page, /Buy ALDV/);
});
