/*
 * Runs the prop trading screens against a sandbox backend and reads the outcome from the page, the
 * current route or the backend itself. Most tests follow one path: open a route as a customer,
 * arrange a fault or a price move, press, then wait for the words that tell the result. Faults are
 * set after the screen has loaded wherever the press is what should meet them. The sandbox is
 * shared, so it is reset before each test, and the order book is replaced by fixed levels.
 */
import { spotV2EquitiesWebsocketClient } from '@frontend/monorepo-websocket-legacy';
import { invalidatePropsBalances$ } from '@frontend/props-trading';
import {
  createAscendoOrder,
  getPropPositionsOverview,
  listAscendoAccounts,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { of } from 'rxjs';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';
import { setBalancesVisible } from '../../base/preferences/preferencesSlice';
import { PnlBarAnimation } from './PnlBar/PnlBarAnimation';

const backend = runSandbox();
const customer = 'demo@vorlan.test';
const accountId = 'AA11 DEMO N84G 0001 PROP 1';
const params = { accountId, symbol: 'ETH/USD' };
const BUY = 'POST /ascendo/v1/orders';
/**
 * The trade id stays a placeholder, so faults and counts cover the closing of whichever position
 * comes up.
 */
const CLOSE = 'POST /ascendo/v1/positions/{tradeId}/close';
const PURCHASE = 'POST /ascendo/v1/purchases';

/**
 * Matches against the text of the whole body, so a sentence split over nested elements is still
 * found. The patterns below use \s because it also matches a non-breaking space between number and
 * unit.
 */
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

/**
 * Waits until the button is enabled, since a click on a disabled one would prove nothing. Nothing
 * is awaited between the two clicks, so the second comes before an answer can arrive.
 */
async function pressTwice(testID: string) {
  const button = await screen.findByTestId(testID);
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
  fireEvent.click(button);
}

/**
 * Asks the backend and not the screen, so a wrong display can't hide an order that was placed
 * twice.
 */
const positions = async () =>
  (await getPropPositionsOverview({ query: { account_id: accountId } })).data.positions;

beforeEach(async () => {
  await backend.reset();
  // One deep level on each side: sales are priced at 3500 and purchases at 3510, however much is
  // traded.
  const levels = (price: number) => [{ price, qty: 100 }];
  const book = { symbol: 'ETH/USD', bids: levels(3500), asks: levels(3510) };
  jest
    .spyOn(spotV2EquitiesWebsocketClient, 'book')
    .mockReturnValue(of([{ channel: 'book', data: [book] }]) as never);
});

test('an order is placed once, though it is pressed twice and its answer is lost', async () => {
  await renderRoute('PropBuyPanel', { customer, params });
  // About 8,400 dollars are free, so 10% is some 840, which at 3510 buys the 0.24 ETH expected
  // below.
  fireEvent.click(await screen.findByText('10%'));
  await backend.fault({ route: BUY, loseAnswer: true });
  await pressTwice('ConfirmPropBuy');
  await shows(/You bought 0\.24\d?\sETH/);
  expect(await backend.calls(BUY)).toBe(1);
  // Two positions were open before. A second order would make this four, even if the screen told
  // of only one.
  expect(await positions()).toHaveLength(3);
});

test('“Max” is still there after the prices have fallen a little', async () => {
  await renderRoute('PropBuyPanel', { customer, params });
  fireEvent.click(await screen.findByText('Max'));
  // Moved after “Max” was chosen, so that the amount was worked out from an account that has
  // changed by the time of the press. The ETH book stays as it was.
  await backend.control('movePrice', { asset: 'BTC', to: '67500' });
  await pressTwice('ConfirmPropBuy');
  await shows(/You bought 2\.\d+\sETH/);
});

test('hidden balances stay hidden in the trades of an account', async () => {
  const { store } = await renderRoute('PropTrades', { customer, params: { accountId } });
  // The void keeps the dispatched action from being returned to act, which then treats the
  // callback as synchronous.
  act(() => void store.dispatch(setBalancesVisible(false)));
  // The price of one coin is nobody's own.
  const readOwn = (row: HTMLElement) => row.textContent?.replace(/at \$[\d,.]+/, '');
  // findAllByTestId fails when there is no row, so the loop can't pass by checking nothing.
  for (const row of await screen.findAllByTestId('PropTrade')) {
    expect(readOwn(row)).not.toMatch(/\$\d/);
  }
  // The reset before each test covers the backend and not this setting, so the test puts it back
  // itself.
  act(() => void store.dispatch(setBalancesVisible(true)));
});

test('an amount that the account can’t cover is told before it is sent', async () => {
  await renderRoute('PropBuyPanel', { customer, params });
  for (const key of '99999') fireEvent.click(await screen.findByRole('button', { name: key }));
  await shows(/You have \$8,4\d\d\.\d\d for this order/);
  expect(screen.getByTestId('ConfirmPropBuy').getAttribute('aria-disabled')).toBe('true');
});

test.each(['PropBuyPanel', 'PropSellPanel'] as const)(
  'a challenge that fails leads from %s to its result',
  async (panel) => {
    await renderRoute(panel, { customer, params });
    // The panel has to be open before the price falls; otherwise the test could meet a challenge
    // that was over from the start.
    await screen.findByTestId(panel);
    await backend.control('movePrice', { asset: 'ETH', to: '1' });
    // usePropsMarket rereads the account every 5000 ms and pops to this route once the challenge
    // has failed or passed.
    await waitFor(() => expect(getCurrentRoute()).toBe('Props'));
  },
);

test('a sale whose answer is lost is found out, and not sent again', async () => {
  await renderRoute('PropSellPanel', { customer, params });
  // Waits for the holding to load, so that the fault below meets the closing and not a panel that
  // is still empty.
  await shows(/Sell 0\.48\d?\sETH/);
  await backend.fault({ route: CLOSE, loseAnswer: true });
  await pressTwice('ConfirmPropSell');
  await shows(/You sold 0\.48\d?\sETH/);
  expect(await backend.calls(CLOSE)).toBe(1);
});

test('a sale of which a part has failed says so, and shows what is left', async () => {
  await renderRoute('PropSellPanel', { customer, params });
  await shows(/Sell 0\.48/);
  // 705 dollars at leverage 1 buy about 0.2 ETH at 3510, which takes the offer from 0.48 to 0.68.
  // The sale now needs two closes, so one can fail while the other goes through.
  const order = { account_id: accountId, pair: 'ETH/USD', amount: '705', leverage: 1 };
  await createAscendoOrder({ payload: { ...order, client_order_id: 'second' } });
  // The order was placed past the panel, which therefore has to be told to read the balances
  // again.
  invalidatePropsBalances$.next();
  await shows(/Sell 0\.68\d?\sETH/);
  await backend.fault({ route: CLOSE, status: 400, times: 1 });
  await pressTwice('ConfirmPropSell');
  await shows('Sell partially completed. Please check your balance.');
  // What is left depends on which close was refused: the new 0.2 or the first 0.48. Either way
  // three positions become two.
  await shows(/Sell 0\.(2\d*|48\d?)\sETH/);
  expect(await positions()).toHaveLength(2);
});

test('a refusal is told in the app’s own words, until something else is chosen', async () => {
  const errors = [{ type: 'market_halted', msg: 'Market is halted' }];
  const refusal = 'The market didn’t take this order';
  // Chooses something and waits for the refusal to go. queryByText gives null for missing text
  // where getByText would throw.
  const choose = async (name: string) => {
    fireEvent.click(await screen.findByText(name));
    await waitFor(() => expect(screen.queryByText(refusal)).toBeNull());
  };
  await renderRoute('PropSellPanel', { customer, params });
  await shows(/Sell 0\.48/);
  await backend.fault({ route: CLOSE, status: 400, errors, times: 1 });
  await pressTwice('ConfirmPropSell');
  await shows(refusal);
  await choose('50%');

  await renderRoute('PropBuyPanel', { customer, params });
  // Leverage and share are tried in turn, as each has to clear the refusal. The fault works once,
  // so each round sets it anew, after choosing an amount that can be sent.
  for (const other of ['2×', '25%']) {
    await choose('10%');
    await backend.fault({ route: BUY, status: 400, errors, times: 1 });
    await pressTwice('ConfirmPropBuy');
    await shows(refusal);
    await choose(other);
  }
});

test('a challenge is paid once, and opens its account', async () => {
  await renderRoute('PropsPlansSheet', { customer });
  await screen.findByText('Starter');
  await backend.fault({ route: PURCHASE, loseAnswer: true });
  await pressTwice('PayForChallenge');
  await shows('Your challenge has begun.');
  expect(await backend.calls(PURCHASE)).toBe(1);
  // The account that the customer had, and the one just paid for.
  expect((await listAscendoAccounts()).data.result).toHaveLength(2);
});

test('a challenge whose price secures a loan by now says so', async () => {
  await renderRoute('PropsPlansSheet', { customer });
  await screen.findByText('Starter');
  const errors = [{ type: 'Insufficient margin' }];
  await backend.fault({ route: PURCHASE, status: 400, errors, times: 1 });
  await pressTwice('PayForChallenge');
  await shows('This money secures your loans. Nothing was paid.');
});

test('money on hold pays for no challenge, which is told before the last press', async () => {
  await backend.situations({ [customer]: ['withdrawalHolds'] });
  await renderRoute('PropsPlansSheet', { customer });
  await shows('This balance is on hold for a few days');
  expect(screen.getByTestId('PayForChallenge').getAttribute('aria-disabled')).toBe('true');
});

test('money whose hold can’t be read isn’t called missing when it’s refused', async () => {
  await backend.situations({ [customer]: ['withdrawalHolds'] });
  // With the limits unreadable, the panel can't know of the hold. The button must then stay
  // enabled, unlike in the test before, and the refusal must not be explained as a lack of
  // dollars.
  await backend.fault({ route: 'GET /withdrawals/limits', status: 500 });
  await renderRoute('PropsPlansSheet', { customer });
  await screen.findByText('Starter');
  await pressTwice('PayForChallenge');
  await shows('Something went wrong');
  expect(screen.queryByText('Add US dollars')).toBeNull();
  // Choosing a plan, even the same one, clears the message.
  fireEvent.click(screen.getByText('Starter'));
  await waitFor(() => expect(screen.queryByText('Something went wrong')).toBeNull());
});

test('a profit is paid out once, though it is pressed twice and the answer is lost', async () => {
  const PAYOUT = 'POST /ascendo/v1/accounts/{accountId}/payouts';
  await renderRoute('PropPayoutSheet', {
    customer: 'trader@vorlan.test',
    params: { accountId: 'AA46 PERP N84G 0046 PROP 3' },
  });
  await backend.fault({ route: PAYOUT, loseAnswer: true });
  await pressTwice('ConfirmPropPayout');
  await shows(/\$\d+\.\d\d is in your balance/);
  expect(await backend.calls(PAYOUT)).toBe(1);
});

test('a failed challenge that was looked at doesn’t open at the next visit', async () => {
  await renderRoute('Props', { customer: 'trader@vorlan.test' });
  fireEvent.click(await screen.findByRole('button', { name: 'Your prop accounts' }));
  fireEvent.click(await screen.findByText('Failed'));
  await screen.findByText('Challenge Failed');
  act(() => navigationRef.current?.goBack());
  // Props has to be left entirely, so that openRoute makes a new visit and doesn't return to the
  // result still on display.
  await waitFor(() => expect(getCurrentRoute()).toBe('HomeTabs'));
  act(() => void openRoute('Props'));
  await screen.findByRole('heading', { name: 'Funded account' });
});

test('who has passed and is not verified yet is led to the verification', async () => {
  await backend.situations({ [customer]: ['unverified'] });
  // This rise in BTC is what takes the challenge past its target.
  await backend.control('movePrice', { asset: 'BTC', to: '90000' });
  await renderRoute('Props', { customer });
  fireEvent.click(await screen.findByRole('button', { name: 'Complete verification' }));
  await waitFor(() => expect(getCurrentRoute()).not.toBe('Props'));
});

test('without motion, there is time to read how a challenge ends', async () => {
  // The library tells of the setting.
  jest.spyOn(console, 'warn').mockImplementation();
  const onTargetReached = jest.fn();
  await renderApp(() => (
    <>
      <ReducedMotionConfig mode={ReduceMotion.Always} />
      <PnlBarAnimation onTargetReached={onTargetReached} />
    </>
  ));
  await shows('A loss that reaches the floor ends the challenge.');
  await waitFor(() => expect(document.body.textContent).toMatch(/Failed/));
  // Checked as soon as “Failed” appears: the callback must not come together with the words, or
  // nobody could read them.
  expect(onTargetReached).not.toHaveBeenCalled();
});
