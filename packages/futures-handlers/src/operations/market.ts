import type { Query } from '@frontend/zweb-request';
import { CHARTS, DERIVATIVES, key, query, takes } from '../operation';
import * as records from './records';

export const {
  getFuturesInstruments,
  getFuturesInstrumentsCacheKeys,
  createGetFuturesInstrumentsQueryOptions,
  useGetFuturesInstruments,
} = query('getFuturesInstruments', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/instruments',
  key: () => key('GET', `${DERIVATIVES}/instruments`),
  shape: records.instruments,
});

export const {
  getFuturesAccessibleInstruments,
  getFuturesAccessibleInstrumentsCacheKeys,
  createGetFuturesAccessibleInstrumentsQueryOptions,
  useGetFuturesAccessibleInstruments,
} = query(
  'getFuturesAccessibleInstruments',
  {
    method: 'GET',
    path: DERIVATIVES,
    route: '/trading/instruments',
    emptyQuery: true,
    key: (asked?: Query) => key('GET', `${DERIVATIVES}/trading/instruments`, asked),
    takes: takes<{ query?: Query }>(),
    shape: records.instruments,
  },
  ({ query: asked }) => [asked],
);

export const {
  getFuturesTickers,
  getFuturesTickersCacheKeys,
  createGetFuturesTickersQueryOptions,
  useGetFuturesTickers,
} = query('getFuturesTickers', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/tickers',
  key: () => key('GET', `${DERIVATIVES}/tickers`),
  shape: records.tickers,
});

interface OfSymbol {
  path: { symbol: string };
}

export const {
  getFuturesOrderBook,
  getFuturesOrderBookCacheKeys,
  createGetFuturesOrderBookQueryOptions,
  useGetFuturesOrderBook,
} = query(
  'getFuturesOrderBook',
  {
    method: 'GET',
    path: DERIVATIVES,
    route: '/orderbook/{symbol}',
    key: (path?: OfSymbol['path']) => key('GET', `${DERIVATIVES}/orderbook`, path),
    takes: takes<OfSymbol>(),
    shape: records.orderBook,
  },
  ({ path }) => [path],
);

export interface FuturesCandlesPath {
  /** The price that the candles are of: "trade" or "mark". */
  tick_type: string;
  symbol: string;
  /** Such as "1m", "1h" or "1d". */
  resolution: string;
}

export const {
  getFuturesMarketCandles,
  getFuturesMarketCandlesCacheKeys,
  createGetFuturesMarketCandlesQueryOptions,
  useGetFuturesMarketCandles,
} = query(
  'getFuturesMarketCandles',
  {
    method: 'GET',
    path: CHARTS,
    route: '/{tick_type}/{symbol}/{resolution}',
    key: ({ tick_type, symbol, resolution }: FuturesCandlesPath, asked?: Query) =>
      key('GET', CHARTS, tick_type, symbol, resolution, asked),
    // `from` and `to` are in seconds.
    takes: takes<{ path: FuturesCandlesPath & Record<string, string>; query?: Query }>(),
    shape: records.candles,
  },
  ({ path, query: asked }) => [path, asked],
);

export const {
  getFuturesFeeSchedules,
  getFuturesFeeSchedulesCacheKeys,
  createGetFuturesFeeSchedulesQueryOptions,
  useGetFuturesFeeSchedules: useGetFuturesFeeSchedule,
} = query('getFuturesFeeSchedules', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/fee-schedules',
  key: () => key('GET', `${DERIVATIVES}/fee-schedules`),
  shape: records.feeSchedules,
});

export const {
  getFuturesUserFeeScheduleVolumes,
  getFuturesUserFeeScheduleVolumesCacheKeys,
  createGetFuturesUserFeeScheduleVolumesQueryOptions,
  useGetFuturesUserFeeScheduleVolumes,
} = query('getFuturesUserFeeScheduleVolumes', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/fee-schedules/volumes',
  key: () => key('GET', `${DERIVATIVES}/fee-schedules/volumes`),
  shape: records.feeScheduleVolumes,
});
