/*
 * Checks the plain functions behind the success views without rendering anything: headings, choice
 * of offer, bookkeeping, eligibility, recurring order dates, the stack after an up-sell and the
 * projection of regular buys. Trades come from small builders, with overrides for the field under
 * test. Where time matters, it is passed in as an argument or built from the present moment, so
 * the expected values are differences in days and not fixed dates.
 */
import { Decimal } from 'decimal.js';
import { chooseTradeSheet } from '../successSheet/tradeSheets/chooseTradeSheet';
import { getTitleTextKey } from './describeTrade';
import { projectRegularBuys } from './ProductsUpSell/dcaProjection';
import { isEligibleForUpSell } from './ProductsUpSell/eligibility';
import {
  getRecurringOrderParams,
  toRecurringOrderInput,
} from './ProductsUpSell/useMakeRecurringOrder';
import { getMoveAfterUpSell } from './ProductsUpSell/useProductsUpSellNavigation';
import { isSpinCheckDue } from './successOffers/spinToWin';
import { getTradeAssistantOffer } from './successOffers/useShowTradeAssistant';
import type { TradeSuccessParams } from './TradeSuccessParams';
import { chooseContentType } from './TradeSuccessSheet/contentType';
import { BTC, buyOf, STOCK, saleOf, USD, USDG } from './testTrades';
import { getRecentlyTraded } from './tradeBookkeeping';

const DAY_MS = 86_400_000;
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS);
/**
 * Without as const, 'recurring' and 'week' would widen to string and no longer fit the order type
 * when passed to the builders.
 */
const weekly = { orderType: { type: 'recurring', interval: 'week' } } as const;
const queued = { equityOrderQueued: { type: 'market_closed' } };

// SHARES appears only where the side named by amountAsset is an equity: the same stock sale reads
// RECEIVE once the amount is in dollars. A convert returns before shares are considered, so it
// keeps SPEND even for a stock.
test.each<[string, TradeSuccessParams]>([
  ['INSTANT.BUY.SPEND', buyOf(BTC)],
  ['INSTANT.SELL.SHARES', saleOf(STOCK)],
  ['INSTANT.SELL.RECEIVE', saleOf(STOCK, { amountAsset: 'receive' })],
  ['INSTANT.CONVERT.SPEND', saleOf(STOCK, { type: 'convert' })],
  ['SCHEDULED.BUY.SHARES', buyOf(STOCK, { ...queued, amountAsset: 'receive' })],
  ['SCHEDULED.BUY.SPEND', buyOf(BTC, weekly)],
])('the heading is %s', (ending, trade) => {
  expect(getTitleTextKey(trade)).toBe(`PTL.SUCCESS.HEADINGS.${ending}`);
});

// Both choosers get the same kind of trades, since each has its own ranking. A pending trade comes
// ahead of the offers, and a stock sale has a sheet of its own even with both offers on.
test('no offer follows an order that has not run, in either version', () => {
  const all = { spinToWin: true, inviteAfterBuy: true };
  expect(chooseTradeSheet(buyOf(BTC), all)).toBe('spinToWin');
  expect(chooseTradeSheet(buyOf(BTC), { ...all, isPending: true })).toBe('pending');
  expect(chooseTradeSheet(buyOf(BTC, weekly), all)).toBe('standard');
  expect(chooseTradeSheet(saleOf(STOCK), all)).toBe('shares');
  expect(chooseContentType(buyOf(BTC), { SpinToWin: true, AutoEarn: true })).toBe('SpinToWin');
  expect(chooseContentType(buyOf(STOCK, queued), { SpinToWin: true })).toBe('Plain');
});

// A convert leaves two entries, the spent side first. Nothing is recorded for an onchain asset,
// for an asset given as a bare string or for an unknown type, and none of these may throw.
test.each([
  ['buy', USD, BTC, ['BTC crypto']],
  ['sell', STOCK, USD, ['ALDV stock']],
  ['convert', USDG, BTC, ['USDG stable_coin', 'BTC crypto']],
  ['sell', { ...BTC, asset_class: 'onchain' }, USD, []],
  ['buy', USD, 'BTC', []],
  ['deposit', USD, BTC, []],
])('a %s is recorded by what it was about (%#)', (type, spend, receive, entries) => {
  const recorded = getRecentlyTraded(type, spend, receive);
  expect(recorded.map(({ asset, subclass }) => `${asset} ${subclass}`)).toEqual(entries);
});

