import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { proxy } from '@legendapp/state';
import { appStore$ } from '../observables/appStore';
import { findConversionPath, getPathPrice } from './conversionPath';

/** The last known price of each asset in the customer's currency. Reading it opens no channel. */
export const pricesStore$ = proxy((asset: string) => {
  const tickers = tickersStore$.tickers.get();
  const isMarket = (base: string, quote: string) => `${base}/${quote}` in tickers;
  const path = findConversionPath(
    { asset, asset_class: 'currency' },
    appStore$.quote.get(),
    isMarket,
  );
  const known = path && getPathPrice(path, { tickers });
  return known && { price: known.price.toFixed(), change: known.change };
});
