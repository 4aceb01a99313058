import type { Browser } from '@playwright/test';
import { compareCosts, type Ratio } from './measure';
import { openScene } from './openScene';

async function openList(browser: Browser, url: string) {
  const { page, busyTime } = await openScene(browser, url);
  const list = page.getByTestId('list');

  const scrollToEnd = async () => {
    await list.evaluate((element) => {
      element.scrollTop = 0;
    });
    await page.getByText('Asset 1', { exact: true }).waitFor();
    const before = await busyTime();
    await list.evaluate(async (element) => {
      // A screen at a time, so that every row is drawn.
      while (element.scrollTop + element.clientHeight < element.scrollHeight - 1) {
        element.scrollTop += element.clientHeight;
        // One frame reports the scroll, the next one draws its rows.
        await new Promise(requestAnimationFrame);
        await new Promise(requestAnimationFrame);
      }
    });
    const cost = (await busyTime()) - before;
    await page.getByText('Asset 1000', { exact: true }).waitFor();
    return cost;
  };
  return { scrollToEnd, close: () => page.close() };
}

export async function measureListScrolling(browser: Browser, origin: string): Promise<Ratio> {
  const ours = await openList(browser, `${origin}/bench?scene=KitList`);
  const plain = await openList(browser, `${origin}/bench?scene=PlainList`);
  const ratio = await compareCosts(ours.scrollToEnd, plain.scrollToEnd, 5);
  await Promise.all([ours.close(), plain.close()]);
  return { name: 'A list of 1,000 rows scrolled to its end against plain views', ratio, aim: 1.5 };
}
