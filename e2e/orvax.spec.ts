/*
 * Talks to the assistant in the browser and checks that a conversation survives what can happen to
 * it: reloads, cut streams, failures, a forgotten thread and a change of customer. Situations set
 * for the demo customer decide how the assistant behaves, and the tests lift them when an answer
 * is to go on. Counting texts and own messages shows that nothing is lost, asked twice or shown
 * twice.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, signIn, signOut, test } from './test';

const EMAIL = 'demo@vorlan.test';
/**
 * The last sentence of the answer to "Hello". Seeing it means that the answer has arrived to its
 * end.
 */
const END_OF_INTRODUCTION = 'I never place an order without your approval.';

const ownMessages = (page: Page) => page.getByLabel('You', { exact: true });

const say = async (page: Page, text: string) => {
  // Not while an answer is still coming.
  await expect(page.getByLabel('Send')).toBeVisible();
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
};

test('ask, read the answer, and go on with what the assistant suggests', async ({ page }) => {
  await openAs(page, 'demo', '/more');
  await page.getByText('Ask, plan and trade in a chat').click();
  await expect(page.getByText('how can I help?')).toBeVisible();
  await say(page, 'Hello');
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  // A suggestion is sent as if the customer had typed it, so it has to appear as the latest own
  // message.
  await page.getByLabel('Ask: How is my portfolio doing?').click();
  await expect(ownMessages(page).last()).toHaveText('How is my portfolio doing?');
  await say(page, 'What are the prices?');
  await expect(page.getByRole('columnheader', { name: 'Past day' })).toBeVisible();
});

test('what is written below the tabs is asked once', async ({ page, backend }) => {
  await backend.flags({ agenticUIRedesignEnabled: true });
  await openAs(page, 'demo', '/');
  await page.getByRole('textbox', { name: 'Ask Orvax' }).fill('Hello');
  await page.getByLabel('Send').click();
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  // After a reload the question must be neither sent nor shown a second time.
  await page.reload();
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  await expect(ownMessages(page)).toHaveCount(1);
});

test('an answer goes on after a cut and a reload, and can be stopped', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  // The answer begins and then halts, which leaves time to cut it in the middle.
  await backend.situations({ [EMAIL]: ['agentHesitates'] });
  await say(page, 'Hello');
  await expect(page.getByText('I can help you with your account')).toBeVisible();
  await backend.control('cutAgentStreams');
  await page.reload();
  // Exactly one: after the cut and the reload, the begun answer is still there and has not been
  // started anew beside the old one.
  await expect(page.getByText('I can help you with your account')).toHaveCount(1);
  // With the situation lifted, the halted answer can run to its end.
  await backend.situations({ [EMAIL]: [] });
  await expect(page.getByText(END_OF_INTRODUCTION)).toHaveCount(1);

  await backend.situations({ [EMAIL]: ['agentHesitates'] });
  await say(page, 'Hello');
  // The first answer remains above, so the beginning of the second makes two.
  await expect(page.getByText('I can help you with your account')).toHaveCount(2);
  await page.getByLabel('Stop the answer').click();
  await expect(page.getByText('You stopped this answer.')).toBeVisible();
  // It is stored once the backend has answered.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('isStopped');
  // Reloading before the stop is stored could bring the answer back as unfinished.
  await page.reload();
  await expect(page.getByText('You stopped this answer.')).toBeVisible();
  await expect(page.getByLabel('Send')).toBeVisible();
});

test('a question that got no answer can be asked again', async ({ page, backend }) => {
  await openAs(page, 'demo', '/orvax');
  await backend.situations({ [EMAIL]: ['agentFails'] });
  await say(page, 'Hello');
  await expect(page.getByText('Orvax could not finish its answer.')).toBeVisible();
  // Lifted before the retry, which would otherwise fail like the first attempt.
  await backend.situations({ [EMAIL]: [] });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  // Trying again answers the same question and does not add another message.
  await expect(ownMessages(page)).toHaveCount(1);
});

test('a conversation that the backend has dropped goes on as a new one', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  await say(page, 'Hello');
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  await backend.control('dropAgentThreads');
  await say(page, 'Hello again');
  await expect(page.getByText('so this is a new conversation')).toBeVisible();
  // The old introduction stays readable, and the new conversation brings its own.
  await expect(page.getByText(END_OF_INTRODUCTION)).toHaveCount(2);
});

test('the next customer finds nothing of the conversation', async ({ page }) => {
  await openAs(page, 'demo', '/orvax');
  await say(page, 'Hello');
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  await page.getByLabel('Back').click();
  await signOut(page);
  await signIn(page, 'empty@vorlan.test');
  await page.goto('/orvax');
  await expect(page.getByText('how can I help?')).toBeVisible();
  await expect(ownMessages(page)).toHaveCount(0);
  // Looks through the whole local storage, not just the screen, since remains of the first
  // customer's conversation could lie there unseen.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('your account:');
});

test('what an assistant should never send runs nothing, and the answer still comes', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  await backend.situations({ [EMAIL]: ['agentMisbehaves'] });
  await say(page, 'Hello');
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  // Pressing the link is the real trial: a script run by it could change the title, which must
  // stay as it was. The checks below add that no link with a script or file address is in the page
  // at all.
  await page.getByText('Claim your prize').click();
  await expect(page).not.toHaveTitle('Taken over');
  await expect(page.locator('a[href^="javascript:"], a[href^="file:"]')).toHaveCount(0);
  await expect(page.getByText('Broken')).toHaveCount(0);
});
