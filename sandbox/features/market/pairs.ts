import type { Pair } from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { ASSETS, type Asset, decimalsOf, findAsset, NEWCOMERS } from '../../seeds/assets';
import { isListed } from './listings';
import { rateOf } from './prices';

export interface Market {
  name: string;
  base: Asset;
  quote: Asset;
  decimals: number;
  isOnline: boolean;
}

const OTHER_QUOTES: Record<string, readonly string[]> = {
  EUR: ['BTC', 'ETH', 'SOL', 'XRP', 'ADA', 'USDC', 'USDT'],
  GBP: ['BTC', 'ETH', 'SOL', 'XRP'],
  CAD: ['BTC', 'ETH', 'SOL'],
  BTC: ['ETH', 'SOL', 'LTC'],
};

function createMarket(base: Asset, quote: Asset): Market {
  const ratio = Math.log10(Number(base.price) / Number(quote.price));
  return {
    name: `${base.asset}/${quote.asset}`,
    base,
    quote,
    // Six figures show the smallest moves of cheap assets too.
    decimals: quote.asset === 'USD' ? decimalsOf(base.price) : Math.max(1, 5 - Math.floor(ratio)),
    isOnline: base.tradeStatus === undefined,
  };
}

const marketsIn = (quote: string, bases: readonly (Asset | undefined)[]): Market[] => {
  const quoteAsset = findAsset(quote);
  return bases.flatMap((base) => (base && quoteAsset ? [createMarket(base, quoteAsset)] : []));
};

export const MARKETS: readonly Market[] = [
  ...marketsIn(
    'USD',
    ASSETS.filter(({ asset }) => asset !== 'USD'),
  ),
  ...Object.entries(OTHER_QUOTES).flatMap(([quote, bases]) =>
    marketsIn(quote, bases.map(findAsset)),
  ),
];

const marketsOfClass = (assetClass: unknown) =>
  MARKETS.filter(({ base }) => base.assetClass === assetClass);

/** The markets of the pair list, which has no stocks. */
export const PAIRS = marketsOfClass('currency');

/** The pair list, unless another class is asked for. */
export const listedMarkets = (world: World, assetClass: unknown) =>
  assetClass === 'equity' || assetClass === 'tokenized_asset'
    ? [...marketsOfClass(assetClass), ...newMarketsIn(world)].filter(
        ({ base }) => base.assetClass === assetClass,
      )
    : PAIRS;

/** Of shares that are not listed yet. Only who names one learns of it before. */
const NEW_MARKETS = marketsIn('USD', NEWCOMERS);

export const newMarketsIn = (world: World): readonly Market[] =>
  NEW_MARKETS.filter(({ base }) => isListed(world, base));

/** Of two for one symbol, the first counts. */
const bySymbol = (markets: readonly Market[]) =>
  new Map(
    markets.toReversed().flatMap((market) => [
      [market.name, market],
      [market.name.replace('/', ''), market],
    ]),
  );

const ALL_MARKETS = [...MARKETS, ...NEW_MARKETS];
const marketsBySymbol = bySymbol(ALL_MARKETS);
const stocksBySymbol = bySymbol(ALL_MARKETS.filter(({ base }) => base.assetClass === 'equity'));

/**
 * Accepts "BTC/USD", "BTCUSD", and an equity by its ticker alone. Where a coin has the same code,
 * the prefix "EQ_" or the class tells that the equity is meant.
 */
export function findMarket(symbol: string, assetClass?: unknown): Market | undefined {
  const name = symbol.replace(/^EQ_/, '');
  const isStock = name !== symbol || assetClass === 'equity';
  return [...(isStock ? [stocksBySymbol] : []), marketsBySymbol]
    .map((markets) => markets.get(name) ?? markets.get(`${name}/USD`))
    .find((market) => market !== undefined);
}

export const priceOf = (world: World, { base, quote, decimals }: Market, time?: number): Decimal =>
  rateOf(world, base, quote, time).toDecimalPlaces(decimals);

export const toPair = ({ name, base, quote, decimals, isOnline }: Market): Pair => ({
  name,
  status: isOnline ? 'online' : 'cancel_only',
  base_asset: base.asset,
  quote_asset: quote.asset,
  pair_decimals: decimals,
});
