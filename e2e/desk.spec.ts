/*
 * Covers what a desk with a mouse, a keyboard and a browser's history adds to the app: the wheel,
 * presses beside a sheet, back and forward, addresses, Enter and the Tab key. Most tests open a
 * page, move through it by one of these means and check that what lies below is still there. Many
 * measure positions in the page itself, so they wait with takesPresses or poll until movement has
 * ended.
 */
import type { Locator, Page, Route } from '@playwright/test';
import config from '../playwright.config';
import { WINDOWS } from './support/windows';
import { expect, openAs, takesPresses, test } from './test';

// With the scroll bars that a mouse brings.
test.use({
  ...WINDOWS.laptop,
  launchOptions: { ...config.use?.launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] },
});

/**
 * The last visible match is taken, as a sheet or a newer screen usually comes later in the
 * document than what it covers.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/**
 * Playwright gives null for an element without a box. Throwing here spares the callers a check and
 * names the reason.
 */
const boxOf = async (locator: Locator) => {
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not shown');
  return box;
};

test('the wheel scrolls what is in front from anywhere, and a press beside a sheet closes it', async ({
  page,
}) => {
  // Points in the window, in pixels from its top left corner. They depend on the size of the
  // laptop window set above.
  const beside: [number, number] = [100, 300];
  const overTabs: [number, number] = [640, 580];
  await openAs(page, 'demo');
  const total = page.getByTestId('TotalValue');
  for (const place of [beside, overTabs]) {
    // Measured anew for each place, because the first round has already moved the page: from y =
    // 200 the rounds end at 180 and 160.
    const { y } = await boxOf(total);
    await page.mouse.move(...place);
    await page.mouse.wheel(0, 20);
    // The wheel call returns before the page has scrolled, hence the polling.
    await expect.poll(async () => (await boxOf(total)).y).toBe(y - 20);
  }
  // The mouse's bars would take their width from the content.
  const widths = await page
    .getByTestId('HomeScreen')
    .locator('div')
    .evaluateAll((all) => all.map((each) => (each as HTMLElement).offsetWidth - each.clientWidth));
  // offsetWidth less clientWidth is an element's side borders plus its scroll bar. Less than 5
  // pixels leaves room for thin borders, but not for a usual bar of about 15.
  expect(Math.max(...widths)).toBeLessThan(5);

  await button(page, 'Trade').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await takesPresses(page);
  await page.mouse.click(...beside);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(total).toBeVisible();
});

test('the browser’s back closes a sheet, a menu or an alert, and leaves what is below', async ({
  page,
}) => {
  // Nothing of the app lies before an address that is opened directly.
  await openAs(page, 'demo', '/transactions');
  await button(page, 'Type').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The sheet has an entry of its own in the history, so going back uses up that entry and the
  // screen stays.
  await expect(page.getByTestId('TransactionsHistoryScreen')).toBeVisible();

  await page.goto('/portfolio');
  await button(page, 'Buy').click();
  await button(page, /^Bitcoin BTC/).click();
  await expect(button(page, 'Order type')).toBeVisible();
  await page.keyboard.type('123');
  // Expects a named sheet to be open, and ends when none is left and the page takes presses again.
  // Without that last wait, the next press could meet a sheet that is still closing.
  const expectBackToClose = async (name: string) => {
    await expect(page.getByRole('dialog', { name })).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await takesPresses(page);
  };
  await button(page, 'Order type').click();
  await expectBackToClose('Options');
  await button(page, 'Review order').click();
  await button(page, /^Fee/).click();
  await expectBackToClose('Fee');
  // The sheet is gone but the review remains. One more step back leads to the amount, where the
  // 123 typed earlier has to be kept.
  await expect(page.getByTestId('SubmitOrder')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('$123')).toBeVisible();
});

test('an asset’s page has its own address, which outlasts a reload', async ({ page }) => {
  await openAs(page, 'demo', '/portfolio');
  await page.getByTestId('Holding-BTC').click();
  await expect(page).toHaveURL('/#/asset/BTC');
  await page.reload();
  await expect(page.getByTestId('AssetScreen')).toContainText('Bitcoin');
  // The reload has emptied the app's memory, so back and forward have to work from the browser's
  // history and the address alone.
  await page.goBack();
  await expect(page.getByTestId('HomeScreen')).toBeVisible();
  await page.goForward();
  await expect(page.getByTestId('AssetScreen')).toContainText('Bitcoin');
});

// Each row holds the address, the presses that lead to the amount, the amount, the button that
// Enter stands for, and the button that shows the next step was reached.
for (const [path, steps, amount, next, end] of [
  ['/transfer', [], '25', 'Review', 'Confirm transfer'],
  ['/#/earn/allocate/SOL', [], '5', 'Review', 'Stake'],
  ['/futures', [/^Bitcoin/, 'Long', 'Accept and continue'], '50', 'Submit', 'Open long position'],
  ['/loans', [/^Borrow/], '500', 'Continue', /^Borrow \$/],
] as const) {
  test(`Enter after the amount leads on from ${path}`, async ({ page }) => {
    await openAs(page, 'demo', path);
    for (const step of steps) await button(page, step).click();
    await expect(page.getByTestId(/Amount$/).filter({ visible: true })).toBeVisible();
    await page.keyboard.type(amount);
    // A trial waits until the button could be clicked, but does not click it. Enter therefore
    // comes only once the amount is accepted, and it alone leads on.
    await button(page, next).click({ trial: true });
    await page.keyboard.press('Enter');
    await expect(button(page, end)).toBeVisible();
  });
}

