/*
 * Walks through the points programme as an ordinary customer and as a VIP. The first test goes
 * from the hub over the introduction to the ranking, boosts, activity and level; the second opens
 * the programme directly and expects other benefits and no ranking. The VIP state is set on the
 * backend before the app opens.
 */
import { expect, openAs, test } from './test';

const demo = 'demo@vorlan.test';

test('the hub leads to the points, and their first use to the dashboard', async ({
  page,
  camera,
}) => {
  await openAs(page, 'demo', '/rewards');
  await page.getByRole('button', { name: /Points, levels and benefits/ }).click();
  await expect(page.getByText('Your trades earn points')).toBeVisible();
  await page.getByRole('button', { name: 'See my points' }).click();

  await expect(page.getByText(/^Top \d+%$/)).toBeVisible();
  await expect(page.getByText('You', { exact: true })).toBeVisible();
  await camera.take('The ranking');

  await page.getByRole('tab', { name: 'Boosts' }).click();
  // Passes both for a hidden element and for a missing one. The button clicked next shows that the
  // tab itself has been filled.
  await expect(page.getByText('Pounds, at once')).toBeHidden();
  await page.getByRole('button', { name: /Bring a friend/ }).click();
  await expect(page.getByRole('button', { name: 'Invite friends' })).toBeVisible();
  // Takes the last match in document order, since a page below may have a Back button of its own.
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('tab', { name: 'Activity' }).click();
  // Waits for exactly eight weeks, so the picture isn't taken of a half-filled list.
  await expect(page.getByText(/^Week of/)).toHaveCount(8);
  await camera.take('The weeks');

  await page.getByRole('tab', { name: 'Level' }).click();
  await expect(page.getByText('Your level')).toBeVisible();
  await camera.take('The levels');
  await page.getByRole('button', { name: /Benefits of VIP/ }).click();
  await expect(page.getByText('2 times the points on all you do')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Become a VIP' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('button', { name: 'Questions and answers' }).click();
  await expect(page.getByText('How do I earn points?')).toBeVisible();
  // A fresh load drops what the page held in memory. The address must then still lead to the
  // points, for a customer who has been past the introduction.
  await page.reload();
  await page.goto('/rewards/points');
  await expect(page.getByText('Your points')).toBeVisible();
});

test('a VIP customer has benefits, and no place in the ranking', async ({
  page,
  backend,
  camera,
}) => {
  await backend.situations({ [demo]: ['vip'] });
  await openAs(page, 'demo', '/#/loyalty');
  await expect(page.getByText('Your trades earn double points')).toBeVisible();
  await page.getByRole('button', { name: 'See my points' }).click();
  // Given a list, this compares number, order and full text of the tabs. A fourth tab for the
  // ranking would fail it.
  await expect(page.getByRole('tab')).toHaveText(['Boosts', 'Activity', 'Level']);
  await expect(page.getByText('Bring a friend')).toBeVisible();
  await page.getByRole('tab', { name: 'Level' }).click();
  await camera.take('The levels of a VIP');
  await page.getByRole('button', { name: /Your VIP benefits/ }).click();
  await expect(page.getByText('Somebody you know, who knows your account')).toBeVisible();
  // The ordinary customer above is offered this button on the benefits page. The text before it
  // shows that the page is there, so its absence means something.
  await expect(page.getByRole('button', { name: 'Become a VIP' })).toBeHidden();
});
