/*
 * Drives the order flow through the rendered app against a sandbox that plays the backend, from
 * the amount to the success sheet. The helpers build on one another: open renders the entry and
 * loads the markets, draft picks a payment and types 100, review goes on to the last screen, and
 * openPosition presses its button. Situations, faults and controls set up what goes wrong, and
 * counted calls show how often money was really traded or an order sent. Stores are shared by the
 * tests of the file, so their order can matter.
 */
import { unsettledQuote } from '@frontend/cts-core';
import { sendFuturesConsumerOrderGroup } from '@frontend/futures-handlers';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { executePtlQuote, newPtlQuote, selectResult } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { figureBeside } from '../../../../../testing/money/books';
import { renderRoute } from '../../../../../testing/renderApp';
import { runSandbox } from '../../../../../testing/runSandbox';
import { loadAssets } from '../../../../base/appLoading/appLoadingSlice';
import { openRoute } from '../../../../base/navigation/openRoute';
import { futuresPositions } from '../../../../markets/futures/futuresPositions';
import { setFuturesError } from '../../../../markets/futures/futuresStore';
import { futuresAuthService } from '../../auth/futuresAuthService';
import {
  loadFuturesInstruments,
  loadFuturesTickers,
} from '../../instruments/loadFuturesInstruments';
import { loadFuturesPositions } from '../../positions/loadFuturesPositions';
import { futuresOrders } from '../futuresOrders';
import { buildOrderPayload } from '../orderPayload';
import { unsettledFuturesOrder } from '../placement';

const sandbox = runSandbox();

const EXECUTE = 'POST /instant/quote/{quoteId}';
const ORDER = 'POST /derivatives/api/v4/send-consumer-order-group';

beforeEach(() => {
  // Set before each test, so that all of them run with the same variant. The promise of the reset
  // is returned for the runner to wait on, or a test could begin with the state of the last one.
  setLocalExperiments({ futures_instant_payments: 'A' });
  return sandbox.reset();
});
// Keeps a flag that one test mocks from reaching the next.
afterEach(clearMockedFlags);

/**
 * Two clicks with nothing awaited between them, as from an impatient finger. The tests that count
 * calls thereby also prove that a double press sends one order. The wait comes first because the
 * button is disabled until there is a price, and a click would be lost.
 */
async function tapTwice(button: HTMLElement) {
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
  fireEvent.click(button);
}
const openPosition = async () =>
  tapTwice(await screen.findByRole('button', { name: /^Open (long|short) position$/ }));

async function open(customer = 'demo@vorlan.test') {
  const { store } = await renderRoute('FuturesOrderEntry', {
    customer,
    params: { ticker: 'PF_XBTUSD' },
  });
  // Only started, not awaited: the entry has to work before the asset list is there. The
  // instruments below are awaited, since without them the contract is unknown.
  act(() => void store.dispatch(loadAssets()));
  await act(() => Promise.all([loadFuturesInstruments(true), loadFuturesTickers()]));
}

/**
 * Loads afresh before it reads, so it tells what the sandbox holds now. It takes the first
 * position and throws if there is none, which spares the tests a check for undefined.
 */
const findPosition = async () => {
  await act(loadFuturesPositions);
  const [position] = Object.values(futuresPositions.positions$.peek());
  if (!position) throw new Error('There is no position');
  return position;
};

const choose = async (leverage: string) => {
  fireEvent.click(await screen.findByTestId('SelectedLeverage'));
  fireEvent.click(await screen.findByText(leverage));
};

async function draft(payer: string, customer?: string) {
  await open(customer);
  fireEvent.click(await screen.findByTestId('SelectedPaymentMethod'));
  fireEvent.click(await screen.findByTestId(`FuturesPaymentMethod-${payer}`));
  // Goes through the characters of the string, so the keys 1, 0 and 0 are pressed one after the
  // other.
  for (const key of '100') fireEvent.click(await screen.findByRole('button', { name: key }));
}

async function review(payer: string) {
  await draft(payer);
  await goOn();
  await screen.findByTestId('FuturesReview');
}

