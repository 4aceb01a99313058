/*
 * Plays the flow in which another app, Tallybook, asks for access to an account, from the link up
 * to the popup that takes a code or an error back. Situations make the device untrusted, and
 * faults lose, drop or refuse answers on the way. Consent on an untrusted device leads to a check
 * by ID, a passkey or a manual review, and the connection follows once one of these has succeeded.
 * A fault has to be set before the press that sends its request.
 */
import type { Page } from '@playwright/test';
import { addVirtualAuthenticator, registerPasskey } from './support/passkeys';
import { expect, hurry, openAs, test } from './test';

/**
 * A `+` in a query string reads as a space, so this is a list of three scopes. The first test
 * takes one of them away and expects the other two in the app, with a space between them.
 */
const SCOPES = 'account.info:basic+account.funds:query+account.ledger:query';
const LINK = `/#/oauth?client_id=tallybook&scope=${SCOPES}&state=s1`;

/**
 * Exact, so that a short name such as `Done` or `Close` can't match a longer label that contains
 * it.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * Stops right after the consent. What comes next depends on the state of the device, so situations
 * and faults for that step have to be set before the call.
 */
async function askToConnect(page: Page) {
  await openAs(page, 'demo', LINK);
  await press(page, 'Continue');
  await expect(page.getByText(/To end its access, contact support/)).toBeVisible();
  await press(page, 'Allow access');
}

test('an app gets the chosen scopes, once the device has passed an identity check', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['untrustedDevice'] });
  await openAs(page, 'demo', LINK);
  await expect(page.getByText('See your balances')).toBeVisible();
  await page.getByText('About Tallybook').click();
  await expect(page.getByText('Prepares your tax report')).toBeVisible();
  await press(page, 'Done');
  await press(page, 'Continue');
  await page.getByRole('checkbox', { name: 'See your name and e-mail address' }).click();
  await press(page, 'Allow access');

  // The check is left once, failed once and then passed. Neither of the first two may end the
  // request to connect.
  await press(page, 'Verify with your ID');
  await press(page, 'Leave');
  await press(page, 'Verify with your ID');
  await press(page, 'Fail the check');
  await press(page, 'Try again');
  // The fault is for a single request. No press stands between it and the success text, so the app
  // has to get over the lost answer by itself.
  await backend.fault({ route: 'POST /oauth/connections', loseAnswer: true, times: 1 });
  await press(page, 'Pass the check');
  await expect(page.getByText('Tallybook is connected')).toBeVisible();
  // The check was the last press, and no page of another app opens without one.
  const opening = page.waitForEvent('popup');
  // The wait for the popup began before this press; begun after it, the event could already be
  // past.
  await press(page, 'Return to Tallybook');

  const app = await opening;
  await expect(app).toHaveURL(/\/sandbox\/oauth\/tallybook\?code=\w+&state=s1$/);
  await expect(app.getByText('scopes: account.funds:query account.ledger:query')).toBeVisible();
  await expect(page.getByText('Tallybook is connected')).toBeVisible();
  const code = new URL(app.url()).searchParams.get('code') ?? '';
  // The code is meant for the other app, so this page must not keep it. The check of the address
  // above has made sure that there is a code to look for.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(code);
  await page.goBack();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('a refusal reaches the app, and a link with an address of its own reaches nobody', async ({
  page,
}) => {
  await openAs(page, 'demo', LINK);
  const opening = page.waitForEvent('popup');
  await press(page, 'Don’t allow');
  await expect(await opening).toHaveURL(/tallybook\?error=access_denied&state=s1$/);
  await expect(page.getByText('Request refused')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();

  await page.goto(`${LINK}&redirect_uri=https://thief.example`);
  await expect(page.getByText('We couldn’t connect this app')).toBeVisible();
  // This page and the popup of the refusal make two. A third would mean that the link with its own
  // `redirect_uri` had opened something.
  expect(page.context().pages()).toHaveLength(2);
});

test('a company asks for a manual review, and connects when that has ended', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['untrustedDevice', 'corporateAccount'] });
  await askToConnect(page);
  await press(page, 'Verify with your ID');
  await expect(page.getByText('Maren Holt')).toBeVisible();
  await press(page, 'Ask for a manual review');
  await backend.fault({ route: 'POST /devices/trust/processes', loseAnswer: true });
  await press(page, 'Request a review');
  await expect(page.getByText('Your review is requested')).toBeVisible();

  await press(page, 'Allow access');
  await expect(page.getByText('A review is under way')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Only a verified device can connect an app.')).toBeVisible();

  // Moves the backend's clock on by an hour, so that the review ends without a real wait. The next
  // consent then leads straight to the connection.
  await backend.advanceClock(60 * 60 * 1000);
  await press(page, 'Allow access');
  await expect(page.getByText('Tallybook is connected')).toBeVisible();
});

