/*
 * Plays the earn flow as a customer would, against a sandbox backend. A test prepares the backend
 * with situations, faults or a shifted clock, opens a route and presses buttons by their
 * accessible names; it then checks the text on the page, the current route or how often the
 * backend was called. The backend is shared and reset before each test. Presses and text checks
 * wait for the app to catch up, so what counts is whether a fault is set before or after a step.
 */
import { setQuote } from '@frontend/app-core';
import { EarnMode } from '@frontend/earn-sdk';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { accountPreferencesLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { createScheduledAction } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createOrder } from '../../../../sandbox/testing/trades';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import type { RootParamList } from '../../../base/navigation/routes';
import { walletPayService } from '../../../trading/trade/payment/WalletPayService';
import { unsettledMoveOf } from './submission/unsettledMoves';

const backend = runSandbox();
const ALLOCATE = 'POST /earn/strategies/{strategyId}/allocate';
const BUY = 'POST /instant/quote/{quoteId}';

/**
 * Given params are spread last and win over the defaults, even when undefined: `strategyId:
 * undefined` removes 'bonded-SOL' and leaves the strategy open.
 */
const open = (
  params: Partial<RootParamList['EarnAmountInputFlow']>,
  customer = 'demo@vorlan.test',
) => {
  return renderRoute('EarnAmountInputFlow', {
    customer,
    params: { mode: EarnMode.allocate, asset: 'SOL', strategyId: 'bonded-SOL', ...params },
  });
};

/**
 * Retries while the button is absent, ambiguous or disabled, so a press also waits for the data
 * that enables it.
 */
const findEnabled = (name: string) =>
  waitFor(() => {
    const button = screen.getByRole('button', { name });
    // The attribute is text, and a button without it counts as enabled.
    expect(button.getAttribute('aria-disabled')).not.toBe('true');
    return button;
  });
const press = async (name: string) => fireEvent.click(await findEnabled(name));
/**
 * The text of the page comes without separators between elements, which is why patterns below run
 * words together, as in "rate8-9%".
 */
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

beforeEach(() => backend.reset());
// Puts back `fetch` and the wallet service where a test has replaced them.
afterEach(() => jest.restoreAllMocks());

test('an amount is staked once, although the button is pressed twice and the answer is lost', async () => {
  await open({});
  await shows(/available/);
  await press('2');
  await press('Review');
  await shows(/Stake 2.00 SOL and earn 5-7%.*Promotional rate8-9% until .*Up to 0.142/);
  // Set after the review is shown and before the press, so that it meets the stake itself.
  await backend.fault({ route: ALLOCATE, loseAnswer: true });
  const confirm = await findEnabled('Stake');
  // Both clicks go to the same element with no wait between them, as a hasty double press would.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await shows(/You moved 2\S*\sSOL to Earn/);
  // The success text would look the same after two stakes; only the count tells them apart.
  expect(await backend.calls(ALLOCATE)).toBe(1);
});

test('nothing that led to a stake waits behind its success', async () => {
  const choice = { asset: 'SOL', mode: EarnMode.allocate, entryPoint: 'Asset' } as const;
  await renderRoute('EarnStrategySelectionScreen', {
    customer: 'demo@vorlan.test',
    params: choice,
  });
  const amount = { strategyId: 'bonded-SOL', skipToReview: true, nativeAmount: '2' };
  // The flow is opened on top of the selection screen, which gives the stack something that has to
  // be gone at the end.
  act(() => navigationRef.current?.navigate('EarnAmountInputFlow', { ...choice, ...amount }));
  await press('Stake');
  await shows(/You moved 2\S*\sSOL to Earn/);
  // An array has to match in length too, so one route left between the list and the success sheet
  // fails the test.
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject(
    ['HomeTabs', 'EarnView', 'SuccessSheet'].map((name) => ({ name })),
  );
});

test('an order that waits to sell what is staked is named, and none that has enough left', async () => {
  await open({});
  await shows(/available/);
  // A sale at one dollar or less, which the review words as "At $1.00 or below".
  const trigger = {
    type: 'price',
    condition: 'lte',
    target_price: '1',
    quote_asset: 'USD',
  };
  // After 2 SOL are staked, enough is left to sell 0.5 but not 200, so just the second order
  // deserves a warning.
  for (const amount of ['0.5', '200']) {
    // The amount also serves as the request id, which keeps the two orders distinct.
    const action = { type: 'sell', ...createOrder('SOL', 'USD', amount) };
    await createScheduledAction({ payload: { request_id: amount, action, trigger } as never });
  }
  await press('2');
  await press('Review');
  await shows(/At \$1.00 or below · 200/);
  // With no match the result is null, and the length check fails as well, so this asks for exactly
  // one warning.
  expect(document.body.textContent?.match(/too little left to sell/g)).toHaveLength(1);
});