async function goOn() {
  const next = await screen.findByTestId('Submit button');
  await waitFor(() => expect(next.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(next);
}

// The first of the file, since the asset list stays in the store.
test('“Max” takes the whole balance, also while the asset list can’t be loaded', async () => {
  await sandbox.fault({ route: 'GET /markets/assets', status: 503 });
  await open();
  fireEvent.click(await screen.findByText('Max'));
  const { initialMargin, paymentMethod } = futuresOrders.store.activeForm.peek();
  const balance = futuresOrders.futuresSelectedPaymentMethod.peek()?.available ?? 0;
  // One decimal means a difference of less than 0.05, which leaves room for rounding the balance
  // to an amount.
  expect(Number(initialMargin)).toBeCloseTo(balance, 1);
  expect(paymentMethod?.asset.subclass).toBe('fiat');
});

test('a card that was charged too late for the price is not charged again', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['paymentTooLate'] });
  await review('google');
  await openPosition();
  fireEvent.click(await screen.findByRole('button', { name: 'Pay' }));
  await screen.findByText(/Your money is in your USD balance/);
  await openPosition();
  await screen.findByText(/^You opened a \$1,000\.00 BTC position/);
  // The first press charged the card, which is the one executed quote. The second found the money
  // in dollars and needed no trade, only the order.
  expect([await sandbox.calls(EXECUTE), await sandbox.calls(ORDER)]).toEqual([1, 1]);
});

test('a customer whose trades need a code gives one, and pays once', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['tradeSecondFactor'] });
  await review('BTC');
  await openPosition();
  const type = async (value: string) =>
    fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
  await type('000000');
  await openPosition();
  await screen.findByText('That code isn’t right. Try again.');
  // A wrong code is a matter of the field, so the message for a failed order mustn't stand beside
  // it.
  expect(screen.queryByText('Your position wasn’t opened')).toBeNull();
  await type('123456');
  await openPosition();
  await screen.findByText(/^You opened a \$\d+/);
  // Three attempts reach the quote: without a code, with the wrong one and with the right one.
  // Only the last goes through, hence a single order.
  expect([await sandbox.calls(EXECUTE), await sandbox.calls(ORDER)]).toEqual([3, 1]);
});

test('each trade of a card order takes a code of its own', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['tradeSecondFactor'] });
  await review('google');
  const payWith = async (value: string) => {
    fireEvent.change(await screen.findByLabelText('Code'), { target: { value } });
    await openPosition();
  };
  // Pressed without a code first; the code is asked for after the card check, and the payment is
  // then made again with it.
  await openPosition();
  fireEvent.click(await screen.findByRole('button', { name: 'Pay' }));
  await payWith('123456');
  fireEvent.click(await screen.findByRole('button', { name: 'Pay' }));
  await screen.findByText(/Your money is in your USDG balance/);
  // The first trade has used up its code. Left in the field, it would be sent along with the
  // second trade, which needs a new one.
  expect(screen.getByLabelText<HTMLInputElement>('Code').value).toBe('');
  await payWith('123456');
  await screen.findByText(/^You opened a \$\d+/);
  expect(await sandbox.calls(ORDER)).toBe(1);
});

test('stocks whose market has just closed are sold once, and open nothing yet', async () => {
  await review('ALDV');
  // Closed only after the review is on the screen, so the customer confirms while the page still
  // rests on an open market.
  await sandbox.control('stockMarket', { state: 'closed' });
  await openPosition();
  await screen.findByText(/Your stocks are sold when it opens/);
  // The sale is accepted once even though the press was double, and no order follows because the
  // dollars aren't there yet.
  expect([await sandbox.calls(EXECUTE), await sandbox.calls(ORDER)]).toEqual([1, 0]);
  expect(screen.getByText('USD balance')).toBeTruthy();
});

test('an order that is refused for want of money still tells where that money is', async () => {
  await sandbox.fault({ route: ORDER, status: 400, body: { error: 'Insufficient funds' } });
  await review('BTC');
  await openPosition();
  await screen.findByText(/Your money is in your USD balance/);
  // Looked up without waiting: the reason has to stand there together with the message about the
  // money, not instead of it.
  screen.getByText('There isn’t enough money for this.');
});

