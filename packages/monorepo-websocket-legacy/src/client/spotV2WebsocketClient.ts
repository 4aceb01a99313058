/*
 * Offers the spot and equities sockets as streams that ask for a channel when subscribed to and
 * give it back when left. The channels of a socket are built at first use and shared from then on.
 * Tickers take a path of their own: each subscriber listens for its own symbols, while a batch
 * adapter does the asking for all of them. Tickers, trades and books lose their damaged entries on
 * the way to the subscriber; status and balances pass without that check.
 */
import { BehaviorSubject, defer, map, mergeMap, Observable } from 'rxjs';
import { SpotV2Channel } from '../channels/names';
import { SymbolBatchAdapter } from '../channels/SymbolBatchAdapter';
import { isEquitiesWsAvailable } from '../config';
import { runWhileEnabled } from '../sockets/MultiChannelWebSocket';
import {
  areSocketsOff$,
  equitiesWebSocketService,
  webSocketAuthV2Service,
  webSocketV2Service,
} from '../sockets/services';
import type { EquityTicker, SpotV2Ticker } from '../tickers/SpotV2Ticker';
import type { DataMessage } from './messageRouter';
import { spotV2MarketDataWebsocketToken$, spotV2TradeWebsocketToken$ } from './socketTokens';
import {
  isSoundBook,
  isSoundTicker,
  isSoundTrade,
  withNumbers,
  withSoundEntries,
} from './soundEntries';
import { createSpotChannels } from './spotChannels';

export type MessageBatch<Entry> = readonly DataMessage<Entry>[];

/**
 * Of these fields only `price` and `qty` are checked at run time; the others are whatever the
 * backend sent.
 */
export interface SpotV2Trade {
  symbol: string;
  price: number;
  qty: number;
  side: 'buy' | 'sell';
  timestamp: string;
  trade_id: number;
}

/**
 * Both lists must be there for a book to pass `isSoundBook`, though either may be empty. One
 * damaged level drops the whole book, not just that level.
 */
export interface SpotV2Book {
  symbol: string;
  bids: { price: number; qty: number }[];
  asks: { price: number; qty: number }[];
}

/**
 * `??=` keeps the first result, so all callers share one set of channels and requests. If `create`
 * throws, nothing is kept and the next call tries again.
 */
const once = <Value>(create: () => Value) => {
  let value: Value | undefined;
  return () => {
    value ??= create();
    return value;
  };
};

/** Many screens ask for one symbol each; the backend gets few requests with many symbols. */
function createTickerRequests(channels: ReturnType<typeof createSpotChannels>) {
  // The function that gives a batch back, kept under the batch's id; the symbols handed to
  // `onUnsubscribe` aren't needed for it.
  const releases = new Map<number, () => void>();
  return new SymbolBatchAdapter<string>({
    serializeKey: (symbol) => symbol,
    onSubscribe(symbols, { batchId }) {
      const params = { channel: SpotV2Channel.ticker, symbol: symbols, snapshot: true };
      releases.set(batchId, channels.request(params));
    },
    onUnsubscribe(_symbols, { batchId }) {
      releases.get(batchId)?.();
      // Forgotten once released, so a second call for the same batch finds nothing and does
      // nothing.
      releases.delete(batchId);
    },
  });
}

const publicChannels = once(() => {
  const channels = createSpotChannels({
    service: webSocketV2Service,
    tokens$: spotV2MarketDataWebsocketToken$,
    isPublic: true,
  });
  // The adapter gets these same channels, so that ticker requests leave through the socket that
  // `listen` hears.
  return { ...channels, tickerRequests: createTickerRequests(channels) };
});

