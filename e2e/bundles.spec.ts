/*
 * Takes the app through the life of a bundle in a real browser: bought, sold, taken apart, bought
 * with assets left out, bought monthly and found through search. Each test opens the app for a
 * named customer with openAs and then works as that customer would, with typeAmount entering the
 * sums. The backend fixture is the second lever: it loses answers, pauses a function, moves the
 * clock and counts requests, so that a test can compare what the screen says with what was sent.
 * Order matters inside a test, as later steps build on the holdings, exclusions or schedule that
 * earlier ones left behind.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, pressUntil, searchFor, takesPresses, test } from './test';

/**
 * The keys go to the page as a whole and not to a field, so nothing here waits for a target by
 * itself. The amount has to be visible and the page has to take presses first, or the first digits
 * could be lost and 100 arrive as 00.
 */
async function typeAmount(page: Page, keys: string) {
  await expect(page.getByTestId('TradeAmount')).toBeVisible();
  await takesPresses(page);
  await page.keyboard.type(keys);
}

test('a first buy explains bundles, shows what it buys, and is held afterwards', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/bundle/TOP10');
  const screen = page.getByTestId('BundleScreen');
  await expect(screen.getByTestId('BundleAllocation')).toContainText('25.0%');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();

  const define = page.getByTestId('BundleDefineView');
  await typeAmount(page, '100');
  await expect(define.getByTestId('TradeAmount')).toContainText('100');
  await define.getByTestId('BundleParts').click();
  await expect(page.getByTestId('BundleBreakdown')).toContainText('Bitcoin');
  await page.getByRole('button', { name: 'Got it' }).click();
  await define.getByRole('button', { name: 'Review order' }).click();

  await expect(page.getByTestId('ReviewAmount')).toHaveText('$100.00');
  // Pressed twice on purpose; the count of quote requests below proves that the second press
  // bought nothing more.
  await page.getByTestId('SubmitOrder').dblclick();
  await hurry(page, () => expect(page.getByText('You bought $100.00 of Top 10')).toBeVisible());
  // Read after the success message, when the order has run its course. A count taken right after
  // the press could miss a late second request.
  expect(await backend.calls('POST /instant/quote/{quoteId}')).toBe(1);
  await page.getByRole('button', { name: 'Done' }).click();
  // What $100.00 buys is worth a little less than was paid, so just the leading digit of an amount
  // in the nineties is compared.
  await expect(screen.getByTestId('BundleValue')).toContainText('$9');

  await page.getByRole('button', { name: 'Sell', exact: true }).click();
  await typeAmount(page, '20');
  await define.getByRole('button', { name: 'Review order' }).click();
  // Of the $20 typed in, a bit less is paid out, hence the match on $19 and the point, with the
  // cents left open.
  await expect(page.getByTestId('ReviewTotal')).toContainText('$19.');
  // Set between the review and the press, so that it strikes the sale itself. With times at 1 the
  // next request to the route is answered again, and the customer must still end at the sold
  // message.
  await backend.fault({ route: 'POST /instant/quote/{quoteId}', loseAnswer: true, times: 1 });
  await page.getByTestId('SubmitOrder').click();
  await hurry(page, () => expect(page.getByText(/You sold/)).toBeVisible());
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('button', { name: 'Take apart' }).click();
  // Searched inside the view, because the button that opened it on the screen before has the same
  // name.
  await page.getByTestId('UnbundleView').getByRole('button', { name: 'Take apart' }).dblclick();
  await expect(page.getByTestId('UnbundleDone')).toBeVisible();
  await page.getByRole('button', { name: 'Go to portfolio' }).click();
  await expect(page.getByTestId('BundleHoldings')).toHaveCount(0);
});

