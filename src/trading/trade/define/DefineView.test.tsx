/*
 * Tests the amount screen through the running app: a route is opened for a sandbox customer, keys
 * are sent to the document, and the figure and the params of the next route are compared with what
 * is expected. `open` has to come first, or `renderRoute` where another customer is needed;
 * `type`, `shown` and `review` then act on whatever is on the screen. The sandbox is reset before
 * each test, and a test that changes the display currency sets it back to dollars itself.
 */
import { setNumberFormatSetting, setQuote } from '@frontend/app-core';
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { accountPreferencesLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import type { AssetEntry } from '@frontend/trade-foundation';
import {
  getProspectivePtlQuote,
  instantMethods,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { callbackOf } from '../../../base/navigation';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { store } from '../../../base/store/store';
import { setPtlPaymentMethod } from '../ptlSlice';
import type { TradeRouteParams } from '../router/params';
import type { TradeSearchParams } from '../search/params';

const sandbox = runSandbox();

beforeEach(() => sandbox.reset());

async function open(
  contextualAsset: string | undefined,
  params?: Partial<TradeRouteParams>,
  flags: Partial<DeclaredFlags> = {},
) {
  // Set before rendering, so the very first render already sees them.
  setMockedFlags(flags);
  // The test's own params are spread last, so a `tradeType` among them replaces the buy.
  const view = await renderRoute('Trade', {
    customer: 'demo',
    params: { tradeType: 'buy', contextualAsset, ...params },
  });
  // `shown` looks the figure up without waiting and throws if it isn't there, so nothing may go on
  // before this.
  await screen.findByTestId('TradeAmount');
  return view;
}

const of = (asset: string, amount: string, asset_class = 'currency') => ({
  asset,
  asset_class,
  amount,
});
const shown = () => screen.getByTestId('TradeAmount').textContent;
// By role, each look would work out the styles of every key, and starve the app of its answers.
const reviewButton = () =>
  screen.getByText('Review order').closest('[role="button"]') as HTMLElement;
function type(keys: string) {
  // One event for each character, sent to the body because no text field has to be focused. The
  // keys add to what is already entered: "5" after 100 makes 1005.
  for (const key of keys) fireEvent.keyDown(document.body, { key });
}

async function review() {
  // The button stays disabled while the form can't be submitted, and a click then would lead
  // nowhere.
  await waitFor(() => expect(reviewButton().getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(reviewButton());
  // Any route but `Define` counts as having moved on. It is returned so that a test can check the
  // params it was given.
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).not.toBe('Define'));
  return navigationRef.current?.getCurrentRoute();
}

test('ten decimals are typed behind a comma, and reach the review with a point', async () => {
  const { store } = await open('DOT', { amount: of('DOT', '1') });
  act(() => void store.dispatch(setNumberFormatSetting('de-DE')));
  // The keys follow the 1 that the route brought. Twelve decimals are typed and ten are kept, so
  // the last two nines are dropped.
  type('2,012345678999');
  expect(shown()).toBe('12,0123456789DOT');
  expect((await review())?.params).toMatchObject({
    amount: '12.0123456789',
    inputAsset: { asset: 'DOT' },
  });
});

test('yen are grouped and have no decimals, and stay yen while another tab turns to dollars', async () => {
  const { store } = await open('BTC', { tradeType: 'sell' });
  // The account's own currency would take its place.
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  act(() => void store.dispatch(setQuote('JPY')));
  await waitFor(() => expect(shown()).toBe('¥0'));
  // The point is refused, and so are the digits after it: taken as plain digits they would have
  // made 250,075.
  type('2500.75');
  expect(shown()).toBe('¥2,500');
  expect(screen.queryByRole('button', { name: '.' })).toBeNull();
  // The display currency changes under an open form. The payout, and with it the typed amount, has
  // to remain in yen.
  act(() => void store.dispatch(setQuote('USD')));
  await screen.findByText('Paid out in JPY');
  expect(shown()).toBe('¥2,500');
  expect((await review())?.params).toMatchObject({
    amount: '2500',
    inputAsset: { asset: 'JPY' },
    receiveAsset: { asset: 'JPY' },
  });
});

test('an amount that is begun with waits for the currency that pays, and keeps its cents', async () => {
  const { store } = await open('BTC');
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  // The amount arrives in dollars while yen are the display currency, and the balance that fits it
  // is chosen only afterwards. Until then the amount has to be held back and not fitted to yen.
  act(() => {
    store.dispatch(setQuote('JPY'));
    navigationRef.current?.navigate('Trade', {
      tradeType: 'buy',
      contextualAsset: 'ETH',
      amount: of('USD', '120.50'),
    });
    // As a repeated purchase chooses its own.
    store.dispatch(setPtlPaymentMethod({ type: 'balance', currency: 'USD' }));
  });
  // Yen have no decimals, so an amount that had been cut to them on the way would have lost its .5
  // by now.
  await waitFor(() => expect(shown()).toBe('$120.5'));
  act(() => void store.dispatch(setQuote('USD')));
});

test.each([
  ['a coin', { contextualAsset: 'BTC' }],
  ['a bundle', { contextualAsset: 'DEFI', assetClass: 'bundle' }],
])('values in a currency without a market keep nobody from selling %s', async (_name, params) => {
  const { store } = await renderRoute('Trade', {
    customer: 'history',
    params: { tradeType: 'sell', ...params },
  });
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  // The sale can't be paid out in this currency, so it has to fall back to dollars and still reach
  // the review.
  act(() => void store.dispatch(setQuote('PLN')));
  await screen.findByText('Paid out in USD');
  type('25');
  await waitFor(() => expect(shown()).toBe('$25'));
  expect((await review())?.params).toMatchObject({ receiveAsset: { asset: 'USD' } });
  act(() => void store.dispatch(setQuote('USD')));
});

test('a purchase that was paid in another currency is repeated without its amount', async () => {
  await open('BTC', { amount: of('JPY', '5000') });
  // Dollars pay here. Keeping the number would have turned 5,000 yen into 5,000 dollars.
  await waitFor(() => expect(shown()).toBe('$0'));
});

// With no keys the route's 100 is left alone; with "5" it becomes 1005, now an amount that was
// typed. Both have to behave alike.
test.each([
  ['an earlier amount', '', '100'],
  ['what is typed over it', '5', '1,005'],
])('%s stays when a dollar coin pays, and is not charged in yen', async (_, keys, amount) => {
  const { store } = await open('BTC', { amount: of('USD', '100') });
  await screen.findByText(/ available$/);
  type(keys);
  const payIn = (currency: string) =>
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', currency })));
  // A dollar coin takes over the number unchanged, and only the unit differs.
  payIn('USDC');
  await waitFor(() => expect(shown()).toBe(`${amount}USDC`));
  payIn('JPY');
  await waitFor(() => expect(shown()).toBe('¥0'));
  // Yen showed zero but did not erase the amount: it is back as soon as dollars pay again.
  payIn('USD');
  await waitFor(() => expect(shown()).toBe(`$${amount}`));
});

test('what was typed for a card that is gone is not charged in another currency', async () => {
  const { store } = await open('BTC');
  await screen.findByText(/ available$/);
  act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', currency: 'JPY' })));
  await waitFor(() => expect(shown()).toBe('¥0'));
  type('5000');
  expect(shown()).toBe('¥5,000');
  // No way to pay has this id, so the choice can't be honoured and dollars take its place. The
  // 5,000 belonged to yen and must not become $5,000.
  const card = { type: 'creditCard', id: 'removed elsewhere', currency: 'JPY' };
  act(() => void store.dispatch(setPtlPaymentMethod(card)));
  await waitFor(() => expect(shown()).toBe('$0'));
});

test.each([
  ['USD', /^\$0\.00 available/],
  // It has no market, and no way to pay is chosen yet.
  ['PLN', 'Choose how to pay'],
])(
  'whoever has no money yet learns what they would get, the fee included, also with values in %s',
  async (currency, payment) => {
    const { store } = await renderRoute('Trade', {
      customer: 'empty',
      params: { tradeType: 'buy', contextualAsset: 'BTC', amount: of('USD', '100') },
    });
    await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
    // Both are set in one step, so the form never settles on the new currency with the old way to
    // pay.
    act(() => {
      store.dispatch(setQuote(currency));
      // Dollars may have been chosen before.
      store.dispatch(setPtlPaymentMethod(undefined));
    });
    await screen.findByText(payment);
    await screen.findByText('This balance is empty');
    expect(shown()).toBe('$100');
    const [spend, receive] = ['USD', 'BTC'].map((asset) => ({ asset, class: 'currency' }));
    // The same order as on the screen, asked for directly. Prices are not fixed in the test, so
    // the expected amount has to come from a quote and can't be written down.
    const payload = {
      ...{ spend_asset: spend, receive_asset: receive, display_asset: spend },
      ...{ amount: '100', amount_asset: 'spend', funding_type: 'balance' },
    };
    const quote = selectResult(await getProspectivePtlQuote({ payload } as never));
    await waitFor(() => {
      // Takes the first number out of the text. While there is none, `told` is undefined, the
      // division gives NaN, and `waitFor` tries again.
      const [told] = /[\d.]+/.exec(screen.getByTestId('TradeEquivalent').textContent ?? '') ?? [];
      // Two digits of closeness allow a ratio less than 0.005 away from 1, which leaves room for a
      // price that moved between the two quotes.
      expect(Number(told) / Number(quote.receive.amount)).toBeCloseTo(1, 2);
    });
    act(() => void store.dispatch(setQuote('USD')));
  },
);

test('a bank that is linked on the way to a buy pays for it, though the list doesn’t have it yet', async () => {
  await renderRoute('Trade', {
    customer: 'empty',
    params: { tradeType: 'buy', contextualAsset: 'BTC', amount: of('USD', '100') },
  });
  fireEvent.click(await screen.findByText(/^Link a bank/));
  // Read before the bank is linked, so the bank is missing from it. The fault serves this list for
  // one request, and the form has to show the new bank all the same.
  const body = (await instantMethods()).data;
  await sandbox.fault({ route: 'GET /instant/pay', body, times: 1 });
  fireEvent.click(await screen.findByText('Continue with Plaid'));
  fireEvent.click(await screen.findByText('Succeed'));
  await screen.findByText(/^Summit Bank/);
  expect((await review())?.params).toMatchObject({ amount: '100' });
});

test('a target price takes no digit that the review would leave out', async () => {
  await open('DOGE', { amount: of('USD', '50'), preselectCustomOrder: true });
  fireEvent.click(screen.getByTestId('TargetPrice'));
  // Five decimals are kept, so the 3 and the 8 at the end are refused and the price is 0.11557.
  type('0.1155738');
  // 50 dollars less the fee, at that price and its spread.
  const equivalent = screen.getByTestId('TradeEquivalent');
  // At the bare price, 50 / 0.11557 would be about 432.6; the fee and the spread account for the
  // difference.
  await waitFor(() => expect(equivalent.textContent).toMatch(/≈ 426\.1\d+\sDOGE/));
  expect((await review())?.params).toMatchObject({
    customSchedule: { targetPrice: { amount: 0.11557 } },
  });
});

test('a target price in dollars stays when a dollar coin pays, and is none in yen', async () => {
  const { store } = await open('BTC', { amount: of('USD', '50'), preselectCustomOrder: true });
  const payIn = (currency: string) =>
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', currency })));
  const target = screen.getByTestId('TargetPrice');
  fireEvent.click(target);
  type('50000');
  payIn('USDC');
  await waitFor(() => expect(target.textContent).toMatch(/50,000 USDC$/));
  // The price keeps its number but takes the coin as its quote. `lte` makes the buy wait until the
  // market is at or below it.
  expect((await review())?.params).toMatchObject({
    customSchedule: { targetPrice: { amount: 50_000, quoteName: 'USDC', priceCondition: 'lte' } },
  });
  // Back to the form, since the next change of payment is checked on its target price.
  act(() => navigationRef.current?.goBack());
  payIn('JPY');
  await waitFor(() => expect(target.textContent).not.toContain('50,000'));
});

// The last column says whether the order may go on to the review. The holiday is the one case that
// shows a notice and is still taken.
test.each([
  ['ALDV', 'equity', 'halted', 'Trading is halted', false],
  ['BRKF', 'equity', 'open', 'This stock can only be sold', false],
  ['QTRAx', 'tokenized_asset', 'holiday', 'Closed for a holiday', true],
] as const)(
  'buying %s (%s) while %s says "%s"',
  async (asset, assetClass, state, notice, isTaken) => {
    // A halt concerns one stock, the other states the whole market. Either is set before the
    // screen opens, so its first answer already has it.
    if (state === 'halted') await sandbox.control('haltStock', { asset });
    else await sandbox.control('stockMarket', { state });
    await open(asset, { assetClass, amount: of('USD', '100') });
    await waitFor(() => expect(screen.getByTestId('MarketNotice').textContent).toContain(notice));
    if (isTaken) expect((await review())?.name).toBe('Review');
    else expect(reviewButton().getAttribute('aria-disabled')).toBe('true');
  },
);

test('the route opens the choice of payment once', async () => {
  await open('BTC', { openOnMountPanelType: 'paymentMethodPanel' });
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe('PaymentMethodPanel'),
  );
  // Coming back must not open the panel again, which is why the param has to be gone from the
  // route.
  act(() => navigationRef.current?.goBack());
  expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
    name: 'Define',
    params: { openOnMountPanelType: undefined },
  });
});

