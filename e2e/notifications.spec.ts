/*
 * Follows notifications from the bell to the centre, its threads and its settings, with the
 * sandbox backend raising what is to be shown. The first test empties the centre before it moves a
 * price, so the unread mark that comes next belongs to the alert. The second starts with a failing
 * list, recovers by a retry, then scrolls, deletes and moves on to alerts and settings.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, pressUntil, test } from './test';

/**
 * A string has to match the whole name, so "Notifications" does not find "Notifications, some
 * unread". For a pattern, exact has no effect, and the pattern needs its own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

test('a crossed alert lights the bell, and its entry opens the asset', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/');
  await button(page, 'Notifications, some unread').click();
  await button(page, /^Security, Important, .*1 unread/).click();
  await expect(page.getByText('New sign-in')).toBeVisible();
  await page.goBack();
  // Once read, the thread loses "Important" from its name. Waiting for that keeps the clearing
  // from starting on a stale list.
  await button(page, /^Security, (?!Important)/).waitFor();
  await button(page, 'Clear all').click();
  // The first press brings up a second button of the same name, and the last one confirms.
  await button(page, 'Clear all').last().click();
  await expect(page.getByText('Nothing new')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Notifications')).toBeVisible();

  await backend.control('movePrice', { asset: 'ETH', to: '6500' });
  await backend.advanceClock(1000);
  await hurry(page, () => expect(button(page, 'Notifications, some unread')).toBeVisible());
  await button(page, 'Notifications, some unread').click();
  await button(page, /^Price alerts, .*1 unread/).click();
  await button(page, /Ethereum reached your price/).click();
  await expect(button(page, 'Buy')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ethereum' }).last()).toBeVisible();
});

test('the centre outlasts a broken network, pages, deletes and leads on', async ({
  page,
  backend,
}) => {
  await backend.fault({ route: 'GET /notifications', status: 503 });
  await openAs(page, 'demo', '/');
  await button(page, /^Notifications/).click();
  const retry = button(page, /^We couldn’t load your notifications/);
  await expect(retry).toBeVisible();
  await backend.endFaults();
  const rewardsTab = button(page, /^Rewards/);
  // The fault has to end before this, or no retry could bring the tabs.
  await pressUntil(retry, rewardsTab);

  await rewardsTab.click();
  const rewards = page.getByText('A reward was paid');
  // The block runs again until it passes. The locator is resolved anew, so each round scrolls to
  // the entry that is last by then and gives the list a chance to grow.
  await expect(async () => {
    await rewards.last().scrollIntoViewIfNeeded();
    expect(await rewards.count()).toBeGreaterThan(20);
  }).toPass();

  // One deletion loses its answer, yet the thread has to disappear while the others stay.
  await backend.fault({ route: 'DELETE /notifications/{threadId}', loseAnswer: true, times: 1 });
  // Resolved at the click, when the confirmation is open and its button is the last one.
  const confirm = button(page, 'Delete').last();
  await button(page, 'Delete').click();
  await confirm.click();
  await expect(button(page, /^Deposits/)).toBeVisible();
  await expect(button(page, /^Rewards/)).toBeHidden();

  await page.getByText('Alerts', { exact: true }).click();
  await expect(button(page, 'New alert')).toBeVisible();
  await button(page, 'Notification settings').click();
  await expect(page.getByText('What would you like to hear from us?')).toBeVisible();
  await page.goto('/notifications/settings');
  await page.getByRole('switch', { name: 'Push notifications' }).click();
  await expect(page.getByText('Push notifications need the phone app')).toBeVisible();
});