// The stop loss needs a spend of at least 5, so 4.99 loses it while the take profit stays. Without
// a price both go, as they do for a stable coin, a stock, a recurring buy and a sale.
test.each<[TradeSuccessParams, string, number | undefined, boolean, boolean]>([
  [buyOf(BTC), '5', 1, true, true],
  [buyOf(BTC), '4.99', 1, true, false],
  [buyOf(BTC), '50', undefined, false, false],
  [buyOf(USDG), '50', 1, false, false],
  [buyOf(STOCK), '50', 1, false, false],
  [buyOf(BTC, weekly), '50', 1, false, false],
  [saleOf(BTC), '50', 1, false, false],
])('the trade assistant is offered for a coin bought now (%#)', (trade, amount, price, tp, sl) => {
  const spend = { ...trade.amounts.spend, amount };
  // The assistant is shown exactly when the take profit is, so one column stands for both.
  expect(getTradeAssistantOffer({ ...trade, ...trade.amounts, spend }, price)).toEqual({
    showTradeAssistant: tp,
    showTakeProfit: tp,
    showStopLoss: sl,
  });
});

test('only a first instant buy of a coin leads into the up-sell', () => {
  const first = {
    transferType: 'buy',
    isEditing: false,
    isFirstOrder: true,
    isInstantOrder: true,
    spendAsset: 'USD',
    receiveAsset: 'BTC',
    receiveAssetClass: 'currency',
    receiveAssetSubClass: 'crypto',
  };
  // Each entry breaks one condition and leaves the rest as they were. USDG is turned down even
  // with the subclass 'crypto', so the asset itself counts as well.
  const others = [
    { transferType: 'convert' },
    { isEditing: true },
    { isFirstOrder: false },
    { isInstantOrder: false },
    { receiveAsset: 'USDG' },
    { receiveAssetClass: 'equity' },
    { receiveAssetSubClass: 'stable_coin' },
  ];
  expect(isEligibleForUpSell(first)).toBe(true);
  // Comparing with an empty list makes a failure print the overrides that slipped through.
  expect(others.filter((other) => isEligibleForUpSell({ ...first, ...other }))).toEqual([]);
});

test('a weekly buy follows a week after the trade, and never in the past', () => {
  // The smallest amount with a minus sign has to come back as 0.00000001: positive, and in plain
  // digits where Decimal's toString would give 1e-8.
  const order = { ...toRecurringOrderInput(buyOf(BTC), Date.now()), amount: '-0.00000001' };
  const startsInDays = (tradedDaysAgo: number) => {
    const params = getRecurringOrderParams(
      { ...order, initialTransactionDate: daysAgo(tradedDaysAgo) },
      Date.now(),
    );
    // A missing date parses to NaN, which fails the comparison below instead of passing as zero.
    return (Date.parse(params?.preselectRecurringOrderStartDate ?? '') - Date.now()) / DAY_MS;
  };
  // Traded 3 days ago, the next buy is 7 - 3 = 4 days off. Traded 10 days ago, it would be 3 days
  // in the past, so it starts now. The second check allows only about seven minutes of difference,
  // the first half a day.
  expect(startsInDays(3)).toBeCloseTo(4, 0);
  expect(startsInDays(10)).toBeCloseTo(0, 2);
  expect(getRecurringOrderParams(order, Date.now())?.amount?.amount).toBe('0.00000001');
  expect(
    getRecurringOrderParams(toRecurringOrderInput(buyOf(STOCK), Date.now()), Date.now()),
  ).toBeUndefined();
});

// The up-sell and the Trade screen above it leave the stack, while what lies below stays. A spin
// goes on top of that, and a stack left empty falls back to HomeTabs.
test.each([
  ['HomeTabs RecurringUpSell Trade', true, 'HomeTabs SpinToWinUpSell'],
  ['HomeTabs Account ReferralsUpSell Trade', false, 'HomeTabs Account'],
  ['RecurringUpSell', false, 'HomeTabs'],
])('from %s, with a spin %s, the stack becomes %s', (before, hasSpin, after) => {
  const toRoutes = (names: string) => names.split(' ').map((name) => ({ name }));
  const routes = toRoutes(after);
  // The index must point at the last route, or the navigator would show a screen below the top.
  expect(getMoveAfterUpSell(toRoutes(before), hasSpin).payload).toEqual({
    index: routes.length - 1,
    routes,
  });
});

// Only whole days count: 30.5 days are 30 and not yet due, 31.1 are 31 and due. No earlier check
// is due at once.
test('the spin game is asked about again after more than 30 whole days', () => {
  const checks = [null, daysAgo(30.5).toISOString(), daysAgo(31.1).toISOString()];
  expect(checks.map((checkedAt) => isSpinCheckDue(checkedAt, Date.now()))).toEqual([
    true,
    false,
    true,
  ]);
});

// 100 buys 10 units at 10, nothing at a price of 0, and 5 units at 20. That makes 200 invested and
// 15 × 20 = 300 in value; counting the zero price would divide by zero.
test('regular buys are worth what they add up to at the latest price', () => {
  const prices = ['10', '0', '20'].map((close, time) => ({ time, close }));
  expect(projectRegularBuys(new Decimal(100), prices).at(-1)).toEqual({
    x: 2,
    invested: 200,
    value: 300,
  });
});
