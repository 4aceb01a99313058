/*
 * Follows the links of the More tab to products and lessons, and opens the lessons as a visitor.
 * The first test ends with a reload, to see that the tab's content comes back.
 */
import { expect, openAs, openTab, test } from './test';

test('the More tab leads to products, lessons and the other apps', async ({ page, camera }) => {
  await openAs(page, 'demo');
  await openTab(page, 'More');
  await expect(page.getByRole('button', { name: /^Recurring buys/ })).toBeVisible();
  await camera.take('More');
  await page.getByRole('button', { name: /^Tovik/ }).scrollIntoViewIfNeeded();
  await camera.take('The other apps');

  await page.getByRole('button', { name: /^Margin trading/ }).click();
  await expect(page.getByTestId('MarginInfoSheet')).toBeVisible();
  await page.getByRole('button', { name: 'Not now' }).click();

  await page.getByRole('button', { name: /^The basics/ }).click();
  const lessons = page.getByTestId('LearnTheBasics');
  // The titles stand in the order of the lessons, as each press moves one on. The pattern accepts
  // Done as well, so the same step also closes the last one.
  for (const title of ['What you buy', 'Start small', 'Buy regularly', 'Spread the risk']) {
    // A ratio of 1 asks for the whole title, so a slide that is still moving in is waited for
    // before its picture is taken.
    await expect(lessons.getByText(title)).toBeInViewport({ ratio: 1 });
    await camera.take(title);
    await lessons.getByRole('button', { name: /^(Next|Done)$/ }).click();
  }
  await expect(page.getByTestId('MoreScreen')).toBeVisible();

  // Its content is stored, and so there before the screens that it leads to.
  await page.reload();
  await expect(page.getByRole('button', { name: /^Rewards.*invitations/ })).toBeVisible();
});

test('a visitor finds what needs no account', async ({ page, camera }) => {
  // Goes to the address without `openAs`, so no customer is signed in.
  await page.goto('/#/learn');
  await expect(page.getByTestId('LearnTheBasics')).toBeVisible();
  await camera.take('As a visitor');
});