test('the rate of a fixed term is told as one that holds', async () => {
  await open({ asset: 'USDC', strategyId: 'timed-USDC', skipToReview: true, nativeAmount: '200' });
  // Pressing the rate opens its explanation.
  fireEvent.click(await screen.findByText('5-5.5%'));
  await screen.findByText(/holds until the end of the term/);
});

test.each([
  ['unverified', /Tell us about yourself/],
  ['tradingCoolOff', /24 hours/],
] as const)('who is %s and may not stake yet reads so before the form', async (situation, text) => {
  // The situation has to be in place before the flow opens, since the refusal is expected without
  // typing or pressing anything.
  await backend.situations({ 'demo@vorlan.test': [situation] });
  await open({});
  await shows(text);
});

test('who may not trade can still take out what they have staked', async () => {
  // The same situation that keeps a customer from staking in the test above must not hold back a
  // withdrawal.
  await backend.situations({ 'demo@vorlan.test': ['tradingCoolOff'] });
  await open({ mode: EarnMode.deallocate, asset: 'ETH', strategyId: 'bonded-ETH' });
  await press('Max');
  await press('Review');
  await press('Unstake');
  await shows(/It stays locked until/);
});

test('who follows a link to an asset that they don’t hold can buy it first', async () => {
  // The link names an asset but no strategy, and `restaking: false` leaves out the restaking ones.
  await open({ asset: 'DOT', strategyId: undefined, restaking: false });
  await press('Buy DOT');
  // The button leads out of the flow, so the route is checked and not a text.
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Define'));
});

test('a link to an asset that only earns by itself leads on to it', async () => {
  await open({ asset: 'USDG', strategyId: undefined, restaking: false });
  await press('See what earns');
  // Both the route and the asset are checked, as the next screen has to keep what the link was
  // about.
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('BuyAndEarn'));
  await shows(/USDG/);
});

// With 2 SOL held, a cap of 5 leaves 5 − 2 = 3, so the typed 4 is answered with a limit of 3.00. A
// cap of 2 leaves 2 − 2 = 0, and the text has to blame the cap rather than an empty balance.
test.each([
  ['2', /That is more than one customer can hold here.*Review/],
  ['5', /Enter at most 3.00\sSOL.*Review/],
])('who holds 2 SOL of at most %s is not told to have no more', async (user_cap, shown) => {
  const strategy = {
    id: 'bonded-SOL',
    asset: 'SOL',
    lock_type: { type: 'bonded' },
    yield_source: { type: 'staking' },
    can_allocate: true,
    user_cap,
  };
  const body = { result: { items: [strategy] }, errors: [] };
  // Replaces the whole answer, so this strategy with its cap is the only one that the app gets to
  // know.
  await backend.fault({ route: 'GET /earn/strategies', body });
  await open({});
  await press('4');
  await shows(shown);
});

test('what can’t be read is no empty balance', async () => {
  const params = { initialTab: 'bondedEarn' } as const;
  await renderRoute('EarnView', { customer: 'demo@vorlan.test', params });
  const route = 'GET /account/balance/v2';
  // The fault comes after the list is rendered, and its delay leaves time to open the flow before
  // the balance fails.
  await backend.fault({ route, status: 503, delayMs: 1000 });
  // The list has read the strategies, but not the balance.
  const items = await screen.findAllByTestId('EarnListItem-allocate');
  fireEvent.click(items.find((item) => /Solana/.test(item.textContent)) as HTMLElement);
  const retry = await findEnabled('Try again');
  // The fault has to end before the retry, or the second read would fail like the first.
  await backend.endFaults();
  fireEvent.click(retry);
  // The first digit must not be zero: a balance that failed to load must not pass for one of 0.
  await shows(/[1-9]\S*\sSOL available/);
  await press('50%');
  await press('Review');
});

test.each([
  ['EarnAmountInputFlow', { mode: EarnMode.allocate, asset: 'SOL', strategyId: 'bonded-SOL' }],
  ['EarnAmountInputFlow', { mode: EarnMode.deallocate, asset: 'ETH', strategyId: 'bonded-ETH' }],
  ['EarnAssetEarningScreen', { asset: 'ETH' }],
] as const)('%s with %j says so while it isn’t known whose account it is', async (name, params) => {
  // Each of these routes needs the account settings, so all three have to offer a retry instead of
  // a form or an endless wait.
  await backend.fault({ route: 'GET /account/settings', status: 503 });
  await renderRoute(name, { customer: 'demo@vorlan.test', params });
  const retry = await findEnabled('Try again');
  await backend.endFaults();
  fireEvent.click(retry);
  await shows(/available|staked/i);
});

