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
    const broken = (await page.evaluate(findClippedTexts)).filter((text) =>
      / \(broken\)$/.test(text),
    );
    expect(broken, path).toEqual([]);
  }
});
