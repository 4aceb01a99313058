/*
 * Checks how the app starts: which scripts, fonts and data it fetches, and whether the screen
 * stays still while they arrive. Several tests start twice, first to fill the browser's storage
 * and then with a reload that is measured. Observers for the second start are installed by
 * `addInitScript`, which takes effect at the next load and runs before the page's own scripts.
 * They leave their findings on `window`, where the test reads them at the end. `testRequests`
 * makes one test for each customer and path it is given.
 */
import { readPlace } from './support/rounds';
import { expect, hurry, openAs, test } from './test';

test('the start screen needs only the scripts of the page, and a failed chunk can be retried', async ({
  page,
}) => {
  const shared = '**/shared-*.js*';
  // The start screen must appear while this chunk fails. Only the press on "Sign in" may need it.
  await page.route(shared, (route) => route.abort());
  await page.goto('/');
  await page.getByTestId('WelcomeScreen').getByRole('button', { name: 'Sign in' }).click();
  const retry = page.getByRole('button', { name: /try again|retry/i });
  await expect(retry).toBeVisible();

  // The block has to go before the retry, or the second try would fail like the first.
  await page.unroute(shared);
  await retry.click();
  await expect(page.getByLabel('E-mail or username')).toBeVisible();
});

test('a whole font is fetched only for letters that the small files lack', async ({ page }) => {
  const whole: string[] = [];
  page.on('request', (request) => {
    // Takes the font's name from in front of the hash: "/Manrope_600SemiBold.1a2b.ttf" gives
    // "Manrope_600SemiBold". Other addresses do not match, and the empty array leaves `font`
    // undefined.
    const [, font] = /\/(\w+)\.\w+\.ttf$/.exec(request.url()) ?? [];
    if (font) whole.push(font);
  });
  await openAs(page);
  await readPlace(page);
  await expect(page.getByTestId('GlintSection')).toBeVisible();
  // Adds two lines to a page that is already drawn. The first, with its emoji and ticked box, must
  // cause no whole font, while the Cyrillic one must fetch exactly one. The expected list also
  // rules out any that the usual screens had fetched before.
  await page.evaluate(() => {
    for (const [family, text] of [
      ['Product-500', 'Well done 🎉 ☑'],
      ['Brand-600', 'Спасибо'],
    ] as const) {
      const line = document.body.appendChild(document.createElement('p'));
      line.style.cssText = `position: fixed; top: 0; font-family: Vorlan-${family}`;
      line.append(text);
    }
  });
  await expect.poll(() => whole).toEqual(['Manrope_600SemiBold']);
});

test('a whole font stands in for a small file that failed', async ({ page }) => {
  await page.route(/Inter_\w+\.latin\.woff2$/, (route) => route.abort());
  // Not awaited here: the wait must be in place before the page opens, or the response could slip
  // by.
  const whole = page.waitForResponse(/Inter_\w+\.\w+\.ttf$/);
  await page.goto('/');
  expect((await whole).ok()).toBe(true);
});

