/*
 * Opens the success sheet as a customer would see it, against a sandbox backend, and checks the
 * wording, the buttons and the route that each press leads to. The small helpers wait for their
 * result, since the offers depend on requests that finish later. Each test sets its flags or picks
 * a customer account before opening the sheet, because these decide which offer comes up.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute } from '../../../base/navigation/navigationRef';
import type { TradeSuccessParams } from './TradeSuccessParams';
import { BTC, buyOf, SOL, saleOf, USDG } from './testTrades';

const backend = runSandbox();

const open = (params: TradeSuccessParams, customer = 'demo@vorlan.test') =>
  renderRoute('TradeSuccessSheet', { customer, params });
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const arrivesAt = (route: string) => waitFor(() => expect(getCurrentRoute()).toBe(route));
/**
 * Matches against the text of the whole document, so a pattern can span several elements, as the
 * heading and the schedule below it do.
 */
const shows = (text: string | RegExp) =>
  waitFor(() => expect(document.body.textContent).toMatch(text));

// A free spin would be the last of the offers.
beforeEach(() =>
  setMockedFlags({ productUpSellExperiment: 'control', rewardsSpinToWinExperiment: 'control' }),
);

// A start of 1 ms after the epoch is long past and reads as "starting now". The unknown interval
// 'quarter' falls back to "Regularly". Months count from zero in Date, so (2099, 2, 4) is March 4,
// far enough ahead to be named as a date. The last row has a price in SOL, so its target is worded
// as a rate between two coins.
test.each<[RegExp, TradeSuccessParams]>([
  [
    /You’ll buy \$250\.00 of Bitcoin.*Every week, starting now/,
    buyOf(BTC, { orderType: { type: 'recurring', interval: 'week', startDateMs: 1 } }),
  ],
  [
    /Regularly, starting now/,
    buyOf(BTC, { orderType: { type: 'recurring', interval: 'quarter' as never, startDateMs: 1 } }),
  ],
  [
    /Every month, from Mar 4/,
    buyOf(BTC, {
      orderType: {
        type: 'recurring',
        interval: 'month',
        startDateMs: new Date(2099, 2, 4).getTime(),
      },
    }),
  ],
  [
    /You’ll sell 0\.00260362\sBTC.*reaches \$120,000\.00/,
    saleOf(BTC, { orderType: { type: 'custom', targetPrice: { amount: '120000', asset: 'USD' } } }),
  ],
  [
    /reaches 1 BTC = 600(\.0+)?\sSOL/,
    buyOf(SOL, {
      type: 'convert',
      amounts: { spend: BTC, receive: SOL },
      orderType: { type: 'custom', targetPrice: { amount: '600', asset: 'SOL' } },
    }),
  ],
])('an order that runs later says when: %s', async (text, trade) => {
  await open(trade);
  await shows(text);
});

test('the up-sell goes on only once auto-earn is really on', async () => {
  setMockedFlags({ productUpSellExperiment: 'A' });
  // Fails just the first request, so the first "Turn on" meets the error and the second one gets
  // through.
  await backend.fault({ route: 'PUT /earn/auto/set', status: 500, times: 1 });
  await open(buyOf(SOL, { isFirstOrder: true }));
  fireEvent.click(await screen.findByRole('switch'));
  await press('Continue');
  await press('Turn on');
  await shows('That didn’t work');
  // The failed attempt must leave the customer on the same route, where it can be tried again.
  expect(getCurrentRoute()).toBe('AutoEarnProgramsActivation');

  await press('Turn on');
  await arrivesAt('RecurringUpSell');
  await shows('If you had bought $250.00 of SOL every week');
  await press('Not now');
  await arrivesAt('HomeTabs');
});

test('friends are suggested once on a device', async () => {
  setMockedFlags({ productUpSellExperiment: 'B' });
  // The press sits inside waitFor together with the check, so it is repeated until the route is
  // reached. A single press could come before the sheet knows where to go next.
  const goOn = (route: string) =>
    waitFor(async () => {
      await press('Continue');
      expect(getCurrentRoute()).toBe(route);
    });
  const { unmount } = await open(buyOf(BTC, { isFirstOrder: true }));
  await goOn('ReferralsUpSell');
  await press('Not now');
  await arrivesAt('HomeTabs');
  // The first app has to be gone before the second one opens, or its buttons would be found too.
  // What the device remembers must outlast this.
  unmount();

  await open(buyOf(BTC, { isFirstOrder: true }));
  // The same trade with the same flags now goes straight home, as the suggestion has been seen.
  await goOn('HomeTabs');
});

test('an auto-earn offer that was passed over is noted on the account', async () => {
  await open(buyOf(SOL, { isFirstOrder: true }), 'empty@vorlan.test');
  await shows('Let your SOL earn');
  // "Done" belongs to the host's button row, which has to give way to the card's own buttons.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Done' })).toBeNull());
  // Counted before the press, because opening the sheet may have saved preferences already; only
  // the difference of one matters.
  const before = await backend.calls('PUT /preferences');
  await press('Not now');
  await waitFor(async () => expect(await backend.calls('PUT /preferences')).toBe(before + 1));
});

// The first row swaps the asset for one that the customer doesn't earn on yet, although others do.
// The second comes in through a convert, so the offer is not tied to buying.
test.each([
  [
    'bought, while other coins earn',
    'totp',
    buyOf({ ...SOL, asset: 'XRP' }, { isFirstOrder: true }),
  ],
  ['converted to', 'empty', buyOf(USDG, { type: 'convert', isFirstOrder: true })],
])('Auto Earn is offered for what doesn’t earn yet and was %s', async (_how, customer, trade) => {
  await open(trade, `${customer}@vorlan.test`);
  await shows(`Let your ${trade.amounts.receive.asset} earn`);
});

test('an auto-earn offer names no rate where nobody tells it', async () => {
  await backend.answerSparsely();
  await open(buyOf(SOL, { isFirstOrder: true }), 'empty@vorlan.test');
  await shows(/Let your SOL earn.*Many assets earn/);
  // The backend is shared by the tests here, so its sparse answers must not carry over.
  await backend.reset();
});
