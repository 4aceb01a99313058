/*
 * Checks that nothing of one customer is left for the next person on the device, after a sign-out,
 * a switch of account, an ended session or damage to the storage. As a rule a test first leaves
 * the demo customer's traces, then makes the change, and `expectNobody` searches page, storage and
 * cookies. A customer without holdings may sign in next; that portfolio is all zeros, so a digit
 * from 1 to 9 in it gives a leak away. `watchFigures` records what was on show in between and has
 * to start before the moment it is to cover.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../sandbox/seeds/customers';
import { watchForLeaks } from './support/secrets';
import {
  expect,
  expectToMove,
  fillSignIn,
  hurry,
  openAs,
  openTab,
  passTime,
  signIn,
  signOut,
  test,
} from './test';

/** The demo customer's address, account number, hash and device. */
const DEMO_TRACES = /demo@|DEMO N84G|hash-demo|device-demo/;
/**
 * Goes by the start of the test id, so it finds `Holding-BTC` and the holding of any other asset
 * alike.
 */
const HOLDINGS = '[data-testid^="Holding-"]';
const PORTFOLIO_REQUESTS = '**/api/internal/portfolio/**';

const readStorage = (page: Page) =>
  page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));

/** Every place with an address, from the features themselves, so that a new one is visited too. */
function listPlaces(): string[] {
  const source = join(__dirname, '../src');
  const features = readdirSync(source, { encoding: 'utf8', recursive: true }).filter((path) =>
    path.endsWith('feature.ts'),
  );
  // Searches the source as text, so an address counts only if it is written as `address: '…'` with
  // single quotes. The first element of each match is the whole match and is skipped; the second
  // is the address itself.
  return features.flatMap((path) =>
    [...readFileSync(join(source, path), 'utf8').matchAll(/\baddress: '([^']+)'/g)].map(
      ([, address = '']) => address,
    ),
  );
}

/** Without loading the page anew, which would empty the app's memory on the way. */
async function visitAllPlaces(page: Page, look = async () => {}) {
  // Holds the requests under way. Finished and failed ones leave it, so an empty set means that
  // the network is quiet. The listeners stay on the page after the tour, but a second call fills a
  // set of its own.
  const running = new Set<unknown>();
  page.on('request', (request) => running.add(request));
  page.on('requestfinished', (request) => running.delete(request));
  page.on('requestfailed', (request) => running.delete(request));
  const places = listPlaces();
  // If addresses came to be written in another way, the list would shrink and the tour would pass
  // without having seen much. This minimum makes that fail.
  expect(places.length).toBeGreaterThan(40);
  for (const place of places) {
    await page.evaluate((address) => {
      // `pushState` fires no `popstate`, so the event is sent by hand to make the app follow. The
      // new entry is numbered one higher than the current one, 5 after 4 for example. This needs
      // the history state of an app that already runs; without one, reading `entry` throws.
      history.pushState({ entry: history.state.entry + 1 }, '', address);
      dispatchEvent(new PopStateEvent('popstate'));
      return new Promise((resolve) => requestIdleCallback(resolve));
    }, place);
    // The idle moment above gives the app time to send its requests. Without it, the set could be
    // empty because nothing had started yet.
    await expect.poll(() => running.size).toBe(0);
    await look();
  }
  await page.evaluate(() => location.assign('#/home'));
}

/** Leaves the demo customer's portfolio on the page and their account on the device. */
async function visitPortfolioAsDemo(page: Page) {
  await openAs(page, 'demo', '/portfolio');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
  // Waits until the traces are really in the storage. Otherwise a later search could find nothing
  // merely because nothing had been written.
  await expect.poll(() => readStorage(page)).toMatch(DEMO_TRACES);
}

/**
 * Storage and cookies are polled, since they may be emptied a little after the welcome screen
 * shows. The page itself is read once, when the holdings are gone.
 */
