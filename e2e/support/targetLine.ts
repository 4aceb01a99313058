/*
 * Drags the target line with bare mouse moves and reads the price from the figure on the page,
 * before and after.
 */
import type { Page } from '@playwright/test';
import { expect, takesPresses } from '../test';

/**
 * Keeps digits and dots only, so "$64,250.50" gives 64250.5. A null text gives NaN.
 */
const toPrice = (text: string | null) => Number(text?.replace(/[^\d.]/g, ''));

export const shownTarget = async (page: Page) =>
  toPrice(await page.getByTestId('TargetFigure').textContent());

/** Drags the editor's line downwards, or upwards, and gives the price at which it comes to rest. */
export async function dragLine(page: Page, distance: number): Promise<number> {
  const slider = page.getByRole('slider', { name: 'Target line' });
  await expect(slider).toBeEnabled();
  await takesPresses(page);
  const box = await page.getByTestId('TargetLine').boundingBox();
  if (!box) throw new Error('The target line is not shown');
  const before = await shownTarget(page);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + distance, { steps: 8 });
  await page.mouse.up();

  // Retries until the price has moved by more than 1% and the slider tells the same one. From 100,
  // a drag that ends at 100.5 fails.
  await expect(async () => {
    const shown = await shownTarget(page);
    expect(Math.abs(shown / before - 1)).toBeGreaterThan(0.01);
    expect(toPrice(await slider.getAttribute('aria-valuetext'))).toBe(shown);
  }).toPass();
  return shownTarget(page);
}
