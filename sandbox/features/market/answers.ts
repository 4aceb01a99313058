/*
 * Answers the market calls for assets, pairs, tickers, price history, market caps and exchange
 * rates. Each handler reads the current world and shapes what the pricing and listing modules
 * return into the fields of the call. Symbols given by the caller go through requireMarket or
 * requireAsset, and prices through priceOf, rateOf or toPairTicker, so the answers share the same
 * sources.
 */
import {
  type AssetInfo,
  type AssetRate,
  getAllAssets,
  getAssetInfo,
  getAssetsRates,
  getMarketCap,
  getMarketTicker,
  getPairs,
  getPairTickers,
  getPairTickHistory,
  getPtlAssets,
  getUserAssetInfo,
  type TickHistory,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asList, asRecord, asTexts, isTrue } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import {
  ASSETS,
  ASSETS_AND_LOCAL_CURRENCIES,
  type Asset,
  collateralShareOf,
  decimalsOf,
  isTokenized,
} from '../../seeds/assets';
import { isDelisted, listingStatusOf } from '../assetFacts/delistings';
import { BUNDLES } from '../bundles/referenceBundles';
import { newAssetsIn } from './listings';
import { readMarketCaps } from './marketCaps';
import { findMarket, listedMarkets, type Market, priceOf, toPair } from './pairs';
import { rateOf, requireAsset } from './prices';
import { toPairTicker } from './tickers';

/**
 * Limits the work of one history call, since every point is priced separately.
 */
const MAX_POINTS = 1000;

const toAssetInfo = (asset: Asset): AssetInfo => ({
  asset: asset.asset,
  name: asset.name,
  asset_class: asset.assetClass,
  subclass: asset.subclass,
  status: 'enabled',
  decimals: asset.decimals,
  display_decimals: asset.displayDecimals,
  funding_decimals: asset.decimals,
  rate_decimals: decimalsOf(asset.price),
  metadata: { color_code: asset.color },
  collateral_value: collateralShareOf(asset),
});

/**
 * Adds the shares that have been listed by now, so the result can grow as the world's clock moves.
 * Tokenized assets are left out unless the query asks for them.
 */
const catalogue = (world: World, { include_tokenized_assets }: Record<string, unknown>) =>
  [...ASSETS_AND_LOCAL_CURRENCIES, ...newAssetsIn(world)].filter(
    (asset) => isTrue(include_tokenized_assets) || !isTokenized(asset),
  );

/**
 * Turns a failed lookup into a 404 that names the symbol. It does not check whether a share is
 * listed yet, so naming a coming one finds its market.
 */
function requireMarket(symbol: string, assetClass?: unknown): Market {
  const market = findMarket(symbol, assetClass);
  if (!market) throw new Refusal('Unknown asset pair', { status: 404, field: symbol });
  return market;
}

/** Points up to this second, so that the last one is the live price. */
function readHistory(world: World, market: Market, query: Record<string, unknown>): TickHistory {
  // History times are in seconds, while the world's clock runs in milliseconds.
  const now = Math.floor(world.now() / 1000);
  // The query gives minutes and the result is in seconds. A missing, zero or unreadable interval
  // becomes one hour, and anything below a minute is raised to one.
  const interval = Math.max(1, Number(query.interval) || 60) * 60;
  // Rounds up and adds one so that the first point is not later than since. With an interval of 60
  // seconds and a start 150 seconds ago, 2.5 steps become 3 and give 4 points, the oldest 180
  // seconds back. Without a start there are 24 points.
  const wanted = query.since ? Math.ceil((now - Number(query.since)) / interval) + 1 : 24;
  // An explicit count wins over the number derived from since. At least two points come back, so
  // there is a line to draw.
  const count = Math.min(MAX_POINTS, Math.max(2, Number(query.count) || wanted));
  return {
    data: Array.from({ length: count }, (_unused, index) => {
      // Counts back from now: three points a minute apart fall at 120, 60 and 0 seconds ago,
      // oldest first.
      const time = now - (count - 1 - index) * interval;
      return { time, close: priceOf(world, market, time * 1000).toFixed() };
    }),
  };
}

const readRate = (world: World, base: unknown, quote: unknown): AssetRate => {
  // Both sides are references with a name and an optional class, which tells apart assets that
  // share a code.
  const [from, to] = [base, quote].map((reference) => {
    const { name, class: assetClass } = asRecord(reference);
    return requireAsset(name, assetClass);
  });
  if (!from || !to) throw new Refusal('Unknown asset');
  // Twelve significant digits, not a fixed number of decimals, keep very small rates from
  // shrinking to zero. The rate is sent as plain text without an exponent.
  return {
    base: from.asset,
    quote: to.asset,
    rate: rateOf(world, from, to).toSignificantDigits(12).toFixed(),
  };
};

export const marketAnswers = [
  answer(getAssetInfo, ({ world, query }) => catalogue(world, query).map(toAssetInfo)),
  answer(getAllAssets, ({ world }) =>
    catalogue(world, { include_tokenized_assets: true }).map(toAssetInfo),
  ),
  answer(getUserAssetInfo, ({ world, query }) =>
    catalogue(world, query).map((asset) => ({
      asset: asset.asset,
      status: listingStatusOf(world, asset),
      collateral_value: collateralShareOf(asset),
    })),
  ),
  answer(getPtlAssets, ({ world }) => [
    ...[...ASSETS, ...newAssetsIn(world)].map((asset) => ({
      name: asset.asset,
      disabled_against: asset.disabledAgainst,
      asset_class: asset.assetClass,
      status: isDelisted(world, asset) ? 'disabled' : (asset.tradeStatus ?? 'tradable'),
      decimals: asset.decimals,
    })),
    ...BUNDLES.map(({ asset, status = 'tradable' }) => ({
      name: asset,
      asset_class: 'bundle',
      status,
      decimals: 2,
    })),
  ]),
  answer(getPairs, ({ world, query }) => listedMarkets(world, query.asset_class).map(toPair)),
  answer(getPairTickers, ({ world, query }) => {
    const listed = listedMarkets(world, query.asset_class);
    // Named pairs replace the list instead of narrowing it, and one unknown name refuses the whole
    // call. The quote filter applies to both. Results are keyed by the market's own name, so a
    // request for "BTCUSD" is answered under "BTC/USD".
    const markets = query.pairs
      ? asTexts(query.pairs).map((pair) => requireMarket(pair, query.asset_class))
      : listed;
    return {
      data: Object.fromEntries(
        markets
          .filter(({ quote }) => !query.quote_filter || quote.asset === query.quote_filter)
          .map((market) => [market.name, toPairTicker(world, market)]),
      ),
    };
  }),
  answer(getMarketCap, ({ world, query }) => readMarketCaps(world, isTrue(query.tradable))),
  answer(getMarketTicker, ({ world, path, query }) =>
    toPairTicker(world, requireMarket(path.pair ?? '', query.asset_class)),
  ),
  answer(getPairTickHistory, ({ world, path, query }) =>
    readHistory(world, requireMarket(path.pair ?? '', query.asset_class), query),
  ),
  answer(getAssetsRates, ({ world, query }) => [
    ...asList(query.base).flatMap((base) =>
      asList(query.quote).map((quote) => readRate(world, base, quote)),
    ),
    ...asList(query.pairs).map((pair) => {
      // Here each entry brings its own base and quote, whereas the lists above are crossed: two
      // bases and three quotes give six rates. These rates follow the crossed ones.
      const { base, quote } = asRecord(pair);
      return readRate(world, base, quote);
    }),
  ]),
];
