/*
 * Checks the portfolio screen: its figures and chart, hidden balances, failed loading, unusual
 * customers and the way in for visitors. Most tests begin with openPortfolio, which gives locators
 * and not elements, so they still work after a reload or a change of tab. Failures and held
 * answers are made with page.route, the state of an account with the backend fixture, and waiting
 * with passTime. readSums and drag do what a plain locator can't: read many figures at one moment,
 * and keep a finger down.
 */
import type { Locator, Page } from '@playwright/test';
import {
  expect,
  expectToMove,
  hurry,
  openAs,
  openTab,
  passTime,
  pressUntil,
  takesPresses,
  test,
} from './test';

/**
 * Anchored at both ends and with two decimals, so neither the dots of a hidden balance nor a
 * figure with a sign in front will match.
 */
const DOLLARS = /^\$[\d,]+\.\d\d$/;

async function openPortfolio(page: Page, customer = 'demo') {
  await openAs(page, customer, '/portfolio');
  const screen = page.getByTestId('PortfolioScreen');
  // Looked for inside the screen, because Home stays mounted beside it and has a TotalValue of its
  // own.
  return {
    screen,
    total: screen.getByTestId('TotalValue'),
    change: screen.getByTestId('BalanceChange'),
    chart: screen.getByRole('slider', { name: 'Value of your portfolio over time' }),
    bitcoin: screen.getByTestId('Holding-BTC'),
  };
}

/** Puts a finger on the element and moves it; gives the function that lifts it. */
async function drag(page: Page, element: Locator, way: { x: number; y: number }) {
  await takesPresses(page);
  const box = await element.boundingBox();
  if (!box) throw new Error('There is nothing to touch');
  // Playwright's own touchscreen can only tap, so the movement goes over the DevTools protocol,
  // which ties this helper to Chromium.
  const session = await page.context().newCDPSession(page);
  // Step 0 puts the finger on the middle of the element, and each further step adds a tenth of the
  // way. With x at -194 the finger is 19.4 pixels left of the middle at step 1 and 194 at step 10.
  for (let step = 0; step <= 10; step++) {
    const x = box.x + box.width / 2 + (way.x * step) / 10;
    const y = box.y + box.height / 2 + (way.y * step) / 10;
    const type = step === 0 ? 'touchStart' : 'touchMove';
    await session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  }
  // Returned without being called, so that a test can look at the page while the finger is still
  // down.
  return () => session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** In cents, and read at one moment: the total, its sections and their rows. */
const readSums = (screen: Locator) =>
  screen.evaluate((root) =>
    ['TotalValue', 'SectionTotal', 'HoldingValue'].map((id) =>
      [...root.querySelectorAll(`[data-testid="${id}"]`)].reduce(
        (sum, { textContent }) => sum + Number(textContent.replace(/\D/g, '')),
        0,
      ),
    ),
  );

test('holdings follow live prices, and always add up to the total', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 1600 });
  const { screen, total, bitcoin } = await openPortfolio(page);
  await expect(total).toHaveText(DOLLARS);
  await expect(bitcoin).toHaveText(/Bitcoin0\.\d+\sBTC\$[\d,.]+[+-]?[\d.]+%/);
  await expect(screen.getByTestId('Holding-USD')).toContainText('US Dollar');

  // With the backend's own valuation held back, only the socket can move a value.
  await page.route('**/portfolio/detail*', () => undefined);
  for (let tick = 0; tick < 2; tick++) {
    const value = bitcoin.getByTestId('HoldingValue');
    await expectToMove(value);
    // readSums keeps nothing but digits, so "$1,234.56" counts as 123456 and the sums are whole
    // numbers without rounding errors. The parts are the sections and the rows, and both must
    // equal the total.
    const [whole, ...parts] = await readSums(screen);
    expect(parts).toEqual([whole, whole]);
  }
});