test('the review of an addition tells where all of the position ends', async () => {
  await open('trader@vorlan.test');
  await act(() => futuresAuthService.acceptTermsAndConditions());
  const held = await findPosition();
  await choose('1×');
  // Switches to short and back, so the order ends on the side of the held position and counts as
  // an addition.
  for (const side of ['Short', 'Long']) fireEvent.click(screen.getByRole('radio', { name: side }));
  for (const key of '50') fireEvent.click(await screen.findByRole('button', { name: key }));
  await goOn();
  const page = await screen.findByTestId('FuturesReview');
  await waitFor(() => expect(figureBeside(page, 'Liquidation price')).toBeDefined());
  const told = Number(figureBeside(page, 'Liquidation price'));
  await openPosition();
  await screen.findByText(/^You opened a \$50/);
  await waitFor(async () => expect((await findPosition()).size).toBeGreaterThan(held.size));
  const { liquidationPrice = 0 } = await findPosition();
  // Compared as a ratio, so the tolerance grows with the price: three decimals allow less than
  // 0.0005, which at 50,000 is less than 25.
  expect(told / liquidationPrice).toBeCloseTo(1, 3);
  // Adding at 1× brings more margin than the held leverage would, so the liquidation of the long
  // moves further down. Had the old position no liquidation price, the 0 would make this fail.
  expect(liquidationPrice).toBeLessThan(held.liquidationPrice ?? 0);
});

test('a position that closes during the review is no part of it any more', async () => {
  await open('trader@vorlan.test');
  await act(() => futuresAuthService.acceptTermsAndConditions());
  await findPosition();
  for (const key of '50') fireEvent.click(await screen.findByRole('button', { name: key }));
  await goOn();
  await screen.findByText(/^This adds to your BTC position/);
  // The fall is deep enough to close the position at the venue. The app learns of it only by
  // loading the positions again, which the next step does.
  await sandbox.control('movePrice', { asset: 'BTC', to: '58500' });
  await act(loadFuturesPositions);
  await waitFor(() => expect(screen.queryByText(/^This adds to your BTC position/)).toBeNull());
});

test('limits that are saved as they were keep the price that a prediction is about', async () => {
  await open();
  await screen.findByTestId('SelectedLeverage');
  act(() => futuresOrders.actions.predict(66_543.21));
  act(() => void openRoute('FuturesLimitsEditSheet'));
  fireEvent.click(await screen.findByText('Save'));
  await waitFor(() => expect(screen.queryByTestId('LimitsEditSheet')).toBeNull());
  // Demands the very number. Passed through a rounded percentage it would shift: from 60,000 the
  // target is 10.905% away, and 10.9% would lead back to 66,540.
  expect(futuresOrders.store.limits.highTarget.peek()).toBe(66_543.21);
});

test('who is Brazilian adds dollars by paying in reais', async () => {
  const params = { asset: { asset: 'USD', asset_class: 'currency' } };
  await renderRoute('FuturesAddFundsSheet', { customer: 'brazilian', params });
  await screen.findByText('Deposit BRL');
});

test('few offers are told before they cost a part of the stake', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['thinFuturesBook'] });
  await review('USD');
  // The pattern accepts $10.00 to $19.99, on a stake of 100.
  await screen.findByText(/few offers in the market right now.*you lose about \$1\d\.\d\d/);
});

