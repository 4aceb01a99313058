import { type Flow, flow$, fromObservableStore$ } from '@frontend/app-core';
import { apiDefinitions } from '@frontend/formatting-core';
import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { createZwebQueryObservable } from '@frontend/trade-foundation';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import { assetsMap$ } from '../../../base/observables';
import { findConversionPath, getPathChange } from './conversionPath';
import { displayCurrency$ } from './displayCurrency';
import { getPriceInfo } from './priceInfo';

const tickers$ = fromObservableStore$(tickersStore$.tickers);
const listedAssets$ = fromObservableStore$(assetsMap$);
const pairs$ = createZwebQueryObservable(apiDefinitions.createPairsQuery());
const pairSymbols$ = flow$(
  () => new Set(pairs$.get()?.map((pair) => `${pair.base_asset}/${pair.quote_asset}`)),
);

/** The prices of the last run tell of their markets before the list has loaded. */
function isMarket(base: string, quote: string): boolean {
  const symbol = `${base}/${quote}`;
  return pairSymbols$.get().has(symbol) || symbol in tickers$.get();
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
    return path && getPriceInfo(path, tickers$.get());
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
  return path && getPathChange(path, { tickers: tickers$.peek() });
}
