import { observable } from '@legendapp/state';

export interface FuturesTicker {
  symbol: string;
  price?: number;
  volume?: number;
  openInterest?: number;
  /** In per cent. */
  fundingRate?: number;
  /** In per cent. */
  last24HrChange?: number;
  /** The market takes no orders that would trade at once. */
  postOnly?: boolean;
}

/** `staticTickers` come now and then from the list of all markets, `tickers` live from the socket. */
export const futuresTickersStore$ = observable<
  Record<'staticTickers' | 'tickers', Record<string, FuturesTicker>>
>({ staticTickers: {}, tickers: {} });

export const getFuturesTicker$ = (symbol: string) => futuresTickersStore$.tickers[symbol];

export function updateTicker(ticker: FuturesTicker): void {
  const known = futuresTickersStore$.tickers.peek()[ticker.symbol];
  futuresTickersStore$.tickers[ticker.symbol]?.set({ ...known, ...ticker });
}

export const restApiTickerManager = {
  /** Takes the list of all markets; one without a live price shows that of the newest list. */
  update(tickers: readonly FuturesTicker[]): void {
    const bySymbol = Object.fromEntries(tickers.map((ticker) => [ticker.symbol, ticker]));
    futuresTickersStore$.staticTickers.set(bySymbol);
    futuresTickersStore$.tickers.set({ ...futuresTickersStore$.tickers.peek(), ...bySymbol });
  },
};