describe('an amount that is only shown in the other asset', () => {
  // Starts from $100 and taps the equivalent, which swaps the two. The "≈" has to be there first,
  // as it shows that a price has arrived. `figure` is the bitcoin amount without its unit.
  async function showInBitcoin() {
    const view = await open('BTC', { amount: of('USD', '100') });
    const equivalent = screen.getByTestId('TradeEquivalent');
    await waitFor(() => expect(equivalent.textContent).toContain('≈'));
    fireEvent.click(equivalent);
    return { ...view, figure: shown()?.replace('BTC', '') ?? '' };
  }

  test('stays while it has no price yet, and is shown once it has', async () => {
    // With both answers held back for a second, the tap below comes before any price is known.
    for (const route of ['GET /instant/quote/limits', 'POST /instant/quote/prospective'])
      await sandbox.fault({ route, answerDelayMs: 1000 });
    await open('BTC', { amount: of('USD', '100') });
    fireEvent.click(screen.getByTestId('TradeEquivalent'));
    expect(shown()).toBe('0BTC');
    await waitFor(() => expect(shown()).toMatch(/^0\.00\d+BTC$/));
    // Tapping changes only the view: the order is still for the 100 dollars that were entered.
    expect((await review())?.params).toMatchObject({ amount: '100', inputAsset: { asset: 'USD' } });
  });

  test('counts as shown once it has been typed over', async () => {
    const { figure } = await showInBitcoin();
    fireEvent.keyDown(document.body, { key: 'Backspace' });
    // Puts back the digit that was just deleted. The figure is the same as before, but it has now
    // been typed, so bitcoin becomes the asset of the order.
    type(figure.slice(-1));
    expect((await review())?.params).toMatchObject({
      amount: figure,
      inputAsset: { asset: 'BTC' },
    });
  });

  test('goes with the target price, and is ordered as it was typed', async () => {
    await open('BTC', {
      tradeType: 'sell',
      amount: of('USD', '100'),
      preselectCustomOrder: true,
    });
    fireEvent.click(screen.getByTestId('TargetPrice'));
    type('100000');
    const equivalent = screen.getByTestId('TradeEquivalent');
    // At this price 100 dollars are 0.001 BTC; the amount to sell comes out about one per cent
    // higher.
    await waitFor(() => expect(equivalent.textContent).toMatch(/≈ 0\.00101/));
    fireEvent.click(equivalent);
    await waitFor(() => expect(shown()).toMatch(/^0\.00101/));
    // The key still goes to the target price, which becomes 1,000,000. At ten times the price a
    // tenth is needed, so 0.00101 turns into 0.000101.
    type('0');
    await waitFor(() => expect(shown()).toMatch(/^0\.000101/));
    expect((await review())?.params).toMatchObject({
      amount: '100',
      inputAsset: { asset: 'USD' },
      customSchedule: { targetPrice: { amount: 1_000_000 } },
    });
  });

  test('counts as shown once another currency pays, but for a dollar coin', async () => {
    const { figure, store } = await showInBitcoin();
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', currency: 'USDC' })));
    // For a dollar coin the order keeps the 100 that was entered, now counted in the coin.
    expect((await review())?.params).toMatchObject({
      amount: '100',
      inputAsset: { asset: 'USDC' },
    });
    act(() => navigationRef.current?.goBack());
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', currency: 'EUR' })));
    await screen.findByText(/^EUR balance/);
    // Euros have no claim to the 100 dollars, so the bitcoin figure stays and becomes the amount.
    expect(figure).toBe(shown()?.replace('BTC', ''));
    // The lookahead rules out €100.00, which would be the old number under a new currency.
    await waitFor(() =>
      expect(screen.getByTestId('TradeEquivalent').textContent).toMatch(/≈ €(?!100\.00)/),
    );
  });
});

