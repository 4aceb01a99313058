/*
 * Pins down the rules behind the asset page as tables of cases: chart figures, footer actions,
 * holdings, corporate actions, earning and the docking tab bar. Each row runs as a test of its own
 * and calls a plain function with plain objects, so nothing is rendered and no row depends on
 * another. The casts let the objects carry just the fields a case needs, which also means that the
 * type checker won't report a field that is missing.
 */
import type { EarnAllocation, EarnStrategy } from '@frontend/zweb-internal-handlers';
import type { HeldAsset } from '../../markets/markets/holdings/portfolioDetail';
import { getEarnInfo } from '../../money/earn/assetPage/earnInfo';
import { getChartValues } from './chart/chartValues';
import { type FooterFacts, getFooterActions } from './footer/footerActions';
import { bundleToSellFrom, hasCashBalance } from './footer/usePortfolioAssetHasCashBalance';
import { getCorporateActionKind } from './notices/corporateActionKinds';
import { getDocking } from './pageTabs/docking';

/**
 * Starts at 50, so a live price of 100 is a change of 50, or 1 as a ratio. Without a live price
 * the last point counts: 90 is 40 above the start, or 0.8.
 */
const LINE = [
  { time: 1, value: 50 },
  { time: 2, value: 90 },
];

// A ticker change of 0.25 at a price of 100 means a start of 100 / 1.25 = 80, hence 20. A change
// of 0 is an answer too and must not fall back to the line. Beyond a day the ticker's change is
// ignored, though its price still counts.
test.each([
  ['a day from the ticker', LINE, { price: 100, change: 0.25 }, true, [100, 20, 0.25]],
  ['a day of 0.00% from the ticker', LINE, { price: 100, change: 0 }, true, [100, 0, 0]],
  ['a day from the line where nobody tells it', LINE, { price: 100 }, true, [100, 50, 1]],
  ['a week from the line', LINE, { price: 100, change: 0.25 }, false, [100, 50, 1]],
  ['all from the line without a ticker', LINE, {}, true, [90, 40, 0.8]],
  ['no change without a line', undefined, { price: 100 }, false, [100, undefined, undefined]],
])('the chart tells %s', (_what, points, live, isDay, values) => {
  // Compares by position, so the order in which `getChartValues` lists its properties matters
  // here.
  expect(Object.values(getChartValues(points, live, isDay))).toEqual(values);
});

// The order of the actions is part of the expectation. A holding inside a bundle offers the bundle
// in place of a sale, and a pending application changes the offer for stocks only.
test.each<[Partial<FooterFacts>, string[]]>([
  [{}, ['BUY']],
  [{ isHeld: true, isApplicationPending: true }, ['BUY', 'SELL']],
  [{ isHeld: true, variant: 'unauthenticated' }, ['BUY']],
  [{ isHeld: true, isInBundle: true }, ['BUY', 'OPEN_BUNDLE']],
  [{ isHeld: true, offersTargetPrice: true }, ['BUY', 'TARGET_PRICE', 'SELL']],
  [{ isHeld: true, canBuy: false, offersTargetPrice: true }, ['SELL']],
  [{ canBuy: false, offersTargetPrice: true }, []],
  [{ canBuy: false, variant: 'unauthenticated' }, []],
  [{ isHeld: true, canBuy: false, canSell: false }, []],
  [{ isStock: true }, ['BUY', 'TRANSFER_IN']],
  [{ isStock: true, isApplicationPending: true }, ['APPLICATION_PENDING']],
])('with %j the footer offers %j', (facts, actions) => {
  const usual = { isHeld: false, isInBundle: false, isStock: false, isApplicationPending: false };
  const offers = { canTransferIn: true, offersTargetPrice: false, canBuy: true, canSell: true };
  // The row's facts are spread last, so each row names only what differs from the defaults.
  expect(getFooterActions({ variant: 'dynamic', ...usual, ...offers, ...facts })).toEqual(actions);
});

