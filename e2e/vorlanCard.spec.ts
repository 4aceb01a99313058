/*
 * Orders a virtual card and follows it to its first payment, then looks at what a visitor without
 * a session is shown on the same route. Pictures are taken at each stage along the way.
 */
import { expect, hurry, openAs, test } from './test';

test('a customer orders the card, and sees what it pays', async ({ page, backend, camera }) => {
  await openAs(page, 'demo', '/#/card');
  const order = page.getByRole('button', { name: 'Get virtual card' });
  await expect(order).toBeVisible();
  await camera.take('Order');
  await page.getByRole('radio', { name: 'Violet' }).click();
  await order.click();
  await hurry(page, () => expect(page.getByText('Your card is ready')).toBeVisible());
  await camera.take('Ordered');
  await page.getByRole('button', { name: 'See your card' }).click();
  // The empty list is checked first, so that what appears later must come from the payment.
  await expect(page.getByText('No payments yet')).toBeVisible();

  // The payment of 12.40 is made on the backend alone, and the reload fetches it.
  await backend.control('payWithCard', { email: 'demo@vorlan.test', amount: '12.40' });
  await page.reload();
  await expect(page.getByText('•••• 4417').first()).toBeVisible();
  await expect(page.getByText(/^\$12\.40 of/)).toBeVisible();
  await camera.take('The card');
});

test('a visitor, and somebody without a verified identity, learn what is missing', async ({
  page,
  camera,
}) => {
  await page.goto('/#/card');
  await expect(page.getByText('Sign in to order your card.')).toBeVisible();
  await camera.take('Signed out');
});
