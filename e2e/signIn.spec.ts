/*
 * Follows the ways into an account: password, second factor, approval of a new device, and
 * recovery by e-mail, each with its slips and failures. The helpers fill in forms, while faults
 * set on the sandbox make chosen routes fail until they are ended or used up. Two orders matter
 * throughout: a wait for a request starts before the step that sends it, and a fault is set before
 * the step that should meet it. Time that a customer would have to sit through is passed by
 * passTime or hurry.
 */
import type { Page } from '@playwright/test';
import type { Fault } from '../sandbox/core/faults';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { readLatestMail, watchForLeaks } from './support/secrets';
import { expect, hurry, openAs, passTime, signIn, signOut, submitSignIn, test } from './test';

const NEW_PASSWORD = 'a-new-password-1';
/**
 * The same message is expected for an error status, a dropped connection and a backend that never
 * answers.
 */
const NO_ANSWER = /Vorlan isn’t answering/;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const alert = (page: Page, text: RegExp) => page.getByRole('alert').filter({ hasText: text });
const expectHome = (page: Page) => expect(page.getByTestId('HomeScreen')).toBeVisible();

/**
 * Signing in on a newly approved device ends with the offer of a passkey, which has to be declined
 * before the home screen shows.
 */
async function skipPasskeyToHome(page: Page) {
  await button(page, 'Not now').click();
  await expectHome(page);
}

const readLatestLink = async (page: Page) => String((await readLatestMail(page)).link);

test('a wrong password is told, and the right one gets in', async ({ page }) => {
  await submitSignIn(page, 'demo@vorlan.test', 'not-the-password');
  await expect(alert(page, /don’t match an account/)).toBeVisible();
  await field(page, 'Password').fill(DEMO_PASSWORD);
  // The message must go as soon as the password is edited, before anything is sent again.
  await expect(alert(page, /don’t match an account/)).toBeHidden();
  await field(page, 'Password').press('Enter');
  await expectHome(page);
});

test('a password manager fills in the form and sends it, wherever the focus is', async ({
  page,
}) => {
  await page.goto('/');
  await button(page, 'Sign in').click();
  // The fields are filled in from the bottom up, so the form can't rely on the username coming
  // first.
  await field(page, 'Password').fill(DEMO_PASSWORD);
  await field(page, 'E-mail or username').fill('demo');
  // Clicks from within the page, which moves neither pointer nor focus. The form must send what
  // its fields hold even though the button was never focused.
  await page.locator('form button[type="submit"]').evaluate((send: HTMLElement) => send.click());
  await expectHome(page);
});

test('a double tap submits once', async ({ page }) => {
  const calls: string[] = [];
  page.on('request', (request) => {
    // Compares the end of the path only, so a query string doesn't matter.
    if (new URL(request.url()).pathname.endsWith('/session')) calls.push(request.method());
  });
  await page.goto('/');
  await button(page, 'Sign in').click();
  await field(page, 'E-mail or username').fill('demo');
  await field(page, 'Password').fill(DEMO_PASSWORD);
  // Both in one turn, before the button can show that it is busy.
  await button(page, 'Sign in').evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expectHome(page);
  // One reading of the session and one sign-in. A second submit would add another POST to the
  // list.
  expect(calls).toEqual(['GET', 'POST']);
});

test('a sign-in that was left signs nobody in, however late its answer', async ({
  page,
  backend,
}) => {
  // Only the first sign-in is held back for three seconds, so the one that follows isn't slowed
  // down.
  await backend.fault({ route: 'POST /session', delayMs: 3000, times: 1 });
  // The body tells the sign-in apart from other requests. Those without one have null as their
  // data and count as no match.
  const isSent = page.waitForRequest((request) => request.postData()?.includes('demo@') ?? false);
  await submitSignIn(page, 'demo@vorlan.test');
  const request = await isSent;
  await page.getByTestId('sign-in').getByRole('button', { name: 'Close' }).click();
  // A request that ended without a response gives null here: closing the form has cancelled it,
  // and it isn't merely ignored.
  expect(await request.response()).toBeNull();

  await signIn(page, 'empty@vorlan.test');
  // The total belongs to the customer without holdings, so the abandoned sign-in hasn't taken over
  // the session.
  await expect(page.getByTestId('TotalValue')).toHaveText('$0.00');
});

