/*
 * Checks the pure rules of token trading without a screen or a backend: labels, price histories,
 * transaction rows, typed amounts, order parameters and the verdict on a lost order. Most cases
 * sit at an edge, where rounding, a missing value or a boundary in time decides the result.
 */
import {
  findHighest,
  getRangeFromChartData,
  parsePriceHistoryPoints,
} from './assetDetail/priceHistory';
import { mapDexTransactionToRow } from './assetDetail/useDexAssetTransactionsData';
import { prepareDexTradeExecution } from './define/prepareDexTradeExecution';
import { useDexBuyQuickAmountPress, useDexSellQuickAmountPress } from './define/quickAmounts';
import { toTokenAmount } from './define/sellAmount';
import { formatContractAddressLabel, formatPercentLabel, formatTimestamp } from './formats';
import { getOrderStatusLook } from './order/orderStatus';
import { toOrderVerdict } from './review/orderOutcome';
import { t } from './texts';

test('labels', () => {
  expect([0, -1.234, undefined].map((one) => formatPercentLabel(one))).toEqual([
    '+0.00%',
    '-1.23%',
    '–',
  ]);
  // Spanish writes a four-digit number without grouping, with a decimal comma and a no-break space
  // before the percent sign.
  expect(formatPercentLabel(1234.5, 'es-ES')).toBe('+1234,50\u00a0%');
  // Twelve characters still fit; the thirteenth is cut off and replaced by dots.
  expect(['123456789012', '1234567890123'].map((one) => formatContractAddressLabel(one))).toEqual([
    '123456789012',
    '123456789012...',
  ]);
  const clock = { timeZone: 'UTC', hour12: false };
  // The time is in seconds: 399,840 after the start of 2026, which is 4 days, 15 hours and 4
  // minutes. The fixed time zone keeps the result the same on every machine.
  expect(formatTimestamp(1_767_625_440, 'en-US', clock)).toBe('Jan 5, 2026, 15:04');
  expect(
    ['SWAP_IN_PROGRESS', 'CANCELED', 'NEW'].map((one) => getOrderStatusLook(one).tone),
  ).toEqual(['info', 'negative', 'neutral']);
});

test('a price history is read in each of its forms, and the first of equal peaks counts', () => {
  // Times come in seconds, in milliseconds as a string, and as an ISO date; all are read into
  // milliseconds. The negative value and the unreadable time are dropped, while a value of 0
  // stays.
  const second = 1_700_000_000;
  const points = parsePriceHistoryPoints([
    { time: second, value: '2' },
    { time: String(second * 1000), value: 5 },
    { time: '2026-01-01T00:00:00Z', value: 5 },
    { time: second, value: -1 },
    { time: 'once', value: 9 },
    { time: second, value: 0 },
  ]);
  expect(points.map(({ time, value }) => [time / 1000, value])).toEqual([
    [second, 2],
    [second, 5],
    [1_767_225_600, 5],
    [second, 0],
  ]);
  expect(findHighest(points)).toBe(points[1]);
  expect(findHighest(parsePriceHistoryPoints(undefined))).toBeUndefined();
  // Open and close go by position in the list, not by time: the last point is older than the one
  // before it. The second argument counts when there are no points, and then fills all four
  // fields.
  expect(getRangeFromChartData(points, 1)).toEqual({ low: 0, high: 5, open: 2, close: 0 });
  expect(getRangeFromChartData([], 3)).toEqual({ low: 3, high: 3, open: 3, close: 3 });
});

// A side other than BUY, here SWAP, is told as a sale.
test.each([
  ['BUY', 'Bought LUMO', '+2.5000 LUMO', 'positive'],
  ['SELL', 'Sold LUMO', '-2.5000 LUMO', 'negative'],
  ['SWAP', 'Sold LUMO', '-2.5000 LUMO', 'negative'],
])('a transaction of side %s', (side, title, baseAmount, baseAmountTone) => {
  const transaction = { id: '1', tokenId: 'a', updatedAt: 1, grossUsdcAmount: 5, tokenAmount: 2.5 };
  expect(
    mapDexTransactionToRow({
      transaction: { ...transaction, side },
      symbol: 'LUMO',
      currentLocale: 'en',
      numberFormat: 'en-US',
      t,
    }),
  ).toMatchObject({ title, baseAmount, baseAmountTone, quoteAmount: '5.00 USDC' });
});

