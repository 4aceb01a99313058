import type { Browser } from '@playwright/test';
import { compareCosts, type Ratio } from './measure';
import { openScene } from './openScene';

/** The texts of the first row and of the last. */
type Ends = [string, string];

async function openList(browser: Browser, url: string, [first, last]: Ends) {
  const { page, busyTime } = await openScene(browser, url);
  const list = page.getByTestId('list');

  const scrollToEnd = async () => {
    await list.evaluate((element) => {
      element.scrollTop = 0;
    });
    await page.getByText(first, { exact: true }).waitFor();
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
    await page.getByText(last, { exact: true }).waitFor();
    return cost;
  };
  return { scrollToEnd, close: () => page.close() };
}

async function compareLists(
  browser: Browser,
  origin: string,
  scenes: [string, string],
  ends: Ends,
) {
  const ours = await openList(browser, `${origin}/bench?scene=${scenes[0]}`, ends);
  const plain = await openList(browser, `${origin}/bench?scene=${scenes[1]}`, ends);
  const ratio = await compareCosts(ours.scrollToEnd, plain.scrollToEnd);
  await Promise.all([ours.close(), plain.close()]);
  return ratio;
}

export const measureListScrolling = async (browser: Browser, origin: string): Promise<Ratio> => ({
  name: 'A list of 1,000 rows scrolled to its end against plain views',
  ratio: await compareLists(browser, origin, ['KitList', 'PlainList'], ['Asset 1', 'Asset 1000']),
  aim: 1.5,
});

export const measureTransactionsScrolling = async (
  browser: Browser,
  origin: string,
): Promise<Ratio> => ({
  name: '1,000 transactions scrolled to their end against plain views',
  ratio: await compareLists(
    browser,
    origin,
    ['Transactions', 'PlainTransactions'],
    ['First shop', 'Last shop'],
  ),
  aim: 1.5,
});