describe('an edited order', () => {
  // Opens a weekly buy for $25 with `changes` laid over it. They replace whole fields, so a test
  // that changes the trigger has to give all of it. `start_time` is in seconds.
  async function edit(changes: Partial<SanitizedScheduledAction>) {
    const action = {
      id: 'order',
      type: 'buy',
      amount: '25',
      amountAsset: 'spend',
      spendAsset: { asset: 'USD', asset_class: 'currency' },
      receiveAsset: { asset: 'BTC', asset_class: 'currency' },
      paymentData: { funding_type: 'balance' },
      trigger: { type: 'time', interval: 'week', start_time: Date.now() / 1000 },
      ...changes,
    } as SanitizedScheduledAction;
    // Taken from the merged action, so the route names the same asset as the order even when a
    // test changes it.
    const { asset: receiveAsset, asset_class: receiveAssetClass } = action.receiveAsset;
    const editingScheduledOrderSession = { action };
    const params = { tradeType: 'buy', receiveAsset, receiveAssetClass } as const;
    // The methods are cached by then, so the form shows before the order's own is selected.
    await open('ETH');
    act(() =>
      navigationRef.current?.navigate('Trade', {
        screen: 'Define',
        params: { ...params, editingScheduledOrderSession },
      }),
    );
    // Every edited order here keeps the amount of 25, so its appearance tells that the form has
    // taken the order over.
    await waitFor(() => expect(shown()).toContain('25'));
  }

  test('stays recurring while its market is closed', async () => {
    await sandbox.control('stockMarket', { state: 'closed' });
    await edit({
      receiveAsset: { asset: 'QTRAx', asset_class: 'tokenized_asset' },
      trigger: { type: 'time', interval: 'month', start_time: Date.now() / 1000 },
    });
    await screen.findByTestId('MarketNotice');
    // A closed market must not turn the plan into a single order: the monthly interval has to
    // reach the review.
    expect((await review())?.params).toMatchObject({ amount: '25', recurringInterval: 'month' });
  });

  test('has words for an interval that the app doesn’t know', async () => {
    // The types don't allow this interval, hence the cast further down.
    const trigger = { type: 'time', interval: 'quarter', start_time: Date.now() / 1000 };
    await edit({ trigger } as unknown as Partial<SanitizedScheduledAction>);
    await screen.findByText('Regularly');
    await review();
    await screen.findByText('Repeats');
    // A text that is missing would show its key, and the keys begin with `PTL.`. Both the form and
    // the review are passed through before this look.
    expect(document.body.textContent).not.toMatch(/PTL\./);
  });

  test('keeps the card that pays it, also where the customer now counts in another currency', async () => {
    const accounts = [{ account_id: 'card-demo', last_four_digits: '4242', card_type: 'Visa' }];
    // Euros come first in the card's list and are also made the display currency. Taking either
    // the first asset or the customer's currency would therefore charge euros for an order in
    // dollars.
    const assets = ['EUR', 'USD'].map((asset) => ({ asset, accounts }));
    const result = [{ method: 'creditCard', disabled: false, assets }];
    await sandbox.fault({ route: 'GET /instant/pay', body: { result, errors: [] } });
    await edit({
      paymentData: { funding_type: 'creditCard', card_id: 'card-demo' },
    });
    act(() => void store.dispatch(setQuote('EUR')));
    await screen.findByText(/4242/);
    expect(shown()).toBe('$25');
    // As one is chosen that was just added.
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'creditCard', id: 'card-demo' })));
    // The card is chosen again without a currency, and the order's own still has to win.
    expect((await review())?.params).toMatchObject({ spendAsset: { asset: 'USD' } });
    await screen.findByText('Save changes');
    expect(screen.getAllByText(/4242/)).not.toHaveLength(0);
    act(() => void store.dispatch(setQuote('USD')));
  });

  test('is paid by no other card or balance while its own can’t be read', async () => {
    await sandbox.fault({ route: 'GET /instant/pay', status: 503 });
    await edit({ paymentData: { funding_type: 'creditCard', card_id: 'card-demo' } });
    fireEvent.click(await screen.findByText('Choose how to pay'));
    await screen.findByText('Some of your ways to pay couldn’t be loaded.');
    // The fault has no limit of times, so it must end before the button is pressed, or the retry
    // would fail too.
    await sandbox.endFaults();
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(screen.getAllByText(/4242/).length).toBeGreaterThan(1));
  });

  test('is still paid from a balance that has nothing in it for now', async () => {
    await edit({ spendAsset: { asset: 'EUR', asset_class: 'currency' } });
    await screen.findByText('EUR balance');
  });

  test('keeps a target price that is not in the display currency', async () => {
    await edit({
      spendAsset: { asset: 'USDC', asset_class: 'currency' },
      trigger: { type: 'price', target_price: '50000', quote_asset: 'USDC', condition: 'lte' },
    });
    // The trigger's fields come back under the form's names, and the price as a number: "50000" is
    // now 50000.
    expect((await review())?.params).toMatchObject({
      spendAsset: { asset: 'USDC' },
      customSchedule: { targetPrice: { amount: 50000, quoteName: 'USDC', priceCondition: 'lte' } },
    });
  });
});