test('an order against the position that is open ends where its direction is chosen', async () => {
  await open('trader@vorlan.test');
  await act(() => futuresAuthService.acceptTermsAndConditions());
  await findPosition();
  fireEvent.click(await screen.findByRole('radio', { name: 'Short' }));
  await screen.findByText(/You have a position in the other direction/);
  for (const key of '50') fireEvent.click(await screen.findByRole('button', { name: key }));
  const next = await screen.findByTestId('Submit button');
  // The amount is typed and still the button stays disabled, so it is the direction that stops the
  // order and not an empty field.
  expect(next.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(screen.getByRole('button', { name: 'Close position' }));
  await screen.findByTestId('FuturesClosePositionSheet');
});

test('nothing is sold for an order that the venue is sure to refuse', async () => {
  // Without it, what is held at the venue is known only once the order has opened a session there.
  setMockedFlags({ futuresTradingEnabled: false });
  await draft('ETH', 'trader@vorlan.test');
  fireEvent.click(screen.getByRole('radio', { name: 'Short' }));
  await goOn();
  await openPosition();
  const page = within(await screen.findByTestId('FuturesReview'));
  await page.findByText(/You have a position in the other direction/);
  // Neither the sale of the ETH nor the order was sent. The refusal has to come before the first
  // trade, or the customer would be left with dollars and no position.
  expect([await sandbox.calls(EXECUTE), await sandbox.calls(ORDER)]).toEqual([0, 0]);
});

test('a sale that was open when the customer left is told, and not repeated unawares', async () => {
  await draft('BTC');
  const asset = (name: string) => ({ asset: name, class: 'currency' });
  // The sale is made straight through the handlers, past the screens, and only its id is stored.
  // That is the state in which a customer who left in the middle would return.
  const sale = {
    spend_asset: asset('BTC'),
    receive_asset: asset('USD'),
    display_asset: asset('USD'),
  };
  const payload = { ...sale, amount: '0.002', amount_asset: 'spend', funding_type: 'balance' };
  const { quote_id: quoteId } = selectResult(await newPtlQuote({ payload } as never));
  await executePtlQuote({ path: { quoteId }, payload: { funding_type: 'balance' } } as never);
  unsettledQuote.set(quoteId);
  await goOn();
  await screen.findByText('Your last order went through');
  fireEvent.click(screen.getByRole('button', { name: 'Got it' }));
  await waitFor(() => expect(screen.queryByTestId('FuturesReview')).toBeNull());
  // Shows the work of chooseAnew: the payment has changed from BTC to dollars.
  expect(screen.getByTestId('SelectedPaymentMethod').textContent).toBe('US Dollar');
  await screen.findByText(/opened no futures position/);
  // The one call is the sale made above by the test itself, so the review has added none.
  expect(await sandbox.calls(EXECUTE)).toBe(1);
});

test('an order that went through unseen is told once the venue answers, and the amount is chosen anew', async () => {
  await draft('USD');
  await act(() => futuresAuthService.acceptTermsAndConditions());
  const { activeForm, activeInstrument, limits } = futuresOrders.store.peek();
  if (!activeInstrument || !limits.stopLossPrice) throw new Error('There is no draft');
  const order = buildOrderPayload(activeForm, activeInstrument, '100', limits.stopLossPrice);
  await sendFuturesConsumerOrderGroup({ body: order });
  // Stored after the entry was mounted, which had found nothing open and let the draft begin. It
  // is therefore the review screen that comes upon the order.
  unsettledFuturesOrder.set(order.parentOrder.cliOrdId);
  // With the session gone the venue can't be asked about the order. Its outcome stays open, and so
  // there is no button to go on until the customer connects again.
  act(() => {
    futuresAuthService.isSignedIn.set(false);
    setFuturesError('session', 'Session:Session expired');
  });
  await goOn();
  const earlier = within(await screen.findByTestId('EarlierFuturesOrder'));
  expect(earlier.queryByRole('button', { name: 'Go on' })).toBeNull();
  fireEvent.click(earlier.getByRole('button', { name: 'Connect again' }));
  await screen.findByText('Your last order went through');
  fireEvent.click(screen.getByRole('button', { name: 'Go on' }));
  await waitFor(() => expect(screen.queryByTestId('EarlierFuturesOrder')).toBeNull());
  expect(screen.queryByTestId('FuturesReview')).toBeNull();
  // The order that went through was this draft, so its amount must not be left ready to be sent
  // once more.
  expect(futuresOrders.store.activeForm.initialMargin.peek()).toBe('0');
});
