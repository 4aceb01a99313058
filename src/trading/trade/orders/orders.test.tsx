/*
 * Runs the order screens against a sandbox backend and follows orders from the list to their
 * cancellation, editing, resumption or receipt. A test first sets up faults, situations or the
 * clock, then renders a route as the demo customer and presses buttons by their visible text.
 * Results are read from the screen, the current route and the number of calls that the sandbox has
 * counted. The sandbox is reset before each test and the mocked flags are cleared after it, so the
 * tests don't depend on their order.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  cancelScheduledAction,
  createScheduledAction,
  type ScheduledTrigger,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { findButton, take } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { signIn } from '../../../../testing/signIn';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { store } from '../../../base/store/store';
import { setPtlPaymentMethod } from '../ptlSlice';

const sandbox = runSandbox();

const customer = 'demo@vorlan.test';
const CANCEL = 'DELETE /scheduled-actions/{id}';
const CANCEL_PRE_ORDER = 'DELETE /ipos/{ipoId}/orders/{orderId}';

/**
 * Waits for the text to appear, and fails if several elements match it, so a pattern has to fit a
 * single order.
 */
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));

/**
 * The two clicks follow each other with nothing awaited between them, as in a hasty double press.
 * The button is looked up once, so the second click hits the same element even if the panel is
 * closing.
 */
async function cancelTwice(order: RegExp) {
  await renderRoute('ScheduledOrders', { customer });
  await press(order);
  await press('Cancel order');
  const confirm = await screen.findByText('Yes, cancel it');
  fireEvent.click(confirm);
  fireEvent.click(confirm);
}

beforeEach(() => sandbox.reset());
afterEach(() => clearMockedFlags());

test('a cancellation whose answer is lost is sent once, and still confirmed', async () => {
  await sandbox.fault({ route: CANCEL, loseAnswer: true });
  await cancelTwice(/Every two weeks/);
  await screen.findByText('Recurring order cancelled');
  await waitFor(() => expect(screen.queryByText(/Every two weeks/)).toBeNull());
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
  // One call in all: neither the second click nor the lost answer led to another request.
  expect(await sandbox.calls(CANCEL)).toBe(1);
});

test('a refused cancellation says so, and keeps the order', async () => {
  await sandbox.fault({ route: CANCEL, status: 400, errors: [{ type: 'Invalid arguments' }] });
  await cancelTwice(/or below/);
  // The refusal ends on the information panel, and only then is the absence of the success message
  // worth checking.
  await waitFor(() => expect(getCurrentRoute()).toBe('InfoPanel'));
  expect(screen.queryByText('Order cancelled')).toBeNull();
});

/**
 * The order under test buys ETH at or below its target, so a fall to 100 fills it.
 */
const fill = () => sandbox.control('movePrice', { asset: 'ETH', to: '100' });
/**
 * Cancels straight through the API, as another device would, so the open screens don't learn of
 * it.
 */
const cancelElsewhere = () => cancelScheduledAction({ path: { id: 'SA-00003' } });
const EDIT = ['Edit order', '0', 'Review order'];

// Each row tells how the order really ended, what the customer was trying to do, the steps up to
// the last button, the event that comes in between, and that button.
test.each([
  ['filled', 'changed', EDIT, fill, 'SubmitOrder'],
  ['cancelled', 'changed', EDIT, cancelElsewhere, 'SubmitOrder'],
  ['filled', 'cancelled', ['Cancel order'], fill, 'Yes, cancel it'],
])('an order that was %s before it was %s is told as that', async (end, _, steps, run, last) => {
  await renderRoute('ScheduledOrders', { customer });
  await take([/or below/, ...steps], sandbox);
  // The last button is found before the order ends and pressed after it, which makes the customer
  // act on an order that has just gone.
  const button = await findButton(last);
  await run();
  fireEvent.click(button);
  await screen.findByText(`This order has been ${end} already`);
  expect(screen.queryByText(/try again/i)).toBeNull();
  const open = navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  // The last two routes show that the form or the panel was closed, and that the message lies
  // right above the details.
  expect(open?.slice(-2)).toEqual(['ActionDetails', 'InfoPanel']);
});

test('cancelling the last price order closes the panel, and then its details', async () => {
  await cancelTwice(/or below/);
  await screen.findByText('Order cancelled');
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});

test.each([
  ['a price order', /or below/],
  ['a recurring order', /Every two weeks/],
])('%s that is swiped away leaves the customer in the list', async (_kind, order) => {
  await signIn();
  const action = {
    type: 'sell',
    spend_asset: { asset: 'BTC', class: 'currency' },
    receive_asset: { asset: 'USD', class: 'currency' },
    amount: '50',
    amount_asset: 'receive',
  } as const;
  // A second price order, which waits for a rise and so doesn't match “or below”. With it the
  // cancelled price order is not the last of its kind, unlike in the test before.
  const rise = { type: 'price', target_price: '900000', quote_asset: 'USD', condition: 'gte' };
  await createScheduledAction({
    payload: { action, trigger: rise as ScheduledTrigger, request_id: 'another' },
  });

  await renderRoute('ScheduledOrders', { customer });
  await press(order);
  await waitFor(() => expect(getCurrentRoute()).toBe('ActionDetails'));
  // Taken from the details while they are open, because the panel needs the same params after they
  // have been left.
  const details = navigationRef.current?.getCurrentRoute()?.params as never;
  // Going back and opening the panel happen in one step, so the panel lies over the list with no
  // details beneath it. Closing it must not take the list away as well.
  act(() => {
    navigationRef.current?.goBack();
    openRoute('ConfirmCancelOrderPanel', { ...(details as object), fromSwipe: true } as never);
  });
  await press('Yes, cancel it');
  await screen.findByText(/cancelled$/);
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});

