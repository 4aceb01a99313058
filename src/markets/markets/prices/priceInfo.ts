import type { SpotV2Ticker } from '@frontend/monorepo-websocket-legacy';
import type { Decimal } from 'decimal.js';
import { getPathChange, getPathPrice, type PathStep } from './conversionPath';
import { changeTrend, type PriceChangeTrend } from './trend';

/** For showing only: what is paid comes from a quote, as decimal text. */
export interface AssetPriceInfo {
  price: number;
  /** Over the last 24 hours, as a fraction; missing where the market doesn't tell it. */
  change: number | undefined;
  high: number;
  low: number;
  last: number;
  percentChangeStyle: PriceChangeTrend;
}

function toPriceInfo(
  exact: Decimal,
  path: readonly PathStep[],
  tickers: Record<string, SpotV2Ticker | undefined>,
): AssetPriceInfo {
  const price = exact.toNumber();
  const change = getPathChange(path, { tickers });
  // The day's range is that of the asset's own market, at the present rate of the currency.
  const [first] = path;
  const own = first && tickers[first.symbol];
  const ends = own
    ? [own.high, own.low].map((end) =>
        exact
          .mul(((end ?? own.last) / own.last || 1) ** (first.isInverse ? -1 : 1))
          .toSignificantDigits(12)
          .toNumber(),
      )
    : [price];
  return {
    price,
    change,
    high: Math.max(...ends),
    low: Math.min(...ends),
    last: price,
    percentChangeStyle: changeTrend(change),
  };
}

/** By their price, which is another object as soon as one of its markets tells something new. */
const infos = new WeakMap<Decimal, AssetPriceInfo>();

/** Nothing while the price of one of the markets is not known. */
export function getPriceInfo(
  path: readonly PathStep[],
  tickers: Record<string, SpotV2Ticker | undefined>,
): AssetPriceInfo | undefined {
  const price = getPathPrice(path, { tickers });
  if (!price) return undefined;
  const info = infos.get(price) ?? toPriceInfo(price, path, tickers);
  infos.set(price, info);
  return info;
}