// Parts are cut, not rounded: half of 10.129 is 5.0645 and types 5.06, and all of it types 10.12,
// since 10.13 would be more than is held. Nothing to sell types 0 and plays the failure animation.
test.each([
  [10.129, 0.5, '5.06', 0],
  [10.129, 1, '10.12', 0],
  [0, 1, '0', 1],
  [undefined, 1, '0', 1],
])('of a holding of %s, the part %s is typed as %s', (holdingValueUsd, part, typed, refusals) => {
  const runFailAnimation = jest.fn();
  const setAmount = jest.fn();
  const inputRef = { current: { runFailAnimation } };
  // Called outside a component, which works as long as the function uses no React hooks of its
  // own.
  useDexSellQuickAmountPress({ holdingValueUsd, maxDecimals: 2, inputRef, setAmount })(part);
  expect(setAmount).toHaveBeenCalledWith(typed);
  expect(runFailAnimation).toHaveBeenCalledTimes(refusals);
});

// -1 types all that is at hand. An amount that comes out as 0 is refused with the animation,
// whether the balance or the button is 0.
test.each([
  ['250.5', -1, '250.5', 0],
  ['0', -1, '0', 1],
  ['250.5', 0, '0', 1],
  ['250.5', 50, '50', 0],
])('with %s at hand, the quick amount %d types %s', (maxBuyAmount, value, typed, refusals) => {
  const runFailAnimation = jest.fn();
  const setAmount = jest.fn();
  const inputRef = { current: { runFailAnimation } };
  useDexBuyQuickAmountPress({ maxBuyAmount, inputRef, setAmount })(value);
  expect(setAmount).toHaveBeenCalledWith(typed);
  expect(runFailAnimation).toHaveBeenCalledTimes(refusals);
});

test.each([
  ['10', '3.33333333'],
  ['100.12', '33.375'],
  ['100.11', '33.37'],
  ['', ''],
])('%s dollars sell %s tokens, and all that it is worth sells all of it', (dollars, tokens) => {
  // The worth of 100.125 is 100.12 in two decimals, so typing 100.12 sells the whole 33.375.
  // Dividing by the price would give 33.37333333 and leave a remainder. One cent less is divided
  // as usual: 100.11 / 3 = 33.37.
  const holding = { priceUsd: 3, quantity: 33.375, valueUsd: 100.125, decimals: 2 };
  expect(toTokenAmount(dollars, holding)).toBe(tokens);
});

test('an order says how it is paid, and its success what was spent', () => {
  const trade = {
    quote: { id: 'q', fundingSource: 'FUNDING_SOURCE_USDC', estimatedToAmount: '29.9' },
    tradeType: 'buy',
    token: { tokenId: 'token-lumo', name: '', symbol: 'LUMO' },
    inputAsset: { asset: 'USDC', asset_class: 'currency' },
    amount: '50',
  } as const;
  const shared = { swapQuoteId: 'q', tokenId: 'token-lumo' };
  const { executionParams, successContext } = prepareDexTradeExecution(trade);
  expect(executionParams).toEqual({
    ...shared,
    fundingSource: 'FUNDING_SOURCE_USDC',
    usdcAmount: '50',
  });
  expect(successContext).toMatchObject({
    tokenName: 'LUMO',
    amount: { value: '50', asset: 'USDC', semantic: 'buy_spend' },
  });
  const sale = prepareDexTradeExecution({
    ...trade,
    tradeType: 'sell',
    quote: { ...trade.quote, fundingSource: 'FUNDING_SOURCE_USD' },
  });
  // A sale names the quote a second time as ptlQuoteId, where a purchase gives the amount in
  // usdcAmount.
  expect(sale.executionParams).toEqual({
    ...shared,
    fundingSource: 'FUNDING_SOURCE_USD',
    ptlQuoteId: 'q',
  });
  expect(sale.successContext.amount).toMatchObject({
    value: '29.9',
    asset: 'LUMO',
    semantic: 'sell_spend',
  });
});

test('a lost order is open while it could still be placed, and not placed after that', () => {
  const sent = { quoteId: 'q', tokenId: 'a', expiresAt: 1_000_000 };
  const order = {
    id: 'order',
    tokenId: 'a',
    side: 'BUY',
    createdAt: 1,
    updatedAt: 1,
    grossUsdcAmount: 1,
    tokenAmount: 1,
  };
  // Without a status the order is taken as not found in the list.
  const verdict = (status: string | undefined, now: number) =>
    toOrderVerdict(status ? { ...order, status } : undefined, sent, now).status;
  // The grace of 60,000 ms ends at 1,060,000, and the comparison is strict: that millisecond would
  // still be pending, the next one is a failure.
  expect(verdict(undefined, 1_000_000)).toBe('pending');
  expect(verdict(undefined, 1_060_001)).toBe('failed');
  // An order that is in the list counts as placed even if it isn't finished; one whose status has
  // ended it counts as failed.
  expect(verdict('PENDING_FUNDING', 1_000_000)).toBe('succeeded');
  expect(verdict('FAILED', 1_000_000)).toBe('failed');
});
