/*
 * Runs the trade screens against a sandbox backend and checks what a customer sees and can press.
 * Each test first bends the backend by situations, holdings or faults, or opens a screen and bends
 * it afterwards. Where that happens matters: what is changed after the screen has opened plays a
 * change in the middle of an order.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { reviewToken } from '../../../../testing/money/roads';
import { findButton } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import { store } from '../../../base/store';

const sandbox = runSandbox();

// Holds, faults and holdings set by one test would otherwise reach the next.
beforeEach(() => sandbox.reset());

/**
 * Opens the review directly, without the screen where an amount is typed. The amount is passed
 * twice: in the request it is what gets quoted, beside it what the customer typed.
 */
async function openPurchase(amount: string) {
  const request = {
    type: 'QUOTE_TYPE_BUY',
    tokenId: 'token-lumo',
    fundingSource: 'FUNDING_SOURCE_USDC',
    amount,
    displayCurrency: 'USD',
  } as const;
  const params = {
    tradeType: 'buy',
    request,
    inputAsset: { asset: 'USDC', asset_class: 'currency' },
    amount,
  } as const;
  await renderRoute('DexTrade', {
    customer: 'demo@vorlan.test',
    params: { screen: 'DexReview', params },
  });
}

const submitState = (name: string) => screen.getByTestId('SubmitDexOrder').getAttribute(name);

// The quote for 1 brings nothing after fees, so useReview prepares no order and the button stays
// disabled.
test('a purchase that the fees would eat up can’t be ordered', async () => {
  await openPurchase('1');
  await screen.findByText(/The fees would take all of it/);
  expect(submitState('aria-disabled')).toBe('true');
});

test.each([
  ['USDC', 'demo@vorlan.test', 'This balance is on hold for a few days'],
  ['dollars', 'empty@vorlan.test', /^Your balance is on hold .* what it buys/],
])('%s on hold buy none, which is told before an amount is typed', async (_, customer, told) => {
  // Both rows give the second customer 500 USD; it matters for the row about dollars.
  await sandbox.situations({ [customer]: ['withdrawalHolds'] });
  const holdings = [{ asset: 'USD', amount: '500' }];
  await sandbox.control('giveHoldings', { email: 'empty@vorlan.test', holdings });
  const params = { tradeType: 'buy', tokenId: 'token-lumo' } as const;
  await renderRoute('DexTrade', { customer, params: { screen: 'DexTradeDefine', params } });
  await screen.findByText(told);
});

// With a limit of 100, “Max” has to type 99 and not 100. The pattern wants a non-digit after 99,
// so 99.00 passes while 990 doesn't.
test('“Max” beside a hold leaves room for prices that fall', async () => {
  const result = { limit: { limit: '100', balance: '13000' } };
  await sandbox.fault({ route: 'GET /withdrawals/limits', body: { result, errors: [] } });
  const params = { tradeType: 'buy', tokenId: 'token-lumo' } as const;
  await renderRoute('DexTrade', {
    customer: 'demo@vorlan.test',
    params: { screen: 'DexTradeDefine', params },
  });
  await screen.findByText(/^All but .* is on hold/);
  fireEvent.click(await findButton('Max'));
  await waitFor(() => expect(screen.getByTestId('TradeAmount').textContent).toMatch(/^99\D/));
});

test('an account that can’t be read keeps nobody from ordering', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 500 });
  await openPurchase('100');
  await waitFor(() => expect(submitState('aria-disabled')).not.toBe('true'));
});

test('whoever may not trade any more hears it, and the next press leads to what is due', async () => {
  await reviewToken('50')('demo@vorlan.test');
  const submit = await findButton('SubmitDexOrder');
  // Comes after the review has opened, so the change isn't known to the screen until the order is
  // sent.
  await sandbox.situations({ 'demo@vorlan.test': ['unverified'] });
  fireEvent.click(submit);
  await screen.findByText(/^Your account can’t trade at the moment/);
  // waitFor repeats the press together with the check until a press has led away from the review.
  await waitFor(() => {
    fireEvent.click(screen.getByTestId('SubmitDexOrder'));
    expect(getCurrentRoute()).not.toBe('DexReview');
  });
});

test('whoever is ordering as the tokens are switched off hears how it ended', async () => {
  await reviewToken('50')('demo@vorlan.test');
  const submit = await findButton('SubmitDexOrder');
  // The delay of a second keeps the order unanswered while the flag is switched off below.
  await sandbox.fault({ route: 'POST /v1/consumer-dex/order', delayMs: 1000 });
  fireEvent.click(submit);
  act(() => {
    setMockedFlags({ dexEnabled: false });
    void store.dispatch({ type: 'FLAGS' });
  });
  await screen.findByText(/^Your order to buy/);
  fireEvent.click(await screen.findByText('View order'));
  await screen.findByTestId('DexOrderStatus');
});