test('the chart shows each interval, and a finger on it tells the value of that time', async ({
  page,
}) => {
  const { screen, total, change, chart } = await openPortfolio(page);
  await expect(screen.getByText('Change past week')).toBeVisible();
  await screen.getByRole('radio', { name: 'all time' }).click();
  await expect(screen.getByText('Change all time')).toBeVisible();
  await expect(change).toHaveText(/^\$[\d,.]+ \([\d.]+%\)$/);

  // The total shows the picked moment for as long as the finger is down. At the first value
  // nothing has changed yet, hence the change of zero below.
  const lift = await drag(page, chart, { x: -194, y: 0 });
  // The customer's first deposit.
  await expect(total).toHaveText('$25,000.00');
  await expect(change).toHaveText('$0.00 (0.00%)');
  await expect(screen.getByText('Unrealized return')).toBeHidden();

  await lift();
  await expect(total).not.toHaveText('$25,000.00');
  // The buttons are found by the form of their figure: an amount with a sign before the press, and
  // after it a percentage such as "Up 3.1%" or "3.1%".
  await screen.getByRole('button', { name: /^[+-]\$/ }).click();
  await expect(screen.getByRole('button', { name: /^((Up|Down) ?)?[\d.]+%$/ })).toBeVisible();
});

test('hidden balances are told nowhere, and stay hidden like folded sections', async ({ page }) => {
  const { screen, total, change, chart, bitcoin } = await openPortfolio(page);
  await expect(change).toContainText('$');
  await screen.getByRole('button', { name: 'Hide balances' }).click();
  // Home picks the first value of the slider, and the text read out for a picked moment must keep
  // its amount hidden as well.
  await chart.press('Home');
  await expect(chart).toHaveAttribute('aria-valuetext', /^\$•+, /);
  await expect(total).toHaveText('••••••••••');
  await expect(bitcoin).toContainText('•••• BTC');
  // The markup holds what screen readers are told, too. The old figures take a moment to fade.
  // What the rewards offer ("Get $10") is no balance.
  await expect
    .poll(() => screen.innerHTML())
    .not.toMatch(/(?<!Get )\$\d|\d( |&nbsp;)(BTC|ETH|SOL|ALDV)/);

  await screen.getByRole('button', { name: /^Crypto/ }).click();
  await expect(bitcoin).toBeHidden();
  // Hiding and folding both have to outlast the reload. ALDV is not in the folded section, so its
  // row can still show the dots.
  await page.reload();
  await openTab(page, 'Portfolio');
  await expect(screen.getByTestId('Holding-ALDV')).toContainText('•••• ALDV');
  await expect(bitcoin).toBeHidden();

  await screen.getByRole('button', { name: 'Show balances' }).click();
  await expect(total).toHaveText(DOLLARS);
});

test('a portfolio or a chart that fails to load can be asked for again', async ({ page }) => {
  // The route below reads this variable at each request, so a new pattern changes what fails
  // without a new route.
  let failing = /portfolio\/(detail|history)/;
  await page.route('**/portfolio/*', (route) =>
    failing.test(route.request().url()) ? route.fulfill({ status: 500 }) : route.continue(),
  );
  const { screen, total, chart } = await openPortfolio(page);
  const retry = screen.getByRole('button', { name: 'Try again' });
  await hurry(page, () =>
    expect(screen.getByText('We couldn’t load your portfolio')).toBeVisible(),
  );
  await expect(total).toBeHidden();

  // Only the history fails now: the retry brings the total back, while the chart keeps an error
  // and a retry of its own.
  failing = /portfolio\/history/;
  await pressUntil(retry, total.filter({ hasText: DOLLARS }));
  await expect(screen.getByText('We couldn’t load the chart')).toBeVisible();

  failing = /nothing/;
  await pressUntil(retry, chart);
  await expect(chart).toHaveAttribute('aria-valuemax', '99');
});

