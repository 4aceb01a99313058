/*
 * Follows a support call from the first press to its end, as a full screen, as a small widget over
 * the rest of the app, and through its failures. The call outlives its own screen: Close shrinks
 * it to the widget, and returning from the widget swaps it for the screen again. Which outcome a
 * call gets is set through the backend's situations before the button is pressed.
 */
import { expect, hurry, openAs, signOut, test } from './test';

test('a call to support goes on while the customer uses the app', async ({ page, context }) => {
  await context.grantPermissions(['microphone']);
  await openAs(page, 'demo', '/support');
  await page.getByTestId('support-contact-call').click();
  await page.getByRole('button', { name: 'Call now' }).click();
  await expect(page.getByText(/^\d{3}-\d{3}$/)).toBeVisible();
  await hurry(page, () => expect(page.getByText(/^00:\d\d$/)).toBeVisible());
  await page.getByRole('button', { name: 'Speaker' }).click();
  await expect(page.getByRole('button', { name: 'Speaker off' })).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  const widget = page.getByTestId('CallWidget');
  await widget.getByRole('button', { name: 'Mute' }).click();
  await expect(widget.getByRole('button', { name: 'Unmute' })).toBeVisible();

  // Dragged to the other corner, where it stays and is no press.
  await widget.hover({ position: { x: 40, y: 20 } });
  await page.mouse.down();
  // Moved in eight steps, so that the page sees a drag under way and not a single jump.
  await page.mouse.move(20, 60, { steps: 8 });
  await page.mouse.up();
  // Polled, because the widget may still be on its way to the corner after the mouse is released.
  await expect.poll(async () => (await widget.boundingBox())?.y).toBeLessThan(200);
  await expect(page.getByTestId('CallScreen')).toHaveCount(0);

  await widget.getByRole('button', { name: /Return to your call$/ }).press('Enter');
  await expect(widget).toHaveCount(0);
  await page.getByRole('button', { name: 'Hang up' }).click();
  await expect(page.getByRole('heading', { name: 'Call ended' })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('CallScreen')).toHaveCount(0);
  await expect(widget).toHaveCount(0);
});

test('a call that is dropped or refused says so, and can be tried again', async ({
  page,
  context,
  backend,
}) => {
  // The microphone hasn't been granted yet in this test, so the first attempt has to fail on that
  // before the backend's refusals get their turn.
  await openAs(page, 'demo', '/support/call');
  await page.getByRole('button', { name: 'Call now' }).click();
  await expect(page.getByText('We can’t use your microphone')).toBeVisible();

  await context.grantPermissions(['microphone']);
  await backend.situations({ 'demo@vorlan.test': ['supportCallRefused'] });
  await page.getByRole('button', { name: 'Call now' }).click();
  await hurry(page, () => expect(page.getByText('We couldn’t connect your call')).toBeVisible());

  await backend.situations({ 'demo@vorlan.test': ['supportCallDropped'] });
  await page.getByRole('button', { name: 'Call again' }).click();
  await hurry(page, () => expect(page.getByText('Your call was cut off')).toBeVisible());

  // The next customer must not find the former one's call.
  await backend.situations({ 'demo@vorlan.test': [] });
  // With the situations emptied this call goes on, which gives signing out a running call to end.
  await page.getByRole('button', { name: 'Call again' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('CallWidget')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await signOut(page);
  await expect(page.getByTestId('CallWidget')).toHaveCount(0);
});