test('a request that arrives after its connection was cut is never told as one that failed', async () => {
  await open({ skipToReview: true, nativeAmount: '2' });
  const confirm = await findEnabled('Stake');
  // The real function is kept before the spy replaces it; calling the global one from inside the
  // mock would call the mock again.
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    // Everything but the sending of the stake goes through untouched, including the questions
    // about its status.
    if (!String(url).includes('/allocate') || init?.method !== 'POST') return fetch(url, init);
    // The request still reaches the backend six seconds later. Its signal is dropped, so that the
    // app's own abort can't stop it.
    setTimeout(() => fetch(url, { ...init, signal: undefined }), 6000);
    // `fetch` rejects with a TypeError when the network fails, so the app can't tell this from a
    // request that never arrived.
    throw new TypeError('The connection was cut');
  });
  fireEvent.click(confirm);
  // Nothing is pressed after the first click, so the app has to find out by itself that the stake
  // went through.
  await shows(/You moved 2\S*\sSOL to Earn/);
});

test('a move that was not seen to end is told before another is sent', async () => {
  await open({});
  await press('2');
  await press('Review');
  await findEnabled('Stake');
  const strategyId = 'bonded-SOL';
  // Plants the record of an earlier move by hand, once the review is ready, so that the next press
  // has to deal with it first.
  unsettledMoveOf(strategyId).set({ mode: EarnMode.allocate, strategyId, before: 'earlier' });
  const status = 'GET /earn/strategies/{strategyId}/allocate/status';
  // One slow answer keeps the sheet open long enough to be closed by hand.
  await backend.fault({ route: status, delayMs: 1000, times: 1 });
  await press('Stake');
  await screen.findByTestId('UnsettledSheet');
  // Whoever doesn't wait for the answer can't send the same move either.
  act(() => navigationRef.current?.goBack());
  // Closing the sheet early must not lead back to a review that could still send the move.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Stake' })).toBeNull());
  // The check goes on without the sheet and clears the record when its answer arrives.
  await waitFor(() => expect(unsettledMoveOf(strategyId).get()).toBeNull());
  await press('Review');
  await findEnabled('Stake');
  // The same again without a delay, this time waiting for the answer.
  unsettledMoveOf(strategyId).set({ mode: EarnMode.allocate, strategyId, before: 'earlier' });
  await press('Stake');
  await shows(/Your last move in Earn went through/);
  // Stake was pressed twice by now, and both presses only settled the earlier move.
  expect(await backend.calls(ALLOCATE)).toBe(0);
  await press('Got it');
  await press('Review');
  // With the record settled, this third press is the one that sends a move.
  await press('Stake');
  await shows(/You moved 2\S*\sSOL to Earn/);
});

test('what is refused says why, and a withdrawal tells how long it takes', async () => {
  // The refusal affects the sending only; the form and the review still work.
  await backend.situations({ 'demo@vorlan.test': ['earnBusy'] });
  await open({ mode: EarnMode.deallocate, asset: 'ETH', strategyId: 'bonded-ETH' });
  await press('Max');
  await press('Review');
  // The waiting time has to be read before the confirmation, not only after it.
  await shows(/Time to unstake7 days.*stays locked on its network/);
  await press('Unstake');
  await shows('Earn is busy');
  // An empty list lifts the situation, and the same button then works without going through the
  // form again.
  await backend.situations({ 'demo@vorlan.test': [] });
  await press('Unstake');
  await shows(/ETH is on its way out of Earn.*It stays locked until \w+ \d+/);
});

test('money that was converted and not allocated is told, and never converted again', async () => {
  // Lets the conversion succeed and the allocation after it fail, the case in which money has
  // changed but earns nothing.
  await backend.situations({ 'demo@vorlan.test': ['earnMovesFail'] });
  await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Convert' }));
  await press('All BTC');
  // Drops just the first request for a price, so the review opens without one and the retry gets
  // it.
  await backend.fault({ route: 'POST /instant/quote/bulk', drop: true, times: 1 });
  await press('Review');
  // Dashes take the place of amounts that are not known, so that no zero is shown as a result.
  await shows(/Convert to – USDC and earn.*Up to –/);
  await press('Try again');
  await press('Allocate');
  // The vault wallet asks for its code before the move starts.
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  await shows(/Your money isn’t earning yet.*It was converted, and \S+\sUSDC is in your balance/);
  await backend.situations({ 'demo@vorlan.test': [] });
  // The failed attempt marked the quote as used, so this one sends the allocation without a quote
  // id and nothing is converted again.
  await press('Try again');
  await shows(/You moved \S+\sUSDC to Earn/);
});