test('a pull refreshes, and figures that cannot be refreshed say so once they are old', async ({
  page,
}) => {
  const { screen, total, bitcoin } = await openPortfolio(page);
  await expect(bitcoin).toBeVisible();
  // Waiting for the spinner starts before the pull and is not awaited here. The 500 is held back
  // until the spinner has been seen, or a quick failure could end the refresh before anyone
  // looked.
  const hasSpun = screen.getByRole('progressbar').waitFor();
  await page.route('**/portfolio/detail*', (route) =>
    hasSpun.then(() => route.fulfill({ status: 500 })),
  );
  await takesPresses(page);
  const lift = await drag(page, total, { x: 0, y: 200 });
  await lift();
  await hasSpun;
  await expect(screen.getByRole('progressbar')).toBeHidden();
  const notice = screen.getByText('We can’t refresh your portfolio');
  // Right after the failure the figures are still fresh, so nothing is said. A minute later the
  // notice comes, and the old total stays beside it.
  await expect(notice).toBeHidden();
  await passTime(page, 60_000);
  await expect(notice).toBeVisible();
  await expect(total).toHaveText(DOLLARS);
});

test('a customer without holdings is told what will show here', async ({ page }) => {
  const { screen, total, chart } = await openPortfolio(page, 'empty');
  await expect(screen.getByText('Your portfolio starts here')).toBeVisible();
  await expect(total).toHaveText('$0.00');
  await expect(chart).toBeHidden();
});

test('a new customer is led to a first order, and in a while to a first purchase', async ({
  page,
}) => {
  const { screen } = await openPortfolio(page, 'empty');
  await screen.getByRole('button', { name: /^Set an order/ }).click();
  await expect(page.getByRole('dialog')).toContainText('Recurring');
  await page.keyboard.press('Escape');

  await expect(screen.getByText('Your portfolio starts here')).toBeVisible();
  // Within these 65 seconds the offer of a first investment takes the place of the opening text,
  // and declining it brings that text back.
  await passTime(page, 65_000);
  await expect(screen.getByText('Make your first investment')).toBeVisible();
  await screen.getByRole('button', { name: 'Not now' }).click();
  await expect(screen.getByText('Your portfolio starts here')).toBeVisible();
});

test('a customer who took everything out, and is leaving, sees both', async ({ page, backend }) => {
  // Has to be set before the portfolio opens. The situation goes by the customer's email,
  // openPortfolio by the short name.
  await backend.situations({ 'former@vorlan.test': ['accountClosing'] });
  const { screen } = await openPortfolio(page, 'former');
  await expect(screen.getByText('Your account is being closed')).toBeVisible();
  await expect(screen.getByText('US Dollar')).toBeVisible();
  await screen.getByRole('button', { name: 'Cash' }).click();
  await expect(screen.getByText('US Dollar')).toBeHidden();
});

test('quick access tells what earns, and leads to the card and the orders', async ({ page }) => {
  const grid = (await openPortfolio(page)).screen.getByTestId('QuickAccess');
  await expect(grid).toContainText(/Earning\$[\d,.]+/);
  await grid.getByRole('button', { name: /^Card/ }).click();
  await expect(page.getByRole('button', { name: 'Get virtual card' })).toBeVisible();
  await page.goBack();
  // The name carries the number of orders, so this press also checks that there are three.
  await grid.getByRole('button', { name: 'Orders 3' }).click();
  await expect(page).toHaveURL(/orders/);
});

test('rows say over which time they moved, and what is lent out', async ({ page, backend }) => {
  await page.setViewportSize({ width: 390, height: 1800 });
  await backend.situations({ 'demo@vorlan.test': ['stockLending'] });
  const { screen } = await openPortfolio(page);
  const share = screen.getByTestId('Holding-ALDV');
  await expect(share).toContainText('On loan');
  await screen.getByRole('button', { name: 'Since purchase', exact: true }).click();
  await expect(screen.getByRole('button', { name: 'Past 24 hours' })).toBeVisible();
  await expect(screen.getByTestId('RecentActivityItem').first()).toContainText('2 hours ago');
  await expect(share).toContainText(/\d\.\d\d%/);
  await expect(screen.getByTestId('Holding-BTC').getByTestId('Sparkline')).toBeVisible();
});