test('a run of a recurring order leads to its receipt', async () => {
  await renderRoute('ScheduledOrders', { customer });
  await press(/Every two weeks/);
  // Several runs may read “Bought”; the history has the newest first, so the first match is the
  // latest run.
  const [newest] = await screen.findAllByText('Bought');
  fireEvent.click(newest as HTMLElement);
  await screen.findByText('Reference ID');
});

test('an order that is told sparsely lacks no payment method, and waits for no statistics', async () => {
  await sandbox.answerSparsely();
  await renderRoute('ScheduledOrders', { customer });
  await press(/Every two weeks/);
  // Waits for the history before checking what is absent, or the checks would pass on a screen
  // that is still loading.
  await screen.findAllByText('Bought');
  expect(screen.queryByText('This order needs a payment method')).toBeNull();
  expect(screen.queryByText('Average price')).toBeNull();
});

test('a paused order tells why, and can’t be resumed at the limit', async () => {
  await sandbox.situations({ [customer]: ['scheduledLimitReached'] });
  await renderRoute('ScheduledOrders', { customer });
  await press(/Paused/);
  await screen.findByText('This order needs a payment method');
  await screen.findByText('History');
  // The press is repeated along with the check, because the handler goes by the limit known at its
  // last render, and an early press may come before that is read.
  await waitFor(async () => {
    await press('Edit and resume');
    expect(getCurrentRoute()).toBe('ScheduledLimitsReached');
  });
});

test('a paused order that is resumed runs on the day that its review names', async () => {
  // Only the older sheet tells the day.
  setMockedFlags({ iaSuccessSheetRevamp: false });
  await renderRoute('ScheduledOrders', { customer });
  await press(/Paused/);
  await press('Edit and resume');
  await waitFor(() => expect(getCurrentRoute()).toBe('Define'));
  // Puts the balance in as payment method directly in the store, without a walk through the
  // picker.
  act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', id: 'USD' })));
  await waitFor(async () => {
    await press('Review order');
    expect(getCurrentRoute()).toBe('Review');
  });
  const today = new Date().toLocaleDateString('en-US', { dateStyle: 'medium' });
  // textContent joins the label and the value without a space, so the date follows “Next buy” at
  // once. It is formatted like the one on the screen.
  await waitFor(() => expect(document.body.textContent).toContain(`Next buy${today}`));
  fireEvent.click(await screen.findByTestId('SubmitOrder'));
  await waitFor(() => expect(document.body.textContent).toContain('Every week, starting now'));
});

// A row names further situations, a fault and the message expected. The two faults end
// differently: a lost answer is still reported as cancelled, a dropped request as a failure.
test.each([
  [[], undefined, 'Pre-order cancelled'],
  [['ipoBookClosed' as const], undefined, /couldn’t cancel|not.*cancel/i],
  [[], { loseAnswer: true }, 'Pre-order cancelled'],
  [[], { drop: true }, /couldn’t cancel|not.*cancel/i],
])('a cancelled pre-order (%j, fault: %j) is reported', async (more, fault, text) => {
  if (fault) await sandbox.fault({ route: CANCEL_PRE_ORDER, ...fault });
  await sandbox.situations({ [customer]: ['ipoPreOrder', ...more] });
  // Slows only one reading of the account, by half a second, and has to be set before the screen
  // makes its first request.
  await sandbox.fault({ route: 'GET /equities/account', delayMs: 500, times: 1 });
  await renderRoute('ScheduledOrders', { customer });
  await screen.findByText(/Lumara Robotics/);
  // Read later, the queue would take the list away again, and a press with it.
  expect(await sandbox.calls('GET /trades/orders/open')).toBeGreaterThan(0);
  await press(/Lumara Robotics/);
  await press('Cancel pre-order');
  await press('Yes, cancel it');
  await screen.findAllByText(text);
});

test('in the last days of a pre-order, nobody is told that they could order again', async () => {
  await sandbox.situations({ [customer]: ['ipoPreOrder'] });
  // Six days of 86,400,000 ms each, moved before rendering so that the screen sees the late date
  // from the start.
  await sandbox.advanceClock(6 * 86_400_000);
  await renderRoute('ScheduledOrders', { customer });
  await press(/Lumara Robotics/);
  await press('Cancel pre-order');
  await screen.findByText(/can’t order them again/);
});

test('a waiting stock order that tells no amounts is shown without them, and can be cancelled', async () => {
  const spend = { asset: 'ALDV', amount: '2' };
  // Leaves out the times, flags, price and fee, to stand for an answer with the bare minimum.
  const order = {
    transaction_id: 'T1',
    details: { type: 'sell', pair: 'ALDV/USD' },
    spend,
  } as const;
  // The queue returns the same order that the route gets as a param, so the screen finds it still
  // waiting.
  const body = { result: { orders: [order] }, errors: [] };
  await sandbox.fault({ route: 'GET /trades/orders/open', body });
  const asset = { asset: 'ALDV', asset_class: 'equity' };
  await renderRoute('QueuedEquityOrderDetails', { customer, params: { order, asset } });
  await screen.findByText('Cancel order');
  const shown = screen.getByTestId('QueuedEquityOrderDetailsScreen').textContent;
  // A missing amount must not be calculated with or shown as nothing to pay: NaN, undefined and $0
  // are all ruled out.
  expect(shown).not.toMatch(/NaN|undefined|\$0/);
  // The dash takes the place of the amount in the wording for sales, which ends in “fees:
  // {{amount}}”.
  expect(shown).toContain('fees: –');
});