test('a review that refuses, and a backend that is away, each say so', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['untrustedDevice', 'deviceReviewFails'] });
  await backend.fault({ route: 'POST /devices/trust', status: 503, times: 1 });
  await askToConnect(page);
  await expect(page.getByText('We can’t verify this device right now')).toBeVisible();
  await page.getByTestId('verify-device-error').getByText('Close').click();

  // The 503 was for one request only, so this second consent gets as far as the choice of checks.
  await press(page, 'Allow access');
  await backend.fault({ route: 'POST /devices/trust/processes', drop: true, times: 1 });
  await press(page, 'Verify with your ID');
  await expect(page.getByText('The identity check didn’t run')).toBeVisible();
  await press(page, 'Verify with your ID');
  // Passing the check is not enough here: with `deviceReviewFails` the device is still turned down
  // afterwards.
  await press(page, 'Pass the check');
  await hurry(page, () => expect(page.getByText('We couldn’t verify this device')).toBeVisible());

  await press(page, 'Ask for a manual review');
  await press(page, 'Cancel');
  await press(page, 'Start again');
  await expect(page.getByText('Verify with your ID')).toBeVisible();
});

test.describe('with a passkey', () => {
  test('it vouches for the device, though the answer is lost', async ({
    devTools,
    page,
    backend,
  }) => {
    const authenticator = await addVirtualAuthenticator(devTools);
    // The passkey is registered before the device becomes untrusted. The next test reverses these
    // two steps, and there no passkey is offered.
    await registerPasskey(page);
    await backend.situations({ 'demo@vorlan.test': ['untrustedDevice'] });
    await askToConnect(page);
    await page.getByText('Which passkeys can I use?').click();
    await press(page, 'Got it');

    await authenticator.setUserVerified(false);
    await press(page, 'Use a passkey');
    await expect(page.getByText('Your passkey wasn’t confirmed')).toBeVisible();

    await authenticator.setUserVerified(true);
    await page.route('**/devices/trust/processes', async (route) => {
      // Other requests use this route too, and they have to get through; only the one that carries
      // the passkey's assertion loses its answer.
      if (!route.request().postData()?.includes('assertion')) return route.continue();
      // The fetch lets the backend handle the assertion, and the abort then keeps the answer from
      // the page. With the abort alone, the request would never have arrived.
      await route.fetch();
      await route.abort();
    });
    await press(page, 'Use a passkey');
    await expect(page.getByText('Tallybook is connected')).toBeVisible();
  });

  test('one that was added on the untrusted device is not offered', async ({
    devTools,
    page,
    backend,
  }) => {
    await backend.situations({ 'demo@vorlan.test': ['untrustedDevice'] });
    await addVirtualAuthenticator(devTools);
    await registerPasskey(page);
    await askToConnect(page);
    await expect(page.getByText('Verify with your ID')).toBeVisible();
    await expect(page.getByText('Use a passkey')).toHaveCount(0);
  });
});
