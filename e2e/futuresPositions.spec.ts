/*
 * Follows an open futures position through the portfolio in a browser: its limits, its chart,
 * adding to it, losing the connection to it, and its end while it is being edited. The tests sign
 * in as a trader who already holds Bitcoin, except for the introduction, which a customer with an
 * empty account reads. Sheets lie over one another, so elements are mostly looked up inside the
 * sheet they belong to. Prices are read from the text on screen and compared before and after an
 * action.
 */
import type { Locator } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

test('a position stands in the portfolio, and its limits can be changed', async ({ page }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  const position = page.getByTestId('FuturesPositionSheet');
  await expect(position.getByTestId('FuturesPnl')).toContainText('$');
  const details = position.getByTestId('FuturesPositionLimits');
  // Label and value have no space between them in the text, so a price follows the label directly,
  // and a limit that was taken away reads 'Take-profitNone'.
  await expect(details).toContainText(/Take-profit\$/);

  await details.getByText('Edit limits').click();
  const limits = page.getByTestId('LimitsEditSheet');
  await limits.getByTestId('Limit-TAKE_PROFIT').getByText('None').click();
  await expect(limits).toContainText('No take-profit');
  await page.getByText('Save', { exact: true }).click();
  await expect(details).toContainText('Take-profitNone');

  await position.getByRole('button', { name: 'Futures history' }).click();
  await expect(page.getByTestId('FuturesHistoryScreen')).toContainText('Opened long BTC');
});

test('a contract’s chart fits a window that has become narrower', async ({ page }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  const prices = page.getByTestId('FuturesPositionSheet').getByRole('img').locator('text');
  // Gives the right edge of the label that reaches furthest, in pixels from the left of the
  // window. While there are no labels Math.max() returns -Infinity, so the first poll below also
  // waits for them.
  const end = () =>
    prices.evaluateAll((texts) =>
      Math.max(...texts.map((text) => text.getBoundingClientRect().right)),
    );
  // The chart must first reach beyond 320, or the narrower window would prove nothing.
  await expect.poll(end).toBeGreaterThan(320);
  await page.setViewportSize({ width: 320, height: 640 });
  await expect.poll(end).toBeLessThanOrEqual(320);
});

async function readPrice(place: Locator, label: string) {
  // Takes what follows the label and its dollar sign. From 'Take-profit$71,250.50Stop' that is
  // '71,250.50Stop'; without the comma it is parsed as far as the letters, which gives 71250.5. A
  // text without the label gives NaN.
  const [, price = ''] = ((await place.textContent()) ?? '').split(`${label}$`);
  return Number.parseFloat(price.replaceAll(',', ''));
}

test('a ruler keeps the limit that a resting finger holds under its needle', async ({ page }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  const details = page.getByTestId('FuturesPositionLimits');
  // Distances in pixels from the middle of the ruler. The empty list presses and lets go without
  // moving, so the second round starts from rest.
  const drags = { 'after a flick': [-20, -50, -90], 'from rest': [] };
  for (const [title, flick] of Object.entries(drags)) {
    await details.getByText('Edit limits').click();
    await takesPresses(page);
    const box = await page.getByTestId('Ruler-TAKE_PROFIT').boundingBox();
    if (!box) throw new Error('The ruler is not shown');
    const [middle, line] = [box.x + box.width / 2, box.y + box.height / 2];
    // Leaves the mouse button down, so that the caller decides when the finger lifts.
    const drag = async (distances: number[]) => {
      await page.mouse.move(middle, line);
      await page.mouse.down();
      for (const distance of distances) await page.mouse.move(middle + distance, line);
    };
    await drag(flick);
    await page.mouse.up();
    // The first hardly moves the ruler that it stops.
    await drag(flick.length > 0 ? [-5, -6, -7] : [-10, -20, -30, -40, -50, -60]);
    // The finger lies still for a moment, so that the release carries no speed from the drag.
    await page.waitForTimeout(150);
    // Read while the finger is still down: this is the value that has to survive the release.
    const held = await readPrice(page.getByTestId('Limit-TAKE_PROFIT'), ' at ');
    await page.mouse.up();
    await page.getByText('Save', { exact: true }).click();
    // The venue rounds it to its own steps.
    await expect.poll(() => readPrice(details, 'Take-profit'), title).toBeCloseTo(held, 0);
  }
});

