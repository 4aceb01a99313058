import type { Browser } from '@playwright/test';
import playwrightConfig from '../playwright.config';

/**
 * Scenes that keep up with the screen take the same time by the clock. What counts is `busyTime`,
 * how long the page's thread has worked: script, style, layout and paint.
 */
export async function openScene(browser: Browser, url: string) {
  const page = await browser.newPage(playwrightConfig.use);
  await page.goto(url);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busyTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN;
  };
  return { page, session, busyTime };
}
