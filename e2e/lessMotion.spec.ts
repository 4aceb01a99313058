/*
 * Tests two gestures with reduced motion switched on: dragging the ruler that sets a limit, and
 * holding a finger on a price chart. Both find their target with `boxOf` and then send raw mouse
 * events, because the outcome depends on the path and the timing of the pointer.
 */
import type { Locator } from '@playwright/test';
import { expect, openAs, passTime, takesPresses, test } from './test';

// Set before a test opens the app, so the preference already holds at the first render. The
// returned promise makes the runner wait for it.
test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

/**
 * Measures after `takesPresses`, as raw mouse events go to fixed coordinates and don't wait for
 * the target as a click would. A target that isn't visible has no box, and that ends the test
 * here.
 */
async function boxOf(target: Locator) {
  await takesPresses(target.page());
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to point at');
  return box;
}

test('without motion, the ruler of a limit stands where the limit is', async ({ page }) => {
  await openAs(page, 'trader', '/portfolio');
  await page.getByTestId('FuturesHolding-BTC').click();
  await page.getByTestId('FuturesPositionSheet').getByText('Edit limits').click();
  const ruler = page.getByTestId('Ruler-TAKE_PROFIT');
  const { x, y, width, height } = await boxOf(ruler);
  const [middle, line] = [x + width / 2, y + height / 2];
  // `parseFloat` stops at the first character that isn't part of a number, so "25.4%" gives 25.4.
  // Without the attribute the result is NaN.
  const chosen = async () => Number.parseFloat((await ruler.getAttribute('aria-valuetext')) ?? '');
  /** The needle stands in the middle, and a per cent is 100 points wide. */
  async function shown() {
    // The earlier limit has a mark of its own, which lies before these.
    const label = ruler.getByText(/%$/).last();
    const box = await label.boundingBox();
    if (!box) throw new Error('The ruler is empty');
    const distance = middle - box.x - box.width / 2;
    // Reads the value under the needle from one label. If "25%" has its centre 40 points left of
    // the middle, the distance is 40 and the ruler shows 25 + 40 / 100 = 25.4.
    return Number.parseFloat(await label.innerText()) + distance / 100;
  }

  // A flick, and a finger that trembles before it rests.
  for (const { travel, rest } of [
    { travel: [-40, -80, -120, -160], rest: 0 },
    { travel: [-30, -42, -36, -43, -36, -44, -37], rest: 150 },
  ]) {
    const before = await chosen();
    await page.mouse.move(middle, line);
    await page.mouse.down();
    // Offsets count from the start and don't add up: the second path trembles between -30 and -44
    // and ends at -37.
    for (const distance of travel) await page.mouse.move(middle + distance, line);
    await page.waitForTimeout(rest);
    await page.mouse.up();
    // Waits until the limit has changed at all. Otherwise the comparison below could pass on the
    // old position, where ruler and limit agree as well.
    await expect.poll(chosen).not.toBe(before);
    await expect.poll(async () => (await shown()) - (await chosen())).toBeCloseTo(0);
  }
});

test('without motion, the price under a held finger stays long enough to set an alert', async ({
  page,
}) => {
  await openAs(page, 'demo', '/#/asset/btc');
  const { x, y } = await boxOf(page.getByLabel('Price of BTC'));
  const alert = page.getByRole('button', { name: /^Set an alert at \$/ });
  await page.mouse.move(x + 100, y + 60);
  await page.mouse.down();
  await alert.waitFor();
  await page.mouse.up();
  // A mouse that goes on over the chart holds nothing.
  await page.mouse.move(x + 120, y + 80, { steps: 4 });
  // Together the two steps bracket the time: the button is still there after 4 seconds and gone
  // after 6.
  await passTime(page, 4000);
  await expect(alert).toBeVisible();
  await passTime(page, 2000);
  await expect(alert).toBeHidden();
});