test('after a sign-out that was not heard, the next sign-in lasts', async ({ page, backend }) => {
  await openAs(page);
  await backend.fault({ route: 'DELETE /session', delayMs: 60_000 });
  const isAsked = page.waitForRequest((request) => request.method() === 'DELETE');
  // Not awaited yet, because signing out can't finish while the backend holds back its answer.
  // Five seconds are passed first, after which the app must stop waiting.
  const hasLeft = signOut(page);
  await isAsked;
  await passTime(page, 5000);
  await hasLeft;
  await expect(page.getByText('You may still be signed in elsewhere')).toBeVisible();
  await signIn(page);
  // Passes 30 seconds in three steps of ten, which gives leftovers of the unheard sign-out the
  // time to do harm. The reload then asks the backend again, so a session that had been ended
  // would show.
  for (let passed = 0; passed < 3; passed += 1) await passTime(page, 10_000);
  await page.reload();
  await expect(page.getByTestId('TotalValue')).toHaveText(/^\$[\d,.]+$/);
});

test('a locked account is told so', async ({ page, backend }) => {
  await backend.fault({ route: 'POST /session', errors: [{ type: 'User Locked' }] });
  await submitSignIn(page, 'demo@vorlan.test');
  await page.getByTestId('session-blocked').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
});

test.describe('a second factor', () => {
  test('gets in after one wrong code, and leaves no secret behind', async ({ page }) => {
    const expectNoLeak = watchForLeaks(page);
    await submitSignIn(page, 'totp@vorlan.test');
    await field(page, 'Code').fill('654321');
    await expect(alert(page, /code isn’t right/)).toBeVisible();
    await expect(field(page, 'Code')).toBeFocused();
    // Typed without a click, so the focus must have come back to the field. The wrong code must
    // also be gone or selected, or the new digits would be added to 654321.
    await page.keyboard.type('123456');
    await expectHome(page);
    await expectNoLeak(DEMO_PASSWORD, '654321');
  });

  test('can be changed for the master key', async ({ page }) => {
    await submitSignIn(page, 'totp@vorlan.test');
    await button(page, 'Use another method').click();
    await button(page, 'Master key').click();
    await field(page, 'Master key').fill('open-sesame');
    await button(page, 'Continue').click();
    await expectHome(page);
  });
});

/**
 * Both ways of failing must look the same to the customer, so every test in the loop below runs
 * once for each.
 */
const FAULTS: Record<string, Omit<Fault, 'route'>> = {
  'answers 500': { status: 500 },
  'gives no answer': { drop: true },
};

