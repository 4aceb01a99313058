/*
 * Drives the chat at /orvax in a browser and checks that a trade asked for in words becomes one
 * order at most. The first three tests note the number of simple orders, act through messages and
 * the swipe control, and compare the number again. The backend fixture brings the trouble: a lost
 * answer, cut streams, a clock moved on. The last test is about the questions the assistant asks
 * before a trade, which can be answered late or several at once.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, takesPresses, test } from './test';

const RESULTS = 'POST /api/chat/sessions/{threadId}/tool-results';

async function say(page: Page, text: string) {
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
}

const control = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * The box is measured once, after scrolling, so repeated swipes go over the same place even when
 * the control has changed its name meanwhile. The press starts 28 pixels inside the left edge and
 * ends 8 before the right one, in 12 steps, so the page sees a movement and not a jump.
 */
async function swipe(page: Page, name = 'Swipe to buy', times = 1) {
  await control(page, name).scrollIntoViewIfNeeded();
  await takesPresses(page);
  const box = await control(page, name).boundingBox();
  if (!box) throw new Error(`There is no "${name}"`);
  const y = box.y + box.height / 2;
  for (let count = 0; count < times; count += 1) {
    await page.mouse.move(box.x + 28, y);
    await page.mouse.down();
    await page.mouse.move(box.x + box.width - 8, y, { steps: 12 });
    await page.mouse.up();
  }
}

/**
 * Asks the backend and not the screen. page.request shares the cookies of the page, so openAs has
 * to come first for the count to be the customer's.
 */
async function countOrders(page: Page): Promise<number> {
  const answer = await page.request.get(
    '/api/internal/portfolio/transactions?types[]=simple_order',
  );
  const { result } = await answer.json();
  return result.transactions.length;
}

test('a swipe makes one order, however often it is made and whatever gets lost', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  const before = await countOrders(page);
  await backend.fault({ route: RESULTS, loseAnswer: true, times: 1 });
  await say(page, 'Buy $50 of bitcoin');
  await swipe(page, 'Swipe to buy', 3);
  await backend.control('cutAgentStreams');
  await expect(control(page, 'Approved')).toBeVisible();
  await expect(page.getByText('Paid from')).toBeVisible();
  // After a reload the page has to rebuild the conversation, so a second receipt would show up in
  // the count of "Paid from".
  await page.reload();
  await expect(control(page, 'Approved')).toBeVisible();
  await expect(page.getByText('Paid from')).toHaveCount(1);
  expect(await countOrders(page)).toBe(before + 1);
});

test('nothing is ordered once the customer writes on, or the price has expired', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  const before = await countOrders(page);
  await say(page, 'Sell half of my ether');
  await expect(control(page, 'Swipe to sell')).toBeVisible();
  await say(page, 'Convert 0.1 ETH to BTC');
  await expect(control(page, 'Declined')).toBeVisible();
  await expect(control(page, 'Swipe to convert')).toBeVisible();
  // The clock moves on before the swipe, so the swipe itself is made on a price that no longer
  // holds.
  await backend.advanceClock(600_000);
  await swipe(page, 'Swipe to convert');
  await expect(page.getByText('That price had expired')).toBeVisible();
  // A new price is a new question.
  await expect(control(page, 'Swipe to convert')).toBeVisible();
  expect(await countOrders(page)).toBe(before);
});

test('whoever can’t swipe is asked in words', async ({ page, backend }) => {
  await backend.answerSparsely();
  await openAs(page, 'demo', '/orvax');
  const before = await countOrders(page);
  await say(page, 'Buy $90 of BTC, ETH and SOL');
  await page.getByRole('button', { name: 'View' }).click();
  await control(page, 'Swipe to buy').press('Enter');
  const question = page.getByRole('dialog', { name: 'Buy BTC, ETH, SOL for' });
  await question.getByRole('button', { name: 'Not now' }).click();
  await control(page, 'Swipe to buy').press('Enter');
  // Read while the question is open for the second time: neither opening it nor "Not now" may have
  // ordered anything.
  expect(await countOrders(page)).toBe(before);
  await question.getByRole('button', { name: 'Buy' }).click();
  await expect(page.getByText('Your trades')).toBeVisible();
});

test('the assistant asks, and takes answers late, together and in the customer’s own words', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  await say(page, 'Help me make a trade');
  await expect(control(page, 'Ethereum')).toBeVisible();
  await say(page, 'What are the prices?');
  await expect(page.getByRole('columnheader', { name: 'Past day' })).toBeVisible();
  await control(page, 'Which asset would you like to trade? Ethereum').click();
  await control(page, '$50.00').click();
  await expect(control(page, 'Swipe to buy')).toBeVisible();

  await say(page, 'Build a portfolio');
  await control(page, 'How much up and down can you live with? Some').click();
  await page
    .getByLabel('How much would you like to invest? Your own answer')
    .pressSequentially('1000');
  await backend.fault({ route: RESULTS, status: 422, times: 1 });
  await control(page, 'Send answers').click();
  await control(page, 'Copy details for support').click();
  await expect(page.getByText('Copied')).toBeVisible();
  // Nothing is chosen or typed again after the 422, so the answers must have outlived the failed
  // sending.
  await control(page, 'Send answers').click();
  await expect(page.getByText('$1,000.00').first()).toBeVisible();
});
