/*
 * Drives the trade flow in a browser, from choosing buy, sell or convert up to the review of the
 * order. startTrade brings the page to the amount and waits until it can be used; the test then
 * enters a figure by key, paste or shortcut and reads what the screen makes of it. What a test
 * arranges on the backend, such as a closed market or a failing route, is set before openAs, so
 * that the app meets it from its first load.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, searchFor, takesPresses, test } from './test';

const figure = (page: Page) => page.getByTestId('TradeAmount');
/**
 * A string has to match the whole name, so '5' finds the key and not '$250' or '25%'. With a
 * pattern Playwright ignores exact, and the pattern has to bring its own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/**
 * Ends with the amount in view and the page ready, so a caller may type at once. Without a code
 * the asset step is skipped, as for a conversion, whose assets are picked afterwards.
 */
async function startTrade(page: Page, type: 'Buy' | 'Sell' | 'Convert', code?: string) {
  await button(page, 'Trade').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: new RegExp(`^${type}`) })
    .click();
  if (code) await pickAsset(page, code);
  await expect(figure(page)).toBeVisible();
  await takesPresses(page);
}

async function pickAsset(page: Page, code: string) {
  await searchFor(page, code);
  // The space and the word boundary keep longer codes out: for BTC, "Bitcoin BTC" matches, but a
  // name that has the code only as "WBTC" does not. Several rows may still match, and first()
  // avoids the error that Playwright raises for an ambiguous click.
  await button(page, new RegExp(` ${code}\\b`))
    .first()
    .click();
}

/**
 * Hands the page a paste event of its own making, so the system's clipboard is not involved. The
 * browser inserts no text for such an event; the figure changes only if a listener of the app
 * reads it. It bubbles from the body, so a listener on the document or the window hears it too.
 */
const paste = (page: Page, text: string) =>
  page.evaluate((text) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text', text);
    document.body.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  }, text);

test('an amount is tapped, typed or pasted, and is told its limits on the way', async ({
  page,
  camera,
}) => {
  await openAs(page, 'demo');
  await startTrade(page, 'Buy', 'BTC');
  await expect(button(page, 'Review order')).toBeDisabled();
  // The keys spell .259, but dollars take two decimals, so the 9 is dropped and $0.25 remains.
  for (const key of ['Decimal separator', '2', '5', '9']) await button(page, key).click();
  await expect(figure(page)).toHaveText('$0.25');
  await expect(page.getByText(/^The minimum is \$/)).toBeVisible();

  // Replaces the $0.25 as a whole. The dollar sign and the commas are accepted, and the third
  // decimal goes: 1234567.891 becomes $1,234,567.89.
  await paste(page, '$1,234,567.891');
  await expect(figure(page)).toHaveText('$1,234,567.89');
  await expect(page.getByText(/^You have only \$/)).toBeVisible();
  await camera.take('above the balance');
  // Unlike with an empty amount, the button can be pressed here, but it must not lead to the
  // review.
  await button(page, 'Review order').click();
  await expect(page.getByTestId('ReviewScreen')).toHaveCount(0);

  await button(page, '$250').click();
  await expect(page.getByTestId('TradeEquivalent')).toHaveText(/≈ 0\.00\d+\sBTC/);
  await camera.take('a quick amount');
  // A press on the equivalent swaps the two: the amount in BTC becomes the figure, and the dollars
  // become the equivalent.
  await page.getByTestId('TradeEquivalent').click();
  await expect(figure(page)).toHaveText(/^0\.00\d+BTC$/);
  await camera.take('in the asset');
  await page.getByTestId('TradeEquivalent').click();
  await figure(page).click();
  // The figure is back at $250 after both swaps. Backspace leaves 25, ".5" makes it 25.5, and the
  // review writes $25.50. Had a swap rounded the amount, this total would differ.
  await page.keyboard.press('Backspace');
  await page.keyboard.type('.5');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('ReviewTotal')).toContainText('$25.50');
});

test('selling "Max" leaves nothing, even after a look at what it is worth', async ({
  page,
  camera,
}) => {
  await openAs(page, 'demo');
  await startTrade(page, 'Sell', 'SOL');
  // Read before "Max" is pressed, as the balance against which the request is compared at the end.
  const held = await page.getByText(/SOL available$/).innerText();
  await button(page, 'Max').click();
  await camera.take('all of it');
  // It follows the amount a moment later, and until then there is nothing to switch to.
  await expect(page.getByTestId('TradeEquivalent')).toHaveText(/≈ \$[\d,.]*[1-9]/);
  await page.getByTestId('TradeEquivalent').click();
  await expect(figure(page)).toHaveText(/^\$/);
  // Listening starts before the press, since a request sent earlier than that would be missed. The
  // end of the pattern leaves out longer paths such as /instant/quote/limits.
  const quoted = page.waitForRequest(/\/instant\/quote(\?|$)/);
  await button(page, 'Review order').click();
  const { amount, amount_asset } = (await quoted).postDataJSON();
  // Although the screen now shows dollars, the request has to name the full holding in SOL, the
  // asset that is spent. An amount worked back from rounded dollars could leave a remainder.
  expect([Number(amount), amount_asset]).toEqual([Number.parseFloat(held), 'spend']);
});

test('a conversion picks its assets, and waits for a target price', async ({ page, camera }) => {
  await openAs(page, 'demo');
  await startTrade(page, 'Convert');
  await page.getByTestId('ConvertAsset-receive').click();
  await pickAsset(page, 'DOT');
  await button(page, '25%').click();
  await button(page, 'Order type').click();
  await page.getByText('At a target price').click();
  // With a target price chosen, this first press leads to the price. The same button leads to the
  // review once the price is entered.
  await button(page, 'Review order').click();
  // A string is walked character by character, so this presses 2 and then 0 four times.
  for (const key of '20000') await button(page, key).click();
  await expect(page.getByTestId('TargetPrice')).toContainText('20,000 DOT');
  await camera.take('a target price');
  await button(page, 'Review order').click();
  await expect(page.getByTestId('ReviewScreen')).toBeVisible();
});

test('a buy becomes a monthly one', async ({ page, camera }) => {
  await openAs(page, 'demo');
  await startTrade(page, 'Buy', 'ETH');
  await button(page, '$50').click();
  await button(page, 'Order type').click();
  await page.getByText('On a schedule').click();
  await page.getByRole('radio', { name: 'Every month' }).click();
  await button(page, 'Done').click();
  await expect(button(page, 'How often: Every month')).toBeVisible();
  await camera.take('monthly');
  await button(page, 'Review order').click();
  await expect(page.getByTestId('ReviewScreen')).toContainText(/month/i);
});

test('a stock is ordered while its market is closed', async ({ page, backend }) => {
  await backend.control('stockMarket', { state: 'closed' });
  await openAs(page, 'demo');
  await startTrade(page, 'Buy', 'ALDV');
  await expect(page.getByTestId('MarketNotice')).toContainText('Your order waits until');
  await button(page, '$100').click();
  await button(page, 'Review order').click();
  await expect(page.getByTestId('ReviewScreen')).toBeVisible();
});

test('limits that cannot be loaded are asked for again', async ({ page, backend }) => {
  // Fails one request only, so that "Try again" gets a real answer.
  await backend.fault({ route: 'GET /instant/quote/limits', status: 400, times: 1 });
  await openAs(page, 'demo');
  await startTrade(page, 'Buy', 'BTC');
  await hurry(page, () => expect(page.getByText('We couldn’t load your limits')).toBeVisible());
  await page.getByText('Try again').click();
  await expect(button(page, 'Max')).toBeEnabled();
});