// Tells three answers apart: true, false for an entry without a balance of its own, and undefined
// for BTC as equity, which has no entry. For a bundle the answer is false when no holding names
// it.
test.each([
  ['BTC', 'currency', true],
  ['BTC', 'equity', undefined],
  ['ETH', 'currency', false],
  ['TOP2', 'bundle', true],
  ['OTHER', 'bundle', false],
])('whether %s of class %s is held: %s', (asset, asset_class, isHeld) => {
  // ETH is held through TOP2 alone, so the coin itself counts as not held while the bundle does.
  const assets = [
    { asset: 'BTC', class: 'currency', cash_balance: '0.1' },
    { asset: 'ETH', class: 'currency', cash_balance: '0', bundles: [{ id: 'TOP2', balance: '1' }] },
  ] as HeldAsset[];
  expect(hasCashBalance({ assets }, { asset, asset_class })).toBe(isHeld);
});

// A bundle is named only when nothing of the coin is free.
test.each([
  ['0', 'TOP2'],
  ['0.1', undefined],
])('with %s of it free, a coin is sold from the bundle %s', (avail_trade, bundle) => {
  // The larger balance stands second, so simply taking the first bundle would fail.
  const bundles = [
    { id: 'SMALL', balance: '0.2' },
    { id: 'TOP2', balance: '1' },
  ];
  const assets = [{ asset: 'ETH', class: 'currency', avail_trade, bundles }] as HeldAsset[];
  expect(bundleToSellFrom({ assets }, { asset: 'ETH', asset_class: 'currency' })).toBe(bundle);
});

const MERGER = { type: 'merger-acquisition' };

// An adjustment of exactly 1 still counts as a forward split. Cash makes a merger a cash merger
// only together with its currency code, and shares on top make it a mixed one.
test.each([
  [{ type: 'stock-split', adjustmentValue: '1' }, 'FORWARD_SPLIT'],
  [{ type: 'stock-split', adjustmentValue: '0.5' }, 'REVERSE_SPLIT'],
  [{ type: 'stock-split' }, 'REVERSE_SPLIT'],
  [{ type: 'calendar', subtype: 'earning' }, undefined],
  [{ ...MERGER, cash: '1' }, undefined],
  [{ ...MERGER, cash: '1', currencyCode: 'USD' }, 'CASH_MERGER'],
  [{ ...MERGER, cash: '1', currencyCode: 'USD', shares: '2' }, 'CASH_AND_STOCK_MERGER'],
])('the corporate action %j is a %s', (event, kind) => {
  expect(getCorporateActionKind(event)).toBe(kind);
});

// The expected pair is whether money can be put in, then whether it can be taken out. `changes`
// alter the strategy, `amounts` the allocation. With 2 allocated and 2 unbonding, nothing is left
// to take out.
test.each([
  ['all is open', {}, '1', {}, [true, true]],
  ['nothing is available', {}, '0', {}, [false, true]],
  ['the strategy earns by itself', { lock_type: { type: 'flex' } }, '1', {}, [false, false]],
  ['the strategy lets nothing out', { can_deallocate: false }, '1', {}, [true, false]],
  ['all is on its way out', {}, '1', { unbonding: { native: '2' } }, [true, false]],
])('earn, when %s', (_when, changes, available, amounts, expected) => {
  const open = { id: 's', lock_type: { type: 'bonded' }, can_allocate: true, can_deallocate: true };
  const allocation = { strategy_id: 's', amount_allocated: { total: { native: '2' }, ...amounts } };
  const { canAllocate, canDeallocate } = getEarnInfo({
    strategies: [{ ...open, ...changes } as EarnStrategy],
    allocations: [allocation as EarnAllocation],
    available,
  });
  expect([canAllocate, canDeallocate]).toEqual(expected);
});

// The bar docks at 500 - 2 * 50 = 400. At 399 the formula gives -9, which is clamped to 0; at 400
// it gives 1, so the height is 50 + 40. The background stays hidden up to 450, so 451 shows it.
test.each([
  [399, { opacity: 1, height: 50, hidesBackground: true }],
  [400, { opacity: 0, height: 90, hidesBackground: true }],
  [451, { opacity: 0, height: 90, hidesBackground: false }],
])('scrolled by %d, the tab bar is %j', (y, docking) => {
  expect(getDocking(y, { tabY: 500, headerHeight: 50, tabHeaderHeight: 40 })).toEqual(docking);
});