test('nothing joins the tabs or the portfolio’s tiles after they have been shown', async ({
  page,
}) => {
  await openAs(page, 'demo', '/portfolio');
  const tabs = page.getByRole('tab');
  const tiles = page.getByTestId('QuickAccess').locator('> *');
  await expect(tabs.filter({ hasText: 'Earn' })).toBeVisible();
  await expect(tiles.filter({ hasText: 'Borrow' })).toBeVisible();

  await page.addInitScript(() => {
    const first: Record<string, number> = {};
    Object.assign(window, { first });
    new MutationObserver(() => {
      for (const selector of ['[role=tab]', '[data-testid=QuickAccess] > *'])
        first[selector] ||= document.querySelectorAll(selector).length;
    }).observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await expect(tabs.filter({ hasText: 'Earn' })).toBeVisible();
  await expect(tiles.filter({ hasText: 'Borrow' })).toBeVisible();
  const first = await page.evaluate(() =>
    Object.values((window as never as { first: object }).first),
  );
  expect(first).toEqual([await tabs.count(), await tiles.count()]);
});

for (const [customer, path] of [
  ['demo', '/'],
  ['demo', '/portfolio'],
  ['demo', '/account'],
  ['demo', '/more'],
  ['borrower', '/'],
  ['dutch', '/portfolio'],
] as const) {
  test(`from the second start on, no button of ${path} moves once it is there, for ${customer}@`, async ({
    page,
  }) => {
    await openAs(page, customer, path);
    // The last that the first start finds out about the tabs.
    await page
      .getByRole('tab', { name: 'Earn', exact: true, includeHidden: true })
      .waitFor({ state: 'attached' });
    // The first start has to settle before the reload, as the second builds on what it stored.
    await readPlace(page);
    await page.addInitScript(() => {
      interface Shift {
        sources: { node?: Element; previousRect: DOMRect; currentRect: DOMRect }[];
      }
      const moved: string[] = [];
      Object.assign(window, { moved });
      new PerformanceObserver((list) => {
        for (const { sources } of list.getEntries() as never as Shift[])
          for (const { node, previousRect: from, currentRect: to } of sources) {
            // What holds buttons grows sideways without moving them.
            const isButton = node?.matches?.('button');
            const way = isButton ? Math.abs(to.x - from.x) : 0;
            // Small shifts are let through: a button that goes from y 100 to 110 passes, one that
            // goes to 120 is recorded. Sideways the limit is 20 px and counts for buttons alone.
            // An element with no width left has gone rather than moved.
            const hasMoved = to.width > 0 && (way > 20 || Math.abs(to.y - from.y) > 14);
            if (hasMoved && (isButton || node?.querySelector?.('button')))
              moved.push(`${node?.ariaLabel ?? node?.textContent}: ${from.y} to ${to.y}`);
          }
      }).observe({ type: 'layout-shift', buffered: true });
    });
    await page.reload();
    await readPlace(page);
    expect(await page.evaluate(() => (window as never as { moved: string[] }).moved)).toEqual([]);
  });
}

/** An answer is new for some seconds, and a slow machine needs more for a start. */
function holdDate(): void {
  const start = Date.now();
  // Puts the date back to the start every 50 ms: when 50 ms have gone by, it passes -50. Answers
  // thus do not age during the start, and a second request cannot be excused by a stale first one.
  // It runs inside the page, so it can use nothing from this module.
  setInterval(() => testClock.advanceDate(start - Date.now()), 50);
}

function testRequests(customer: string, path: string): void {
  test(`a start on ${path} asks the backend for nothing twice, for ${customer}@`, async ({
    page,
    backend,
  }) => {
    // Screens ask meanwhile for what might otherwise be loaded after this list.
    const slow = '/derivatives/api/v4/instruments';
    // Holds this answer back for two seconds. The list below is not judged until it has come in.
    await backend.fault({ route: `GET ${slow}`, answerDelayMs: 2000 });
    const answered: string[] = [];
    page.on('requestfinished', (request) => {
      const { pathname, search } = new URL(request.url());
      // Keeps only reads from the backend. The query belongs to the address, so the same path with
      // other parameters is not a repeat.
      if (request.method() === 'GET' && /^\/(api|derivatives)\//.test(pathname))
        answered.push(decodeURIComponent(pathname + search));
    });
    // What is loaded by itself may come after Home has asked.
    await page.route('**/runFutures-*.js', async (route) => {
      await page.waitForTimeout(500);
      await route.continue();
    });
    await page.addInitScript(holdDate);
    await openAs(page, customer, path);
    await readPlace(page);
    await expect.poll(() => answered).toContain(slow);
    // The page counts as idle once it has been so for a moment, whatever it asks for later.
    await expect
      .poll(async () => {
        // Measures how many answers came in within half a second, and the poll goes on until that
        // is none.
        const known = answered.length;
        await page.waitForTimeout(500);
        return answered.length - known;
      })
      .toBe(0);
    // Keeps each address that already stood further up: in a, b, a the third has index 2 but is
    // first found at 0, so "a" is reported.
    const twice = answered.filter((address, index) => answered.indexOf(address) !== index);
    expect(twice).toEqual([]);
  });
}

testRequests('demo', '/');
testRequests('demo', '/portfolio');
testRequests('demo', '/explore');
testRequests('empty', '/');

test.describe('with values in yen', () => {
  test.use({ currency: 'JPY' });
  testRequests('demo', '/');
});

test('a coin that was listed since the last start is there, and the others before it', async ({
  page,
  backend,
}) => {
  const list = '**/markets/assets?*';
  await page.route(list, async (call) => {
    const { result } = await (await call.fetch()).json();
    // The first start gets the list without Dogecoin, and that is what lands in the storage.
    const json = { result: result.filter(({ asset }: { asset: string }) => asset !== 'DOGE') };
    await call.fulfill({ json });
  });
  await openAs(page);
  const isStored = () => Object.keys(localStorage).some((key) => /markets.*assets/.test(key));
  await expect.poll(() => page.evaluate(isStored)).toBe(true);

  await page.unroute(list);
  // With the backend's list failing, what the reload shows can only be the stored one: Solana is
  // there, Dogecoin is not yet, and no error takes their place.
  await backend.fault({ route: 'GET /markets/assets', status: 503 });
  await page.reload();
  await expect(page.getByText('Solana')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeHidden();
  await expect(page.getByText('Dogecoin')).toBeHidden();
  // Once the fault ends, the app must fetch the list by itself and add the coin, with no further
  // reload.
  await backend.endFaults();
  await hurry(page, () => expect(page.getByText('Dogecoin')).toBeVisible());
});
