import { DERIVATIVES, key, PAYOUTS, query, takes } from '../operation';

export interface FuturesPayoutsQuery {
  market?: string;
  from?: string;
  to?: string;
}

/** A query that is missing and one without fields are the same call, so they share a key. */
const ofQuery = (asked?: FuturesPayoutsQuery) => ({
  market: asked?.market ?? null,
  from: asked?.from ?? null,
  to: asked?.to ?? null,
});

const toKey = ({ query: asked }: { query?: FuturesPayoutsQuery }) => [asked];
const takesQuery = takes<{ query?: FuturesPayoutsQuery & Record<string, unknown> }>();

export const {
  getBrokerInfo,
  getBrokerInfoCacheKeys,
  createGetBrokerInfoQueryOptions,
  useGetBrokerInfo,
} = query('getBrokerInfo', {
  id: 'getFuturesPayoutsBroker',
  method: 'GET',
  path: PAYOUTS,
  route: '/broker',
  key: () => key('GET', `${DERIVATIVES}/broker`),
});

export const {
  getFuturesPayouts,
  getFuturesPayoutsCacheKeys,
  createGetFuturesPayoutsQueryOptions,
  useGetFuturesPayouts,
} = query(
  'getFuturesPayouts',
  {
    method: 'GET',
    path: PAYOUTS,
    route: '/payouts',
    key: (asked?: FuturesPayoutsQuery) => key('GET', `${DERIVATIVES}/payouts`, ofQuery(asked)),
    takes: takesQuery,
  },
  toKey,
);

export const {
  getFuturesPayoutsChartData,
  getFuturesPayoutsChartDataCacheKeys: getFuturesPayoutsChartCacheKeys,
  createGetFuturesPayoutsChartDataQueryOptions: createGetFuturesPayoutsChartQueryOptions,
  useGetFuturesPayoutsChartData,
} = query(
  'getFuturesPayoutsChartData',
  {
    id: 'getFuturesPayoutsChart',
    method: 'GET',
    path: PAYOUTS,
    route: '/chart',
    key: (asked?: FuturesPayoutsQuery) => key('GET', `${DERIVATIVES}/payoutsChart`, ofQuery(asked)),
    takes: takesQuery,
  },
  toKey,
);

export const {
  getFuturesPayoutsSumCurrency,
  getFuturesPayoutsSumCurrencyCacheKeys,
  createGetFuturesPayoutsSumCurrencyQueryOptions,
  useGetFuturesPayoutsSumCurrency,
} = query(
  'getFuturesPayoutsSumCurrency',
  {
    method: 'GET',
    path: PAYOUTS,
    route: '/payouts-currency-sum',
    key: (asked?: FuturesPayoutsQuery) =>
      key('GET', `${DERIVATIVES}/payoutsSumCurrency`, ofQuery(asked)),
    takes: takesQuery,
  },
  toKey,
);

export const {
  getFuturesPaidCurrencySum,
  getFuturesPaidCurrencySumCacheKeys,
  createGetFuturesPaidCurrencySumQueryOptions,
  useGetFuturesPaidCurrencySum,
} = query(
  'getFuturesPaidCurrencySum',
  {
    method: 'GET',
    path: PAYOUTS,
    route: '/paid-currency-sum',
    key(asked?: FuturesPayoutsQuery) {
      const { market: _market, ...dates } = ofQuery(asked);
      return key('GET', `${DERIVATIVES}/paidCurrencySum`, dates);
    },
    takes: takesQuery,
  },
  toKey,
);
