import type { Browser } from '@playwright/test';
import { compareCosts, type Ratio } from './measure';
import { openScene } from './openScene';

const MOVES = 60;

async function openChart(browser: Browser, url: string) {
  const { page, session, busyTime } = await openScene(browser, url);
  await page.locator('[role=slider] path').first().waitFor();
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 120 }] });

  const scrub = async () => {
    const before = await busyTime();
    await touch('touchStart', 20);
    for (let move = 1; move <= MOVES; move += 1) await touch('touchMove', 20 + move * 5);
    const label = await page.evaluate(() => document.querySelector('[role=slider]')?.textContent);
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    if (!label) throw new Error(`The chart at ${url} did not follow the finger`);
    return (await busyTime()) - before;
  };
  return { scrub, close: () => page.close() };
}

export async function measureChartScrubbing(browser: Browser, origin: string): Promise<Ratio> {
  const ours = await openChart(browser, `${origin}/bench?scene=KitChart`);
  const plain = await openChart(browser, `${origin}/bench?scene=PlainChart`);
  const ratio = await compareCosts(ours.scrub, plain.scrub, 7);
  await Promise.all([ours.close(), plain.close()]);
  return { name: 'A chart of 5,000 points scrubbed against plain views', ratio, aim: 1.5 };
}
