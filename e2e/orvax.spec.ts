import type { Page } from '@playwright/test';
import { expect, openAs, test } from './test';

const EMAIL = 'demo@vorlan.test';
const END_OF_INTRODUCTION = 'I never place an order without your approval.';

const say = async (page: Page, text: string) => {
  const field = page.getByLabel('Ask anything');
  await field.fill(text);
  await field.press('Enter');
};

test('ask, read the answer, and go on with what the assistant suggests', async ({ page }) => {
  await openAs(page, 'demo', '/');
  await page.getByLabel('Ask Orvax').first().click();
  await expect(page.getByText('how can I help?')).toBeVisible();
  await say(page, 'Hello');
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  await page.getByLabel('Ask: How is my portfolio doing?').click();
  await expect(page.getByLabel('You').last()).toHaveText('How is my portfolio doing?');
  await say(page, 'What are the prices?');
  await expect(page.getByRole('columnheader', { name: 'Past day' })).toBeVisible();
});

test('an answer goes on after a cut and a reload, and can be stopped', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/orvax');
  await backend.situations({ [EMAIL]: ['agentHesitates'] });
  await say(page, 'Hello');
  await expect(page.getByText('I can help you with your account')).toBeVisible();
  await backend.control('cutAgentStreams');
  await page.reload();
  await expect(page.getByText('I can help you with your account')).toHaveCount(1);
  await backend.situations({ [EMAIL]: [] });
  await expect(page.getByText(END_OF_INTRODUCTION)).toHaveCount(1);

  await backend.situations({ [EMAIL]: ['agentHesitates'] });
  await say(page, 'Hello');
  await expect(page.getByText('I can help you with your account')).toHaveCount(2);
  await page.getByLabel('Stop the answer').click();
  await expect(page.getByText('You stopped this answer.')).toBeVisible();
  await expect(page.getByLabel('Send')).toBeVisible();
});

test('a question that got no answer can be asked again', async ({ page, backend }) => {
  await openAs(page, 'demo', '/orvax');
  await backend.situations({ [EMAIL]: ['agentFails'] });
  await say(page, 'Hello');
  await expect(page.getByText('Orvax is not available right now.')).toBeVisible();
  await backend.situations({ [EMAIL]: [] });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText(END_OF_INTRODUCTION)).toBeVisible();
  await expect(page.getByLabel('You')).toHaveCount(1);
});
