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

/** A list may have been on its way for some time, or come out of a cache. */
const LIST_DELAY_MS = 60_000;

const toldAt = new Map<string, number>();

export function updateTicker(ticker: FuturesTicker): void {
  toldAt.set(ticker.symbol, Date.now());
  const known = futuresTickersStore$.tickers.peek()[ticker.symbol];
  futuresTickersStore$.tickers[ticker.symbol]?.set({ ...known, ...ticker });
}

export const restApiTickerManager = {
  /** Takes the list of all markets; one whose price doesn't come live shows that of the newest list. */
  update(tickers: readonly FuturesTicker[]): void {
    // A market in which nothing has been traded yet has no price, which is not zero.
    const bySymbol = Object.fromEntries(
      tickers.map((ticker) => [ticker.symbol, { ...ticker, price: ticker.price || undefined }]),
    );
    futuresTickersStore$.staticTickers.set(bySymbol);
    const known = futuresTickersStore$.tickers.peek();
    const isLive = ([symbol]: [string, unknown]) =>
      Date.now() - (toldAt.get(symbol) ?? 0) < LIST_DELAY_MS;
    const live = Object.fromEntries(Object.entries(known).filter(isLive));
    futuresTickersStore$.tickers.set({ ...known, ...bySymbol, ...live });
  },
};
