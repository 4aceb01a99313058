/*
 * Puts trades, scheduled orders, cancellations and pre-orders through takesEffectOnce. Most buys
 * and sales start on the review screen by way of `review`, so that the submit button is the press
 * under test. Shared parts such as EXECUTE, SCHEDULE and CANCEL are spread into the entries, and
 * what an entry states after the spread replaces them. Entries without `records` are judged by the
 * transactions; the others count the list their request changes.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  getOpenOrders,
  getScheduledActions,
  getUserBundles,
  listIpoOrders,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { setPtlPaymentMethod } from '../../src/trading/trade/ptlSlice';
import { renderRoute } from '../renderApp';
import { openOffering, reviewToken, toPreOrder } from './roads';
import { at, findButton } from './steps';
import { RELOAD, takesEffectOnce } from './takesEffectOnce';

/**
 * Shapes an asset as the trade params expect it; bundles and stocks are written out where used
 * because their class differs.
 */
const coin = (asset: string) => ({ asset, asset_class: 'currency' });
const USD = coin('USD');
const BTC = coin('BTC');

/** Of a buy for $100 from the balance, but for what is given. */
const review =
  (order: object = {}) =>
  async (customer: string) => {
    const buy = { tradeType: 'buy', spendAsset: USD, receiveAsset: coin('ADA'), inputAsset: USD };
    const params = { screen: 'Review', params: { ...buy, amount: '100', ...order } };
    const { store } = await renderRoute('Trade', { customer, params: params as never });
    // Comes after rendering, because the store is handed back by it. It makes the USD balance the
    // payment method before anything is submitted.
    act(() => void store.dispatch(setPtlPaymentMethod({ type: 'balance', id: 'USD' })));
  };

/**
 * The list functions ask the backend afresh on every call, which the comparison before and after
 * the press depends on.
 */
const listScheduled = async () => selectResult(await getScheduledActions()).actions;
const listQueued = async () => selectResult(await getOpenOrders()).orders;
/**
 * Takes the asset class first and returns the reader, so ordinary and tokenized pre-orders are
 * counted apart.
 */
const listPreOrdersOf = (asset_class: string) => async () =>
  selectResult(await listIpoOrders({ query: { asset_class } }));

/**
 * Has no `records`, so a trade has to add exactly one transaction id when it is reported as done.
 */
const EXECUTE = { press: 'SubmitOrder', request: 'POST /instant/quote/{quoteId}' };
/**
 * The changed order spreads this and then gives its own request and success text. It still counts
 * as 1: the old record is gone and the new one added, and the larger number is taken.
 */
const SCHEDULE = {
  press: 'SubmitOrder',
  request: 'POST /scheduled-actions',
  records: listScheduled,
  done: /You’ll buy \$100.00 of Cardano/,
};
/**
 * The first letter is left out so that the pattern fits both 'Order cancelled' and 'Pre-order
 * cancelled'. After a reload, the checks on ScheduledOrders also ask for 'or below' besides the
 * missing order, so a page without its list doesn't pass as a cancellation.
 */
const CANCEL = { press: 'Yes, cancel it', done: /rder cancelled/ };

/**
 * `as const` keeps the fault names as literals; widened to plain strings they would not fit the
 * type of `faults`.
 */
const PRE_ORDER = {
  steps: toPreOrder,
  press: 'Place pre-order',
  done: /You pre-ordered/,
  faults: ['a 500', RELOAD],
} as const;

// Puts the flag back before each test, since the tokenized pre-order switches it on when it opens
// its offering.
beforeEach(() => setMockedFlags({ tokenizedAssetsEnabled: false }));

