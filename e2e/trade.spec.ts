/*
 * Buys bitcoin for 100 dollars in the browser while the backend is told to fail, delay or refuse,
 * and checks what the customer is told and what the balances did. reviewBuy notes the balances,
 * walks to the review and returns an order that shares them. Its confirm must run before its
 * expectOrders, because it stores the amount that is compared later. expectOrders loads the
 * portfolio anew, so checks on the screen under test come before it.
 */
import type { Page, Request } from '@playwright/test';
import { Decimal } from 'decimal.js';
import {
  expect,
  hurry,
  openAs,
  openTab,
  passTime,
  pressUntil,
  signIn,
  takesPresses,
  test,
} from './test';

const QUOTE = 'POST /instant/quote';
const EXECUTE = 'POST /instant/quote/{quoteId}';
const STATUS = 'GET /instant/quote/{quoteId}';

/**
 * Taking the last match lets several buttons share a name without a strict mode error. For a
 * regular expression, exact has no effect, so such patterns carry their own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
/**
 * Drops currency signs, letters and thousands commas: "$1,250.50" becomes "1250.50", which Decimal
 * can parse.
 */
const digitsOf = (text: string) => text.replace(/[^\d.]/g, '');

/** What the ledger holds, as the portfolio is told it after a fresh start. */
async function readBalances(
  page: Page,
  open: () => Promise<unknown> = () => page.goto('/portfolio'),
) {
  let held: { asset: string; cash_balance: string }[] | undefined;
  // The route has to be in place before open loads the page. It reads the answer in passing and
  // hands it on unchanged. With times: 1, later loads during the test cannot overwrite these
  // balances.
  await page.route(
    '**/portfolio/detail*',
    async (route) => {
      const response = await route.fetch();
      held = (await response.json()).result.assets;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await open();
  // Without this wait, held could still be undefined, and both balances would be read as 0.
  await expect(page.getByTestId('Holding-BTC')).toBeVisible();
  // An asset that is not listed counts as 0, so a first purchase can be compared too.
  const of = (code: string) =>
    new Decimal(held?.find(({ asset }) => asset === code)?.cash_balance ?? 0);
  return { usd: of('USD'), btc: of('BTC') };
}

async function defineBuy(page: Page, payWith?: RegExp) {
  await button(page, 'Trade').click();
  await page.getByRole('dialog', { name: 'Trade' }).getByRole('button', { name: /^Buy/ }).click();
  await button(page, /^Bitcoin BTC/).click();
  if (payWith) {
    await page.getByTestId('PaymentMethodButton').click();
    await page.getByTestId('PaymentMethodPanel').getByLabel(payWith).click();
  }
  await button(page, '$100').click();
  await button(page, 'Review order').click();
}

/** Up to the review of bitcoin for 100 dollars. */
async function reviewBuy(page: Page, payWith?: RegExp) {
  // Signing in and reading the starting balances share one page load, before anything is ordered.
  const before = await readBalances(page, () => openAs(page, 'demo', '/portfolio'));
  await defineBuy(page, payWith);
  const submit = page.getByTestId('SubmitOrder');
  // Stays '0' until confirm runs; expectOrders(1) before that would expect no bitcoin at all.
  let bought = '0';
  return {
    // The amount is read last before the press, so it belongs to the price being accepted. Each
    // call replaces the former amount, so after a second attempt only the latest one is compared.
    async confirm() {
      // Until a new price is there, the review shows the former amount.
      await expect(submit).toBeEnabled();
      await expect(page.getByTestId('ReviewTotal')).toHaveText('$100.00');
      bought = digitsOf(await page.getByTestId('ReviewAmount').innerText());
      // Two quick presses: if each of them ordered, the balances would move twice.
      await submit.dblclick();
    },
    async expectOrders(count: 0 | 1) {
      const { usd, btc } = await readBalances(page);
      // Compared as exact decimal strings, without rounding: for "0.00150000" bought, one order
      // must add "0.0015", and none must add "0".
      expect(btc.minus(before.btc).toFixed()).toBe(Decimal.mul(bought, count).toFixed());
      // With payWith the money comes from elsewhere, so the cash must not move even when the order
      // succeeds. Without it, one order takes exactly 100.
      expect(before.usd.minus(usd).toNumber()).toBe(payWith ? 0 : 100 * count);
    },
  };
}

async function outlastPatience(page: Page) {
  // Time moves on only once the waiting is on screen, or the 30 seconds could pass before the app
  // begins to wait.
  await expect(page.getByText('Waiting for the result of your order…')).toBeVisible();
  await passTime(page, 30_000);
}

test('a buy changes the portfolio by exactly what the review said', async ({ page, backend }) => {
  const order = await reviewBuy(page);
  const cash = page.getByTestId('Holding-USD');
  // The first dollar amount with cents in the row, read as text while the review is open. This is
  // the portfolio's own display, apart from the ledger that readBalances looks at.
  const cashBefore = (await cash.textContent())?.match(/\$[\d,]+\.\d\d/)?.[0] ?? '';
  await order.confirm();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  await button(page, 'Done').click();
  // "$1,250.50" leads to 1150.5, which is then written "1,150.50" to match the row.
  const left = Decimal.sub(digitsOf(cashBefore), 100).toNumber();
  await expect(cash).toContainText(left.toLocaleString('en-US', { minimumFractionDigits: 2 }));
  await order.expectOrders(1);
  // The double click in confirm must have led to a single call.
  expect(await backend.calls(EXECUTE)).toBe(1);
});

test('a quote that fails, and then expires, is offered anew', async ({ page, backend }) => {
  // Set before the review opens, so that its first request for a price already fails.
  await backend.fault({ route: QUOTE, status: 500 });
  const order = await reviewBuy(page);
  await hurry(page, () => expect(page.getByText('We couldn’t get a price')).toBeVisible());
  await backend.endFaults();
  await pressUntil(button(page, 'Try again'), page.getByText(/This price holds/));
  await backend.control('expireQuotes');
  await button(page, 'Get a new price').click();
  // The answer is lost but the order is not: the app still has to report the purchase, and the
  // balances must show it once.
  await backend.fault({ route: EXECUTE, loseAnswer: true });
  await order.confirm();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  await order.expectOrders(1);
});

test('a double tap on a new price does not order at it', async ({ page, backend }) => {
  await reviewBuy(page);
  // The quote may expire only after its price is shown, or the review might not have one to lose.
  await expect(page.getByText(/This price holds/)).toBeVisible();
  await backend.control('expireQuotes');
  // The second tap comes as the button changes, whatever the machine's speed.
  const isHeld = page.evaluate(
    () =>
      new Promise((resolve) => {
        const has = (id: string) => document.querySelector(`[data-testid="${id}"]`) !== null;
        // Remembers that the submit button has been away. Without it, the button of the old price
        // would count as the new one.
        let hasExpired = false;
        new MutationObserver(() => {
          hasExpired ||= !has('SubmitOrder');
          // Looks at the shield in the same callback that first sees the button back, so a shield
          // added in a later batch of changes gives false.
          if (hasExpired && has('SubmitOrder')) resolve(has('PressShield'));
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );
  // The observer was started without await, because its promise settles only through what this
  // press sets off.
  await button(page, 'Get a new price').click();
  expect(await isHeld).toBe(true);
});

test('a session that ends under an order leaves its outcome for the next sign-in', async ({
  page,
  backend,
}) => {
  const order = await reviewBuy(page);
  // With the status unreadable, the order stays open long enough for the session to end under it.
  await backend.fault({ route: STATUS, status: 500 });
  await order.confirm();
  await expect(page.getByText('Waiting for the result of your order…')).toBeVisible();
  // Comes before endFaults, so that the session is hit while the outcome is still unknown; the
  // other way round, the app could learn it first.
  await backend.fault({ route: 'sessions' });
  await backend.endFaults();
  await expect(page.getByTestId('ReviewScreen')).toBeHidden();
  await openTab(page, 'Home');
  await signIn(page);
  await expect(heading(page, 'Your last order went through')).toBeVisible();
  await order.expectOrders(1);
});

test('a Canadian is asked for the certification once', async ({ page, backend }) => {
  await backend.situations({ 'demo@vorlan.test': ['canadian'] });
  const order = await reviewBuy(page);
  // Pressed with the box unticked, which must give the hint instead of going on.
  await button(page, 'Certify').click();
  await expect(page.getByText('Tick the box if this is true of you.')).toBeVisible();
  await page.getByRole('checkbox').click();
  // Slows only the next reading of the declaration, so the box has to stay away even while that
  // answer is under way.
  await backend.fault({ route: 'GET /account/declaration', delayMs: 2000, times: 1 });
  await button(page, 'Certify').click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await button(page, 'Back').click();
  // The second review must not ask again: confirm waits for an enabled submit button and does not
  // certify.
  await button(page, 'Review order').click();
  await order.confirm();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
});

test('after a 500 nothing is paid, and the amount is still there', async ({ page, backend }) => {
  const order = await reviewBuy(page);
  await backend.fault({ route: EXECUTE, status: 500 });
  await order.confirm();
  await expect(heading(page, 'Your order didn’t go through')).toBeVisible();
  await page.getByTestId('go_back_button').click();
  // The form must have kept its 100, so that the customer can try again without typing.
  await expect(page.getByTestId('TradeAmount')).toContainText('100');
  await order.expectOrders(0);
});

test('an outcome that can’t be read is told as unknown, and found out before the next order', async ({
  page,
  backend,
}) => {
  const order = await reviewBuy(page);
  await backend.fault({ route: EXECUTE, loseAnswer: true, times: 1 });
  // Together with the lost answer this closes both ways to the outcome, although the order itself
  // went through.
  await backend.fault({ route: STATUS, status: 500 });
  await order.confirm();
  await outlastPatience(page);
  await expect(page.getByTestId('UnknownOutcome')).toBeVisible();
  // The status still fails, so a second full wait has to end in the firmer message.
  await button(page, 'Check again').click();
  await outlastPatience(page);
  await expect(heading(page, /still can’t tell/)).toBeVisible();
  await page.getByTestId('go_back_button').click();

  // Whoever doesn't wait for the answer can't order either.
  await button(page, 'Review order').click();
  await expect(heading(page, 'Checking your last order')).toBeVisible();
  await takesPresses(page);
  // Escape is sent once and not repeated, hence the wait before it.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('ReviewScreen')).toBeHidden();

  await button(page, 'Review order').click();
  await expect(heading(page, 'Checking your last order')).toBeVisible();
  // Lifted only while the check is on screen, so that its result has to appear there by itself.
  await backend.endFaults();
  await expect(heading(page, 'Your last order went through')).toBeVisible();
  await button(page, 'Got it').click();
  await expect(page.getByTestId('ReviewScreen')).toBeHidden();
  await order.expectOrders(1);
  // The review was opened three times, but only the first visit sent an order.
  expect(await backend.calls(EXECUTE)).toBe(1);
});

test('a reload while the status is awaited tells that the order went through', async ({
  page,
  backend,
}) => {
  const order = await reviewBuy(page);
  await backend.fault({ route: STATUS, status: 500 });
  await order.confirm();
  await expect(page.getByText('Waiting for the result of your order…')).toBeVisible();
  // Drops all state in memory, so the app has to know of the open order from elsewhere.
  await page.reload();
  await expect(heading(page, 'Checking your last order')).toBeVisible();
  await backend.endFaults();
  await expect(heading(page, 'Your last order went through')).toBeVisible();
  await order.expectOrders(1);
  // expectOrders has loaded the app again, and an outcome already told must not come up twice.
  await expect(page.getByTestId('UnsettledSheet')).toBeHidden();
});

test('a request that is overtaken by a reload buys nothing when it arrives', async ({ page }) => {
  const order = await reviewBuy(page);
  const held = new Promise<Request>((resolve) => {
    // The POST is neither continued nor answered, so it hangs in the browser until the reload
    // abandons it. Other methods pass through, and the app can still read the status.
    void page.route('**/instant/quote/Q*', (route) =>
      route.request().method() === 'POST' ? resolve(route.request()) : route.continue(),
    );
  });
  await order.confirm();
  const request = await held;
  await page.reload();
  await expect(heading(page, 'Your last order didn’t go through')).toBeVisible();
  // Sends the held request now, after the app has settled the matter. The backend has to turn it
  // down, or the customer would own bitcoin that was reported as not bought.
  expect(await (await page.request.fetch(request)).text()).toContain('Quote cancelled');
  await order.expectOrders(0);
});

test.describe('a card that asks for 3-D Secure', () => {
  const bankPage = (page: Page) => page.getByTestId('CardCheck').frameLocator('iframe');
  // Pairs what is done during the check with the heading it must lead to. The reload ends in the
  // wording for a last order, since the running one is lost with the page.
  const ENDS = {
    approved: [(page: Page) => bankPage(page).getByText('Approve').click(), 'You bought Bitcoin'],
    refused: [
      (page: Page) => bankPage(page).getByText('Refuse').click(),
      'Your card payment failed',
    ],
    abandoned: [(page: Page) => button(page, 'Close').click(), 'Payment cancelled'],
    'cut off by a reload': [(page: Page) => page.reload(), 'Your last order didn’t go through'],
  } as const;

  for (const [name, [end, told]] of Object.entries(ENDS)) {
    test(`is ${name}`, async ({ page }) => {
      const order = await reviewBuy(page, /3220/);
      await order.confirm();
      await expect(bankPage(page).getByText('Confirm your payment')).toBeVisible();
      // Banks need them: a page without an origin could have none, and would throw.
      await bankPage(page)
        .locator('body')
        .evaluate(() => document.cookie);
      // Only the bank's own frame can end the check.
      await page.evaluate(() => window.postMessage('3ds-finished', '*'));
      await end(page);
      await expect(heading(page, told)).toBeVisible();
      // Only the approved check adds bitcoin; the cash stays the same in all four cases, because a
      // card was chosen.
      await order.expectOrders(name === 'approved' ? 1 : 0);
    });
  }
});

test('a second tab leaves alone what the card’s bank still asks about in the first', async ({
  page,
  context,
}) => {
  const order = await reviewBuy(page, /3220/);
  await order.confirm();
  const approve = page.getByTestId('CardCheck').frameLocator('iframe').getByText('Approve');
  await expect(approve).toBeVisible();
  const second = await context.newPage();
  // Beside another page, a busy machine leaves it no idle moment for long.
  await second.addInitScript(() => Reflect.deleteProperty(window, 'requestIdleCallback'));
  await second.goto('/');
  await expect(second.getByTestId('HomeScreen')).toBeVisible();
  // The second tab finds the same open order and has to keep checking, without settling it while
  // the first tab still waits for the bank.
  await expect(heading(second, 'Checking your last order')).toBeVisible();
  await approve.click();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  await expect(heading(second, 'Your last order went through')).toBeVisible();
  await second.close();
  await order.expectOrders(1);
});

test('a payment that came too late is spent from the balance, and not charged again', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'demo@vorlan.test': ['paymentTooLate'] });
  const order = await reviewBuy(page, /4242/);
  await order.confirm();
  await page.getByTestId('go_back_button').click();
  await expect(page.getByTestId('PaymentMethodButton')).toContainText('USD balance');
  await button(page, 'Review order').click();
  await order.confirm();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  // A card was chosen at first, so the cash must end where it began: the 100 dollars that arrived
  // late are the 100 the second order spends.
  await order.expectOrders(1);
});

test('after too many declines the customer pays with the wallet', async ({ page, backend }) => {
  const order = await reviewBuy(page, /4242/);
  await backend.situations({ 'demo@vorlan.test': ['tooManyDeclines'] });
  await order.confirm();
  await button(page, 'Choose another way to pay').click();
  // Lifted before the next attempt, which would otherwise meet the same declines.
  await backend.situations({ 'demo@vorlan.test': [] });
  await page.getByTestId('PaymentMethodPanel').getByLabel('Google Pay').click();
  await button(page, 'Review order').click();
  await order.confirm();
  await button(page, 'Pay').click();
  await expect(heading(page, 'You bought Bitcoin')).toBeVisible();
  // The order still counts as paid from outside, which fits the wallet as well: no cash may leave
  // the balance.
  await order.expectOrders(1);
});