// Each failure gets seven tests: two for the session, three for the customer's data, one for the
// lists and one for the device. That makes 14 in all.
for (const [failure, fault] of Object.entries(FAULTS)) {
  test.describe(`when the backend ${failure}`, () => {
    for (const route of ['GET /session', 'POST /session']) {
      test(`to ${route}, the password and the code can be sent again`, async ({
        page,
        backend,
      }) => {
        // Stays in force until endFaults, so the app's own repeats fail as well and the message is
        // sure to show.
        await backend.fault({ route, ...fault });
        await submitSignIn(page, 'totp@vorlan.test');
        await expect(alert(page, NO_ANSWER)).toBeVisible();
        await backend.endFaults();
        // Nothing is typed again: the form must have kept the name and the password through the
        // failure. The code below is sent again in the same way.
        await button(page, 'Sign in').click();

        await expect(field(page, 'Code')).toBeVisible();
        // Set only once the code is asked for. Any earlier, it would hit the password step a
        // second time.
        await backend.fault({ route, ...fault });
        await field(page, 'Code').fill('123456');
        await expect(alert(page, NO_ANSWER)).toBeVisible();
        await backend.endFaults();
        await button(page, 'Continue').click();
        await expectHome(page);
      });
    }

    // None of these answers is needed to get in, so the home screen must show while they still
    // fail.
    for (const route of ['GET /account/settings', 'GET /account/profile', 'GET /preferences']) {
      test(`to ${route}, the customer gets in and it is asked again`, async ({ page, backend }) => {
        await backend.fault({ route, ...fault });
        await submitSignIn(page, 'demo@vorlan.test');
        await expectHome(page);
        // Only an answer with a status in the 200s counts, and none can come while the fault
        // lasts. Waiting starts before the fault is ended, so the first good answer isn't missed.
        const isLoaded = page.waitForResponse(
          (response) => response.ok() && response.url().includes(route.replace('GET ', '')),
        );
        await backend.endFaults();
        // The back-off doubles with each failure, and a busy machine gets here after several.
        await hurry(page, () => isLoaded);
      });
    }

    test('to the lists of devices and verifications, the portfolio shows', async ({
      page,
      backend,
    }) => {
      // Both lists fail at the same time, and the total must still show.
      for (const route of ['GET /devices/approved', 'GET /kyc/flows']) {
        await backend.fault({ route, ...fault });
      }
      await signIn(page);
      await expect(page.getByTestId('TotalValue')).toHaveText(/^\$[\d,.]+$/);
    });

    test('while a device waits for approval, the road goes on afterwards', async ({
      page,
      backend,
    }) => {
      await backend.fault({ route: 'POST /devices/approval/status', ...fault });
      await submitSignIn(page, 'device@vorlan.test');
      await expect(alert(page, /we keep trying/)).toBeVisible();
      await backend.endFaults();

      // Set before the link is opened, because the approval makes the waiting page sign in by
      // itself, and that request is the one that should fail.
      await backend.fault({ route: 'POST /session', ...fault });
      // Fetches the link outside the page, which stays on its waiting screen and has to notice the
      // approval on its own.
      await page.request.get(await readLatestLink(page));
      await expect(alert(page, /try again in a moment/)).toBeVisible();
      await backend.endFaults();
      await button(page, 'Continue').click();
      await skipPasskeyToHome(page);
    });
  });
}

test('a backend that keeps silent is given up on', async ({ page }) => {
  // The handler does nothing, so the first request stays open for good. Once it is used up, the
  // second try goes through.
  await page.route('**/api/internal/session*', () => undefined, { times: 1 });
  const isAsked = page.waitForRequest('**/api/internal/session*');
  await submitSignIn(page, 'demo@vorlan.test');
  await isAsked;
  // Passed only after the request is out, since the app's patience can't run out before it has
  // begun to wait.
  await passTime(page, 30_000);
  await expect(alert(page, NO_ANSWER)).toBeVisible();
  await button(page, 'Sign in').click();
  await expectHome(page);
});

test.describe('an unapproved device', () => {
  test('signs in by itself once the e-mailed link is opened', async ({ page }) => {
    const expectNoLeak = watchForLeaks(page);
    // Caught for the token in its body, which identifies the waiting device and so counts as a
    // secret in the check at the end.
    const firstCheck = page.waitForRequest('**/devices/approval/status*');
    await submitSignIn(page, 'device@vorlan.test');
    // With a second mail sent, the latest link is the new one, and that is the link opened below.
    await button(page, 'Send the e-mail again').click();
    await expect(page.getByText('We’ve sent a new e-mail')).toBeVisible();
    await page.request.get(await readLatestLink(page));
    await skipPasskeyToHome(page);
    await expectNoLeak(DEMO_PASSWORD, (await firstCheck).postDataJSON().token);
  });

  test('starts again after its link has expired, and can be left', async ({ page, backend }) => {
    await submitSignIn(page, 'device@vorlan.test');
    await expect(page.getByText('Waiting for your approval')).toBeVisible();
    // This one names the mailed links and not a method and path. It makes them expire while the
    // page is waiting.
    await backend.fault({ route: 'links' });
    await button(page, 'Back to sign-in').click();
    // Pressed without filling anything in, so the way back must lead to a form that still has its
    // values.
    await button(page, 'Sign in').click();

    await page.getByTestId('sign-in-verify-device').getByRole('button', { name: 'Close' }).click();
    // Closing isn't enough here: the customer is asked first and has to confirm.
    await button(page, 'Leave').click();
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  });
});