async function expectNobody(page: Page) {
  await openTab(page, 'Home');
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  await expect(page.locator(HOLDINGS)).toHaveCount(0);
  expect(await page.content()).not.toMatch(DEMO_TRACES);
  await expect.poll(() => readStorage(page)).not.toMatch(DEMO_TRACES);
  // The first pattern finds a storage key that ends in a backslash and `meta`: `JSON.stringify`
  // doubles the backslash and closes the key with a plain quote. Quotes within a stored value come
  // out escaped, so a `meta` inside stored JSON doesn't match.
  await expect.poll(() => readStorage(page)).not.toMatch(/\\meta"|cash_balance|portfolio_value/);
  await expect.poll(() => page.context().cookies()).toEqual([]);
}

/** Gives every holding and total that was on the page from now on, even for a single frame. */
async function watchFigures(page: Page) {
  // The handle keeps the set in the page, where the observer goes on filling it; `evaluate` would
  // only give its content at this moment. A reload ends both the observer and the handle.
  const seen = await page.evaluateHandle((holdings) => {
    const texts = new Set<string>();
    // An observer is called before the browser paints again, so a figure can't come and go between
    // two looks, as it could with polling. Whatever was on the page earlier is recorded only if it
    // is still there at the next change.
    new MutationObserver(() => {
      for (const element of document.querySelectorAll(`${holdings}, [data-testid="TotalValue"]`)) {
        const labels = [...element.querySelectorAll('[aria-label]')].map(
          ({ ariaLabel }) => ariaLabel,
        );
        texts.add(labels[0] ?? element.textContent ?? '');
      }
    }).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    return texts;
  }, HOLDINGS);
  return () => seen.evaluate((texts) => [...texts]);
}

/** Signs in the customer who owns nothing, and so may never see a figure other than zero. */
async function expectNextCustomerToSeeNothing(page: Page, meanwhile = async () => {}) {
  // Has to come before the sign-in, so that the first figures of the new customer are on record
  // too.
  const readFigures = await watchFigures(page);
  await signIn(page, 'empty@vorlan.test');
  await openTab(page, 'Portfolio');
  await meanwhile();
  await expect.poll(() => readStorage(page)).toContain('empty@vorlan.test');
  // Waits for a zero to be recorded first, because the next check would also pass on an empty
  // record. `$0.00` has no digit from 1 to 9, while `$25,000.00` has two.
  await expect.poll(async () => (await readFigures()).join()).toContain('0.00');
  expect((await readFigures()).join()).not.toMatch(/[1-9]/);
  expect(await readStorage(page)).not.toMatch(DEMO_TRACES);
}

test('a sign-out leaves nothing of the customer, also for the next launch', async ({ page }) => {
  await visitPortfolioAsDemo(page);
  // Each step of the road leaves something that the sign-out has to find.
  const screen = page.getByTestId('PortfolioScreen');
  const total = screen.getByTestId('TotalValue');
  await expectToMove(total);
  await screen.getByRole('radio', { name: 'all time' }).click();
  // The chart may not react to the key at first, so the press and the check are repeated together.
  // The limit of a second keeps one lost press from using up all the time.
  await expect(async () => {
    await screen.getByRole('slider').press('Home');
    await expect(total).toHaveText('$25,000.00', { timeout: 1000 });
  }).toPass();
  await screen.getByRole('button', { name: 'Hide balances' }).click();
  await expect(total).toHaveText(/^•+$/);

  await signOut(page);
  await expectNobody(page);
  // A sign-out by choice gives no notice, unlike a session that has ended by itself.
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.reload();
  await expectNobody(page);
});

test('who has been everywhere leaves nothing behind, at a switch of account and a sign-out', async ({
  page,
}) => {
  // Two tours of all places take long; `slow` triples the time limit.
  test.slow();
  expect(listPlaces().length).toBeGreaterThan(30);
  const expectNoLeak = watchForLeaks(page);
  await visitPortfolioAsDemo(page);
  // The values of the cookies are read while the session lasts, since the sign-out removes them.
  // The last line of the test hands them, with the password, to the function from `watchForLeaks`.
  const session = (await page.context().cookies()).map(({ value }) => value);
  await visitAllPlaces(page);

  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Switch account' }).click();
  await page.getByRole('button', { name: 'Add an account' }).click();
  await fillSignIn(page, 'empty@vorlan.test');
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  // This tour belongs to the second account, and at each stop the page must show nothing of the
  // first.
  await visitAllPlaces(page, async () => {
    expect(await page.content()).not.toMatch(DEMO_TRACES);
  });
  await expect.poll(() => readStorage(page)).not.toMatch(DEMO_TRACES);

  await signOut(page);
  // Something that still runs on a timer after the sign-out would ask without a session and get a
  // 401. Two minutes go by below, so that such a timer comes due.
  const refused: string[] = [];
  page.on('response', (answer) => {
    if (answer.status() === 401) refused.push(answer.url());
  });
  await passTime(page, 120_000);
  await expectNobody(page);
  expect(await readStorage(page)).not.toMatch(/empty@|hash-empty/);
  expect(refused, 'still asked for the customer').toEqual([]);
  // `readStorage` sees neither IndexedDB nor the caches, so these are looked at separately.
  const others = await page.evaluate(async () => [
    ...(await indexedDB.databases()),
    ...(await caches.keys()),
  ]);
  expect(others).toEqual([]);
  await expectNoLeak(DEMO_PASSWORD, ...session);
});

test('another tab of the browser follows a change of customer', async ({ page, context }) => {
  await visitPortfolioAsDemo(page);
  // Both tabs belong to one context and share its cookies and local storage, as tabs of one
  // browser do.
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await signOut(otherTab);
  await expect(page.locator(HOLDINGS)).toHaveCount(0);
  await expectNobody(page);
  await signIn(otherTab, 'empty@vorlan.test');
  // Until this tab follows, "Create an account" has that name too.
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  await page.getByRole('button', { name: 'Account' }).click();
  await expect(page.getByText('empty@vorlan.test')).toBeVisible();
});

test('a sign-out does not wait long for a backend that says nothing', async ({ page, backend }) => {
  await visitPortfolioAsDemo(page);
  // The answer takes a minute, so the app has to clear the device without waiting for it.
  await backend.fault({ route: 'DELETE /session', delayMs: 60_000 });
  await hurry(page, () => signOut(page));
  await expectNobody(page);
});

test('a second customer sees nothing of the first, not even for a moment', async ({
  page,
  backend,
}) => {
  await visitPortfolioAsDemo(page);
  await signOut(page);
  // Whatever was left in the cache would have this long to show.
  for (const route of ['GET /portfolio/detail', 'GET /portfolio/summary']) {
    await backend.fault({ route, delayMs: 1500 });
  }
  await expectNextCustomerToSeeNothing(page);
});

test('an answer that arrives after the sign-out reaches nobody', async ({ page }) => {
  // The backend answers for the first customer; the answers then hang on their way.
  const deliveries: (() => Promise<void>)[] = [];
  let isHolding = true;
  await page.route(PORTFOLIO_REQUESTS, async (route) => {
    // Once the sign-out is done, requests pass through untouched, because the next customer needs
    // answers of their own.
    if (!isHolding) return route.fallback();
    const response = await route.fetch();
    deliveries.push(() => route.fulfill({ response }));
  });
  await openAs(page, 'demo', '/portfolio');
  // Several answers have to be on hold before the sign-out, or there would be nothing to deliver
  // late.
  await expect.poll(() => deliveries.length).toBeGreaterThan(1);
  await signOut(page);
  isHolding = false;
  await expectNobody(page);

  await expectNextCustomerToSeeNothing(page, async () => {
    await Promise.all(deliveries.map((deliver) => deliver()));
  });
});

test('a relaunch stays signed in and loads the account', async ({ page }) => {
  await visitPortfolioAsDemo(page);
  // The waits begin before the reload that sends these requests; begun later, they could miss a
  // quick answer.
  const loads = ['account/settings', 'account/profile', 'preferences', 'devices/approved'].map(
    (route) =>
      page.waitForResponse((answer) => answer.url().includes(`/internal/${route}`) && answer.ok()),
  );
  await page.reload();
  await Promise.all(loads);
  await openTab(page, 'Portfolio');
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
});

test('a relaunch right after the sign-in stays signed in', async ({ page }) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
});

