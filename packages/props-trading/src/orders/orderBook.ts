import { createParameterizedObservable$, source$ } from '@frontend/app-core';
import { spotV2EquitiesWebsocketClient } from '@frontend/monorepo-websocket-legacy';
import type { PropBookLevel } from './volumeWeighted';

export interface PropBook {
  bids: readonly PropBookLevel[];
  asks: readonly PropBookLevel[];
}

const EMPTY_BOOK: PropBook = Object.freeze({ bids: [], asks: [] });

/** A side with nothing on offer may be missing, and figures may come as text. */
export const toLevels = (levels: readonly PropBookLevel[] | undefined): PropBookLevel[] =>
  (levels ?? []).map(({ price, qty }) => ({ price: Number(price), qty: Number(qty) }));

/** The live order book of a market, followed while somebody observes it. */
export const getBookSource = createParameterizedObservable$(
  (pair: string) =>
    source$<PropBook>({
      initial: EMPTY_BOOK,
      subscribe(publish) {
        const subscription = spotV2EquitiesWebsocketClient
          .book({ symbol: [pair], asset_class: 'external_pair', depth: 10, throttle: 1000 })
          .subscribe(([message]) => {
            const book = message?.data[0];
            if (book) publish({ bids: toLevels(book.bids), asks: toLevels(book.asks) });
          });
        return () => subscription.unsubscribe();
      },
    }),
  (pair) => pair,
);
