/*
 * Checks how the app deals with outside services for error reports, analytics, flags and
 * experiments, first without keys and then with them. Without keys, their libraries must not load
 * and events and reports are kept in the page, where the tests read them through vorlanServices.
 * With keys, the libraries load but their requests are refused or left hanging, and the app must
 * work all the same. The watchers and blocks only see what happens after they are set up, so they
 * come before the first visit.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { expect, openAs, openTab, signIn, signOut, submitSignIn, test } from './test';

/** By a text that only the service's own library holds, and a host that it talks to. */
const SERVICES = {
  sentry: { mark: '__SENTRY__', host: 'ingest.sentry.io' },
  segment: { mark: 'cdn-settings.segment.com', host: 'segment.com' },
  launchDarkly: { mark: 'clientstream.launchdarkly.com', host: 'launchdarkly.com' },
  statsig: { mark: '__STATSIG__', host: 'featureassets.org' },
};

/**
 * Handed to the page under testServiceKeys by the "with keys" tests. The names are the same as in
 * SERVICES.
 */
const KEYS = {
  sentry: 'https://key@o1.ingest.sentry.io/1',
  segment: 'key',
  launchDarkly: 'mob-key',
  statsig: 'client-key',
};

/**
 * Planted in the message of a refused request. The error's type may appear in a report, but this
 * text may not, so finding it would show that the backend's message was copied along.
 */
const CHECK_TOKEN = 'check-token-of-the-device';
const REFUSAL = { status: 500, errors: [{ type: 'Unapproved device', msg: CHECK_TOKEN }] };

/** Gives the names of the libraries that the page has loaded so far. */
function watchLibraries(page: Page) {
  // Reading a body takes time, so the promises are kept and awaited only when the names are asked
  // for.
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => {
    // Chunks are still being preloaded when the page closes.
    if (response.url().endsWith('.js')) scripts.push(response.text().catch(() => ''));
  });
  // The names come in the order of SERVICES, whatever order the scripts loaded in, so a test can
  // compare the result with Object.keys(SERVICES).
  return async () => {
    const code = (await Promise.all(scripts)).join();
    return Object.entries(SERVICES).flatMap(([name, { mark }]) =>
      code.includes(mark) ? name : [],
    );
  };
}

/** Nothing leaves this machine. Gives the address and the body of each attempt. */
async function cutOffOutside(page: Page, how: 'refuse' | 'keep silent') {
  // The same array is handed out at once and goes on filling, so a caller that expects an attempt
  // has to poll it.
  const attempts: string[] = [];
  // Only https addresses are caught, which lets the app itself through as long as the sandbox
  // serves it over plain http.
  await page.route(/^https:/, async (route) => {
    attempts.push(`${route.request().url()} ${route.request().postData()}`);
    // A route that is neither aborted nor fulfilled leaves its request pending. That is the silent
    // case, where the page gets no error to react to.
    if (how === 'refuse') await route.abort();
  });
  return attempts;
}

const readEvents = (page: Page) => page.evaluate(() => vorlanServices.getLocalEvents());
const readReports = (page: Page) => page.evaluate(() => vorlanServices.getLocalReports());

test('the development backend switches flags and experiments', async ({ page, backend }) => {
  const readExperiments = () =>
    page.evaluate(() => {
      const client = vorlanServices.getStatsigClient();
      return [client.getExperiment('welcome').get('variant'), client.checkGate('beta')];
    });
  await page.goto('/');
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  expect(await readExperiments()).toEqual([undefined, false]);

  // The first argument sets feature flags, the second experiments and gates: "welcome" is read as
  // an experiment and "beta" as a gate.
  await backend.flags({ agenticUIRedesignEnabled: true }, { welcome: 'B', beta: true });
  await openAs(page);
  await expect(page.getByTestId('RevampedTabBar')).toBeVisible();
  expect(await readExperiments()).toEqual(['B', true]);
});

test('a built feature is switched on, unless the test says otherwise', async ({
  page,
  backend,
}) => {
  const disclaimer = page.getByRole('link', { name: 'FINRA' });
  // Loads the page anew, so that changed flags are picked up. It waits for the form, because the
  // check for a hidden link would also pass on a page that isn't drawn yet.
  const openSignIn = async () => {
    await page.goto('/');
    await page.getByTestId('WelcomeScreen').getByRole('button', { name: 'Sign in' }).click();
    await expect(page.getByLabel('E-mail or username')).toBeVisible();
  };
  await openSignIn();
  await expect(disclaimer).toBeVisible();
  await backend.flags({ enableFinraDisclaimer: false });
  await openSignIn();
  await expect(disclaimer).toBeHidden();
});

