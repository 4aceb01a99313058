/*
 * Ranks the coins by market cap and adds totals for the whole market. All coins are read and
 * ranked first, and only then are those left out that cannot be traded.
 */
import type { MarketCaps } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { PAIRS } from './pairs';
import { readLast } from './tickers';

/**
 * One quote currency keeps each coin to a single row and makes the sizes comparable.
 */
const COIN_MARKETS = PAIRS.filter(
  ({ base, quote }) => quote.asset === 'USD' && base.subclass !== 'fiat',
);

/** The largest first. An asset keeps its rank where the others are left out. */
export function readMarketCaps(world: World, onlyTradable: boolean): MarketCaps {
  const coins = COIN_MARKETS.map((market) => {
    const { last, volume, changePercent } = readLast(world, market);
    const size = last.mul(market.base.supply);
    // Volume is counted in coins, so it is multiplied by the price to give dollars.
    return { market, last, changePercent, size, traded: last.mul(volume) };
  }).sort((one, other) => other.size.comparedTo(one.size));

  const entries = coins.flatMap(({ market, last, changePercent, size, traded }, index) => {
    const entry = {
      market_cap_rank: index + 1,
      market_cap: size.toFixed(0),
      price: last.toFixed(),
      volume_24h: traded.toFixed(0),
      change_pct_24h: changePercent.toFixed(),
    };
    // The rank was taken from the index before this choice: if the second of three is left out,
    // ranks 1 and 3 remain. The double brackets are needed because flatMap removes one level.
    return market.isOnline || !onlyTradable ? [[market.base.asset, entry] as const] : [];
  });
  // The totals include the coins left out above.
  return {
    data: Object.fromEntries(entries),
    global: {
      market_cap: Decimal.sum(...coins.map(({ size }) => size)).toFixed(0),
      volume_24h: Decimal.sum(...coins.map(({ traded }) => traded)).toFixed(0),
    },
  };
}
