import { fromEquitiesSymbol, toEquitiesSymbol } from '@frontend/trading-utils';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import { getEquitySymbol } from '../equities/equitySymbols';

/** One market on the way from an asset to a currency; an inverse one is quoted the other way round. */
export interface PathStep {
  symbol: string;
  isInverse: boolean;
}

export type IsMarket = (base: string, quote: string) => boolean;

const DOLLAR = 'USD';

function findStep(from: string, to: string, isMarket: IsMarket): PathStep | undefined {
  if (isMarket(from, to)) return { symbol: `${from}/${to}`, isInverse: false };
  return isMarket(to, from) ? { symbol: `${to}/${from}`, isInverse: true } : undefined;
}

/** The markets that give an asset's price: its own, else the two that lead through the dollar. */
export function findConversionPath(
  { asset, asset_class }: { asset: string; asset_class: string },
  quote: string,
  isMarket: IsMarket,
): PathStep[] | undefined {
  const throughDollar = (toDollar: PathStep | undefined) => {
    const fromDollar = quote === DOLLAR ? [] : findStep(DOLLAR, quote, isMarket);
    return toDollar && fromDollar && [toDollar].concat(fromDollar);
  };
  // Shares trade in dollars alone, and can have the name of a coin.
  if (asset_class === 'equity') {
    return throughDollar({ symbol: toEquitiesSymbol(asset), isInverse: false });
  }
  if (asset_class === 'tokenized_asset') {
    return throughDollar({ symbol: `${asset}/${DOLLAR}`, isInverse: false });
  }
  if (asset === quote) return [];
  const direct = findStep(asset, quote, isMarket);
  return direct ? [direct] : throughDollar(findStep(asset, DOLLAR, isMarket));
}

interface Ticker {
  last: number;
  /** In per cent. */
  change_pct?: number;
}

export interface Prices {
  tickers: Record<string, Ticker | undefined>;
  /** Those of the equities socket, by symbols such as "ABC/USD". */
  shareTickers?: Record<string, Ticker | undefined>;
  /** False while they are those from before the app started or slept. */
  tickersUpdated: boolean;
  /** When the last one came in, in ISO 8601. */
  lastUpdate: string;
}

/** The equities socket's name for a market of a path; nothing for any but a share's. */
export function getShareSymbol(symbol: string): string | undefined {
  const share = fromEquitiesSymbol(symbol);
  return share && getEquitySymbol(share);
}

type Tickers = Pick<Prices, 'tickers' | 'shareTickers'>;

const findTicker = (symbol: string, { tickers, shareTickers }: Tickers) => {
  const share = getShareSymbol(symbol);
  return (share ? shareTickers?.[share] : undefined) ?? tickers[symbol];
};

/** The same object until one of the markets tells something new. */
const multiplyPrices = weakMapMemoize(
  (path: readonly PathStep[], ...tickers: (Ticker | undefined)[]): Decimal | undefined => {
    let price = new Decimal(1);
    for (const [index, { isInverse }] of path.entries()) {
      const last = tickers[index]?.last;
      if (!last) return undefined;
      price = isInverse ? price.div(last) : price.mul(last);
    }
    return price;
  },
);

/** Of one unit; nothing while the price of one of the markets is not known. */
export const getPathPrice = (path: readonly PathStep[], prices: Tickers): Decimal | undefined =>
  multiplyPrices(path, ...path.map(({ symbol }) => findTicker(symbol, prices)));

/**
 * Over the last 24 hours, as a fraction; to the hundredth of a per cent, as markets tell it. Missing
 * where one of them doesn't, or has no price. Apart from the price, which totals ask for alone.
 */
export function getPathChange(path: readonly PathStep[], prices: Tickers): number | undefined {
  let growth = new Decimal(1);
  for (const { symbol, isInverse } of path) {
    const { last, change_pct } = findTicker(symbol, prices) ?? {};
    if (!last || change_pct === undefined) return undefined;
    const step = Decimal.div(change_pct, 100).plus(1);
    growth = isInverse ? growth.div(step) : growth.mul(step);
  }
  return growth.minus(1).toDecimalPlaces(4).toNumber();
}