test('a relaunch with a dead session ends signed out, and says so until the next sign-in', async ({
  page,
  backend,
}) => {
  const notice = page.getByRole('alert').filter({ hasText: 'Your session has ended' });
  await visitPortfolioAsDemo(page);
  await backend.fault({ route: 'sessions' });
  await page.reload();
  await expect(notice).toBeVisible();
  await expectNobody(page);
  // Whoever was away as it ended finds the app closed, and opens it anew.
  await page.reload();
  await expect(notice).toBeVisible();
  await signIn(page);
  // The sign-in has to remove the notice for good. If it were only hidden, this sign-out would
  // bring it back.
  await signOut(page);
  await expectNobody(page);
  await expect(notice).toHaveCount(0);
});

/**
 * Each pattern picks the storage keys to damage, and its name goes into the title of the test.
 */
const DAMAGES = {
  'the mark of being signed in': /persist:auth$/,
  'the session': /meta$/,
  'everything that is stored': /persist:|meta$|QUERY|-store$/,
};

for (const [name, keys] of Object.entries(DAMAGES)) {
  test(`the app starts signed out when ${name} is damaged`, async ({ page }) => {
    await visitPortfolioAsDemo(page);
    // Runs before the app's own scripts, so the app meets the damage as it starts. Each value
    // loses its second half, 40 characters becoming 20. It would run again at a further load and
    // halve what is there then. The pattern travels as text and is built anew in the page.
    await page.addInitScript((pattern) => {
      for (const [key, value] of Object.entries(localStorage)) {
        if (new RegExp(pattern).test(key))
          localStorage.setItem(key, value.slice(0, value.length / 2));
      }
    }, keys.source);
    await page.reload();
    await expectNobody(page);
    await expectNextCustomerToSeeNothing(page);
  });
}

