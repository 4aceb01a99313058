import type { TokenKind } from '../../core/socketTokens';
import { sparseState } from '../../core/sparse';
import { systemStatus } from '../../core/systemStatus';
import type { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { findMarket, type Market, PAIRS, priceOf } from '../market/pairs';
import { nextOpening } from '../market/stockMarket';
import { toSocketTicker } from '../market/tickers';
import { positionsOf } from '../portfolio/positions';
import { readBook } from '../propTrading/markets';

export interface Subscriber {
  world: World;
  symbols: readonly string[];
  /** The customer of the token; none on a public channel without one. */
  accountId: string | undefined;
  /** How many levels of each side of a book. */
  depth: number;
}

export interface Channel {
  tokenKind: TokenKind;
  /** Public channels open without a token too, but never with a wrong one. */
  isPublic: boolean;
  hasSymbols: boolean;
  read(subscriber: Subscriber, type: 'snapshot' | 'update'): unknown[];
  /** What sends an update; the clock, once a second, where nothing else is named. */
  event?: 'balances' | 'status';
}

const RECENT_TRADES = 50;

const marketsOf = (symbols: readonly string[], assetClass?: 'equity') =>
  symbols.flatMap((symbol) => {
    const market = findMarket(symbol, assetClass);
    return market ? [{ symbol, market }] : [];
  });

/** One trade a second, mostly on the side to which the price moves. */
function toTrade(world: World, market: Market, symbol: string, second: number) {
  const price = priceOf(world, market, second * 1000);
  const isUp = price.gte(priceOf(world, market, (second - 1) * 1000));
  // Unique among all markets, since a feed gathers several.
  const id = second * 1000 + PAIRS.indexOf(market) + 1;
  const chance = Math.abs(Math.sin(id % 100_003) * 1000) % 1;
  const followsPrice = (chance * 10) % 1 < 0.7;
  return {
    symbol,
    price: price.toNumber(),
    qty: Number(((20 * 400 ** chance) / Number(market.base.price)).toPrecision(5)),
    side: isUp === followsPrice ? 'buy' : 'sell',
    timestamp: new Date(second * 1000).toISOString(),
    trade_id: id,
  };
}

const PUBLIC = { tokenKind: 'marketData', isPublic: true } as const;

export const PUBLIC_CHANNELS: Record<string, Channel> = {
  ticker: {
    ...PUBLIC,
    hasSymbols: true,
    read: ({ world, symbols }) =>
      marketsOf(symbols).map(({ symbol, market }) => toSocketTicker(world, market, symbol)),
  },
  trade: {
    ...PUBLIC,
    hasSymbols: true,
    read: ({ world, symbols }, type) => {
      const now = Math.floor(world.now() / 1000);
      const seconds = Array.from(
        { length: type === 'snapshot' ? RECENT_TRADES : 1 },
        (_unused, index) => now - index,
      ).reverse();
      return marketsOf(symbols).flatMap(({ symbol, market }) =>
        seconds.map((second) => toTrade(world, market, symbol, second)),
      );
    },
  },
  status: {
    ...PUBLIC,
    hasSymbols: false,
    event: 'status',
    read: ({ world }) => [{ system: systemStatus(world).system }],
  },
};

export const EQUITY_CHANNELS: Record<string, Channel> = {
  ticker: {
    ...PUBLIC,
    hasSymbols: true,
    read: ({ world, symbols }) =>
      marketsOf(symbols, 'equity').map(({ symbol, market }) => {
        const ticker = toSocketTicker(world, market, symbol);
        const { ask, bid, last } = ticker;
        return {
          ...(sparseState(world).isOn ? { symbol, ask, bid, last: String(last) } : ticker),
          is_extended_hours: nextOpening(world) !== undefined,
        };
      }),
  },
  book: {
    ...PUBLIC,
    hasSymbols: true,
    // Only the pairs of the prop challenges are asked for here, and those are coins.
    read: ({ world, symbols, depth }) =>
      marketsOf(symbols).map(({ symbol, market }) => ({
        symbol,
        ...readBook(world, market, depth),
      })),
  },
};

export const PRIVATE_CHANNELS: Record<string, Channel> = {
  balances: {
    tokenKind: 'trade',
    isPublic: false,
    hasSymbols: false,
    event: 'balances',
    read: ({ world, accountId }) => {
      const customer = customersState(world).find((candidate) => candidate.accountId === accountId);
      if (!customer) return [];
      return positionsOf(world, customer).map(({ asset, balance }) => ({
        asset: asset.asset,
        balance: balance.toNumber(),
      }));
    },
  },
};