const watchTickers = <Ticker>(
  getChannels: typeof publicChannels,
  symbol: readonly string[],
  read?: (entry: unknown) => unknown,
) =>
  new Observable<MessageBatch<Ticker>>((subscriber) => {
    // Called on subscription and not when the stream is made, so a stream that nobody hears builds
    // no channels.
    const { listen, tickerRequests } = getChannels();
    // Listening comes before asking, so that nothing the request brings in can arrive unheard.
    const end = listen(SpotV2Channel.ticker, symbol, (received) => {
      // `read` has to run before the check: a share's `last: '5.5'` is text and would be thrown
      // out as damaged, but passes once it is 5.5.
      const batch = read
        ? received.map((message) => ({ ...message, data: message.data.map(read) }))
        : received;
      // A batch with nothing sound left is still passed on, as an empty one, so subscribers must
      // cope with that.
      subscriber.next(withSoundEntries(batch as MessageBatch<Ticker>, isSoundTicker));
    });
    tickerRequests.subscribe(symbol);
    return () => {
      end();
      tickerRequests.unsubscribe(symbol);
    };
  });

/**
 * Not public, so no subscribe message is made until `tokens$` holds a valid token; its next value
 * makes the waiting requests try again.
 */
const privateChannels = once(() =>
  createSpotChannels({
    service: webSocketAuthV2Service,
    tokens$: spotV2TradeWebsocketToken$,
    isPublic: false,
  }),
);

/** What the spot sockets tell. Each call gives a stream that asks for its channel while it is heard. */
export const spotV2WebsocketClient = {
  ticker: ({ symbol }: { symbol: readonly string[] }) =>
    watchTickers<SpotV2Ticker>(publicChannels, symbol),

  trade: (params: { symbol: readonly string[]; snapshot: boolean }) =>
    defer(() =>
      publicChannels().watch<SpotV2Trade>({ channel: SpotV2Channel.trade, ...params }),
    ).pipe(map((batch) => withSoundEntries(batch, isSoundTrade))),

  status: defer(() =>
    publicChannels().watch<{ system: string } | null>({ channel: SpotV2Channel.status }),
  ).pipe(
    mergeMap((batch) => batch.flatMap(({ data }) => data).filter((status) => status !== null)),
  ),

  /** Only the type of its messages counts: an "update" tells that the balances have changed. */
  balances: defer(() => privateChannels().watch({ channel: SpotV2Channel.balances })).pipe(
    // A later snapshot follows a gap, in which an update may have been missed.
    map((batch, index) =>
      index === 0 ? batch : batch.map((message) => ({ ...message, type: 'update' })),
    ),
  ),
};

/** Keeps the equities socket off while nobody is signed in. */
export const equitiesWebsocketDisabled$ = new BehaviorSubject(true);

const equitiesChannels = once(() => {
  // Given both to the channels and to `runWhileEnabled`, so that the two work with the same
  // service and the same switches.
  const config = {
    service: equitiesWebSocketService,
    disabledStates: { signedOut: equitiesWebsocketDisabled$, unusable: areSocketsOff$ },
  };
  // The same subject that the public spot channels use: a token refused on either socket is
  // dropped for both, and its replacement reaches both.
  const tokens$ = spotV2MarketDataWebsocketToken$;
  const channels = createSpotChannels({ ...config, tokens$, isPublic: true });
  if (isEquitiesWsAvailable()) runWhileEnabled(channels.socket, config, 'SpotV2Equities');
  return { ...channels, tickerRequests: createTickerRequests(channels) };
});

export const spotV2EquitiesWebsocketClient = {
  ticker: ({ symbol }: { symbol: readonly string[] }) =>
    watchTickers<EquityTicker>(equitiesChannels, symbol, withNumbers),

  // `asset_class`, `depth` and `throttle` only travel with the request; the listener is set up by
  // channel and symbol alone.
  book: (params: {
    symbol: readonly string[];
    asset_class: 'external_pair';
    depth: number;
    throttle: number;
  }) =>
    defer(() =>
      equitiesChannels().watch<SpotV2Book>({ channel: SpotV2Channel.book, ...params }),
    ).pipe(map((batch) => withSoundEntries(batch, isSoundBook))),
};
