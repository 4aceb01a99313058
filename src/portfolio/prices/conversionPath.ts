import { Decimal } from 'decimal.js';

/** One market on the way from an asset to a currency; an inverse one is quoted the other way round. */
export interface PathStep {
  symbol: string;
  isInverse: boolean;
}

type IsMarket = (base: string, quote: string) => boolean;

const DOLLAR = 'USD';

function findStep(from: string, to: string, isMarket: IsMarket): PathStep | undefined {
  if (isMarket(from, to)) return { symbol: `${from}/${to}`, isInverse: false };
  return isMarket(to, from) ? { symbol: `${to}/${from}`, isInverse: true } : undefined;
}

/** The markets that give an asset's price: its own, else the two that lead through the dollar. */
export function findConversionPath(
  asset: string,
  quote: string,
  isMarket: IsMarket,
): PathStep[] | undefined {
  if (asset === quote) return [];
  const direct = findStep(asset, quote, isMarket);
  if (direct) return [direct];
  const toDollar = findStep(asset, DOLLAR, isMarket);
  const fromDollar = findStep(DOLLAR, quote, isMarket);
  return toDollar && fromDollar && [toDollar, fromDollar];
}

export interface AssetPrice {
  /** Of one unit. */
  price: Decimal;
  /** Over the last 24 hours, as a fraction. */
  change: number;
}

interface Ticker {
  last: number;
  /** In per cent. */
  change_pct: number;
}

/** Nothing while the price of one of the markets is not known. */
export function getPathPrice(
  path: readonly PathStep[],
  getTicker: (symbol: string) => Ticker | undefined,
): AssetPrice | undefined {
  let price = new Decimal(1);
  let growth = 1;
  for (const { symbol, isInverse } of path) {
    const ticker = getTicker(symbol);
    if (!ticker?.last) return undefined;
    const stepGrowth = 1 + ticker.change_pct / 100;
    price = isInverse ? price.div(ticker.last) : price.mul(ticker.last);
    growth = isInverse ? growth / stepGrowth : growth * stepGrowth;
  }
  return { price, change: growth - 1 };
}
