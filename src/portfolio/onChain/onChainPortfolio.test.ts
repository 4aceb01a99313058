/*
 * Checks how the states of the on-chain summary and chart combine into decisions: whether the
 * portfolio counts as degraded, what overall return is shown and whether sharing is possible. The
 * fixtures are built with the real conversion functions instead of being written by hand, so the
 * tables cover those as well. Each table names its fixtures by key.
 */
import { getOverallPnl } from '../performance/overallPnl';
import { canSharePortfolio } from '../sharing/useCanSharePortfolio';
import {
  isDexPortfolioDegraded,
  toDexPortfolioChart,
  toDexPortfolioSummary,
} from './onChainPortfolio';

const answered = <Answer>(data: Answer) => ({ data, isLoading: false });
/**
 * Only the total varies. Cost and profit stay at 100 and 30 even for a total of zero, so that case
 * differs from a held portfolio in its total alone.
 */
const holding = (total: number) =>
  answered({ total: { value: total }, costBasis: { value: 100 }, unrealizedPnl: { value: 30 } });

/**
 * An answer of undefined that is no longer loading is what counts as failed.
 */
const summaries = {
  disabled: toDexPortfolioSummary(false, holding(130)),
  loading: toDexPortfolioSummary(true, { isLoading: true }),
  failed: toDexPortfolioSummary(true, answered(undefined)),
  empty: toDexPortfolioSummary(true, holding(0)),
  held: toDexPortfolioSummary(true, holding(130)),
};
const charts = {
  loading: toDexPortfolioChart(true, { isLoading: true }),
  failed: toDexPortfolioChart(true, answered(undefined)),
  empty: toDexPortfolioChart(true, answered({ points: [] })),
  drawn: toDexPortfolioChart(true, answered({ points: [{}] })),
};

test('the states carry the total and the points', () => {
  expect(summaries.held).toMatchObject({ totalValue: 130, costBasis: 100, unrealizedPnl: 30 });
  expect(Object.values(charts).map(({ points }) => points)).toEqual([[], [], [], [{}]]);
});

// The chart matters only once the summary reports holdings: an empty summary with a failed chart
// is not degraded, a held one is.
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

// In the fourth row both sides count: 10 + 30 of profit on 100 + 100 of cost, hence 40 and 0.2.
// The row above it is degraded and keeps to the exchange's 10 on 100.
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

// Undefined means not decided yet: without an exchange balance, a loading summary may still turn
// up holdings.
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