test('without keys, events and reports stay on the device, free of secrets', async ({
  page,
  backend,
}) => {
  const loadedLibraries = watchLibraries(page);
  const attempts = await cutOffOutside(page, 'refuse');
  await backend.fault({ route: 'GET /portfolio/detail', ...REFUSAL });
  // Waiting starts before the sign-in, since the response would otherwise be missed. It is awaited
  // only further down, where its token joins the list of secrets.
  const isSignedIn = page.waitForResponse((response) => 'x-csrf-token' in response.headers());
  await submitSignIn(page, 'totp@vorlan.test');
  await page.getByLabel('Code', { exact: true }).fill('123456');
  await openTab(page, 'Portfolio');

  await expect
    .poll(() => readReports(page))
    .toContainEqual(
      expect.objectContaining({
        message: 'API Error: get /portfolio/detail | status: 500 | Unapproved device',
        user: { id: expect.any(String) },
      }),
    );
  expect(await readEvents(page)).toContainEqual({
    name: 'signInCompleted',
    properties: expect.objectContaining({ language: 'en-US' }),
  });

  const kept = JSON.stringify([await readEvents(page), await readReports(page)]);
  const cookies = (await page.context().cookies()).map(({ value }) => value);
  const csrfToken = (await isSignedIn).headers()['x-csrf-token'];
  // The code is looked for with its quotation marks, as a whole JSON string. The bare digits could
  // turn up by chance inside a longer number.
  for (const secret of [DEMO_PASSWORD, '"123456"', CHECK_TOKEN, csrfToken, ...cookies]) {
    expect(kept).not.toContain(secret);
  }
  expect(await loadedLibraries()).toEqual([]);
  expect(attempts).toEqual([]);
});

for (const how of ['refuse', 'keep silent'] as const) {
  test(`with keys, the app works while the services ${how}`, async ({ page, backend, sandbox }) => {
    const loadedLibraries = watchLibraries(page);
    const attempts = await cutOffOutside(page, how);
    await page.addInitScript((keys) => Object.assign(globalThis, { testServiceKeys: keys }), KEYS);
    // No wait of a second or more ever ends, so whatever waits for a service shows as a failure.
    await page.addInitScript(() => {
      const { setTimeout } = window;
      Object.assign(window, {
        // A wait of 999 ms runs as asked, while one of 1000 ms becomes an hour, far beyond the
        // test. The browser's own function was taken out first, or the replacement would call
        // itself.
        setTimeout: (run: () => void, ms = 0, ...rest: unknown[]) =>
          setTimeout(run, ms < 1000 ? ms : 3_600_000, ...rest),
      });
    });
    // Fails a single time, which is enough for the report awaited below, while the portfolio can
    // still load on a later try.
    await backend.fault({ route: 'GET /portfolio/summary', ...REFUSAL, times: 1 });
    // Reports from a host that is named "localhost" are dropped.
    await page.goto(sandbox.origin.replace('localhost', 'app.localhost'));
    await signIn(page);
    await openTab(page, 'Portfolio');
    await expect(page.getByTestId('PortfolioScreen')).toContainText('Bitcoin');
    await signOut(page);

    // Reports are sent in the background, so they are polled for. Attempts are noted before they
    // are refused or left hanging, so this works the same in both cases.
    await expect.poll(() => attempts.join()).toContain('API Error: get /portfolio/summary');
    expect(await loadedLibraries()).toEqual(Object.keys(SERVICES));
    for (const { host } of Object.values(SERVICES)) expect(attempts.join()).toContain(host);
    for (const secret of [DEMO_PASSWORD, CHECK_TOKEN])
      expect(attempts.join()).not.toContain(secret);
  });
}

test('without the service, uncaught errors are reported on the device', async ({
  page,
  pageErrors,
}) => {
  await page.goto('/');
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  // The timer lets evaluate return first. Thrown directly, the error would reject the evaluate
  // call instead of reaching the page's handlers for uncaught errors.
  await page.evaluate(() => {
    setTimeout(() => {
      void Promise.reject(new Error('Rejected'));
      throw new Error('Thrown');
    });
  });
  const readErrors = async () =>
    (await readReports(page)).map(
      ({ exception, message }) => exception?.values?.[0]?.value ?? message,
    );
  // The rejection is made first but reported second: the browser announces unhandled rejections
  // only after the running callback has ended, and the throw ends it.
  await expect.poll(readErrors).toEqual(['Thrown', 'Rejected']);
  await expect.poll(() => pageErrors).toHaveLength(2);
  // Emptied in place, so that everyone who holds this array sees that the two expected errors are
  // dealt with. Both must have arrived by then, or the later one would be left in it.
  pageErrors.length = 0;
});
