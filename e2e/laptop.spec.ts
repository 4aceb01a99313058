/*
 * Checks that on a window of laptop size what a customer has to know is visible without scrolling,
 * next to the button that acts on it. The main loop walks the roads from the support folder and
 * compares their last steps with the texts listed in `NEEDED`; the tests after it cover sign-in,
 * terms, single screens and the page's colour. Visibility is judged in two parts: the target lies
 * wholly inside the window, and nothing lies over it. The helpers don't scroll, as that would hide
 * the very failure they look for.
 */
import type { Locator, Page } from '@playwright/test';
import { ROADS, toDeeds } from './support/roads';
import { WINDOWS } from './support/windows';
import { expect, openAs, signOut, test } from './test';

// Another currency than the one that moves adds a row to some screens.
test.use({ ...WINDOWS.laptop, currency: 'JPY' });

/** Runs in the page. Covered is what lies under a footer or a sheet, not what its own label lies on. */
function isUncovered(element: Element): boolean {
  // Climbs from the element itself to the nearest one that scrolls vertically, or gives null if
  // there is none. It is nested because `evaluate` sends just the text of the outer function to
  // the page, where a helper from this module would not exist.
  function findScroller(inner: Element | null): Element | null {
    const isScroller = inner && /auto|scroll/.test(getComputedStyle(inner).overflowY);
    return isScroller ? inner : inner && findScroller(inner.parentElement);
  }
  const { left, width, top, bottom } = element.getBoundingClientRect();
  // Probes the middle of the width, one pixel inside the upper and lower edge: a box from 100 to
  // 140 is tested at 101 and 139. On the edge itself the hit could belong to a neighbour.
  return [top + 1, bottom - 1].every((y) => {
    const hit = document.elementFromPoint(left + width / 2, y);
    // The hit may be a child or a label on the target, so the two are compared by the area they
    // scroll in. A footer outside that area has another scroller and counts as a cover. Outside
    // the window `elementFromPoint` gives null, which fails as well.
    return hit !== null && findScroller(hit) === findScroller(element);
  });
}

/** Wholly inside the window, without scrolling, and nothing lies over it. */
async function expectInSight(target: Locator) {
  // This looks at position and clipping but not at what is painted above, so the second check is
  // needed too.
  await expect(target).toBeInViewport({ ratio: 1 });
  // Polled, because a sheet that is still sliding may cover the target for a moment. The message
  // names the target, as a bare "expected true" would not.
  await expect.poll(() => target.evaluate(isUncovered), `${target} is covered`).toBe(true);
}

type Need = string | RegExp;

/**
 * `exact` asks a string to match the whole text with its case; it has no effect on a pattern.
 * Screens that are mounted but hidden are filtered out, and of the rest the last in document order
 * is taken.
 */
const findShown = (page: Page, need: Need) =>
  page.getByText(need, { exact: true }).filter({ visible: true }).last();

async function expectAllInSight(page: Page, needs: readonly Need[]) {
  for (const need of needs) await expectInSight(findShown(page, need));
}

/**
 * Shared by several roads below and spread into their lists, so a change here alters what each of
 * them requires.
 */
const PAID_BY = ['USD balance', /available$/];

/** What the customer has to see before each of a road's last steps. */
const NEEDED: Record<string, (readonly Need[])[]> = {
  buy: [PAID_BY, ['Price', 'Fee', 'Pay with', 'Total', 'terms of service']],
  sell: [
    ['Solana', /available$/],
    ['Price', 'Fee', 'You get', 'terms of service'],
  ],
  convert: [
    ['From Bitcoin', 'To Ethereum'],
    ['Rate', 'Fee', 'Total'],
  ],
  'recurring buy': [
    ['Every week', ...PAID_BY],
    ['Repeats', 'Pay with', 'Total', /cancel/],
  ],
  'target price': [
    [...PAID_BY, /^Buy when/],
    ['Target price', 'Pay with', 'Total'],
  ],
  bundle: [
    ['One time', 'What’s in it', ...PAID_BY],
    ['Spread (0.5%)', 'Pay with', 'Total'],
  ],
  'card deposit': [
    ['Visa', /^A fee of/],
    ['You receive', 'Fee (2.50%)', 'Total', /4242$/],
  ],
  'linked bank': [['Summit Bank'], ['Total', /^By confirming/], [/^I understand/]],
  withdrawal: [
    ['Hardware wallet', /available$/],
    ['Network', 'Fee', 'Total', /^0x\w{40}$/],
  ],
  'cash withdrawal': [['Everyday checking'], ['You receive', 'Total', /^Frontier Savings/]],
  transfer: [['Vorlan', 'Bixo', /available$/], ['Transfer $25.00']],
  stake: [
    ['Stake SOL', '25%'],
    ['Rewards rate', 'Time to unstake', /^Rewards are not guaranteed/],
  ],
  vault: [
    ['Your capital is at risk', /can afford to lose\.$/],
    ...[[], [], [], [], []],
    ['Converted from', 'Time to withdraw', /^Rewards are not guaranteed/],
    [],
  ],
  loan: [['Repay within', '30d'], ['Total cost until then', /^I accept the loan terms/], []],
  challenge: [['1×', 'You get', 'Average price', 'Fee']],
  'futures order': [
    ['10×', 'US Dollar'],
    ['You pay', 'Fee', 'Stop-loss', 'Liquidation price'],
  ],
};