test.describe('recovery', () => {
  // The second argument is the label of the button on the sign-in form that leads to the wanted
  // kind of recovery.
  async function askForMail(page: Page, link: string, email: string) {
    await page.goto('/');
    await button(page, 'Sign in').click();
    await button(page, link).click();
    await field(page, 'E-mail').fill(email);
    await field(page, 'E-mail').press('Enter');
  }

  async function askForResetLink(page: Page, email: string) {
    await askForMail(page, 'Forgot your password?', email);
    // The mail is read only after this screen shows, or the latest one might not have been sent
    // yet.
    await expect(page.getByTestId('check-email')).toBeVisible();
    return readLatestLink(page);
  }

  // Both fields get the same text unless a test passes another one to provoke the mismatch.
  async function choosePassword(page: Page, password: string, repeated = password) {
    await field(page, 'New password').fill(password);
    await field(page, 'Repeat the password').fill(repeated);
    await field(page, 'Repeat the password').press('Enter');
  }

  test('a forgotten password is replaced through a link that works once', async ({ page }) => {
    const expectNoLeak = watchForLeaks(page);
    const link = await askForResetLink(page, 'demo@vorlan.test');
    // The last part of the link's path is what gives access: for a link ending in "/abc" it is
    // "abc". It is checked for leaks both before and after it is used.
    const key = String(link.split('/').at(-1));
    await page.goto(link);
    await choosePassword(page, 'short');
    await expect(alert(page, /too easy to guess/)).toBeVisible();
    await choosePassword(page, NEW_PASSWORD, 'something else');
    await expect(alert(page, /aren’t the same/)).toBeVisible();
    // Checked while the link is still unused, since its key would be worth the most to a stranger
    // now.
    await expectNoLeak(key);
    await choosePassword(page, NEW_PASSWORD);

    await button(page, 'Sign in').click();
    await field(page, 'E-mail or username').fill('demo');
    await field(page, 'Password').fill(NEW_PASSWORD);
    await button(page, 'Sign in').click();
    await expectHome(page);
    await expectNoLeak(NEW_PASSWORD, key);

    // The link is spent, but the customer is signed in, so the question about signing out comes
    // first and the offer of a new link only after it.
    await page.goto(link);
    await button(page, 'Sign out and continue').click();
    await button(page, 'Get a new link').click();
    await button(page, 'Back').click();
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  });

  test('an account with a master key asks for it too', async ({ page }) => {
    const link = await askForResetLink(page, 'totp@vorlan.test');
    // Here the link starts the app.
    await page.goto('about:blank');
    await page.goto(link);
    await choosePassword(page, NEW_PASSWORD);
    await field(page, 'Master key').fill('a guess');
    await button(page, 'Save password').click();
    await expect(alert(page, /isn’t your master key/)).toBeVisible();
    // Only the master key is corrected. The new password must have stayed in its fields after the
    // refusal.
    await field(page, 'Master key').fill('open-sesame');
    await button(page, 'Save password').click();
    await expect(page.getByTestId('create-new-password-success')).toBeVisible();
  });

  test('a link signs nobody out without asking', async ({ page }) => {
    const link = await askForResetLink(page, 'demo@vorlan.test');
    await openAs(page);
    await page.goto(link);
    await page.getByTestId('sign-out-before-reset').getByRole('button', { name: 'Close' }).click();
    await expectHome(page);

    // The same link is opened a second time: having looked at it and closed the question must not
    // have used it up.
    await page.goto(link);
    await button(page, 'Sign out and continue').click();
    await expect(field(page, 'New password')).toBeVisible();
  });

  test('a forgotten username is sent, after a slip and a failure', async ({ page, backend }) => {
    // Meant for the second try. The incomplete address must be stopped on the page, for if it were
    // sent, it would use up the only failure and the later message wouldn't come.
    await backend.fault({ route: 'POST /recovery/username', status: 500, times: 1 });
    await askForMail(page, 'Forgot your username?', 'demo@');
    await expect(alert(page, /Enter an address/)).toBeVisible();
    await field(page, 'E-mail').fill('demo@vorlan.test');
    await button(page, 'Send e-mail').click();
    // After a failure the page can't know whether the mail went out, so it says no more than that.
    await expect(alert(page, /may be on its way/)).toBeVisible();
    await button(page, 'Send e-mail').click();
    await button(page, 'Done').click();
    await expect(field(page, 'Password')).toBeVisible();
    // The quotation marks matter: without them, the customer's address, which also begins with
    // "demo", would be enough to pass.
    expect((await readLatestMail(page)).text).toContain('"demo"');
  });
});
