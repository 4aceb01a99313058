/** @jest-environment node */
import type { DexQuoteRequest } from '../contract';
import { checkOrder, paginateWithCursor } from './orders';
import {
  getPortfolioChartPointsUsd,
  getPortfolioPositions,
  getPortfolioSummaryUsd,
} from './portfolio';
import { buildDexQuoteId, createProspectiveQuote, parseDexQuoteId } from './quotes';
import { FIRST_ACQUISITION_S, PORTFOLIO_TOTAL_USD, TOKENS_BY_ID } from './sampleData';
import {
  densifyPriceHistory,
  getPriceHistory,
  scoreSearchMatch,
  searchTokens,
  toToken,
} from './tokens';

const lumo = TOKENS_BY_ID.get('token-lumo');
// Fails at once if the sample is renamed, and lets the tests below use lumo without checking it
// for undefined.
if (!lumo) throw new Error('The sample is missing');

const request: DexQuoteRequest = {
  type: 'QUOTE_TYPE_BUY',
  tokenId: 'token-three',
  fundingSource: 'FUNDING_SOURCE_USD',
  amount: '100',
  displayCurrency: 'USD',
};

// A price of 3 keeps the expected estimates easy to work out by hand. The entry stays in the
// shared map for the rest of this file; Jest loads modules anew for each test file, so others
// don't see it.
beforeAll(() => {
  TOKENS_BY_ID.set('token-three', { ...lumo, id: 'token-three', currentPriceUsd: 3 });
});

// The first row pays 0.5 + 1 + 0.75 + 0.5 = 2.75 in fees, and 97.25 / 3 gives the estimate. Paying
// in USDC saves the 0.5. For 2 dollars both percentage fees rise to the minimum, leaving 0.65 / 3;
// for 1 dollar the fees exceed the amount. The sale of 10 is worth 30 and pays 1 percent.
test.each([
  [{}, ['0.5', '1', '0.75', '0.5'], '32.41666667'],
  [{ fundingSource: 'FUNDING_SOURCE_USDC' }, ['1', '0.75', '0.5'], '32.58333333'],
  [{ amount: '2' }, ['0.05', '0.05', '0.75', '0.5'], '0.21666667'],
  [{ amount: '1' }, ['0.05', '0.05', '0.75', '0.5'], '0'],
  [{ type: 'QUOTE_TYPE_SELL', amount: '10' }, ['0.3'], '29.7'],
] as const)('the quote of %j', (changes, fees, estimate) => {
  const quote = createProspectiveQuote({ ...request, ...changes });
  expect(quote?.fees.map(({ amount }) => amount)).toEqual(fees);
  expect(quote?.estimatedToAmount).toBe(estimate);
});

test('what can’t be traded has no quote, and an id leads back to its request', () => {
  // One change per case: zero, below zero, not a number, and a token that isn't in the map.
  const asked = [{ amount: '0' }, { amount: '-1' }, { amount: 'all' }, { tokenId: 'none' }];
  expect(asked.map((change) => createProspectiveQuote({ ...request, ...change }))).toEqual([
    null,
    null,
    null,
    null,
  ]);
  // The time has to come back as a number, although the id holds it as text.
  expect(parseDexQuoteId(buildDexQuoteId(request, 5, 'a'))).toEqual({ request, time: 5 });
  expect(parseDexQuoteId('anything')).toBeNull();
});

test.each([
  [lumo.contractAddress.toLowerCase(), 600],
  ['lumo', 500],
  ['dex_lumo', 400],
  ['lu', 300],
  ['glow', 200],
  ['umo', 100],
  ['bitcoin', 0],
])('the match of "%s" scores %d', (term, score) => {
  // The name is replaced so that it no longer shares its beginning with the symbol; otherwise no
  // row could reach the score for names alone.
  const token = { ...toToken(lumo, 'USD'), name: 'Glow' };
  expect(scoreSearchMatch(token, term)).toBe(score);
  expect(searchTokens([token], term)).toHaveLength(score > 0 ? 1 : 0);
});