describe('a conversion', () => {
  // An amount is passed only along with the asset it is counted in. Called without arguments, it
  // leaves the pair to the screen.
  const convert = (spendAsset?: string, receiveAsset?: string, amount?: string) => ({
    tradeType: 'convert' as const,
    spendAsset,
    receiveAsset,
    amount: spendAsset && amount ? of(spendAsset, amount) : undefined,
  });
  // The spent side always comes first, so `sides()[0]` is what is given away.
  const sides = () =>
    ['spend', 'receive'].map((side) => screen.getByTestId(`ConvertAsset-${side}`).textContent);

  test('opens with the pair that was last reviewed', async () => {
    await open(undefined, convert('ETH', 'SOL', '0.01'));
    await review();
    act(() => navigationRef.current?.navigate('Trade', convert()));
    // The pair is remembered but its amount is not, so the figure starts from zero.
    await waitFor(() => expect(shown()).toBe('0ETH'));
    expect(sides()).toEqual([
      expect.stringContaining('Ethereum'),
      expect.stringContaining('Solana'),
    ]);
  });

  test.each([
    ['what is held, once all dollars are converted', convert(), 'Bitcoin'],
    ['what it was asked for, though none is left', convert('USD', 'ETH'), 'US Dollar'],
  ])('opens with %s', async (_, params, name) => {
    // This customer gets a single bitcoin and no dollars. Without a pair the screen has to start
    // with what is held, while a pair that was asked for stays.
    const holdings = [{ asset: 'BTC', amount: '1' }];
    await sandbox.control('giveHoldings', { email: 'empty@vorlan.test', holdings });
    await renderRoute('Trade', { customer: 'empty', params });
    await screen.findByTestId('TradeAmount');
    expect(sides()[0]).toContain(name);
  });

  test('keeps an amount that is looked at in the other asset, which gives way to a third', async () => {
    await open(undefined, convert('ETH', 'SOL', '0.1'));
    const equivalent = screen.getByTestId('TradeEquivalent');
    await waitFor(() => expect(equivalent.textContent).toMatch(/SOL/));
    fireEvent.click(equivalent);
    fireEvent.click(screen.getByTestId('ConvertAsset-receive'));
    // Read while the search is open, because after `goBack` the current route is the form again.
    // Its callback is then called directly, in place of picking from the list.
    const search = navigationRef.current?.getCurrentRoute()?.params as TradeSearchParams;
    act(() => navigationRef.current?.goBack());
    const cardano = { asset: 'ADA', asset_class: 'currency' } as AssetEntry;
    act(() => callbackOf(search.onSelect)?.(cardano));
    // The first digit can't be zero, so this waits for a real amount in the new asset and doesn't
    // stop at the "0" before its price.
    await waitFor(() => expect(shown()).toMatch(/^[1-9].*ADA$/));
    expect((await review())?.params).toMatchObject({ amount: '0.1', inputAsset: { asset: 'ETH' } });
  });

  test('does not take the amount of an asset that is gone for another one', async () => {
    await open(undefined, convert('FIL', 'BTC', '500'));
    // Waits until the spent side shows a balance; before that, a missing 500 would prove nothing.
    await waitFor(() => expect(sides()[0]).toContain('available'));
    expect(shown()).not.toContain('500');
  });
});