for (const [name, needs] of Object.entries(NEEDED)) {
  test(`on a laptop, all that a ${name} depends on is in sight`, async ({ page, backend }) => {
    const road = ROADS[name];
    // The names in `NEEDED` are plain strings, so a misspelt or removed road is noticed here and
    // not by the compiler.
    if (!road) throw new Error(`There is no road "${name}"`);
    await openAs(page, road.customer, road.path ?? '/portfolio');
    const deeds = toDeeds(page, backend, road);
    for (const [place, { control, take }] of deeds.entries()) {
      // Lines the needs up with the end of the road. With 5 deeds and 2 lists, places 3 and 4 read
      // lists 0 and 1, while places 0 to 2 give a negative index and so undefined.
      const isNeeded = needs[place - deeds.length + needs.length];
      // An empty list is truthy: the step's control must still be in sight, but no texts are asked
      // for. That is what the empty entries under vault and loan mean; undefined skips both
      // checks.
      if (isNeeded) {
        await expectInSight(control);
        await expectAllInSight(page, isNeeded);
      }
      // Runs for unchecked steps too, since they lead to the next screen. It comes after the
      // checks because taking the step may leave the screen they look at.
      await take();
    }
  });
}

/**
 * Picks the last visible match, like `findShown`, so a button of the same name on an earlier
 * screen that is still mounted doesn't get in the way.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

test('on a laptop, every way to sign in is in sight', async ({ page }) => {
  await openAs(page);
  await signOut(page);
  await press(page, 'Sign in');
  const form = page.getByTestId('sign-in');
  const password = form.getByRole('textbox', { name: 'Password' });
  await expect(password).toBeVisible();
  await expectInSight(password);
  const ways = [/Google/, /Apple/, 'Saved accounts', 'Use a passkey', 'Create an account'];
  for (const name of ways) await expectInSight(form.getByRole('button', { name, exact: true }));

  await form.getByRole('textbox', { name: /username/ }).fill('demo@vorlan.test');
  await password.fill('not the password');
  await press(page, 'Sign in');
  // The message takes up room in the form, so the Google button is measured again once the message
  // is there.
  await expectAllInSight(page, [/^These don’t match an account/]);
  await expectInSight(form.getByRole('button', { name: /Google/ }));
});

test('on a laptop, terms are in sight above the button that accepts them', async ({ page }) => {
  await openAs(page, 'demo', '/#/asset/ALDV');
  await press(page, /^Stock lending/);
  await expectAllInSight(page, ['Agree and start lending', /^By going on you accept/]);

  await page.goto('/#/bundle/TOP10');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await page.getByText('Buy regularly').click();
  await press(page, 'Next');
  await press(page, 'Continue');
  await press(page, '$50');
  await press(page, 'Review order');
  await expectAllInSight(page, ['Start recurring buy', 'Total', /cancel/, 'terms of service']);
});

test('on a laptop, a protected buy is in sight with its conditions', async ({ page, backend }) => {
  // Has to come before `openAs`, so that the offer is part of what the app first loads.
  await backend.situations({ 'credit@vorlan.test': ['lossProtection'] });
  await openAs(page, 'credit');
  await press(page, 'Buy with protection');
  await expectAllInSight(page, ['Bitcoin', /^Covers your first trade/, 'USD balance']);
});

test('on a laptop, an address is in sight with the tag that it needs', async ({ page }) => {
  await openAs(page, 'demo', '/#/deposit/XRP');
  await press(page, 'I understand');
  await expectAllInSight(page, ['Copy', 'Destination tag', /^Enter the Destination tag/]);
});

test('on a laptop, a game is explained in sight', async ({ page }) => {
  await openAs(page, 'empty', '/rewards/spin-calendar');
  await press(page, 'See how it works');
  await expectAllInSight(page, [/^Prizes are in your balance/, 'Make a trade']);
});

test('on a laptop, an asset is in sight with what can be done', async ({ page }) => {
  await openAs(page, 'demo', '/#/asset/BTC');
  await expectAllInSight(page, [/past day$/, '24H', 'Sell', 'Buy']);
});

test('on a laptop, a position is in sight with what can be done', async ({ page }) => {
  await openAs(page, 'trader', '/futures');
  await page.getByTestId('FuturesContractSelect').getByText('Bitcoin', { exact: true }).click();
  await expectAllInSight(page, ['24H', 'Your position', 'Position size', 'Close position']);
});

test('beside a dark screen, the page is dark too', async ({ page }) => {
  const body = page.locator('body');
  await openAs(page, 'demo', '/portfolio');
  // The light colour is asserted before and after the dark screen. Without the first check a page
  // that was dark from the start would pass, and the last one shows that leaving the screen undoes
  // the change.
  await expect(body).toHaveCSS('background-color', 'rgb(247, 247, 250)');
  await page.goto('/loans');
  await expect(body).toHaveCSS('background-color', 'rgb(12, 13, 18)');
  await press(page, 'Back');
  await expect(body).toHaveCSS('background-color', 'rgb(247, 247, 250)');
});

test('a window that is made lower keeps a form’s choices in sight', async ({ page }) => {
  // Overrides the laptop size for this page, so the form is opened in a high window and then made
  // lower while it is in use. Opening it in the low window would not test the change.
  await page.setViewportSize({ width: 1280, height: 900 });
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Convert');
  await expectAllInSight(page, ['From Bitcoin', 'To another asset']);
  await page.setViewportSize(WINDOWS.laptop.viewport);
  await expectAllInSight(page, ['From Bitcoin', 'To another asset', 'Review order']);

  await page.getByTestId('ConvertAsset-receive').click();
  await press(page, /^Ethereum ETH/);
  // The target price adds a line to the form, so the check is repeated at its fuller height, with
  // both assets chosen.
  await press(page, 'Order type');
  await page.getByText('At a target price').click();
  await expectAllInSight(page, [/^Convert when/, 'From Bitcoin', 'To Ethereum', 'Review order']);
});