test('an amount can be typed on a page that a link opened over a sheet', async ({ page }) => {
  await openAs(page, 'demo');
  await button(page, 'Trade').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // Changing only the part after # loads no new document, so the sheet is still open when the page
  // arrives. Typing must reach the new page all the same.
  await page.evaluate(() => window.location.assign('#/earn/allocate/SOL'));
  await expect(page.getByTestId(/Amount$/).filter({ visible: true })).toBeVisible();
  await page.keyboard.type('5');
  await button(page, 'Review').click();
  await expect(button(page, 'Stake')).toBeVisible();
});

/** Where an element stands, and how high it is, in each frame in which it is seen. */
const watch = (page: Page, testId: string) =>
  page.evaluateHandle((id) => {
    // A set keeps equal places once, so an element that never moves leaves a single entry however
    // many frames pass.
    const places = new Set<string>();
    const look = () => {
      const element = document.querySelector(`[data-testid="${id}"]`);
      if (element?.checkVisibility({ visibilityProperty: true })) {
        const { top, height } = element.getBoundingClientRect();
        places.add(`${height} high at ${top}`);
      }
      // The watch asks for the next frame each time and has no end of its own; it lasts as long as
      // the document. A full load on the way back would end it and lose the handle.
      requestAnimationFrame(look);
    };
    look();
    return places;
  }, testId);

for (const [path, seen, way] of [
  ['/', 'TotalValue', /^Bitcoin/],
  ['/explore', 'cms-section-most-popular', /^Bitcoin/],
  ['/portfolio', 'Holding-BTC', /^Bitcoin/],
  ['/transactions', 'TransactionItem', /^Deposit/],
] as const) {
  test(`who comes back to ${path} finds it as it was, from the first frame on`, async ({
    page,
  }) => {
    await openAs(page, 'demo', path);
    const place = page.getByTestId(seen).first();
    await expect(place).toBeVisible();
    await page.getByRole('button', { name: way }).filter({ visible: true }).first().click();
    // The watch may start only once the element is hidden. Otherwise its place before leaving,
    // perhaps in mid-movement, would be recorded too.
    await expect(place).toBeHidden();
    await takesPresses(page);
    const places = await watch(page, seen);
    await page.goBack();
    await expect(place).toBeVisible();
    await takesPresses(page);
    // The set is spread into an array because it has to be sent out of the page. One entry means
    // no jump: a row seen first at 300 and then at 304 would make two.
    expect(await places.evaluate((all) => [...all])).toHaveLength(1);
  });
}

/** Runs in the page. A row that scrolls sideways may show only one end of the focused element. */
function isFocusInSight(): boolean {
  const focused = document.activeElement;
  // With nothing focused, there is nothing that could be covered.
  if (!focused || focused === document.body) return true;
  const { left, width, top, height } = focused.getBoundingClientRect();
  // Looks at 10%, 50% and 90% of the width: for an element 200 wide at 100, these are 120, 200 and
  // 280. One visible point is enough.
  const places = [0.1, 0.5, 0.9].map((part) => left + width * part);
  // elementFromPoint gives the topmost element, so a header lying above yields the header and the
  // point fails. Outside the window it gives null, which contains() answers with false.
  return places.some((x) => focused.contains(document.elementFromPoint(x, top + height / 2)));
}

test('what the Tab key reaches lies under neither the header nor the tab bar', async ({ page }) => {
  await openAs(page, 'demo');
  await expect(button(page, /^Bitcoin/)).toBeAttached();
  await takesPresses(page);
  // Going down tests mainly the lower edge, and coming back up the upper one.
  for (const key of ['Tab', 'Shift+Tab']) {
    for (let count = 0; count < 35; count += 1) {
      await page.keyboard.press(key);
      // Read only to name the element in the message of a failing check.
      const name = await page.evaluate(() => document.activeElement?.textContent);
      await expect.poll(() => page.evaluate(isFocusInSight), `${name} is covered`).toBe(true);
    }
  }
});

test('a row brings what the keyboard reaches in it wholly into sight', async ({ page }) => {
  await openAs(page, 'demo');
  const card = button(page, /^Trade without our fee/);
  await card.scrollIntoViewIfNeeded();
  await button(page, /^Spring drop/).focus();
  // Past the button that closes the first card.
  for (const key of ['Tab', 'Tab']) await page.keyboard.press(key);
  await expect(card).toBeFocused();
  await takesPresses(page);
  // A ratio of 1 asks for the whole card; a focused card cut off at the edge of the row fails.
  await expect(card).toBeInViewport({ ratio: 1 });
});

test('the browser’s back leaves no withdrawal that is being sent', async ({ page, backend }) => {
  await openAs(page, 'demo', '/portfolio');
  for (const name of ['Withdraw', /^(Ethereum|ETH)/, /^Ethereum/]) await button(page, name).click();
  await expect(page.getByText(/ available$/)).toBeVisible();
  await page.keyboard.type('0.1');
  await button(page, 'Review').click();
  // The handler is the promise's own resolve function, so the request is caught and stays
  // unanswered until the test lets it go. That keeps the withdrawal in the middle of being sent.
  const held = new Promise<Route>((hold) => void page.route('**/withdrawals', hold));
  await button(page, 'Confirm withdrawal').click();
  const request = await held;
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Review withdrawal' })).toBeVisible();
  // Passes the request on to the other handlers or the network, so the backend receives it now.
  // The count of one below shows that going back caused no second withdrawal.
  await request.fallback();
  await expect(page.getByText('Your withdrawal is on its way')).toBeVisible();
  expect(await backend.calls('POST /withdrawals')).toBe(1);
});
