/*
 * Opens and closes futures positions in a browser and checks the balance to the cent, and what
 * happens when an order is refused, loses its answer or never arrives. The tests begin with the
 * same draft of a long Bitcoin position. Those about failures then count calls to the backend, so
 * that neither a sale nor an order is repeated unasked.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, passTime, takesPresses, test } from './test';

/**
 * A string matches part of a name here, so the key '0' would also fit '$50'; the last match in the
 * document is taken.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();
/**
 * Drops all but the digits, so '$1,234.56' gives 123456. That is cents only where the text shows
 * two decimals and no other figure: '$50' would give 50.
 */
const centsIn = (text: string | null) => Number(text?.replace(/\D/g, ''));

/** On the way to a first order stand the terms. */
async function draftLong(page: Page) {
  await openAs(page, 'demo', '/futures');
  await page.getByTestId('FuturesContractSelect').getByText('Bitcoin', { exact: true }).click();
  await press(page, 'Long');
  await press(page, 'Accept and continue');
  await expect(page.getByTestId('FuturesAmountScreen')).toBeVisible();
}

async function readDollars(page: Page): Promise<number> {
  await page.getByTestId('SelectedPaymentMethod').click();
  const dollars = page.getByTestId('FuturesPaymentMethod-USD');
  const cents = centsIn(await dollars.getByText('$').textContent());
  // Choosing dollars closes the list again, and leaves them as the way to pay.
  await dollars.click();
  await expect(dollars).toBeHidden();
  return cents;
}

test('a long position is opened and closed, and the balance is right to the cent', async ({
  page,
}) => {
  await draftLong(page);
  const before = await readDollars(page);
  await press(page, '$50');
  await page.getByTestId('Submit button').click();
  await press(page, 'Open long position');
  await press(page, /^View position/);
  await press(page, 'Close position');
  await page.getByTestId('ConfirmClosePosition').click();
  const back = page.getByText(/is back in your USD balance/);
  const returned = centsIn(await back.textContent());
  // More than 40 of the 50 dollars must come back, which also keeps a misread sum out of the
  // balance check below.
  expect(returned).toBeGreaterThan(4000);
  await press(page, 'Got it');
  await expect(back).toBeHidden();
  await takesPresses(page);
  await press(page, 'Long');
  await expect(page.getByTestId('FuturesAmountScreen')).toBeVisible();
  // With $1,000.00 before and $49.50 returned, 100000 - 5000 + 4950 makes 99950 cents. It is
  // polled because the balance may be refreshed late.
  await expect.poll(() => readDollars(page)).toBe(before - 5000 + returned);
});

test('bitcoin that was sold for an order that fails is never sold again', async ({
  page,
  backend,
}) => {
  await draftLong(page);
  await page.getByTestId('SelectedPaymentMethod').click();
  await page.getByTestId('FuturesPaymentMethod-BTC').click();
  for (const key of ['1', '0', '0']) await press(page, key);
  await page.getByTestId('Submit button').click();
  const order = 'POST /derivatives/api/v4/send-consumer-order-group';
  // The order is refused once, after the bitcoin has been sold, so the second press has to use the
  // dollars from that sale.
  await backend.fault({
    route: order,
    status: 429,
    body: { error: 'Too many requests' },
    times: 1,
  });
  await press(page, 'Open long position');
  await expect(page.getByText(/Your money is in your USD balance/)).toBeVisible();
  await press(page, 'Open long position');
  // Less than was typed where the price has fallen before the sale.
  await expect(page.getByText(/^You opened a \$(1,000|99\d)\.\d\d BTC position/)).toBeVisible();
  // Two presses but one quote: the second order was paid from the balance.
  expect(await backend.calls('POST /instant/quote/{quoteId}')).toBe(1);
});

test('an order whose answer is lost is found, and sent once', async ({ page, backend }) => {
  await draftLong(page);
  // Fifty dollars open a position of $500.00, ten times as much, which the last text of the test
  // shows.
  await press(page, '$50');
  await page.getByTestId('Submit button').click();
  const order = 'POST /derivatives/api/v4/send-consumer-order-group';
  await backend.fault({ route: order, loseAnswer: true });
  await page.getByRole('button', { name: 'Open long position' }).dblclick();
  await expect(page.getByText(/^You opened a \$500\.00 BTC position/)).toBeVisible();
  expect(await backend.calls(order)).toBe(1);
});

test('an order that never arrived is not sent again unawares, and holds nobody back', async ({
  page,
  backend,
}) => {
  await draftLong(page);
  await press(page, '$50');
  await page.getByTestId('Submit button').click();
  const order = 'POST /derivatives/api/v4/send-consumer-order-group';
  await backend.fault({ route: order, drop: true, times: 1 });
  await press(page, 'Open long position');
  await expect(page.getByText('Opening your position…')).toBeVisible();
  await passTime(page, 30_000);
  await expect(page.getByTestId('UnknownOutcome')).toBeVisible();
  await press(page, 'Back');
  await page.getByTestId('Submit button').click();
  await expect(page.getByTestId('EarlierFuturesOrder')).toBeVisible();
  await passTime(page, 30_000);
  await expect(page.getByText('We can’t find your last order')).toBeVisible();
  // Checked before going on: the one call is the dropped order, and neither waiting nor returning
  // to the review has sent another.
  expect(await backend.calls(order)).toBe(1);
  await press(page, 'Go on');
  await press(page, 'Open long position');
  await expect(page.getByText(/^You opened a \$500\.00 BTC position/)).toBeVisible();
});