test.each([11, -11])('a device that is %i minutes fast converts as any other', async (minutes) => {
  // The backend is moved the other way: for 11 it goes back 11 × 60,000 = 660,000 ms, which leaves
  // the device 11 minutes ahead.
  await backend.advanceClock(-minutes * 60_000);
  await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Convert' }));
  await press('All BTC');
  await press('Review');
  await press('Allocate');
  // Only the backend knows whether a price still holds.
  await backend.fault({ route: ALLOCATE, errors: [{ type: 'Quote expired' }], times: 1 });
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  // The backend's refusal has cancelled the quote, so this press sends nothing: it shows the
  // notice and goes back to the review.
  await press('Try again');
  await shows(/The price has expired/);
  // The review has a new price by now, and agreeing to it completes the move.
  await press('Allocate');
  await shows(/You moved \S+\sUSDC to Earn/);
});

test('a withdrawal has nothing to convert, also while the portfolio fails', async () => {
  // The portfolio fails for the whole test, yet a withdrawal must not depend on it.
  await backend.fault({ route: 'GET /portfolio/detail', status: 400 });
  const customer = 'demo@vorlan.test';
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'SOL' } });
  fireEvent.click(await screen.findByText('Staking'));
  await press('Withdraw, Staking');
  await shows(/SOL available/);
  // Checked after the amount is on the page; earlier, the choice could be missing just because
  // nothing had loaded.
  expect(screen.queryByRole('radio', { name: 'Convert' })).toBeNull();
});

test('what is there of the vault’s own asset needs no conversion', async () => {
  await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Convert' }));
  // The only source is the vault's own asset, for which `needsConversion` is false.
  await press('All USDC');
  await press('Review');
  await shows(/Earn 5.2% on [1-9]\S* USDC/);
  // A price for turning USDC into USDC would be pointless, so none may be requested.
  expect(await backend.calls('POST /instant/quote/bulk')).toBe(0);
});

test('money buys the asset first, from the least that the strategy takes', async () => {
  await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Buy' }));
  await press('5');
  // Five dollars already get an estimate, but stay below the least that can be spent, so both
  // texts stand side by side.
  await shows(/≈ 4\.\d+\sUSDCEnter at least \$10/);
  // Appends a digit: 5 becomes 50, which is above the minimum.
  await press('0');
  await press('Review');
  await shows(/Buy \$50.00 of USDC and allocate it.*You pay\$50.00.*You get≈ 4\d\.\d+\sUSDC/);
});

test('no yen are typed that dollars pay, before it is known what does', async () => {
  // Delays the list of payment methods, so that the amount is typed while the paying currency is
  // still unknown.
  await backend.fault({ route: 'GET /instant/pay', answerDelayMs: 1000 });
  const { store } = await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  // The currency is changed only after the preferences have loaded, which could otherwise
  // overwrite it.
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  act(() => void store.dispatch(setQuote('JPY')));
  fireEvent.click(await screen.findByRole('radio', { name: 'Buy' }));
  await press('5');
  // Checked at once and without waiting, because the moment before the answer arrives is the one
  // in question.
  expect(document.body.textContent).toContain('$5');
  act(() => void store.dispatch(setQuote('USD')));
});

test('values in a currency that pays for nothing keep nobody from buying first', async () => {
  const { store } = await open({ asset: 'USDC', strategyId: 'vault-balanced' }, 'polish');
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  // Values are shown in złoty, but the purchase below has to be priced in a currency that this
  // customer can pay with.
  act(() => void store.dispatch(setQuote('PLN')));
  fireEvent.click(await screen.findByRole('radio', { name: 'Buy' }));
  await press('5');
  await press('0');
  // The amount typed is in euros although the display currency is another.
  await shows(/€50≈ 5\d\.\d+\sUSDC/);
  // With values in euros, the empty balance of them is chosen by itself.
  act(() => void store.dispatch(setQuote('EUR')));
  // Changing the display currency also changes what is preselected, and an empty balance has to be
  // named as such.
  await shows(/Nothing is left there/);
  act(() => void store.dispatch(setQuote('USD')));
});

