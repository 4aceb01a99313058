/*
 * Reports by how many kB the page's heap grows from one reading to the next.
 */
import type { Page } from '@playwright/test';

/** Only the browser's driver can collect the garbage and tell what is left. */
export async function reportTickerMemory(page: Page): Promise<string> {
  const browser = await page.context().newCDPSession(page);
  // Collects first, so that garbage doesn't pass for growth.
  await page.exposeFunction('readHeap', async () => {
    await browser.send('HeapProfiler.collectGarbage');
    return (await browser.send('Runtime.getHeapUsage')).usedSize;
  });
  const sizes = (await page.evaluate(() => globalThis.runTickerMemory?.())) ?? [];
  // The first size is only the base: 5,000,000 and then 5,020,000 bytes give the single step 20.0.
  const steps = sizes.slice(1).map((size, index) => (size - (sizes[index] ?? 0)) / 1000);
  return `${steps.map((step) => step.toFixed(1)).join(', ')} kB (aim 0)  Growth of the heap with each further 100,000 ticker messages`;
}