test('a short day is drawn with 24 points, and each other span ends at the present price', () => {
  const points = (length: number) =>
    Array.from({ length }, (_, index) => ({ time: index * 100, value: index + 1 }));
  // Three points are filled up to 24, a single one has no neighbour to draw towards, and 30 are
  // already enough.
  expect([3, 1, 30].map((length) => densifyPriceHistory(points(length)).length)).toEqual([
    24, 1, 30,
  ]);
  const [first, ...rest] = densifyPriceHistory(points(3));
  // Filling up must not move the ends.
  expect([first, rest.at(-1)]).toEqual([points(3)[0], points(3)[2]]);
  expect(getPriceHistory(lumo, 'USD', '1Y').at(-1)?.value).toBe(lumo.currentPriceUsd);
  expect(getPriceHistory(undefined, 'USD', '24H')).toEqual([]);
  expect(() => getPriceHistory(lumo, 'DOGE', '24H')).toThrow('Missing DEX rate');
});

test('a holding is summed up, and has nothing to show from before it was bought', () => {
  // 'NEW' has no recorded gain, so the cost is 82 percent of 100, and 18 / 82 gives 21.95.
  const record = { id: 'token-three', symbol: 'NEW', change24hPct: 1 };
  const held = [{ ...record, wallet: { quantity: 50, valueUsd: 100 } }];
  expect(getPortfolioSummaryUsd(held)).toEqual({
    total: 100,
    costBasis: 82,
    unrealizedPnl: 18,
    unrealizedPnlPercentage: 21.95,
  });
  const unknown = [{ ...record, id: 'none', wallet: { quantity: 1, valueUsd: 1 } }];
  expect(() => getPortfolioPositions(unknown, 'USD')).toThrow('Missing DEX token fixture');

  // 'ALL' reaches back further than the first purchase, so both zero and non-zero points occur.
  const chart = getPortfolioChartPointsUsd('ALL');
  expect(chart.filter(({ value }) => value === 0).map(({ time }) => time)).toEqual(
    chart.map(({ time }) => time).filter((time) => time < FIRST_ACQUISITION_S),
  );
  // Compared loosely, because the chart rounds its values and the total is a plain sum.
  expect(chart.at(-1)?.value).toBeCloseTo(PORTFOLIO_TOTAL_USD);
});

test('pages follow one another, the newest first', () => {
  // Given out of order, so that the pages show the sorting. The cursor is the id of the last entry
  // on a page, and the next page begins after it.
  const entries = ['old', 'older', 'new'].map((id, index) => ({
    id,
    updatedAt: [5, 1, 9][index] ?? 0,
  }));
  const first = paginateWithCursor(entries, { pageSize: 2 });
  expect(first).toMatchObject({ page: [{ id: 'new' }, { id: 'old' }], nextCursor: 'old' });
  const last = paginateWithCursor(entries, { pageSize: 2, cursor: 'old' });
  expect(last).toMatchObject({ page: [{ id: 'older' }], nextCursor: null });
});

test.each([
  [{ tokenId: ' ' }, 'Missing DEX create-order fields'],
  [{ fundingSource: 'FUNDING_SOURCE_USDC', usdcAmount: '' }, 'Missing DEX usdc amount'],
  [{ fundingSource: 'FUNDING_SOURCE_USD', ptlQuoteId: '  ' }, 'Missing DEX PTL quote id'],
])('an order with %j lacks something', (change, message) => {
  const order = {
    swapQuoteId: 'q',
    tokenId: 't',
    swapRequestAuthorization: 's',
    fundingSource: '',
  };
  expect(() => checkOrder({ ...order, ...change })).toThrow(message);
  // The order passes without the change, so the change alone causes the error above.
  expect(() => checkOrder(order)).not.toThrow();
});