test('adding to a position keeps its leverage and its take-profit', async ({ page }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  const limits = page.getByTestId('FuturesPositionLimits');
  // The text is read just once below, without a retry, so the price has to be there first.
  await expect(limits).toContainText(/Take-profit\$/);
  // Keeps whole dollars only: 'Take-profit$71,250.50' gives 'Take-profit$71,250', since the match
  // ends at the decimal point.
  const [target = ''] = /Take-profit\$[\d,]+/.exec((await limits.textContent()) ?? '') ?? [];
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: '$50' }).click();
  await page.getByTestId('Submit button').click();
  const review = page.getByTestId('FuturesReview');
  await expect(review).toContainText('This adds to your BTC position');
  await expect(review).toContainText('Long BTC at 5×');
  await review.getByRole('button', { name: 'Open long position' }).click();
  await page.getByText('View position').click();
  await expect(limits).toContainText(target);
});

test('the introduction leads to the contracts, and the first order to the terms', async ({
  page,
}) => {
  await openAs(page, 'empty', '/futures');
  const contracts = page.getByTestId('FuturesContractSelect');
  await contracts.getByRole('button', { name: 'How futures work' }).click();
  const slides = page.getByTestId('FuturesMultiSlidesIntroScreen');
  await takesPresses(page);
  // Jumps to the last slide, from which the next press leads to the contracts.
  await slides.getByRole('button', { name: 'Page 4 of 4' }).click();
  await slides.getByText('Choose a contract').click();
  await contracts.getByText('Ethereum').click();
  await page.getByTestId('FuturesPositionSheet').getByText('Short', { exact: true }).click();
  await page.getByText('Accept and continue').click();
  // Nothing else could pay for it.
  await expect(page.getByTestId('SelectedPaymentMethod')).toHaveText('Google Pay');
});

test('an asset page shows a position in it, else what a prediction could pay', async ({ page }) => {
  await openAs(page, 'trader', '/search');
  await page.getByText('Bitcoin', { exact: true }).first().click();
  // The trader has a position in Bitcoin but none in Solana, so the two pages show the two cases.
  await expect(page.getByTestId('FuturesPositionCard')).toContainText('Target $');
  await page.goBack();
  await page.getByText('Solana', { exact: true }).first().click();
  // Scrolling waits for the text and fails if it does not come, so this line is itself the check.
  await page.getByText('Where does Solana go next?').scrollIntoViewIfNeeded();
});

test('a total without the futures account says so, and connecting again completes it', async ({
  page,
  backend,
}) => {
  // Set before the app opens, so that the first load of the portfolio already lacks the futures.
  await backend.situations({ 'trader@vorlan.test': ['futuresSessionEnded'] });
  await openAs(page, 'trader', '/portfolio');
  await page.getByText('Your futures can’t be loaded').click();
  // The session is restored in the backend first, so that connecting again can succeed.
  await backend.situations({ 'trader@vorlan.test': [] });
  await page.getByTestId('FuturesContractSelect').getByText('Connect again').click();
  // The history button stands for a finished connection; going back sooner could find the total
  // still incomplete.
  await page.getByRole('button', { name: 'Futures history' }).waitFor();
  await page.goBack();
  await expect(page.getByTestId('FuturesHolding-BTC')).toBeVisible();
  await expect(page.getByText('Your futures can’t be loaded')).toBeHidden();
});

test('a position that ends under its limits leaves the way free', async ({ page, backend }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  const position = page.getByTestId('FuturesPositionSheet');
  await position.getByText('Edit limits').click();
  // The limits must be open before the price moves, since the position is to end beneath them.
  await expect(page.getByTestId('LimitsEditSheet')).toBeVisible();
  await backend.control('movePrice', { asset: 'BTC', to: '58500' });
  await page.getByRole('button', { name: 'Got it' }).click();
  // The position's own sheet must still take presses once the notice is gone, and lead on to the
  // history.
  await position.getByText('See what happened').click();
  await expect(page.getByTestId('FuturesHistoryScreen')).toContainText('Closed long BTC');
});