takesEffectOnce({
  'a buy': { open: review(), ...EXECUTE, done: /You bought/, faults: [RELOAD] },
  'a sale': {
    open: review({ tradeType: 'sell', spendAsset: BTC, receiveAsset: USD }),
    ...EXECUTE,
    done: /You sold/,
    faults: ['a lost answer'],
  },
  'a conversion': {
    open: review({
      tradeType: 'convert',
      spendAsset: BTC,
      receiveAsset: coin('ETH'),
      inputAsset: BTC,
      amount: '0.001',
    }),
    ...EXECUTE,
    done: /You converted/,
    faults: ['a lost answer'],
  },
  'a bundle': {
    open: review({ receiveAsset: { asset: 'TOP10', asset_class: 'bundle' } }),
    ...EXECUTE,
    done: /You bought/,
    faults: ['a 500', RELOAD],
  },
  'a bundle taken apart': {
    customer: 'history@vorlan.test',
    open: at('UnbundleView', { userBundle: { asset: 'DEFI' }, amount: 5 }),
    press: 'Take apart',
    request: 'POST /userBundles/{symbol}/unbundle',
    // Reduces bundles to their asset names, so the bundle taken apart counts as one gone, while
    // changed values of the others don't count.
    records: async () =>
      selectResult(await getUserBundles({ query: { quote_asset: 'USD' } })).map(
        ({ asset }) => asset,
      ),
    done: /is taken apart/,
    notDone: /wasn’t taken apart/,
    reopened: {
      open: at('UnbundleView', { userBundle: { asset: 'DEFI' }, amount: 5 }),
      shows: /There is nothing left in this bundle/,
    },
  },
  'small balances': {
    open: at('DustSweep'),
    steps: ['Review'],
    press: 'Confirm conversion',
    request: 'POST /instant/quote/bulk/{quoteId}',
    done: /Your small balances are converted/,
    faults: ['a slow answer', 'a 500'],
  },
  'a recurring order': {
    open: review({ recurringInterval: 'week' }),
    ...SCHEDULE,
    faults: ['a 500', RELOAD],
  },
  'a price-target order': {
    open: review({
      customSchedule: { targetPrice: { amount: 0.1, quoteName: 'USD', priceCondition: 'lte' } },
    }),
    ...SCHEDULE,
  },
  'a changed order': {
    open: at('ScheduledOrders'),
    steps: [/Every two weeks/, 'Edit order', '0', 'Review order'],
    ...SCHEDULE,
    request: 'PUT /scheduled-actions/{id}',
    done: /You’ll buy \$1,500.00 of Bitcoin/,
  },
  'a cancelled order': {
    open: at('ScheduledOrders'),
    steps: [/Every two weeks/, 'Cancel order'],
    ...CANCEL,
    request: 'DELETE /scheduled-actions/{id}',
    records: listScheduled,
    reopened: { open: at('ScheduledOrders'), shows: /^(?!.*Every two weeks).*or below/ },
    faults: ['a 500', RELOAD],
  },
  'a cancelled stock order': {
    // Makes the order it will cancel. The records are first read after opening and the steps, so
    // placing this order isn't counted as an effect; its removal is.
    async open(customer, backend) {
      // Closed before the order is placed, so that the order waits in the queue and can still be
      // cancelled.
      await backend.control('stockMarket', { state: 'closed' });
      await review({ receiveAsset: { asset: 'ALDV', asset_class: 'equity' } })(customer);
      await screen.findByText('When the market opens');
      fireEvent.click(await findButton('SubmitOrder'));
      // Pressing submit doesn't wait for the backend. Without this, the list of orders could open
      // before the order is there.
      await waitFor(async () => expect(await listQueued()).toHaveLength(1));
      await at('ScheduledOrders')(customer);
    },
    steps: [/When the market opens/, 'Cancel order'],
    ...CANCEL,
    request: 'DELETE /trades/orders/{id}',
    records: listQueued,
    reopened: { open: at('TransactionsHistory'), shows: /Buy ALDV.*?Cancelled/ },
  },
  'a pre-order': {
    ...PRE_ORDER,
    open: openOffering(false),
    request: 'POST /ipos/{ipoId}/orders',
    records: listPreOrdersOf('equity'),
    reopened: { open: openOffering(false), shows: /View your pre-order/ },
  },
  'a pre-order of tokenized shares': {
    ...PRE_ORDER,
    open: openOffering(true),
    request: 'POST /token-sales/allocations',
    records: listPreOrdersOf('tokenized_asset'),
    reopened: { open: openOffering(true), shows: /View your pre-order/ },
  },
  'a cancelled pre-order': {
    async open(customer, backend) {
      // The pre-order is arranged on the backend for this customer before the screen opens,
      // instead of being placed through the app.
      await backend.situations({ [customer]: ['ipoPreOrder'] });
      await at('ScheduledOrders')(customer);
    },
    steps: [/Lumara Robotics/, 'Cancel pre-order'],
    ...CANCEL,
    request: 'DELETE /ipos/{ipoId}/orders/{orderId}',
    records: listPreOrdersOf('equity'),
    reopened: { open: at('ScheduledOrders'), shows: /^(?!.*Lumara).*or below/ },
    faults: ['a slow answer', 'a 500', RELOAD],
  },
  'an on-chain order': {
    open: reviewToken('50'),
    press: 'SubmitDexOrder',
    request: 'POST /v1/consumer-dex/order',
    done: /Your order to buy/,
  },
});
