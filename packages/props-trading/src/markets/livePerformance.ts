import { createParameterizedObservable$, droplet$, flow$ } from '@frontend/app-core';
import { useVisibleEffect } from '@frontend/hooks';
import {
  type MessageBatch,
  type SpotV2Book,
  spotV2EquitiesWebsocketClient,
} from '@frontend/monorepo-websocket-legacy';

import { toLevels } from '../orders/orderBook';

export interface PropLivePerformance {
  price?: number;
  bid?: number;
  ask?: number;
}

const NOTHING_YET: PropLivePerformance = {};

/** By symbol. Entries are replaced and never removed: the last known price outlives its screen. */
const livePerformance$ = droplet$<Record<string, PropLivePerformance>>({});

/** The middle of the best bid and the best ask, or the one that there is. */
export function getPrice({ bids, asks }: Pick<SpotV2Book, 'bids' | 'asks'>): number | undefined {
  const bid = bids[0]?.price;
  const ask = asks[0]?.price;
  return bid && ask ? (bid + ask) / 2 : (bid ?? ask);
}

export function receiveBooks(messages: MessageBatch<SpotV2Book>): void {
  const batch = Object.fromEntries(
    messages.flatMap(({ data }) =>
      data.map(({ symbol, ...sides }) => {
        const book = { bids: toLevels(sides.bids), asks: toLevels(sides.asks) };
        return [
          symbol,
          { price: getPrice(book), bid: book.bids[0]?.price, ask: book.asks[0]?.price },
        ];
      }),
    ),
  );
  if (Object.keys(batch).length > 0) livePerformance$.set((known) => ({ ...known, ...batch }));
}

export const propsLivePerformanceOf$ = createParameterizedObservable$(
  (symbol: string) => flow$(() => livePerformance$.get()[symbol] ?? NOTHING_YET),
  (symbol) => symbol,
);

/** Keeps the prices of these markets up to date while the screen is shown. */
export function usePropsSubscribeLivePerformance(symbols: readonly string[] | undefined): void {
  useVisibleEffect(() => {
    if (!symbols || symbols.length === 0) return undefined;
    const subscription = spotV2EquitiesWebsocketClient
      .book({ symbol: symbols, asset_class: 'external_pair', depth: 1, throttle: 1000 })
      .subscribe(receiveBooks);
    return () => subscription.unsubscribe();
  }, [symbols]);
}
