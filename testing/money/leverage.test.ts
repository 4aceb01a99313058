/*
 * Tries futures positions and trading challenges with disturbed answers, to see that an order, a
 * closing, a purchase or a payout counts once. The entries go to `takesEffectOnce`, and a
 * `beforeEach` first turns on the features and fixes the ETH/USD order book. Many entries have
 * `reopened`, a screen to open afterwards and the text that it must show. Entries without `faults`
 * leave the choice to `takesEffectOnce`.
 */
import { getFuturesOpenOrders, getFuturesOpenPositions } from '@frontend/futures-handlers';
import { spotV2EquitiesWebsocketClient } from '@frontend/monorepo-websocket-legacy';
import { setLocalExperiments } from '@frontend/statsig';
import { getPropPositionsOverview, listAscendoAccounts } from '@frontend/zweb-internal-handlers';
import { of } from 'rxjs';
import { draftPosition, openPositionSheet } from './roads';
import { at, shows } from './steps';
import { RELOAD, takesEffectOnce } from './takesEffectOnce';

const TRADER = 'trader@vorlan.test';
const accountId = 'AA11 DEMO N84G 0001 PROP 1';
/**
 * The account has to be the one that `listPropPositions` asks about, or the orders made on these
 * panels would not appear in the records.
 */
const CHALLENGE = { accountId, symbol: 'ETH/USD' };
const PAYOUT = { accountId: 'AA46 PERP N84G 0046 PROP 3' };

/**
 * Shared by the first opening and the reopening, so both go to the very same sheet.
 */
const openClosing = openPositionSheet('FuturesClosePositionSheet');

/** Their worth changes with the price. */
const listPropPositions = async () =>
  (await getPropPositionsOverview({ query: { account_id: accountId } })).data.positions.map(
    ({ trade_id }) => trade_id,
  );

beforeEach(() => {
  setLocalExperiments({ consumer_props: true, futures_instant_payments: 'A' });
  // One level on each side, 100 deep, gives an order a known price: 3500 to sell at and 3510 to
  // buy at.
  const levels = (price: number) => [{ price, qty: 100 }];
  const book = { symbol: 'ETH/USD', bids: levels(3500), asks: levels(3510) };
  // `of` sends the one book and completes, so the price does not move during a test and no socket
  // is needed for it.
  jest
    .spyOn(spotV2EquitiesWebsocketClient, 'book')
    .mockReturnValue(of([{ channel: 'book', data: [book] }]) as never);
});

// Steps are names, patterns or functions, and spreading "100" gives the three keys "1", "0" and
// "0". The entry for limits first waits until the take-profit shows a figure, since "Edit limits"
// should start from the limits in force.
takesEffectOnce({
  'a futures position': {
    open: draftPosition,
    steps: ['SelectedPaymentMethod', 'FuturesPaymentMethod-USD', ...'100', 'Submit button'],
    press: 'Open long position',
    request: 'POST /derivatives/api/v4/send-consumer-order-group',
    done: /You opened a/,
    faults: ['a slow answer', 'a 500'],
  },
  'a futures position closed': {
    customer: TRADER,
    open: openClosing,
    press: 'ConfirmClosePosition',
    request: 'POST /derivatives/api/v4/send-order',
    // A position is known by its instrument, as its worth changes with the price. Closing takes a
    // name off the list, and the fallback covers an answer without a list.
    records: async () =>
      ((await getFuturesOpenPositions()).data.openPositions ?? []).map(
        ({ instrument }) => instrument,
      ),
    done: /is back in your USD balance/,
    reopened: { open: openClosing, shows: /This position has ended already/ },
  },
  'the limits of a futures position': {
    customer: TRADER,
    open: openPositionSheet('FuturesPositionSheet'),
    steps: [() => shows(/Take-profit\$/), 'Edit limits', 'None'],
    press: 'Save',
    request: 'POST /derivatives/api/v4/send-order',
    // The triggers are handed over whole, unlike the positions above, which are reduced to a name.
    records: async () => (await getFuturesOpenOrders()).data.openTriggers,
    done: /Your limits have changed/,
    notDone: /The earlier ones hold/,
    faults: ['a slow answer', 'a lost answer'],
  },
  'the margin of a closed position': {
    customer: TRADER,
    open: openClosing,
    press: 'ConfirmClosePosition',
    request: 'POST /derivatives/api/v4/cross-exchange-transfer/out',
    done: /(is|will be) back in your USD balance/,
    faults: ['a slow answer', 'a lost answer'],
  },
  'a buy in a challenge': {
    open: at('PropBuyPanel', CHALLENGE),
    steps: ['10%'],
    press: 'ConfirmPropBuy',
    request: 'POST /ascendo/v1/orders',
    records: listPropPositions,
    done: /You bought/,
    reopened: { open: at('Props'), shows: /Ethereum0\.73/ },
    faults: ['a 500', RELOAD],
  },
  'a sale in a challenge': {
    open: at('PropSellPanel', CHALLENGE),
    press: 'ConfirmPropSell',
    request: 'POST /ascendo/v1/positions/{tradeId}/close',
    records: listPropPositions,
    done: /You sold/,
    reopened: { open: at('Props'), shows: /PositionsBitcoin0\.0373 BTC at 2×Markets/ },
    faults: ['a 500', RELOAD],
  },
  'the price of a challenge': {
    open: at('PropsPlansSheet'),
    press: 'PayForChallenge',
    request: 'POST /ascendo/v1/purchases',
    done: /Your challenge has begun/,
    reopened: { open: at('PropsPlansSheet'), shows: /Your challenge has begun/ },
    faults: ['a 500', RELOAD],
  },
  'a funded account': {
    // The price has to move before the screen is rendered: the rise is what puts the challenge in
    // a state where the funded account can be activated.
    async open(customer, backend) {
      await backend.control('movePrice', { asset: 'BTC', to: '90000' });
      await at('Props')(customer);
    },
    press: 'Activate my funded account',
    request: 'POST /ascendo/v1/accounts/{accountId}/activation',
    // Activation shows as a new id in this list. The other fields of an account are left out, as
    // they may move with the price.
    records: async () =>
      (await listAscendoAccounts()).data.result.map(({ account_id }) => account_id),
    done: /Left to lose/,
    reopened: { open: at('Props'), shows: /Open my funded account|Left to lose/ },
  },
  'a profit paid out': {
    customer: TRADER,
    open: at('PropPayoutSheet', PAYOUT),
    press: 'ConfirmPropPayout',
    request: 'POST /ascendo/v1/accounts/{accountId}/payouts',
    done: /is in your balance/,
    reopened: { open: at('PropPayoutSheet', PAYOUT), shows: /nothing/i },
    faults: ['a 500', RELOAD],
  },
});
