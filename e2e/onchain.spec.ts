/*
 * Trades tokens on-chain in the browser, from the token's screen through amount, review and wallet
 * code to the finished order. Besides what the customer reads, the tests count the calls that
 * reach the order route, because a double press or a lost answer must not buy or sell twice.
 * Faults are set just before the press they concern, so that the steps leading there run
 * undisturbed.
 */
import type { Page } from '@playwright/test';
import { expect, hurry, openAs, passTime, test } from './test';

/**
 * The code goes to the keyboard without a field being clicked, so the entry has to be on the
 * screen first. The sixth digit is enough to submit it. Waiting until it is gone keeps later key
 * strokes and presses from landing in it.
 */
async function enterWallet(page: Page) {
  await expect(page.getByTestId('WalletCodeEntry')).toBeVisible();
  await page.keyboard.type('123456');
  await expect(page.getByTestId('WalletCodeEntry')).toBeHidden();
}

test('a first token is bought from a new wallet, once, and its order is followed', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/');
  await expect(page.getByText('Bitcoin', { exact: true })).toBeVisible();
  await page.getByText('On-chain', { exact: true }).click();
  await page.getByText('Lumo', { exact: true }).click();
  const token = page.getByTestId('DexAssetScreen');
  // Over the chart, the pointer would ask for an earlier price.
  await page.mouse.move(0, 0);
  await expect(token.getByTestId('AssetPrice')).toContainText('$1.84');
  await expect(token.getByTestId('DexSecurity')).toContainText('Can’t be made');
  await token.getByRole('button', { name: 'Buy', exact: true }).click();
  await page.getByRole('button', { name: 'Continue' }).click();

  const define = page.getByTestId('DexDefineView');
  await expect(define.getByText('You can buy for up to')).toBeVisible();
  await page.keyboard.type('50');
  // The estimate is less than a plain division gives: 50 / 1.84 would be about 27.17, while
  // 26.2228 tokens at $1.84 are worth about $48.25.
  await expect(define.getByTestId('DexEstimate')).toHaveText('26.2228 LUMO');
  await define.getByRole('button', { name: 'Review order' }).click();
  await enterWallet(page);

  const review = page.getByTestId('DexReview');
  await expect(review.getByTestId('DexReviewAmount')).toHaveText('≈ 26.2228 LUMO');
  // Two quick presses must make one order, which the count of calls below confirms.
  await review.getByTestId('SubmitDexOrder').dblclick();
  await hurry(page, () =>
    expect(page.getByText(/Your order to buy .*50.00 of Lumo/)).toBeVisible(),
  );
  // Counted after the order is announced, since an earlier count could miss a second call still on
  // its way.
  expect(await backend.calls('POST /v1/consumer-dex/order')).toBe(1);

  await page.getByText('View order').click();
  await hurry(page, () => expect(page.getByTestId('DexOrderStatus')).toContainText('Completed'));
  await page.getByRole('button', { name: 'Back' }).last().click();
  await token.getByText('Orders', { exact: true }).click();
  await expect(token.getByTestId('DexOrderRow').first()).toContainText('50.00 USDC');
});

test('a holding is sold whole, though the answer is lost, and shows in the portfolio', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/token/token-quill');
  const token = page.getByTestId('DexAssetScreen');
  await token.getByRole('button', { name: 'Open your wallet' }).click();
  await enterWallet(page);
  await expect(token.getByTestId('DexHolding')).toContainText('18.5 QUILL');
  await token.getByRole('button', { name: 'Sell', exact: true }).click();

  const define = page.getByTestId('DexDefineView');
  await expect(define.getByText('You hold $233.10')).toBeVisible();
  // 90 cents more than is held, which has to be refused in words. The 100% button then replaces
  // the amount with the whole holding, and the estimate is exactly the 18.5 held, with nothing
  // lost by converting dollars back into tokens.
  await page.keyboard.type('234');
  await expect(define.getByText('You have only $233.10')).toBeVisible();
  await define.getByRole('button', { name: '100%' }).click();
  await expect(define.getByTestId('DexEstimate')).toHaveText('18.5 QUILL');
  await define.getByRole('button', { name: 'Review order' }).click();

  await expect(page.getByTestId('DexReviewAmount')).toHaveText('18.5 QUILL');
  // The order arrives but its answer does not. The sale must still be reported, with one call to
  // the route, so the result has to be learned in another way than by ordering again.
  await backend.fault({ route: 'POST /v1/consumer-dex/order', loseAnswer: true, times: 1 });
  await page.getByTestId('SubmitDexOrder').click();
  await hurry(page, () => expect(page.getByText(/Your order to sell .* of Quill/)).toBeVisible());
  expect(await backend.calls('POST /v1/consumer-dex/order')).toBe(1);
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await page.getByTestId('DexHolding-LUMO').click();
  await expect(page.getByTestId('DexHolding')).toContainText('250 LUMO');
});

test('an expired price, a lost answer and a reload each end truthfully', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/token/token-ferno');
  await page.getByRole('button', { name: 'Buy', exact: true }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByTestId('DexDefineView')).toContainText('You can buy for up to');
  await page.keyboard.type('20');
  await page.getByRole('button', { name: 'Review order' }).click();
  await enterWallet(page);
  const submit = page.getByTestId('SubmitDexOrder');
  await expect(submit).toBeEnabled();
  // 61 seconds are enough for the offered price to expire. The button for a new price then stands
  // where the order could be submitted.
  await passTime(page, 61_000);
  await page.getByRole('button', { name: 'Get a new price' }).click();

  const accept = 'PUT /v1/consumer-dex/quote/{quoteId}/accept';
  // Losing the answer to the acceptance is a different case from losing the answer to the order.
  // No order has been sent yet, so the screen may say that nothing was ordered, and the count of 0
  // proves it.
  await backend.fault({ route: accept, loseAnswer: true, times: 1 });
  await submit.click();
  await expect(page.getByText('That didn’t work, and nothing was ordered')).toBeVisible();
  expect(await backend.calls('POST /v1/consumer-dex/order')).toBe(0);

  // This time the order itself goes out, so the screen must admit that the result is not known.
  await backend.fault({ route: 'POST /v1/consumer-dex/order', loseAnswer: true, times: 1 });
  // Or the order could be found before the page is left.
  await backend.fault({ route: 'GET /v1/consumer-dex/orders', drop: true });
  await expect(submit).toBeEnabled();
  await submit.click();
  await expect(page.getByText('Waiting for the result of your order')).toBeVisible();
  // Loading another page discards what the old one held in memory, so the waiting order has to be
  // taken up again after the load. The dropped lookups have no limit of times and go on until the
  // faults are ended.
  await page.goto('/portfolio');
  await backend.endFaults();
  await hurry(page, () =>
    expect(page.getByText('Your last on-chain order is placed')).toBeVisible(),
  );
});

test('the search and Explore find tokens that the exchange does not list', async ({ page }) => {
  await openAs(page, 'demo', '/#/explore/crypto');
  await page.getByText('Before the exchanges list them').click();
  await expect(page.getByTestId('DexAssetScreen')).toContainText('Lumo');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByText('Search', { exact: false }).first().click();
  await page.getByRole('searchbox').fill('ferno');
  // Restricted to the on-chain matches, since the same name might appear elsewhere on the page.
  await page.getByTestId('OnChainMatches').getByText('Ferno', { exact: true }).click();
  await expect(page.getByTestId('DexAssetScreen').last()).toContainText('Ferno');
});