test('a balance that no trade takes can be converted with the others', async () => {
  await open('ALGO', { tradeType: 'sell' });
  await screen.findByText(/too small to trade alone/);
  fireEvent.click(screen.getByText('Convert small balances'));
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('DustSweep'));
});

// The first order sells 50 of a coin whose balance the test above finds too small to trade, the
// second spends $200,000 each week. Both get a hint to add money and no refusal.
test.each([
  ['ALGO', { tradeType: 'sell', amount: of('ALGO', '50'), preselectCustomOrder: true }],
  [
    'ALDV',
    { assetClass: 'equity', amount: of('USD', '200000'), preselectRecurringOrderInterval: 'week' },
  ],
] as const)(
  'an order of %s that runs later is not held to today’s balance',
  async (asset, order) => {
    await open(asset, order);
    await screen.findByText('Add to your balance before this order runs');
  },
);

test.each([
  ['demo', false],
  ['empty', true],
])('a plan of %s waits a day for its money: %s', async (customer, waits) => {
  await renderRoute('Trade', {
    customer,
    params: {
      ...{ tradeType: 'buy', contextualAsset: 'BTC', amount: of('USD', '100') },
      preselectRecurringOrderInterval: 'week',
    },
  });
  const params = (await review())?.params as { recurringOrderStartDate: string };
  const wait = Date.parse(params.recurringOrderStartDate) - Date.now();
  // 80,000,000 milliseconds are about 22 hours. A wait of a full day, 86,400,000, still passes
  // after the time that the test itself has taken.
  expect(wait > 80_000_000).toBe(waits);
});