test('a bundle is shown beside its coins, and counted once', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 2600 });
  const { screen } = await openPortfolio(page, 'history');
  await expect(screen.getByTestId('BundleHoldings')).toContainText(/Open finance\$[\d,.]+/);
  // Coins that were added both in the bundle and in their own rows would push one of the parts
  // above the total.
  const [whole, ...parts] = await readSums(screen);
  expect(parts).toEqual([whole, whole]);
});

test('introductions come one after another, and only once', async ({ page, backend }) => {
  await backend.flags({ unifiedEquitiesHoldex: true });
  // An init script runs before the page's own scripts, so the app starts without its stored state.
  // It has to be added before the page is opened.
  await page.addInitScript(() => localStorage.removeItem('persistent\\persist:app'));
  const { screen, total } = await openPortfolio(page);
  const unseen = new Set(['Stocks, all in one place', 'Invest in new listings']);
  // The order of the two is left open: the pattern holds the titles not seen yet, and the one
  // found is taken out. An introduction that came twice would no longer match, and the wait for
  // the other would fail if it never came.
  while (unseen.size > 0) {
    const title = page.getByRole('dialog').getByText(new RegExp([...unseen].join('|')));
    unseen.delete(await title.innerText());
    await page.getByRole('dialog').last().getByRole('button', { name: 'Got it' }).click();
  }
  await openTab(page, 'Home');
  await openTab(page, 'Portfolio');
  // A dialog that came up again would lie over this button and keep the press from reaching it.
  await screen.getByRole('button', { name: 'Hide balances' }).click();
  await expect(total).toHaveText('••••••••••');
});

test('Home and the portfolio tell the same total', async ({ page }) => {
  const { total } = await openPortfolio(page);
  await expect(total).toHaveText(DOLLARS);
  await openTab(page, 'Home');
  // Both stay mounted. The hidden one rests, and so agrees only until the next price: look at each frame.
  await page.waitForFunction(() => {
    // As long as fewer than two totals are in the document, other is undefined and the wait goes
    // on.
    const [one, other] = document.querySelectorAll('[data-testid=TotalValue]');
    return other && one?.textContent === other.textContent;
  });
});

test('a visitor is led to sign in', async ({ page }) => {
  await page.goto('/');
  await openTab(page, 'Portfolio');
  await page.getByTestId('PortfolioLoggedOutView').getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByTestId('sign-in')).toBeVisible();
});

test('a mouse that rests where the chart comes up asks for no earlier total', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  const screen = page.getByTestId('PortfolioScreen');
  const chart = screen.getByRole('slider').first();
  // This text goes away while a moment is picked on the chart, so seeing it means that nothing is
  // picked.
  const onlyWithoutSelection = screen.getByText('Unrealized return');
  await expect(onlyWithoutSelection).toBeVisible();
  const box = await chart.boundingBox();
  if (!box) throw new Error('The chart is not shown');
  // Measured while the chart is shown, because the mouse has to be in place before the chart comes
  // back.
  const [x, y] = [box.x + box.width / 3, box.y + box.height / 2];
  await openTab(page, 'Home');
  await page.mouse.move(x, y);
  // The tab is opened by key, since a click would take the mouse away from that place.
  await page.getByRole('tab', { name: 'Portfolio' }).press('Enter');
  await expect(chart).toBeVisible();
  await takesPresses(page);
  // What a browser tells of a mouse under which the page has changed.
  await page.mouse.move(x, y);
  // The text is visible already, so the check below would pass at once. Two frames give a wrong
  // selection the time to be drawn.
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
  await expect(onlyWithoutSelection).toBeVisible();
  // A true movement does pick a moment, which proves that the mouse was over the chart all along.
  await page.mouse.move(x + 30, y, { steps: 5 });
  await expect(onlyWithoutSelection).toBeHidden();
});
