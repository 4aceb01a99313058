/*
 * Answers two market searches with one function. Each call builds a record for every market,
 * listed and new, then filters, sorts and cuts out one page. Filters and search terms work on the
 * finished records, so they can reach only the fields that toRecord fills in.
 */
import {
  type MarketRecord,
  searchMarkets,
  searchUserMarkets,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import type { World } from '../../core/world';
import { MARKETS, type Market, newMarketsIn } from './pairs';
import { readLast } from './tickers';

const toRecord = (world: World, market: Market): MarketRecord => {
  const { volume, last } = readLast(world, market);
  // The volume is read in units of the base; times the last price it is in the quote, so 2 units
  // at 300 give 600.
  return {
    symbol: market.name,
    asset_class: market.base.assetClass === 'currency' ? 'forex' : market.base.assetClass,
    base_asset_name: market.base.asset,
    quote_asset_name: market.quote.asset,
    display_decimals: market.decimals,
    volume: volume.mul(last).round().toNumber(),
  };
};

/**
 * A field that the record lacks reads as the text "undefined" instead of throwing.
 */
const fieldOf = (record: MarketRecord, field: unknown) =>
  String((record as Record<string, unknown>)[String(field)]);

/** Reads conditions such as "symbol:=[`BTC/USD`,`ETH/USD`]"; all must hold. */
const passes = (record: MarketRecord, filter: string) =>
  [...filter.matchAll(/(\w+):=\[(.*?)\]/g)].every(([, field, values = '']) =>
    values.replaceAll('`', '').split(',').includes(fieldOf(record, field)),
  );

function search({ world, query }: { world: World; query: Record<string, unknown> }) {
  const term = String(query.search ?? '*').toLowerCase();
  const found = [...MARKETS, ...newMarketsIn(world)]
    .map((market) => toRecord(world, market))
    .filter((record) => passes(record, String(query.filter_by ?? '')))
    .filter(
      (record) => term === '*' || fieldOf(record, query.query_by).toLowerCase().includes(term),
    )
    .sort((one, other) =>
      query.sort_by === 'symbol'
        ? one.symbol.localeCompare(other.symbol)
        : (other.volume ?? 0) - (one.volume ?? 0),
    );
  const size = Number(query.limit) || 50;
  // Pages count from 1, and page 0 or none means the first: page 3 of 20 starts at 40.
  const start = Math.max(0, (Number(query.page) || 1) - 1) * size;
  return {
    found: found.length,
    hits: found.slice(start, start + size).map((document) => ({ document })),
  };
}

export const searchAnswers = [answer(searchMarkets, search), answer(searchUserMarkets, search)];
