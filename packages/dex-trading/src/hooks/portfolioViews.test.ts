/** @jest-environment node */
import { toDexPortfolioChartView, toDexPortfolioSummaryView } from './portfolioViews';

const asOf = '2026-01-01T00:00:00.000Z';
const money = (value: number | null) => ({ value });
const summary = (total: number | null) => ({
  asOf,
  quoteAsset: 'EUR',
  total: money(total),
  costBasis: money(100),
  unrealizedPnl: money(30),
  unrealizedPnlPercentage: 30,
});
/**
 * A query at rest. Without data it fits a failed query and a disabled one alike, so the `enabled`
 * argument has to tell them apart.
 */
const answered = <Data>(data?: Data) => ({ data, isLoading: false });

test('the summary has its figures only when all of them are known', () => {
  const view = (enabled: boolean, query: Parameters<typeof toDexPortfolioSummaryView>[2]) =>
    toDexPortfolioSummaryView(enabled, 'USD', query);
  expect(view(false, answered(summary(130)))).toMatchObject({ status: 'disabled' });
  // Until an answer arrives, the view names the currency that was asked for; the last case shows
  // the answer's own, EUR, replacing it.
  expect(view(true, { isLoading: true })).toMatchObject({ status: 'loading', quoteAsset: 'USD' });
  // An unknown total counts as a failure even though the answer came, whereas a total of 0 is
  // known and means ready without holdings.
  expect(view(true, answered(summary(null)))).toMatchObject({ status: 'failed', hasError: true });
  expect(view(true, answered())).toMatchObject({ status: 'failed', hasHoldings: false });
  expect(view(true, answered(summary(0)))).toMatchObject({ status: 'ready', hasHoldings: false });
  expect(view(true, answered(summary(130)))).toMatchObject({
    status: 'ready',
    quoteAsset: 'EUR',
    totalValue: 130,
    hasHoldings: true,
  });
});

test('a chart without points is ready, and one without a list has failed', () => {
  const asked = { quoteAsset: 'USD', interval: 'ALL' };
  const chart = (points: { time: number; value: number }[] | null) =>
    toDexPortfolioChartView(true, asked, answered({ ...asked, asOf, points }));
  expect(chart([])).toMatchObject({ status: 'ready', hasPoints: false });
  expect(chart([{ time: 1, value: 2 }])).toMatchObject({ status: 'ready', hasPoints: true });
  expect(chart(null)).toMatchObject({ status: 'failed', hasError: true, points: [] });
  // `toBe` compares identity: views without points share one empty list, so code that depends on
  // `points` sees no change from one render to the next.
  expect(chart(null).points).toBe(toDexPortfolioChartView(false, asked, answered()).points);
});
