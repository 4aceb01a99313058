/*
 * Loads the app while its script files are late, cut off, left hanging or gone, and checks that
 * the customer gets to the screen all the same. Routes stand between the page and the server and
 * decide what becomes of a script, so they are set up before the step whose scripts they should
 * hit. Where asking again can help, the app must do so by itself. Where the files are gone for
 * good a new page is needed, and that must not cost the customer an order without being asked.
 */
import type { Page, Route } from '@playwright/test';
import { ROADS, type Road, toDeeds } from './support/roads';
import { readEntry, returnTo } from './support/rounds';
import { expect, hurry, openAs, passTime, test } from './test';

test.use({ preloads: true });

test('a screen whose code is away leaves the rest of the app, and comes by itself', async ({
  page,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  let isAway = true;
  // Replaced at once, as a promise runs its callback while it is being made. The promise holds the
  // answer back, and isAway decides how it turns out, so the test can leave and return while the
  // load is still pending.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route('**/screens-*.js*', async (route) => {
    const response = await route.fetch();
    // Several files match the pattern, so the right one is recognised by its text; the others pass
    // unchanged.
    const isAccount = (await response.text()).includes('VisitorAccount:');
    if (isAccount) await arrival;
    // isAway is read after the wait, so what counts is its value when the answer is let go, not
    // when the script was asked for.
    return isAccount && isAway ? route.abort() : route.fulfill({ response });
  });
  await openAs(page, 'demo');
  await press('Account');
  await press('Go back');
  await press('Account');
  arrive();
  await press('Try again');
  await press('Go back');

  await press('Account');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  isAway = false;
  // Nobody presses Try again here: the screen has to recover by itself once the file can be had.
  await hurry(page, () => expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible());
});

const cut = (route: Route) => route.abort('connectionreset');

/** But for those that the page itself names, which only another page would ask for again. */
async function loseEachScriptOnce(page: Page, lose: (route: Route) => unknown = cut) {
  const start = await (await page.request.get('/')).text();
  const lost = new Set<string>();
  await page.route('**/*.js', (route) => {
    const { pathname } = new URL(route.request().url());
    // Remembered by path, without the query, so a repeated request counts as the same file even if
    // something was added to its address, and is let through.
    if (lost.has(pathname) || start.includes(pathname)) return route.continue();
    lost.add(pathname);
    return lose(route);
  });
  // The set goes on filling after it is returned, so callers can read later how many scripts were
  // hit.
  return lost;
}

test.describe('where each script is lost once', () => {
  test.use({ preloads: false });

  test('money can be moved without a press more, or a reload', async ({ page, backend }) => {
    const lost = await loseEachScriptOnce(page);
    await openAs(page, 'demo', '/portfolio');
    const entry = await readEntry(page);
    // A mark on the window doesn't survive a reload, so finding it at the end proves that the same
    // page did all the work.
    await page.evaluate(() => Object.assign(window, { isFirstPage: true }));
    for (const road of [ROADS.withdrawal, ROADS.buy] as Road[]) {
      for (const { take } of toDeeds(page, backend, road)) await take();
      const end = page.getByText(road.end).filter({ visible: true }).first();
      await hurry(page, () => expect(end).toBeVisible());
      await returnTo(page, entry);
    }
    expect(await page.evaluate(() => 'isFirstPage' in window)).toBe(true);
    // Makes sure that the test met what it is about: with few scripts lost, the roads would prove
    // little.
    expect(lost.size).toBeGreaterThan(10);
  });

  test('a visitor gets the markets', async ({ page }) => {
    await loseEachScriptOnce(page);
    await page.goto('/');
    await expect(page.getByTestId('VisitorMarkets')).toBeVisible();
  });

  test('the editors’ message joins the withdrawals', async ({ page }) => {
    const text = 'Withdrawals take longer today';
    const structure = [{ _key: 'notice', _type: 'contentText', text }];
    await page.route('**/cms/data?*key=funding-withdraw*', (route) =>
      route.fulfill({ json: { content: [{ key: 'notice', name: 'notice', structure }] } }),
    );
    await loseEachScriptOnce(page);
    await openAs(page, 'demo', '/portfolio');
    await page.getByRole('button', { name: 'Withdraw' }).click();
    await expect(page.getByText(text)).toBeVisible();
  });

  test('the assistant shows its cards', async ({ page }) => {
    await loseEachScriptOnce(page);
    await openAs(page, 'demo', '/orvax');
    const field = page.getByLabel('Ask anything');
    await field.fill('Buy $50 of bitcoin');
    await field.press('Enter');
    await expect(page.getByRole('button', { name: 'Swipe to buy' })).toBeVisible();
  });

  test('a screen opens, though its scripts got neither an answer nor an error', async ({
    page,
  }) => {
    await openAs(page, 'demo', '/portfolio');
    // The handler neither answers nor aborts, which leaves the request open. It is set up after
    // the portfolio has opened, so that what hangs is what the press asks for.
    const lost = await loseEachScriptOnce(page, () => {});
    await page.getByRole('button', { name: 'Withdraw' }).click();
    await expect.poll(() => lost.size).toBeGreaterThan(0);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    // An open request reports no failure, so the app has to give up waiting by its own clock,
    // which is moved on by a minute here.
    await passTime(page, 60_000);
    await hurry(page, () => expect(page.getByRole('button', { name: /^Ethereum/ })).toBeVisible());
  });
});

