import type { Browser } from '@playwright/test';
import playwrightConfig from '../playwright.config';
import { compareCosts, type Ratio } from './measure';

const NOTE = 'appeared after';

/**
 * Runs in the page, and notes the time from asking for the address until the text has been drawn in
 * its font.
 */
const watchFor = (text: string) => `
  const observer = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) return;
    observer.disconnect();
    const afterNextFrame = () =>
      requestAnimationFrame(() => setTimeout(() => console.debug('${NOTE}', performance.now())));
    if (document.fonts.status === 'loaded') afterNextFrame();
    else document.fonts.ready.then(afterNextFrame);
  });
  observer.observe(document, { childList: true, characterData: true, subtree: true });`;

/**
 * A new visitor, with nothing cached. Opening and closing the tab would flatter the ratio. Asking the
 * page for the time would spoil it: that compiles scripts of Playwright's, in the middle of a start.
 */
async function timeToAppear(browser: Browser, url: string, text: string): Promise<number> {
  const page = await browser.newPage(playwrightConfig.use);
  await page.addInitScript(watchFor(text));
  const note = page.waitForEvent('console', (message) => message.text().startsWith(NOTE));
  await page.goto(url, { waitUntil: 'commit' });
  const milliseconds = Number((await note).text().slice(NOTE.length));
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
