import { type Flow, flow$, fromObservableStore$, queryRequestParam } from '@frontend/app-core';
import { apiDefinitions } from '@frontend/formatting-core';
import { type SpotV2Ticker, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import {
  createAuthenticatedZwebQueryObservable,
  createZwebQueryObservable,
} from '@frontend/trade-foundation';
import { createGetAssetsRatesQueryOptions } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import { assetsMap$ } from '../../../base/observables';
import { findConversionPath, getPathChange } from './conversionPath';
import { displayCurrency$ } from './displayCurrency';
import { getPriceInfo } from './priceInfo';

const RATE_LIFETIME_MS = 300_000;

const tickers$ = fromObservableStore$(tickersStore$.tickers);
const listedAssets$ = fromObservableStore$(assetsMap$);
const pairs$ = createZwebQueryObservable(apiDefinitions.createPairsQuery());
const pairSymbols$ = flow$(
  () => new Set(pairs$.get()?.map((pair) => `${pair.base_asset}/${pair.quote_asset}`)),
);

/** The customer's currency, where nothing trades against it, as against some local ones. */
const untradedCurrency$ = flow$(() => {
  const currency = displayCurrency$.get();
  const symbols = pairSymbols$.get();
  const isTraded =
    currency === 'USD' || symbols.has(`${currency}/USD`) || symbols.has(`USD/${currency}`);
  return symbols.size === 0 || isTraded ? undefined : currency;
});

const rates$ = createAuthenticatedZwebQueryObservable(() => {
  const currency = untradedCurrency$.get();
  const base = [{ name: currency ?? '', class: 'currency' }];
  const quote = [{ name: 'USD', class: 'currency' }];
  return createGetAssetsRatesQueryOptions({
    params: { query: { ...queryRequestParam, base, quote } },
    options: { enabled: currency !== undefined, refetchInterval: RATE_LIFETIME_MS },
  });
});

/** Its rate, in place of a market that could be followed. */
export const rateTicker$ = flow$((): SpotV2Ticker | undefined => {
  const currency = untradedCurrency$.get();
  const last = Number(currency && rates$.get()?.[0]?.rate);
  return last > 0
    ? { symbol: `${currency}/USD`, bid: last, ask: last, last, change_pct: 0 }
    : undefined;
});

const tickersWithRate$ = flow$(() => {
  const rate = rateTicker$.get();
  return rate && { ...tickers$.get(), [rate.symbol]: rate };
});

const getTickers = () => tickersWithRate$.get() ?? tickers$.get();

/** The prices of the last run tell of their markets before the list has loaded. */
function isMarket(base: string, quote: string): boolean {
  const symbol = `${base}/${quote}`;
  return pairSymbols$.get().has(symbol) || symbol in getTickers();
}

/** Tells its listeners nothing when it comes out the same, as it does on most ticks. */
function steady$<Value>(read: () => Value): Flow<Value> {
  let last: Value | undefined;
  return flow$(() => {
    const value = replaceEqualDeep(last, read());
    last = value;
    return value;
  });
}

const createPath$ = weakMapMemoize((key: string, assetClass: string | undefined) => {
  const [asset = key, quote] = key.split('/');
  return steady$(() => {
    const asset_class = assetClass ?? listedAssets$.get()[asset]?.asset_class ?? 'currency';
    return findConversionPath({ asset, asset_class }, quote ?? displayCurrency$.get(), isMarket);
  });
});

const createPrice$ = weakMapMemoize((key: string, assetClass: string | undefined) =>
  steady$(() => {
    const path = createPath$(key, assetClass).get();
    return path && getPriceInfo(path, getTickers());
  }),
);

/** The markets that give the price under a key of `pricesStore$`. */
export const priceConversionPath$ = (key: string, assetClass?: string) =>
  createPath$(key, assetClass);

/**
 * The last known price of "BTC" in the customer's currency, or of "BTC/EUR" in that quote. A share
 * needs its class, since it can have the name of a coin. Reading it opens no channel.
 */
export const pricesStore$ = (key: string, assetClass?: string) => createPrice$(key, assetClass);

/**
 * A coin's change of the day, as `pricesStore$` has it. A long list is sorted by nothing else of a price,
 * and would make one for each of its entries.
 */
export function peekChange(asset: string): number | undefined {
  const path = priceConversionPath$(asset).peek();
  return path && getPathChange(path, { tickers: tickersWithRate$.peek() ?? tickers$.peek() });
}
