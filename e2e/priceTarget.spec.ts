/*
 * Sets the target price of a bitcoin order in the chart editor by dragging, typing or tapping.
 * openEditor goes the customer's way from Home to that editor, and each test starts there. Where
 * the chart can't be loaded, the keypad still has to work.
 */
import type { Page } from '@playwright/test';
import { dragLine, shownTarget } from './support/targetLine';
import { expect, hurry, openAs, takesPresses, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openEditor(page: Page) {
  await openAs(page, 'demo', '/');
  await page.getByRole('button', { name: 'Trade', exact: true }).click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
  await button(page, /^Bitcoin BTC/)
    .first()
    .click();
  await button(page, '$100').click();
  await button(page, 'Order type').click();
  await page.getByText('At a target price').click();
  await button(page, /chart/).click();
}

test('a buy waits for a price that was dragged on the chart', async ({ page }) => {
  await openEditor(page);
  await expect(page.getByTestId('TargetLine')).toBeVisible();
  await expect(button(page, 'Set target price')).toBeDisabled();

  const target = await dragLine(page, 120);
  await page.getByRole('radio', { name: '1Y' }).click();
  await expect(page.getByTestId('TargetLine')).toBeVisible();
  // Another interval redraws the chart on another scale, and the target has to stay the same price
  // and not the same height.
  expect(await shownTarget(page)).toBe(target);
  await button(page, 'Set target price').click();

  // Only part of the text is compared, because toLocaleString drops closing zeros: 64250.5 gives
  // "64,250.5", which "$64,250.50" contains.
  await expect(page.getByTestId('TargetPrice')).toContainText(target.toLocaleString('en-US'));
  await button(page, 'Review order').click();
  await page.getByTestId('SubmitOrder').click();
  await expect(page.getByRole('heading', { name: 'Your price target is set' })).toBeVisible();
});

test('a target can be typed while the history fails, but never 0', async ({ page, backend }) => {
  // Set before the editor opens, so that its first request for the history fails already.
  await backend.fault({ route: 'GET /markets/{pair}/ticker/history', status: 503 });
  await openEditor(page);
  await hurry(page, () => expect(button(page, 'Load the chart again')).toBeVisible());

  await page.keyboard.type('0');
  await button(page, 'Hide the keypad').click();
  await expect(button(page, 'Set target price')).toBeDisabled();

  // Goes on from the 0 typed before. The figure below shows what is dropped: the leading zero, the
  // second point and the third decimal.
  await page.keyboard.type('80000..255', { delay: 20 });
  await expect(page.getByTestId('TargetFigure')).toHaveText('$80,000.25');
  await button(page, 'Set target price').click();
  await expect(page.getByTestId('TargetPrice')).toContainText('$80,000.25');
});

test('without motion, a price that is tapped on the chart is read out', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openEditor(page);
  const line = page.getByRole('slider', { name: 'Target line' });
  await expect(line).toBeEnabled();
  await takesPresses(page);
  const before = await shownTarget(page);
  await line.click({ position: { x: 60, y: 60 } });
  // Polled, as the figure may follow the tap a little later. The text read out is compared with it
  // only after it has changed.
  await expect.poll(() => shownTarget(page)).not.toBe(before);
  const figure = (await page.getByTestId('TargetFigure').textContent()) ?? '';
  await expect.poll(() => line.getAttribute('aria-valuetext')).toContain(figure);
});