test('a screen opens on a slow line, without a word of failure, and no script comes twice', async ({
  page,
  devTools,
}) => {
  await openAs(page, 'demo', '/portfolio');
  const withdraw = page.getByRole('button', { name: 'Withdraw' });
  await expect(withdraw).toBeVisible();
  const scripts: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname);
  });
  // Otherwise scripts fetched earlier could come from the cache, and the slow line would slow down
  // nothing.
  await devTools.send('Network.clearBrowserCache');
  // While hurried, the app finds it ten times slower.
  const throughput = { downloadThroughput: 200_000, uploadThroughput: 200_000 };
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 100,
    ...throughput,
  });
  await withdraw.click();
  const asset = page.getByRole('button', { name: /^Ethereum/ });
  const failure = page.getByText('Something went wrong');
  // Waits for whichever comes first, so a failure message ends the wait at once instead of being
  // missed before the screen appears.
  await hurry(page, () => asset.or(failure).first().waitFor());
  await expect(failure).toHaveCount(0);
  expect(scripts.length).toBeGreaterThan(5);
  // A set keeps the first of each path in order, so the lists differ as soon as one repeats: a, b,
  // a against a, b.
  expect(scripts).toEqual([...new Set(scripts)]);
});

/** As a host without the files of an earlier release answers: in its own way, or with the page itself. */
const GONE = [
  { status: 404, body: 'Not found' },
  { status: 200, contentType: 'text/html', body: '<!doctype html>' },
];

/** Until the next page asks for them, which has the names of the new release. */
async function takeFilesAway(page: Page, { answer = GONE[0], pages = 1, files = '*' } = {}) {
  // Counts the page loads still to come before the files are back. With 1 the next load gets them;
  // with 2, set before the first visit, that visit goes without and the reload after it succeeds.
  let pagesLeft = pages;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) pagesLeft -= 1;
  });
  // Makes the browser refuse a page of HTML that comes in place of a script, instead of trying to
  // run it.
  const headers = { 'x-content-type-options': 'nosniff' };
  await page.route(`**/_expo/**/${files}.js*`, (route) =>
    pagesLeft > 0 ? route.fulfill({ ...answer, headers }) : route.continue(),
  );
}

test.describe('of a release that is gone', () => {
  test.use({ preloads: false });

  for (const answer of GONE) {
    test(`a screen opens in a new page, where a missing file is answered with ${answer.status}`, async ({
      page,
    }) => {
      await openAs(page, 'demo');
      // Without the others, which the start fetches when idle, the page could be loaded anew before the press.
      await takeFilesAway(page, { answer, files: 'screens-*' });
      await page.getByRole('button', { name: 'Account', exact: true }).click();
      await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
      // The new page has to open on the screen that was pressed, not back at the start.
      await expect(page).toHaveURL(/account$/);
    });
  }

  test('an order that is being entered is lost only with the customer’s word', async ({ page }) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    await openAs(page, 'demo');
    for (const name of ['Trade', /^Buy/, /^Bitcoin BTC/, /^\$100$/]) await press(name);
    await page.getByTestId('PaymentMethodButton').click();
    await press('Add a payment method');
    // Taken away after the order has been entered, so the card form is the first thing to miss its
    // code while there is something to lose.
    await takeFilesAway(page);
    await press('Add a card');
    // Declines the new page, which keeps the order. What follows checks that the app respects this
    // and goes on trying quietly.
    await press('Cancel');
    // The app goes on asking for the file, but the customer only after another press.
    let tries = 0;
    page.on('request', (request) => {
      if (request.resourceType() === 'script') tries += 1;
    });
    await hurry(page, () => expect.poll(() => tries).toBeGreaterThan(2));
    // More than two further requests have failed by now, and the question still must not return
    // until the customer presses again.
    await expect(page.getByRole('button', { name: 'Load the new version' })).toHaveCount(0);
    await press('Try again');
    await press('Load the new version');
    await expect(page.getByTestId('HomeScreen')).toBeVisible();
  });

  test('an old page from a cache is loaded anew instead of staying blank', async ({ page }) => {
    // Two loads go without files: the visit below, which stands for the old page, and then none
    // after the app has loaded itself anew.
    await takeFilesAway(page, { pages: 2 });
    await page.goto('/');
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible();
  });
});
