/*
 * Checks the panels' pure rules without rendering: which trading rows appear, how variants are
 * read, how stored trades become route parameters and how the burst's shapes come out. The
 * fixtures at the top describe one buy of BTC for USD, and most cases change a field or two of it.
 */
import {
  parseDraft,
  type QuickTradeDraft,
  withRecentTrade,
} from '../../trading/trade/quickTrade/records';
import { getTradingActions } from './actions';
import { toTransferSheetVariant } from './experiments';
import type { ActionPanelParams } from './feature';
import { createStarPath, generatePIBoxesArray } from './longPress/star/burst';
import { getDraftParams, getRecentTradeParams } from './quickTradeParams';

const coin = (asset: string) => ({ asset, asset_class: 'currency' });
const spend = { ...coin('USD'), amount: '50' };
const receive = { ...coin('BTC'), amount: '0.0005' };
const trade = { tradeType: 'buy', amountAsset: 'spend', spend, receive } as const;
const stock = { asset: 'ALDV', asset_class: 'equity' };

// The string lists the rows in order, so position is tested as well as presence. The last case
// drops CONVERT for the stock, which the case before it keeps when no asset is given.
test.each<[ActionPanelParams, boolean, string]>([
  [{}, false, 'BUY SELL PREDICT CONVERT RECURRING'],
  [{}, true, 'BUY RECURRING SELL PREDICT CONVERT'],
  [{ orderType: 'recurring' }, true, 'BUY'],
  [{ orderType: 'custom' }, false, 'BUY SELL CONVERT'],
  [{ orderType: 'custom', asset: stock }, false, 'BUY SELL'],
])('the rows for %j (recurring second: %s)', (params, putsRecurringSecond, rows) => {
  const actions = getTradingActions(params, { putsRecurringSecond });
  expect(actions.map(({ itemType }) => itemType).join(' ')).toBe(rows);
});

test('variants of the transfer sheet are read in any case', () => {
  const variants = ['a', 'control', 'C', '', undefined].map(toTransferSheetVariant);
  // The last three inputs, `C`, an empty string and undefined, must all end up outside the
  // experiment.
  expect(variants).toEqual(['A', 'CONTROL', ...Array(3).fill('NOT_IN_EXPERIMENT')]);
});

// The second column holds only what differs from the plain buy expected below. A sale turns the
// context round: its `contextualAsset` is the USD being spent, and the payout asset is named as
// well.
test.each<[Partial<QuickTradeDraft>, object]>([
  [{}, {}],
  [
    { tradeType: 'sell', amount: '7' },
    {
      tradeType: 'sell',
      contextualAsset: 'USD',
      receiveAsset: 'BTC',
      receiveAssetClass: 'currency',
      amount: { ...coin('USD'), amount: '7' },
    },
  ],
  [{ orderType: 'custom' }, { preselectCustomOrder: true }],
  [
    { orderType: 'recurring', interval: 'day', startDate: new Date(Number.NaN) },
    { preselectRecurringOrderInterval: 'day' },
  ],
  [
    { orderType: 'recurring', interval: 'day', startDate: new Date(5000) },
    {
      preselectRecurringOrderInterval: 'day',
      preselectRecurringOrderStartDate: '1970-01-01T00:00:05.000Z',
    },
  ],
])('the stored draft %j reopens', (fields, params) => {
  // The round trip through JSON gives the draft the form it has in storage: a date becomes a
  // string, and an invalid date becomes null. The invalid one must cost the draft its start date
  // and nothing more.
  const draft = parseDraft(JSON.parse(JSON.stringify({ ...trade, ...fields })));
  // The amount expected by default is 0 although `spend` carries 50, because a draft's typed
  // amount is a field of its own.
  expect(draft && getDraftParams(draft)).toEqual({
    tradeType: 'buy',
    contextualAsset: 'BTC',
    assetClass: 'currency',
    amount: { ...coin('USD'), amount: '0' },
    quickTradeOrigin: 'draft',
    ...params,
  });
});

test('a recent trade reopens with the amount that was typed, unless its kind is unknown', () => {
  expect(
    getRecentTradeParams({ ...trade, tradeType: 'convert', amountAsset: 'receive' }),
  ).toMatchObject({
    amount: { ...coin('BTC'), amount: '0.0005' },
    spendAsset: 'USD',
    receiveAsset: 'BTC',
  });
  // The cast lets a kind past the compiler that could only come out of storage.
  expect(getRecentTradeParams({ ...trade, tradeType: 'swap' as never })).toBeUndefined();
});

test('a repeated trade moves up, and only the last three stay', () => {
  // After the first three the list reads 3, 2, 1. `2.00` equals 2 as a number, so it replaces that
  // entry at the front, giving 2.00, 3, 1, and 4 then pushes out the 1.
  const trades = ['1', '2', '3', '2.00', '4']
    .map((amount) => ({ ...trade, spend: { ...spend, amount } }))
    .reduce<ReturnType<typeof withRecentTrade>>((kept, next) => withRecentTrade(kept, next), []);
  expect(trades.map((one) => one.spend.amount)).toEqual(['4', '2.00', '3']);
});

test('a star has ten points, the first straight up, and every piece has one of the colours', () => {
  // The start, one line written out and eight more make ten points. `Z` closes the outline without
  // repeating the first.
  expect(createStarPath(10)).toMatch(/^M 5 0 L 6\.1755\d* 3\.3819\d* (L [\d.]+ [\d.]+ ){8}Z$/);
  // With 500 pieces and four colours, the chance that a colour is missing is too small to matter,
  // so the random draw doesn't make the test unsteady.
  const colours = new Set(generatePIBoxesArray(500, 4).map(({ colorIndex }) => colorIndex));
  expect([...colours].sort()).toEqual([0, 1, 2, 3]);
});
