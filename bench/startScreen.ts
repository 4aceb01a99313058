import type { Browser } from '@playwright/test';
import playwrightConfig from '../playwright.config';
import { compareCosts, type Ratio } from './measure';

/** Runs in the page: the time from asking for the address until the text has been drawn in its font. */
const watchFor = (text: string) => `
  globalThis.appeared = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) return;
      observer.disconnect();
      const afterNextFrame = () =>
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
      if (document.fonts.status === 'loaded') afterNextFrame();
      else document.fonts.ready.then(afterNextFrame);
    });
    observer.observe(document, { childList: true, characterData: true, subtree: true });
  });`;

/** A new visitor, with nothing cached. Opening and closing the tab would flatter the ratio. */
async function timeToAppear(browser: Browser, url: string, text: string): Promise<number> {
  const page = await browser.newPage(playwrightConfig.use);
  await page.addInitScript(watchFor(text));
  await page.goto(url);
  const time = await page.waitForFunction<number>('globalThis.appeared');
  const milliseconds = await time.jsonValue();
  await page.close();
  return milliseconds;
}

export const measureStartScreen = async (
  browser: Browser,
  appUrl: string,
  shellUrl: string,
): Promise<Ratio> => ({
  name: 'The start screen against a bare shell of its libraries',
  ratio: await compareCosts(
    () => timeToAppear(browser, appUrl, 'Sign in'),
    () => timeToAppear(browser, shellUrl, 'Bare shell'),
  ),
  aim: 1.25,
});
