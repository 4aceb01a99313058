/*
 * Checks how the on-chain wallet is merged into the portfolio: when its data counts as degraded,
 * what it adds to the overall return, whether the portfolio can be shared, and how it changes the
 * balance history. The first three tables pick from the same named summaries, so each row reads as
 * a combination of states.
 */
import type { DexPortfolioSummaryView } from '@frontend/dex-trading';
import { getBalanceReturn } from '@frontend/portfolio-sdk';
import { isDexPortfolioDegraded } from '../../../markets/balances/onChain/isDexPortfolioDegraded';
import { getOverallPnl } from '../performance/overallPnl';
import { canSharePortfolio } from '../sharing/useCanSharePortfolio';
import { addOnChain } from './addOnChain';

/**
 * The figures agree with each other for the held case: a value of 130 less a cost of 100 is the
 * unrealized 30.
 */
const holding = (totalValue: number) => ({
  status: 'ready',
  hasHoldings: totalValue > 0,
  totalValue,
  costBasis: 100,
  unrealizedPnl: 30,
});
const summaries = {
  disabled: { status: 'disabled' },
  loading: { status: 'loading' },
  failed: { status: 'failed' },
  empty: holding(0),
  held: holding(130),
} as Record<string, object> as Record<
  'disabled' | 'loading' | 'failed' | 'empty' | 'held',
  DexPortfolioSummaryView
>;
const charts = {
  loading: { status: 'loading', hasPoints: false },
  failed: { status: 'failed', hasPoints: false },
  empty: { status: 'ready', hasPoints: false },
  drawn: { status: 'ready', hasPoints: true },
} as const;

// A failed summary is enough on its own. A chart that failed or came back empty only counts if the
// summary says something is held, and loading is never counted as degraded.
test.each([
  ['failed', 'drawn', true],
  ['loading', 'failed', false],
  ['empty', 'failed', false],
  ['held', 'failed', true],
  ['held', 'empty', true],
  ['held', 'loading', false],
  ['held', 'drawn', false],
] as const)('summary %s, chart %s: degraded is %s', (summary, chart, isDegraded) => {
  const portfolio = { dexPortfolioSummary: summaries[summary], dexPortfolioChart: charts[chart] };
  expect(isDexPortfolioDegraded({ ...portfolio, shouldLoadDexChart: true })).toBe(isDegraded);
});

// Returns are added and divided by the joint cost: 10 + 30 over 100 + 100 gives 40 and 0.2. A
// failed or degraded wallet is left out, which gives 10 over 100.
test.each([
  [10, 'loading', false, { isLoading: true }],
  [10, 'failed', false, { upnl: 10, upnlPercentage: 0.1 }],
  [10, 'held', true, { upnl: 10, upnlPercentage: 0.1 }],
  [10, 'held', false, { upnl: 40, upnlPercentage: 0.2 }],
  [undefined, 'held', false, { upnl: 30, upnlPercentage: 0.3 }],
  [undefined, 'disabled', false, {}],
] as const)('return of %s with summary %s, degraded %s', (upnl, summary, isDegraded, expected) => {
  expect(getOverallPnl({ upnl, costBasis: upnl && 100 }, summaries[summary], isDegraded)).toEqual({
    isLoading: false,
    hasError: false,
    ...expected,
  });
});

// An expected undefined means not decided yet: a balance of false with a loading summary must not
// become a no too early, while a balance of true needs no wallet to say yes.
test.each([
  [true, 'loading', false, true],
  [undefined, 'held', false, undefined],
  [false, 'disabled', false, false],
  [false, 'loading', false, undefined],
  [false, 'held', false, true],
  [false, 'empty', false, false],
  [false, 'held', true, false],
] as const)('sharing with balance %s, summary %s, degraded %s', (has, summary, isDegraded, can) => {
  expect(canSharePortfolio(has, summaries[summary], isDegraded)).toBe(can);
});

test.each([
  ['bought within the range', [0, 90, 130], 30],
  ['held since before it', [110, 90, 130], 20],
])('a wallet that was %s gains what its tokens did', (_since, values, gained) => {
  const points = values.map((value, index) => ({ time: index * 10, value }));
  // Serves as account chart and as transfers: a level 1000, so whatever is gained comes from the
  // wallet.
  const own = [0, 10, 20].map((time) => ({ time, value: 1000 }));
  const history = addOnChain(
    {
      chartData: [...own.slice(0, 2), { time: 20, value: 1130 }],
      transfers: own,
      startValue: 1000,
      quote: 'USD',
    },
    { points, costBasis: 100 },
  );
  expect(history.chartData.map(({ value }) => value)).toEqual([
    1000 + (values[0] ?? 0),
    1090,
    1130,
  ]);
  // With [0, 90, 130] the wallet starts at 0 and its cost of 100 enters as a transfer: 130 - 100 =
  // 30. With [110, 90, 130] the cost is there from the start, so no transfer is seen, and 130 -
  // 110 = 20.
  expect(getBalanceReturn(history, 1130).amount).toBe(gained);
});
