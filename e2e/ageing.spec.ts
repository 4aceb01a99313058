import type { Page } from '@playwright/test';
import { expect, hurry, openAs, openTab, passTime, test } from './test';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
/**
 * A briefing stands for ten minutes and a predicted price until it is reached, and a start sorts bundles
 * of shares before it knows their prices.
 */
const DIFFERS_RIGHTLY = ['GlintSection', 'cms-section-where-next', 'cms-section-bundles-of-the-day']
  .map((id) => `[data-testid=${id}]`)
  .join();
const TABS = ['Portfolio', 'Explore', 'Earn', 'More', 'Home'];

// The whole of a tab is looked at, and lists draw only what is in view.
test.use({ viewport: { width: 390, height: 2600 } });

const setVisibility = (page: Page, value: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);

/** What is written on the screen, with its colour: a price that isn't known to be current is grey. */
const readTexts = (page: Page) =>
  page.evaluate((leftOut) => {
    const texts: string[] = [];
    const lines = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (lines.nextNode()) {
      const { parentElement: holder, textContent } = lines.currentNode;
      if (!holder) continue;
      const isShown =
        holder.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        !holder.closest(`script, style, noscript, [aria-hidden=true], [inert], ${leftOut}`);
      if (isShown && textContent?.trim())
        texts.push(`${textContent} ${getComputedStyle(holder).color}`);
    }
    return texts;
  }, DIFFERS_RIGHTLY);

/**
 * Once nothing has been asked for, or changed, for so long that live prices have come in, which are
 * gathered for seconds. In no order: a day's is as good as today's.
 */
async function readSettledTexts(page: Page): Promise<string[]> {
  let last: string[] = [];
  let sameReadings = 0;
  await hurry(page, () =>
    expect(async () => {
      const before = last.join();
      last = (await readTexts(page)).sort();
      // A screen's code comes by a script that is taken out again once it has run.
      const isAsking = await page.evaluate(
        () =>
          testClock.expectsAnswer() || document.head.querySelector('script:not([defer])') !== null,
      );
      sameReadings = isAsking || last.join() !== before ? 0 : sameReadings + 1;
      expect(sameReadings).toBeGreaterThan(2);
    }).toPass({ intervals: [300] }),
  );
  return last;
}

for (const [name, awayMs] of [
  ['three days', 72 * HOUR_MS],
  ['two minutes', 2 * MINUTE_MS],
] as const) {
  test(`after ${name} in the background, each tab and the history are as after a fresh start`, async ({
    page,
    backend,
  }) => {
    const email = 'demo@vorlan.test';
    await backend.control('slowPrices', { stepMs: HOUR_MS });
    await openAs(page, 'demo', '/');
    for (const tab of TABS) {
      await openTab(page, tab);
      await readSettledTexts(page);
    }
    await openTab(page, 'Portfolio');
    await page.getByRole('button', { name: 'Transactions' }).click();
    await readSettledTexts(page);

    await setVisibility(page, 'hidden');
    await backend.control('giveHoldings', { email, holdings: [{ asset: 'USD', amount: '700' }] });
    await backend.control('movePrice', { asset: 'ETH', to: '3400' });
    await passTime(page, awayMs);
    await setVisibility(page, 'visible');

    const look = async () => {
      const texts: Record<string, string[]> = { history: await readSettledTexts(page) };
      await page.getByRole('button', { name: 'Back' }).click();
      for (const tab of TABS) {
        await openTab(page, tab);
        texts[tab] = await readSettledTexts(page);
      }
      return texts;
    };
    await expect(page.getByText('$700.00').filter({ visible: true })).toBeVisible();
    const returned = await look();

    // A reload would bring the date back.
    await page.addInitScript((ms) => globalThis.testClock?.advanceDate(ms), awayMs);
    await page.goto('/portfolio');
    await page.getByRole('button', { name: 'Transactions' }).click();
    expect(returned).toEqual(await look());
  });
}