test('money that may not buy the coin can’t be chosen', async () => {
  await open('ADA', { openOnMountPanelType: 'paymentMethodPanel' });
  const isDisabled = async (name: RegExp) =>
    (await screen.findByRole('radio', { name })).getAttribute('aria-disabled') === 'true';
  expect(await isDisabled(/^USD Coin/)).toBe(true);
  // The counterpart to the line above: without it, a list that is disabled as a whole would pass.
  expect(await isDisabled(/^US Dollar/)).toBe(false);
});

test('a bank that can’t pay at a target price pays again without one', async () => {
  const { store } = await open('BTC', {}, { unifiedRecurringPlaidAch: [] });
  await screen.findByText(/ available$/);
  act(() => void store.dispatch(setPtlPaymentMethod({ type: 'achPlaid', id: 'bank-demo' })));
  await screen.findByText(/^Meadow Savings/);
  // Opens the menu and picks a kind of order by its visible text.
  const order = async (type: string) => {
    fireEvent.click(screen.getByLabelText('Order type'));
    fireEvent.click(await screen.findByText(type));
  };
  await order('At a target price');
  // A balance steps in for the bank as long as there is a target price.
  await screen.findByText(/ available$/);
  await order('Once, right now');
  // Nobody chose the bank a second time, so the earlier choice must have been kept while it
  // couldn't be used.
  await screen.findByText(/^Meadow Savings/);
});

