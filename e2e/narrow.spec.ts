/*
 * Opens screens of the demo customer at phone widths and fails with a list of the texts that do
 * not fit. The first test switches the open page to German and looks for broken texts; the second
 * shows amounts in pesos and looks at texts with a digit. Both wait for a resting view before they
 * measure, since a text that has yet to appear cannot be found clipped.
 */
import { describeRestingView, findClippedTexts, speak } from './support/camera';
import { expect, openAs, test } from './test';

test.use({ viewport: { width: 320, height: 640 } });

/** Each with what is pressed there. */
const SCREENS: [path: string, button?: RegExp][] = [
  ['/'],
  ['/portfolio'],
  ['/earn'],
  ['/account/payment-methods'],
  ['/documents/export'],
  ['/orders', /^Bitcoin/],
];

test('on the smallest phones, no word or amount breaks in two, not even in German', async ({
  page,
}) => {
  for (const [path, button] of SCREENS) {
    await openAs(page, 'demo', path);
    if (button) await page.getByRole('button', { name: button }).click();
    await describeRestingView(page);
    await page.evaluate(speak, 'de-DE');
    await describeRestingView(page);
    await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE');
    // Texts that are clipped without breaking are let through here; the mark at the end tells them
    // apart.
    const broken = (await page.evaluate(findClippedTexts)).filter((text) =>
      / \(broken\)$/.test(text),
    );
    expect(broken, path).toEqual([]);
  }
});

test.describe('with values in pesos', () => {
  test.use({ currency: 'COP' });

  test('no figure is cut or breaks in two', async ({ page }) => {
    for (const [width, path] of [
      [390, '/'],
      [390, '/portfolio'],
      [320, '/portfolio'],
      [320, '/earn'],
    ] as const) {
      await page.setViewportSize({ width, height: 840 });
      await openAs(page, 'demo', path);
      // Without an amount in pesos on the screen, an empty list would prove nothing.
      await expect(
        page
          .getByText(/COP\s\d/)
          .filter({ visible: true })
          .first(),
      ).toBeVisible();
      await describeRestingView(page);
      const clipped = (await page.evaluate(findClippedTexts)).filter((text) => /\d/.test(text));
      expect(clipped, `${path} at ${width}`).toEqual([]);
    }
    await openAs(page, 'demo', '/#/asset/BTC');
    const price = page.getByTestId('AssetPrice');
    await expect(price).toContainText('COP');
    const { x = 0, width = 0 } = (await price.boundingBox()) ?? {};
    // The loop leaves the width at 320. A price at x 16 that is 290 wide ends at 306 and fits.
    expect(x + width).toBeLessThan(320);
  });
});
