/*
 * Takes customer support through the browser, from the public sign-in page to a restricted VIP
 * account. Each test drives the app by `page`, while `backend` plays the other side: it loses an
 * answer, moves the clock, writes as the desk and shows what was mailed. The steps of a test build
 * on each other, since each starts on the screen that the one before it left. Where a test checks
 * that something is absent, it first waits for a thing that must be present, as an empty page
 * would pass too.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, signIn, test } from './test';

/**
 * A string matches any part of a button's name, whatever its case. A click fails if several
 * buttons match, so a caller that expects more than one adds `first()`.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name });

test('a visitor who can’t sign in finds an answer, and writes to support', async ({
  page,
  backend,
  camera,
}) => {
  await page.goto('/');
  await button(page, 'Sign in').click();
  await button(page, 'Forgot your username?').click();
  await button(page, 'Forgot your e-mail? Contact support').click();
  await expect(page.getByRole('heading', { name: 'Support' })).toBeVisible();
  await camera.take('portal');
  await page.getByTestId('support-search-section-trigger').click();
  await page.getByRole('searchbox').fill('my bank transfer has not arrived');
  await expect(page.getByText('In short')).toBeVisible();
  await camera.take('answer');
  await button(page, 'Where is my deposit?').first().click();
  const article = page.getByTestId('SupportArticle');
  await expect(article.getByText('Check that the name')).toBeVisible();
  await article.getByRole('button', { name: 'Contact support' }).click();

  // The form is a document of its own inside the iframe, which locators of `page` do not reach
  // into. The frame is looked up anew at each use, so this line may come before it has loaded.
  const form = page.getByTestId('SupportWebview').locator('iframe').contentFrame();
  await form.getByLabel('Your e-mail address').fill('visitor@vorlan.test');
  await form.getByLabel('Your question').fill('Where is it?');
  await form.getByRole('button', { name: 'Send' }).click();
  await expect(form.getByText('We have your message')).toBeVisible();
  // Read only after the form has confirmed, since the outbox is read once and not waited for.
  // Other fields of the mail are ignored.
  expect((await backend.outbox())[0]).toMatchObject({ to: 'visitor@vorlan.test' });
});

test('a conversation is started, answered, counted and found again', async ({
  page,
  backend,
  camera,
}) => {
  await openAs(page, 'demo', '/account');
  await button(page, 'Help and support').click();
  await camera.take('portal');
  await page.getByTestId('support-conversations').click();
  // The closed conversations that the demo customer starts with. A change to that seed has to
  // change this number.
  await expect(page.getByTestId('conversation-closed')).toHaveCount(8);
  await camera.take('conversations');
  await button(page, 'New conversation').click();
  await page.getByLabel('Write a message').fill('How long does a withdrawal take?');
  // The desk has the message, so the second try must not begin another conversation.
  const route = 'POST /sandbox/support-desk/conversations/new';
  await backend.fault({ route, loseAnswer: true, times: 1 });
  await button(page, 'Send').click();
  await expect(page.getByText('Your message was not sent')).toBeVisible();
  // The fault was set for one time only, so this second press gets its answer.
  await button(page, 'Send').click();
  const conversation = page.getByTestId('LocalSupportConversation');
  await expect(conversation.getByText(/Hi, I’m Maya/)).toBeVisible();
  // The notice of the failed try has to go once the message is through.
  await expect(page.getByText('Your message was not sent')).toHaveCount(0);
  await camera.take('answered');
  // The desk has forgotten by then who writes.
  await backend.advanceClock(11 * 60_000);
  await page.getByLabel('Write a message').fill('And a withdrawal to my bank?');
  await button(page, 'Send').click();
  // One such line for each of the two questions: the later one was answered too, and in the same
  // conversation.
  await expect(conversation.getByText(/You can read more under/)).toHaveCount(2);
  await button(page, 'Back').click();
  // A second conversation begun by the repeated send would make this three.
  await expect(page.getByTestId('conversation-open')).toHaveCount(2);

  await page.getByTestId('conversation-closed').first().click();
  await expect(page.getByText(/It reached us this morning/)).toBeVisible();
  // A closed conversation takes no more messages here: its button leads over to one that can be
  // written in.
  await page.getByTestId('ClosedSupportConversation').getByText('New conversation').click();
  await expect(conversation.getByLabel('Write a message')).toBeVisible();

  // Written while the conversation is still open on the page. The `goto` below loads the app
  // afresh, so the notice has to come from what the backend knows.
  await backend.control('writeFromSupport', {
    email: 'demo@vorlan.test',
    text: 'Is there anything else?',
  });
  await page.goto('/account');
  await button(page, 'You have a new message from support').click();
  await expect(conversation.getByText('Is there anything else?')).toBeVisible();
  await button(page, 'Back').click();
  // Having seen the message is enough to clear the notice, without an answer to it.
  await expect(button(page, 'You have a new message from support')).toHaveCount(0);
});

test('the next customer sees no conversation of one who left without a network', async ({
  page,
  context,
}) => {
  await openAs(page, 'demo', '/support');
  await page.getByTestId('support-contact-send-message').click();
  const conversation = page.getByTestId('LocalSupportConversation');
  // Proves that there is something to leak. Without it, the check at the end would pass for a
  // customer who never had a conversation.
  await expect(conversation.getByText(/raise the limit of my card/)).toBeVisible();
  await page.goto('/account');
  await button(page, 'Sign out').click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Sign out' });
  // The dialog has to be there before the network goes, so that only the confirmed sign-out itself
  // runs offline.
  await expect(confirm).toBeVisible();
  await context.setOffline(true);
  await confirm.click();
  // Signing out must not depend on the backend's answer, which cannot come here.
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  await context.setOffline(false);
  await signIn(page, 'empty@vorlan.test');
  await page.goto('/support');
  await page.getByTestId('support-contact-send-message').click();
  // Waits until the new customer's conversation is drawn. The count of zero below would otherwise
  // hold at once, on a page still loading.
  await expect(conversation.getByText('Tell us what happened')).toBeVisible();
  await expect(page.getByText(/raise the limit of my card/)).toHaveCount(0);
});

test('a VIP books a meeting, and a restricted account reaches a person', async ({
  page,
  backend,
  camera,
}) => {
  // Set before the app opens, so that its first look at the account finds both.
  await backend.situations({ 'demo@vorlan.test': ['vip', 'scamVictim'] });
  await openAs(page, 'demo', '/support');
  // This notice comes up over the portal and is closed before the portal is used.
  await page.getByTestId('RestrictedAccountLocked').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'VIP support' })).toBeVisible();
  await expect(
    page.getByTestId('SupportPortal').getByText('Your account is restricted'),
  ).toBeVisible();
  await camera.take('vip portal');
  await button(page, 'Book a meeting').click();
  const calendar = page.getByTestId('SupportWebview').locator('iframe').contentFrame();
  await calendar.getByLabel('Day').fill('2030-01-07');
  await calendar.getByLabel('Time').fill('10:00');
  await calendar.getByRole('button', { name: 'Book' }).click();
  await expect(page.getByText('Your meeting is booked').first()).toBeVisible();
});