test('a holder leaves an asset out, is told of a pause, and sells the rest from the list', async ({
  page,
  backend,
}) => {
  // The pause is in force before the app opens, yet the customer can still open the view and is
  // told on pressing the button in it.
  await backend.situations({ 'history@vorlan.test': ['unbundlingPaused'] });
  await openAs(page, 'history', '/#/bundle/DEFI');
  const screen = page.getByTestId('BundleScreen');
  await screen.getByText('Leave assets out').click();
  await page.getByRole('switch', { name: 'Uniswap' }).click();
  // More than one Back button can be in the page at a time; the last one is taken as that of the
  // screen on top.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(screen.getByText('Left out of your next buys: UNI')).toBeVisible();
  await expect(screen.getByTestId('BundleAllocation')).toContainText('58.3');

  await screen.getByText('Take apart').click();
  await page.getByTestId('UnbundleView').getByRole('button', { name: 'Take apart' }).click();
  await expect(page.getByText('Bundles can’t be taken apart right now')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await screen.getByRole('tab', { name: 'Activity' }).click();
  await screen.getByTestId('TransactionItem').first().click();
  await page.getByRole('button', { name: 'Amounts and fees' }).click();
  // The earlier purchase still lists Uniswap, although it was left out a moment ago: an exclusion
  // counts for the next buys and doesn't rewrite past ones.
  await expect(page.getByTestId('BundleBreakdown')).toContainText('Uniswap');

  await openAs(page, 'history', '/portfolio');
  await page.getByRole('button', { name: 'Trade' }).click();
  await page.getByRole('button', { name: /^Sell/ }).click();
  await page.getByRole('button', { name: /^Open finance/ }).click();
  await page.getByRole('button', { name: 'Max' }).click();
  await page.getByRole('button', { name: 'Review order' }).click();
  await expect(page.getByTestId('ReviewTotal')).toContainText('$');
});

test('whoever leaves out all of a bundle is told so, and led to where that is changed', async ({
  page,
}) => {
  // Opens the list under either of its two labels, as the entry reads differently once something
  // is left out, then presses the switch of each name and goes back. A press flips the switch, so
  // naming an asset a second time takes it in again.
  const leaveOut = async (...names: string[]) => {
    await page
      .getByText(/^(Leave assets out|Change what is left out)$/)
      .last()
      .click();
    for (const name of names) {
      await searchFor(page, name);
      await page.getByRole('switch', { name }).click();
    }
    await page.getByRole('button', { name: 'Back' }).last().click();
  };
  await openAs(page, 'history', '/#/bundle/DEFI');
  await leaveOut('Uniswap', 'Aave', 'Chainlink');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const define = page.getByTestId('BundleDefineView');
  await expect(define.getByText(/nothing to buy/)).toBeVisible();
  await typeAmount(page, '50');
  // Uniswap was switched off with the other two above, so this press brings it back. One asset is
  // enough to make the $50.00 buyable again.
  await leaveOut('Uniswap');
  await define.getByRole('button', { name: 'Review order' }).click();
  await expect(page.getByTestId('ReviewAmount')).toHaveText('$50.00');
});

test('a bundle is bought every month, and brought back to its weights', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/bundle/TOP10');
  const screen = page.getByTestId('BundleScreen');
  await screen.getByRole('tab', { name: 'Orders' }).click();
  await screen.getByText('Buy regularly').click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const define = page.getByTestId('BundleDefineView');
  await define.getByText('Every week').click();
  await page.getByRole('radio', { name: 'Every month' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await typeAmount(page, '50');
  await define.getByRole('button', { name: 'Review order' }).click();
  // The request that creates the schedule loses its answer once, on top of the double press that
  // follows. Either could lead to a second schedule, and the count of one below covers both.
  await backend.fault({ route: 'POST /scheduled-actions', loseAnswer: true, times: 1 });
  await page.getByTestId('SubmitOrder').dblclick();
  await hurry(page, () => expect(page.getByText('Your recurring order is set')).toBeVisible());
  expect(await backend.calls('POST /scheduled-actions')).toBe(1);
  await page.getByRole('button', { name: 'Done' }).click();

  // Forty days in milliseconds. That is longer than the longest month, so a monthly order falls
  // due again in between, and shorter than two months, so it doesn't fall due twice.
  await backend.advanceClock(40 * 86_400_000);
  await screen.getByRole('tab', { name: 'Activity' }).click();
  await screen.getByText('Rebalance Top 10').first().click();
  await page.getByRole('button', { name: 'Amounts and fees' }).click();
  await expect(page.getByText('Sold', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Each buy of the activity has that amount too, for as long as its tab is still drawn.
  const regularBuy = screen.getByRole('button', { name: /^\$50\.00\. Next/ });
  // The page is still scrolling back to where it was left.
  await pressUntil(screen.getByRole('tab', { name: 'Orders' }), regularBuy);
  await regularBuy.click();
  // Two buys of $50.00 make this total: one at the start and one that came due within the forty
  // days.
  await expect(page.getByTestId('ActionDetailsScreen')).toContainText('$100.00');
});

test('a first bundle of stocks, found in the trade’s search, ends where the trade began', async ({
  page,
}) => {
  await openAs(page, 'demo', '/');
  await page.getByRole('button', { name: 'Trade', exact: true }).last().click();
  const menu = page.getByRole('dialog', { name: 'Trade' });
  await menu.getByRole('button', { name: /^Recurring buy/ }).click();
  await page.getByRole('searchbox').fill('World makers');
  await page.getByRole('button', { name: /^World makers MAKERS/ }).click();
  await expect(page.getByTestId('RecommendedBundles')).toContainText('World makers');
  await page.getByRole('button', { name: 'Continue' }).click();
  const define = page.getByTestId('BundleDefineView');
  await define.getByText('Every week').click();
  // This road began as a recurring buy, so the interval has to be changed to get a single
  // purchase, which ends with the bought message instead of that of a recurring order.
  await page.getByRole('radio', { name: 'One time' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await typeAmount(page, '60');
  await define.getByRole('button', { name: 'Review order' }).click();
  await page.getByTestId('SubmitOrder').click();
  await hurry(page, () => expect(page.getByText(/^You bought/)).toBeVisible());
  await page.getByRole('button', { name: 'Done' }).click();
  // The trade was started from the home page, so Done has to lead back there and leave no order
  // form behind.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByTestId('BundleDefineView')).toHaveCount(0);
});
