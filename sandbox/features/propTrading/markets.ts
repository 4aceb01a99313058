/*
 * Decides which markets prop accounts can trade and builds their order books. Pairs, summaries and
 * the check on an order's market share one filtered list. A book isn't stored: each call derives
 * it from the current best bid and ask, so orders leave its depth unchanged.
 */
import type { ExternalMarket, ExternalPair } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { minimumTrade } from '../../seeds/assets';
import { findMarket, type Market, PAIRS, priceOf } from '../market/pairs';
import { readMarket } from '../market/tickers';
import { MAX_LEVERAGE } from './plans';
import { isAnybodyIn } from './situations';

/** Prop accounts trade coins against dollars. */
const EXTERNAL_MARKETS = PAIRS.filter(
  ({ base, quote, isOnline }) => base.subclass === 'crypto' && quote.asset === 'USD' && isOnline,
);

export function requireExternalMarket(pair: unknown): Market {
  const market = findMarket(String(pair));
  // `includes` compares identity, so the market has to be the very object that `PAIRS` holds. A
  // pair that exists but is quoted in another currency is refused like an unknown one.
  if (market && EXTERNAL_MARKETS.includes(market)) return market;
  throw new Refusal('unknown_pair', { errorClass: 'AscendoTrading', msg: 'Unknown market' });
}

export const lotOf = ({ base }: Market): Decimal => minimumTrade(base);

const toExternalPair = (market: Market): ExternalPair => ({
  name: market.name,
  min_lot: lotOf(market).toFixed(),
  max_leverage: MAX_LEVERAGE,
});

export const readExternalPairs = () => EXTERNAL_MARKETS.map(toExternalPair);

export const readExternalMarkets = (world: World): ExternalMarket[] =>
  EXTERNAL_MARKETS.map((market) => {
    // The volume is multiplied by the last price to report it in dollars: 12 coins at 50 give 600.
    const { changePercent, volume, last } = readMarket(world, market);
    return {
      symbol: market.name,
      base: market.base.asset,
      base_name: market.base.name,
      change_pct_24: changePercent.toFixed(),
      volume_24: volume.mul(last).toFixed(0),
    };
  });

const LEVELS = 10;
/**
 * A share of the best price: 0.0004 is 0.04% per level.
 */
const LEVEL_STEP = 0.0004;
/** In US dollars, on each level of the book. */
const DEPTH = { usual: 60_000, thin: 300 };

export function readBook(world: World, market: Market, depth = LEVELS) {
  const { bid, ask } = readMarket(world, market);
  // One customer in this situation thins the book for the whole world.
  const perLevel = isAnybodyIn(world, 'thinPropsBook') ? DEPTH.thin : DEPTH.usual;
  const side = (best: Decimal, sign: 1 | -1) =>
    Array.from({ length: Math.min(depth, LEVELS) }, (_unused, index) => {
      // With a best price of 50,000, the third level (index 2) asks 50,040 or bids 49,960.
      // Rounding goes away from the middle, so it never improves the price for the customer.
      const price = best
        .mul(1 + sign * index * LEVEL_STEP)
        .toDecimalPlaces(market.decimals, sign === 1 ? Decimal.ROUND_UP : Decimal.ROUND_DOWN);
      // Deeper levels hold more: 60,000 dollars on the first, 75,000 on the second, 195,000 on the
      // tenth. Dividing by the price turns dollars into coins.
      const qty = Decimal.div(perLevel * (1 + index / 4), price).toSignificantDigits(6);
      return { price: price.toNumber(), qty: qty.toNumber() };
    });
  return { bids: side(bid, -1), asks: side(ask, 1) };
}

export const markPrice = (world: World, market: Market, time?: number) =>
  priceOf(world, market, time);
