/*
 * Follows a membership from joining over a trade without the fee to cancelling, and the use of a
 * partner's benefit. Subscribing, cancelling and connecting happen in popups, which are pages of
 * their own; the app's page is then expected to show the result without being reloaded by the
 * test.
 */
import { expect, openAs, test } from './test';

test('a customer joins in the store, trades without the fee, and cancels', async ({
  page,
  camera,
}) => {
  await openAs(page, 'demo', '/#/membership');
  await expect(page.getByRole('radio', { name: /^Yearly/ })).toBeVisible();
  await camera.take('Join');
  // Listening and clicking start together. If the click were awaited first, the popup could open
  // before anyone listens, and the wait would run out.
  const [store] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Join Vorlan+' }).click(),
  ]);
  // Acts in the popup, while the next check looks at the first page: the app has to notice by
  // itself that the store has finished.
  await store.getByRole('button', { name: 'Subscribe' }).click();
  await expect(page.getByText('Welcome! Your membership begins today.')).toBeVisible();
  await camera.take('New member');

  await page.getByRole('button', { name: /^Buy without our fee/ }).click();
  await page.getByRole('button', { name: /^Bitcoin/ }).click();
  await page.getByRole('button', { name: '$250', exact: true }).click();
  await page.getByRole('button', { name: 'Review order' }).click();
  // Checked at the review, before the order is sent, because the customer should see the saving
  // while still deciding.
  await expect(page.getByText('Saved with Vorlan+')).toBeVisible();
  await camera.take('Trade of a member');
  await page.getByTestId('SubmitOrder').click();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.goto('/#/membership');
  await page.getByRole('button', { name: 'Cancel membership' }).click();
  await camera.take('Before cancelling');
  const [management] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Cancel anyway' }).click(),
  ]);
  await management.getByRole('button', { name: 'Cancel subscription' }).click();
  // The survey lies over the membership page. It is closed with Escape and not answered, so the
  // cancelled state below must not depend on an answer.
  await expect(page.getByRole('dialog', { name: 'Your opinion of Vorlan+' })).toBeVisible();
  await camera.take('Survey');
  await page.keyboard.press('Escape');
  await expect(page.getByText('You have cancelled your membership')).toBeVisible();
  await camera.take('Cancelled');
});

test('the account leads to a membership', async ({ page, backend, camera }) => {
  // Starts as a member, so this test needs neither the store nor the test above.
  await backend.situations({ 'demo@vorlan.test': ['member'] });
  await openAs(page, 'demo', '/#/account');
  await page.getByRole('button', { name: 'Vorlan+ membership' }).click();
  await expect(page.getByText('Fees saved since joining')).toBeVisible();
  // The scroll brings the benefits into the picture; the text above it shows that the page has
  // loaded.
  await page.getByText('Use your benefits').scrollIntoViewIfNeeded();
  await camera.take('Benefits');
  await page.getByRole('button', { name: /^40% off at Koinly/ }).click();
  await page.getByRole('button', { name: 'Connect Koinly' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const [koinly] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Allow access' }).click(),
  ]);
  await expect(koinly.getByText(/^Connected/)).toBeVisible();
});
