import type { Browser, Page } from '@playwright/test';
import { openAs } from '../e2e/support/openAs';
import playwrightConfig from '../playwright.config';
import { compareCosts, type Ratio } from './measure';

/** Up to 111,111 and back, which passes the balance and so brings its message too. */
const DIGITS = 6;
/** A quick typist's. What follows the figure has this long, or it delays the next key. */
const KEY_PAUSE_MS = 120;

/** The time from each key to the painted figure, summed. */
async function typeAndDelete(page: Page): Promise<number> {
  await page.bringToFront();
  return page.evaluate(
    async ([digits = 0, pauseMs]) => {
      const figure = document.querySelector('[data-testid="TradeAmount"]');
      let total = 0;
      for (let count = 0; count < 2 * digits; count += 1) {
        const key = document.querySelector<HTMLElement>(
          count < digits ? '[data-testid="NumberKeyboardKeypadKey-1"]' : '[aria-label="Delete"]',
        );
        const before = figure?.textContent;
        await new Promise((resolve) => setTimeout(resolve, pauseMs));
        // Pressed as a frame begins, so that no wait for the screen hides the work.
        await new Promise(requestAnimationFrame);
        const { port1, port2 } = new MessageChannel();
        const painted = new Promise((resolve) => {
          port1.onmessage = resolve;
        });
        port2.postMessage(undefined);
        const start = performance.now();
        key?.click();
        await painted;
        total += performance.now() - start;
        if (figure?.textContent === before) throw new Error('The figure missed its frame.');
      }
      return total;
    },
    [DIGITS, KEY_PAUSE_MS],
  );
}

/** The real screen for buying Bitcoin, with the backend's prices running. */
export async function measureKeypad(browser: Browser, origin: string): Promise<Ratio> {
  const ours = await browser.newPage({ ...playwrightConfig.use, baseURL: origin });
  await openAs(ours, 'demo', '/');
  await ours.getByRole('button', { name: 'Trade', exact: true }).click();
  await ours.getByRole('dialog').getByRole('button', { name: /^Buy/ }).click();
  await ours
    .getByRole('button', { name: /^Bitcoin BTC/ })
    .first()
    .click();
  await ours.getByRole('button', { name: 'Max' }).click({ trial: true });

  const plain = await browser.newPage(playwrightConfig.use);
  await plain.goto(`${origin}/bench?scene=PlainKeypad`);
  await plain.getByTestId('TradeAmount').waitFor();

  const ratio = await compareCosts(
    () => typeAndDelete(ours),
    () => typeAndDelete(plain),
    9,
  );
  await Promise.all([ours.close(), plain.close()]);
  return { name: 'From a key to the painted amount against a bare text', ratio, aim: 1.5 };
}
