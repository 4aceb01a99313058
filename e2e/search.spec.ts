/*
 * Drives the asset search both as the first step of a trade and as a screen opened from Home, and
 * then the editing of the watchlist. startTrade and openSearch sign in and open the search, after
 * which type, chooseTab and row act on it. row looks only inside the search screen, so a button of
 * the same name elsewhere isn't pressed. Misspelt terms and a failing route show what is offered
 * when a plain match isn't there.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, pressUntil, takesPresses, test } from './test';

const searchScreen = (page: Page) => page.getByTestId('SearchScreen');
const row = (page: Page, name: RegExp) => searchScreen(page).getByRole('button', { name });
/**
 * fill replaces the whole term, so one search can follow another without clearing the box.
 */
const type = (page: Page, term: string) => page.getByRole('searchbox').fill(term);
const chooseTab = (page: Page, name: string) =>
  searchScreen(page).getByRole('tab', { name, exact: true }).click();

async function startTrade(page: Page, action: RegExp, customer = 'demo') {
  await openAs(page, customer, '/');
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: action }).click();
}

async function openSearch(page: Page) {
  await openAs(page, 'demo', '/');
  await page.getByRole('button', { name: 'Search', exact: true }).click();
}

test('a buy finds its asset despite a typing error, and in another tab', async ({
  page,
  camera,
}) => {
  await startTrade(page, /^Buy/);
  await expect(row(page, /^Bitcoin BTC/)).toBeEnabled();
  await expect(row(page, /^Quantara QTRA \$/)).toBeVisible();

  await type(page, 'celestia');
  // An asset that isn't offered yet is still found, but its row can't be pressed.
  await expect(row(page, /^Celestia.*Coming soon/)).toBeDisabled();
  await camera.take('coming soon');

  // A coin isn't among the stocks, and the term is misspelt as well, so Ethereum is found only if
  // the search looks past both the tab and the spelling.
  await chooseTab(page, 'Stocks');
  await type(page, 'etherum');
  await expect(page.getByText('1 result for “etherum” in a wider search')).toBeVisible();
  await camera.take('other results');
  await row(page, /^Ethereum ETH/).click();
  await expect(page.getByRole('heading', { name: 'Buy Ethereum' })).toBeVisible();
});

test('a sale offers what is held', async ({ page, camera }) => {
  await startTrade(page, /^Sell/);
  await expect(row(page, /^Bitcoin BTC.*\$/)).toBeVisible();
  // Comes after Bitcoin's row has appeared, as a missing dollar proves nothing while the list is
  // empty.
  await expect(row(page, /^US Dollar/)).toHaveCount(0);
  await camera.take('holdings');
  await row(page, /^Bitcoin BTC/).click();
  await expect(page.getByRole('heading', { name: 'Sell Bitcoin' })).toBeVisible();
});

test('the search suggests assets for a term that finds nothing, and remembers a pick', async ({
  page,
  camera,
}) => {
  await openSearch(page);
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page
    .getByRole('button', { name: /^Show \d+ more/ })
    .first()
    .click();
  await expect(searchScreen(page).getByRole('tab', { name: 'Crypto' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await camera.take('crypto');

  await type(page, 'bitcion');
  await expect(row(page, /^Bitcoin BTC/)).toHaveCount(1);
  // Takes one digit, so "1 result" and "9 results" pass and "10 results" doesn't.
  await expect(page.getByText(/for “bitcion”/)).toContainText(/^\d results? /);

  await type(page, 'zzzz');
  await expect(page.getByText('No results for “zzzz”')).toBeVisible();
  await camera.take('nothing found');
  // A suggestion bears the name alone, while a result goes on with its code, as in "Ethereum ETH".
  // The $ therefore keeps this press to suggestions.
  await row(page, /^Ethereum$/).click();

  await openSearch(page);
  await expect(page.getByRole('heading', { name: 'Recent searches' })).toBeVisible();
  await expect(row(page, /^Ethereum ETH/)).toHaveCount(1);
});

test('stocks that cannot be loaded do not pass for none', async ({ page, backend }) => {
  // Only the stocks fail, so Bitcoin's row still appears and the alert has to show under the
  // Stocks tab.
  await backend.fault({ route: 'GET /markets/all/equities', status: 503 });
  await openSearch(page);
  await expect(row(page, /^Bitcoin BTC/)).toBeVisible();
  await chooseTab(page, 'Stocks');
  await hurry(page, () => expect(searchScreen(page).getByRole('alert')).toBeVisible());

  await backend.endFaults();
  await pressUntil(row(page, /^Try again/), row(page, /^Quantara QTRA \$/));
});

test('the watchlist is starred, dragged and keyed into order, and outlasts a restart', async ({
  page,
  camera,
}) => {
  await openAs(page, 'demo', '/');
  await page.getByRole('tab', { name: 'Watchlist' }).click();
  await page.getByRole('button', { name: 'Add assets' }).click();
  for (const name of [/^Bitcoin BTC/, /^Ethereum/, /^Solana/, /^XRP/]) {
    await page.getByRole('checkbox', { name }).check();
  }
  await camera.take('starred');
  await page.mouse.wheel(0, 300);
  await camera.take('collapsed');
  await page.getByRole('button', { name: 'Reorder' }).click();
  const handle = (name: string) => page.getByRole('slider', { name: `Move ${name}` });

  await takesPresses(page);
  const box = await handle('Bitcoin').boundingBox();
  if (!box) throw new Error('There is nothing to drag');
  await page.mouse.move(box.x + 20, box.y + 20);
  await page.mouse.down();
  // The row has to be lifted before the pointer moves on, or the move may not count as a drag.
  await expect(page.getByTestId('LiftedRow')).toBeVisible();
  // Goes 150 pixels down in 15 moves of 10, so the list can follow the pointer. Bitcoin ends up
  // third, behind Ethereum and Solana.
  await page.mouse.move(box.x + 20, box.y + 20 + 150, { steps: 15 });
  await camera.take('dragging');
  await page.mouse.up();
  await expect(handle('Bitcoin')).toHaveAttribute('aria-valuetext', '3 of 4');

  // Ethereum now stands first, and two presses bring it to third: Solana, Bitcoin, Ethereum, XRP.
  // With XRP removed, this is the order expected after the reload.
  await handle('Ethereum').focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect(handle('Ethereum')).toHaveAttribute('aria-valuetext', '3 of 4');
  await page.getByRole('button', { name: 'Remove XRP' }).click();
  await expect(handle('XRP')).toHaveCount(0);

  await page.reload();
  await expect(page.getByTestId('HomeScreen')).toHaveText(/Solana.*Bitcoin.*Ethereum(?!.*XRP)/);
  await camera.take('home');
});