test('a share is paid from dollars, which the choice says, and offers no other way', async () => {
  await open('ALDV', { assetClass: 'equity', openOnMountPanelType: 'paymentMethodPanel' });
  await screen.findByText('Only your balance in USD can pay for this.');
  // Looked for only after the sentence above has appeared, as nothing would be found on an empty
  // panel either.
  expect(screen.queryByText('Add a payment method')).toBeNull();
});

test.each([
  ['buy', { contextualAsset: 'USDG' }],
  ['convert', { spendAsset: 'USD', receiveAsset: 'USDG' }],
] as const)('to %s USDG for dollars is limited by the allowance', async (tradeType, assets) => {
  await sandbox.situations({ 'demo@vorlan.test': ['autoConvertAllowanceLow'] });
  // The asset comes with the params here, because a conversion names two of them and a buy only
  // one. The 300 is above the allowance of 250.
  await open(
    undefined,
    { tradeType, amount: of('USD', '300'), ...assets },
    { autoConvertInSell: true },
  );
  await screen.findByText(/The maximum is \$250/);
});

test('an allowance is not told as nothing while the balances can’t be read', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['autoConvertAllowanceLow'] });
  // The allowance has to be told as it is, even though the balances fail to load; a zero would be
  // wrong.
  await sandbox.fault({ route: 'GET /portfolio/detail', status: 503 });
  await open(
    undefined,
    { tradeType: 'buy', amount: of('USD', '300'), contextualAsset: 'USDG' },
    { autoConvertInSell: true },
  );
  await screen.findByText(/The maximum is \$250/);
});

test.each([
  ['ALDV', 'equity', { preselectCustomOrder: true }, /No target price/],
  ['QTRAx', 'tokenized_asset', { preselectRecurringOrderInterval: 'week' }, /placed once/],
] as const)(
  '%s says that it is not the kind of order asked for',
  async (asset, assetClass, asked, text) => {
    // Closed for both rows, and set before the order is asked for. The form has to explain why it
    // offers another kind of order.
    await sandbox.control('stockMarket', { state: 'closed' });
    await open(asset, { assetClass, ...asked });
    await screen.findByText(text);
  },
);