test('a switch of account shows no figure of the other, and accounts can be forgotten', async ({
  page,
  backend,
}) => {
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).last().click();
  const form = page.getByTestId('sign-in');
  const name = form.getByLabel('E-mail or username');
  // Ends at the sign-in form even for a saved account, since the password is asked for again.
  async function switchTo(choice: string | RegExp) {
    await openTab(page, 'Home');
    await press('Account');
    await press('Switch account');
    await press(choice);
    await expect(form).toBeVisible();
  }
  // Fills in the password only. The name has to be there already, typed by the test or put in by
  // the chosen account.
  async function enter() {
    await form.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD);
    await press('Sign in');
    await openTab(page, 'Portfolio');
  }

  await visitPortfolioAsDemo(page);
  await switchTo('Add an account');
  // Starts only now, when the first customer's portfolio has been left, so that their rightful
  // figures don't get on record.
  const readFigures = await watchFigures(page);
  // For as long as the new figures are away, the old ones would have their chance.
  await backend.fault({ route: 'GET /portfolio/detail', delayMs: 800, times: 1 });
  await name.fill('empty@vorlan.test');
  await enter();
  await expect.poll(async () => (await readFigures()).join()).toContain('0.00');
  expect((await readFigures()).join()).not.toMatch(/[1-9]/);
  await expect.poll(() => readStorage(page)).not.toMatch(DEMO_TRACES);

  await switchTo(/demo@vorlan.test.*Signed out/);
  await expect(name).toHaveValue('demo@vorlan.test');
  await enter();
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();

  await switchTo('Add an account');
  await form.getByText('Saved accounts').click();
  await press('Remove empty@vorlan.test');
  await press('Remove');
  await expect(page.getByText('empty@vorlan.test')).toHaveCount(0);
  await press('Remove all accounts');
  await press('Remove');
  await expect(form).toBeVisible();
  await expect(form.getByText('Saved accounts')).toHaveCount(0);
  await press('Close');
  await expectNobody(page);
});
