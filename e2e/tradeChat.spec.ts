/*
 * Walks one conversation about the markets from consent to sign-out. It asks a typed question,
 * follows a suggested one, and checks that a reload keeps the conversation while signing out and
 * in again clears it.
 */
import { expect, openAs, openTab, signIn, signOut, test } from './test';

test('a customer asks about the markets, follows the answer up, and leaves nothing behind', async ({
  page,
  camera,
}) => {
  await openAs(page);
  await openTab(page, 'Explore');
  await page.getByRole('button', { name: 'Ask about the markets' }).click();
  await page.getByRole('button', { name: 'Accept and continue' }).click();
  await expect(page.getByText('Powered by research from')).toBeVisible();
  await camera.take('empty');

  const field = page.getByRole('textbox', { name: 'Ask about the markets' });
  await field.fill('Which coins moved most today?');
  await field.press('Enter');
  await expect(page.getByText('2 sources').or(page.getByText('1 source'))).toBeVisible();
  // Seven coins and the heading row; after the button is pressed, ten coins and the heading row
  // make 11.
  await expect(page.getByRole('row')).toHaveCount(8);
  await page.getByRole('button', { name: 'Show all 10' }).click();
  await expect(page.getByRole('row')).toHaveCount(11);
  await camera.take('table');

  await page
    .getByRole('button', { name: /^What moves the price of/ })
    .first()
    .click();
  // The answer is followed until its question is at the top.
  await expect(page.getByText('2 sources')).toBeInViewport();
  await camera.take('report');
  await page.getByText('2 sources').click();
  await expect(page.getByRole('link', { name: /messari.io/ }).first()).toBeVisible();
  await page.goBack();

  await page.reload();
  // Two questions and two answers have survived the reload.
  await expect(page.getByRole('article')).toHaveCount(4);
  await expect(page.getByText('What moves the price of')).toBeInViewport();
  await page.goto('/');
  await signOut(page);
  await signIn(page);
  await openTab(page, 'Explore');
  await page.getByRole('button', { name: 'Ask about the markets' }).click();
  // The text of an empty conversation is back, though the same customer signed in, and consent is
  // not asked for again.
  await expect(page.getByText('Powered by research from')).toBeVisible();
});