test('who pays by open banking names the bank before anything is bought', async () => {
  const customer = 'device@vorlan.test';
  // The device has to be approved first.
  await expect(open({}, customer)).rejects.toThrow();
  // The refused attempt has sent a message with a link, and following it approves the device for
  // the second opening.
  const [approval] = await backend.outbox();
  await fetch(approval?.link ?? '');
  // A text can occur on a screen and again on the sheet above it; the last match is the one on
  // top.
  const pressText = async (text: string) =>
    fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement);

  await open({ asset: 'USDC', strategyId: 'vault-balanced' }, customer);
  fireEvent.click(await screen.findByRole('radio', { name: 'Buy' }));
  await pressText('Pay with');
  await pressText('Meadow Savings');
  // The sheet has to be gone before typing, or the keys below it could not be relied on.
  await waitFor(() => expect(screen.queryByText('Your balances')).toBeNull());
  await press('5');
  await press('0');
  await press('Review');
  await press('Buy and earn');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  await screen.findByText('Choose your bank');
  // The code was entered and the bank is being asked for, but no order may have been placed yet.
  expect(await backend.calls(BUY)).toBe(0);
  await pressText('Meadow Savings');
  await shows(/You bought £50.00 of USDC/);
  // Choosing the bank releases the purchase, and just one.
  expect(await backend.calls(BUY)).toBe(1);
});

/**
 * Opens the executing screen directly, past the form, the review and the code entry: 50 is paid,
 * and 49 is the amount expected for it.
 */
const buyAndEarn = () =>
  open({
    asset: 'USDC',
    strategyId: 'vault-balanced',
    screen: 'BuyAndEarnExecuting',
    params: { nativeAmount: '49', spendAmount: '50' },
  });

test('the asset is bought once, and allocated again', async () => {
  // The screen that asks for the wallet code is skipped, so the wallet is entered here.
  await getPrivy().loginWithCode({ email: 'demo@vorlan.test', code: '123456' });
  // The purchase works and the move after it fails, so there is something bought to fall back on.
  await backend.situations({ 'demo@vorlan.test': ['earnMovesFail'] });
  await buyAndEarn();
  await shows(/You bought \$50.00 of USDC.*couldn’t move it/);
  await backend.situations({ 'demo@vorlan.test': [] });
  await press('Try again');
  await shows(/You moved \S+\sUSDC to Earn/);
  // The retry came after a successful purchase and must have repeated the allocation alone.
  expect(await backend.calls(BUY)).toBe(1);
});

test('a purchase that failed is tried again at a new price', async () => {
  // Here the purchase itself fails, so unlike in the test above a retry has to buy again.
  await backend.situations({ 'demo@vorlan.test': ['ordersFail'] });
  await buyAndEarn();
  await shows(/The purchase didn’t work/);
  await backend.situations({ 'demo@vorlan.test': [] });
  await press('Try again');
  await shows(/You bought \$50.00 of USDC and moved it to Earn/);
  // One call for the failed attempt and one for the retry.
  expect(await backend.calls(BUY)).toBe(2);
});

test('who confirms trades with a code buys with one', async () => {
  await backend.situations({ 'demo@vorlan.test': ['tradeSecondFactor'] });
  await buyAndEarn();
  // The first attempt is refused for lack of a code, which makes the field appear; what is typed
  // goes along with the next one.
  fireEvent.change(await screen.findByLabelText('Code'), { target: { value: '123456' } });
  await press('Confirm');
  await shows(/You bought \$50.00 of USDC and moved it to Earn/);
});

test('whoever closes the phone’s wallet has bought nothing, and is back', async () => {
  // Stands for a wallet that is closed: the rejection is turned into a missing payment, and the
  // purchase is cancelled before any order is sent.
  jest.spyOn(walletPayService, 'authorize').mockRejectedValueOnce(new Error('closed'));
  await open({ asset: 'USDC', strategyId: 'vault-balanced' });
  fireEvent.click(await screen.findByRole('radio', { name: 'Buy' }));
  await press('5');
  await press('0');
  fireEvent.click(await screen.findByText('Pay with'));
  fireEvent.click(await screen.findByText('Google Pay'));
  await press('Review');
  await press('Buy and earn');
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123456' } });
  // The button can be pressed again, which shows that the customer is back on the review and not
  // on an error.
  await findEnabled('Buy and earn');
  // Being back is not enough, since an order could have gone out before; the count rules that out.
  expect(await backend.calls(BUY)).toBe(0);
});
