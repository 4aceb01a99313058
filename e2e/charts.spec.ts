/*
 * Touches, points at and steps through the charts of the catalogue, and checks the drawings of
 * awkward series. For touch, placeIn turns a share of a chart's width into a point on the page and
 * fingerOn puts a finger there that can be moved and lifted. What a chart has selected is read
 * from a text beside or in it, and letting go has to bring back the resting text.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './test';

const open = (page: Page, section: string) => page.goto(`/catalogue?section=${section}`);

/** A place in a chart, by its share of the width. */
async function placeIn(chart: Locator, share: number) {
  await chart.scrollIntoViewIfNeeded();
  const box = await chart.boundingBox();
  if (!box) throw new Error('The chart is not shown');
  // Keeps one point clear of either edge, so that shares 0 and 1 still hit the chart: with a box
  // from 0 to 390 they give 1 and 389.
  return { x: box.x + 1 + share * (box.width - 2), y: box.y + box.height / 2 };
}

async function fingerOn(page: Page, from: { x: number; y: number }) {
  // The browser judges by its last frame whether a touch meets a listener that may keep it. A
  // finger that is quicker than that frame scrolls the page, whatever the listener says.
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
  // Playwright's own touchscreen can tap but not hold or drag, so the touches go through the
  // DevTools protocol, which ties these tests to Chromium.
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: (typeof from)[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [from]);
  return {
    // Distances count from where the finger first came down, in ten equal moves: -190 across goes
    // in steps of 19. A second call would start from that first place again, not from where the
    // last one ended.
    async moveBy(across: number, down: number) {
      for (let step = 1; step <= 10; step += 1) {
        await touch('touchMove', [
          { x: from.x + (across * step) / 10, y: from.y + (down * step) / 10 },
        ]);
      }
    },
    lift: () => touch('touchEnd', []),
  };
}

test.describe('a scrubbed chart', () => {
  // The ends of the series as the headline shows them. The newest is also its resting text, so
  // seeing it again means that the selection is gone.
  const [OLDEST, NEWEST] = ['$91,038', '$97,769'];
  const chartOf = (page: Page) => page.getByRole('slider').first();
  test.beforeEach(({ page }) => open(page, 'AnimatedChartInteractions'));

  test('follows a finger past its edge, and lets go with it', async ({ page }) => {
    const finger = await fingerOn(page, await placeIn(chartOf(page), 0.5));
    await finger.moveBy(-190, 0);
    await expect(page.getByTestId('headline')).toHaveText(OLDEST);
    await finger.lift();
    await expect(page.getByTestId('headline')).toHaveText(NEWEST);
  });

  test('leaves an upright swipe to the page, unless the finger rested first', async ({ page }) => {
    const headline = page.getByTestId('headline');
    const top = async () => (await headline.boundingBox())?.y ?? 0;
    // So near the left edge that a selection would show the oldest value, which makes it plain
    // whether the chart took the finger.
    const place = await placeIn(chartOf(page), 0.02);
    const restingTop = await top();

    const resting = await fingerOn(page, place);
    // This wait is the rest itself: the finger may move once the chart has answered it. Without it
    // the upright move could pass for a swipe and scroll the page.
    await expect(headline).toHaveText(OLDEST);
    await resting.moveBy(0, -80);
    expect(await top()).toBe(restingTop);
    await expect(headline).toHaveText(OLDEST);
    await resting.lift();

    const swiping = await fingerOn(page, place);
    // Moves off at once, without waiting for the headline as above, so the page has to scroll and
    // the chart has to select nothing.
    await swiping.moveBy(0, -80);
    await expect.poll(top).toBeLessThan(restingTop);
    await expect(headline).toHaveText(NEWEST);
  });

  test('follows a pointing mouse and the keyboard', async ({ page }) => {
    const headline = page.getByTestId('headline');
    const { x, y } = await placeIn(chartOf(page), 0);
    await page.mouse.move(x + 100, y);
    await page.mouse.move(x, y, { steps: 5 });
    await expect(headline).toHaveText(OLDEST);
    await page.mouse.move(x, 0);
    await expect(headline).toHaveText(NEWEST);

    await chartOf(page).press('Home');
    await expect(headline).toHaveText(OLDEST);
    await chartOf(page).press('ArrowRight');
    await expect(headline).not.toHaveText(OLDEST);
    await chartOf(page).blur();
    await expect(headline).toHaveText(NEWEST);
  });

  test('selects in odd series, and nothing in an empty one', async ({ page }) => {
    // What the far left of each series reads. An empty text for the last one demands that nothing
    // is selected, not just that the chart stays whole.
    const labels = {
      '5,000 points': /^\$91,/,
      'Below zero': '-$2,962',
      Flat: '$0',
      'One point': OLDEST,
      Nothing: '',
    };
    for (const [series, label] of Object.entries(labels)) {
      const chart = page.getByTestId(series).getByRole('slider');
      const finger = await fingerOn(page, await placeIn(chart, 0.5));
      await finger.moveBy(-170, 0);
      await expect(chart).toHaveText(label);
      await finger.lift();
    }
  });
});

for (const section of ['SvgChart', 'SimpleBalanceChart', 'PnlChart', 'PnlCandleChart']) {
  test(`${section} draws odd series inside its box`, async ({ page }) => {
    await open(page, section);
    for (const series of ['5,000 points', 'Below zero', 'Flat', 'One point']) {
      const drawing = page.getByTestId(series).locator('svg').first();
      await drawing.waitFor();
      const { paths, overflow } = await drawing.evaluate((svg: SVGSVGElement) => {
        const { x, y, width, height } = svg.getBBox();
        // The overflow is the largest distance by which the drawing leaves its box on any of the
        // four sides, and zero or less when it fits. A drawing from 2 to 392 in a box 390 wide
        // gives 2 and fails the limit of 1 below.
        return {
          paths: [...svg.querySelectorAll('path')].map((path) => path.getAttribute('d')).join(''),
          overflow: Math.max(-x, -y, x + width - svg.clientWidth, y + height - svg.clientHeight),
        };
      });
      // Also fails when there is no path at all, as the joined text is empty then.
      expect(paths, series).toMatch(/^M/);
      expect(paths, series).not.toMatch(/NaN|Infinity/);
      expect(overflow, series).toBeLessThanOrEqual(1);
    }
    // An empty series has no curve to measure, so it is left out of the loop and has to show a
    // line instead.
    await expect(page.getByTestId('Nothing').locator('line').first()).toBeAttached();
  });
}

test('the depth chart tells the level at the selection', async ({ page }) => {
  await open(page, 'DepthChart');
  const chart = page.getByRole('slider').first();
  const value = page.getByTestId('depthValue');
  await chart.press('Home');
  await expect(value).toHaveText('bid at 95620');
  await chart.press('End');
  await expect(value).toHaveText('ask at 96420');
  await chart.press('Escape');
  await expect(value).toHaveText('Touch the chart');
});
