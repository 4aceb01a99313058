/*
 * Serves two sockets by polling: once a second, one sends the subscribed tickers and private
 * feeds, and the other sends the state of the service if it has changed. Subscriptions live in the
 * closure of a connection, so they end with it. A private feed keeps its token rather than a
 * customer, and each update resolves that token anew through requireTrader.
 */
import {
  getFuturesBalances,
  getFuturesOpenOrders,
  getFuturesOpenPositions,
} from '@frontend/futures-handlers';
import type { Shape } from '@frontend/zweb-internal-handlers';
import { asRecord, asTexts, findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { SocketHandler } from '../../core/sockets';
import { sparseState, thinOut } from '../../core/sparse';
import type { World } from '../../core/world';
import { accountOf, openPositionsOf } from './account';
import { INSTRUMENTS, readTicker } from './markets';
import { readBalances, toOpenPosition } from './positions';
import { isAnybodyIn } from './situations';
import { requireTrader, type Trader } from './venue';

const UPDATE_MS = 1000;

/**
 * Text that isn't JSON reads as an empty message instead of throwing inside the socket's listener.
 * The futures socket then answers "Unknown feed", and the health socket does nothing.
 */
function readMessage(raw: unknown): Record<string, unknown> {
  try {
    return asRecord(JSON.parse(String(raw)));
  } catch {
    return {};
  }
}

/**
 * Gives one ticker or none, so that the caller can loop without a test; an unknown symbol is
 * passed over in silence.
 */
function toTicker(world: World, symbol: string): object[] {
  const instrument = INSTRUMENTS.find((each) => each.symbol === symbol);
  if (!instrument) return [];
  const { last, markPrice, volume, openInterest, fundingRate, change, postOnly } = readTicker(
    world,
    instrument,
  );
  // The sparse form keeps only the symbol and the last price, as text, and mentions post_only just
  // when it is true.
  if (sparseState(world).isOn) {
    return [{ product_id: symbol, last: String(last), ...(postOnly && { post_only: true }) }];
  }
  const figures = { last, markPrice, volume, openInterest, change };
  return [{ product_id: symbol, ...figures, funding_rate: fundingRate, post_only: postOnly }];
}

interface PrivateFeed {
  row: { shape?: Shape<unknown> };
  read: (trader: Trader) => object;
}

/** Each carries what the route of the same matter answers. */
const PRIVATE_FEEDS: Record<string, PrivateFeed> = {
  balances: { row: getFuturesBalances.row, read: readBalances },
  open_positions: {
    row: getFuturesOpenPositions.row,
    read: (trader) => ({
      openPositions: openPositionsOf(accountOf(trader)).map((position) =>
        toOpenPosition(trader.world, position),
      ),
    }),
  },
  open_orders: {
    row: getFuturesOpenOrders.row,
    read: (trader) => ({ openTriggers: accountOf(trader).triggers }),
  },
};

export const serveFutures: SocketHandler = (socket, world) => {
  const symbols = new Set<string>();
  // By feed, so a second subscription to the same feed replaces the token of the first.
  const tokens = new Map<string, string>();
  const send = (message: object) => socket.send(JSON.stringify(message));

  const sendTickers = (wanted: Iterable<string>) => {
    for (const symbol of wanted) {
      for (const ticker of toTicker(world, symbol)) send({ feed: 'ticker', ...ticker });
    }
  };
  /** Of a session that has ended, the customer's feeds end too. */
  const sendFeed = (feed: string, token: string) => {
    try {
      const { row, read } = findIn(PRIVATE_FEEDS, feed) ?? {};
      const told = read?.(requireTrader({ world, token }));
      // Object() turns a missing answer into an empty object, which leaves a message with the
      // feed's name alone.
      send({ feed, ...Object(thinOut(world, row?.shape, told)) });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      // The clock may be looping over this Map just now; a Map allows its current entry to be
      // deleted meanwhile. Without the deletion the same refusal would be sent again every second.
      tokens.delete(feed);
      send({ event: 'error', feed, message: error.errors[0]?.type });
    }
  };

  socket.on('message', (raw) => {
    const { event, feed, product_ids, token, method } = readMessage(raw);
    if (method === 'ping') return send({ method });
    const name = String(feed);
    const isOpening = event === 'subscribe';
    if (name === 'ticker') {
      for (const symbol of asTexts(product_ids)) {
        if (isOpening) symbols.add(symbol);
        else symbols.delete(symbol);
      }
      // The first figures go out at once, and only for the symbols just asked for, instead of at
      // the next tick.
      if (isOpening) sendTickers(asTexts(product_ids));
    } else if (findIn(PRIVATE_FEEDS, name)) {
      if (isOpening) tokens.set(name, String(token));
      else tokens.delete(name);
      if (isOpening) sendFeed(name, String(token));
    } else {
      // A message without a feed ends here too, since its name becomes the text "undefined".
      send({ event: 'error', feed, message: 'Unknown feed' });
    }
    return undefined;
  });
  const clock = setInterval(() => {
    sendTickers(symbols);
    for (const [feed, token] of tokens) sendFeed(feed, token);
  }, UPDATE_MS);
  // Whoever runs the handler must call this when the connection ends, or the clock goes on
  // sending.
  return () => clearInterval(clock);
};

/**
 * The gravest state wins: offline and degraded together give "offline".
 */
function healthOf(world: World): string {
  if (isAnybodyIn(world, 'futuresOffline')) return 'offline';
  if (isAnybodyIn(world, 'futuresMaintenance')) return 'maintenance';
  return isAnybodyIn(world, 'futuresDegraded') ? 'degraded' : 'operational';
}

/** Tells its state to whoever connects, and then whenever it changes. */
export const serveHealth: SocketHandler = (socket, world) => {
  // Undefined until the first call, which therefore sends whatever the state is.
  let told: string | undefined;
  const tell = () => {
    const trade = healthOf(world);
    if (trade === told) return;
    told = trade;
    socket.send(JSON.stringify({ event: 'status', data: { trade } }));
  };
  tell();
  const clock = setInterval(tell, UPDATE_MS);
  socket.on('message', (raw) => {
    const { event, method } = readMessage(raw);
    if (method === 'ping') socket.send(JSON.stringify({ method }));
    // Stops the updates only; a ping is still answered afterwards.
    if (event === 'unsubscribe') clearInterval(clock);
  });
  return () => clearInterval(clock);
};
