import {
  subscribeToTickerSymbol,
  tickersStore$,
  unsubscribeFromTickerSymbol,
  WEBSOCKET_BUFFER_TIME,
  webSocketV2Service,
} from '@frontend/monorepo-websocket-legacy';
import { FakeSocket } from '../testing/FakeSocket';
import { createManualClock } from './manualClock';
import { compare, type Ratio } from './measure';

const MARKETS = 1000;
const TICK_MS = 100;
/** What arrives between two writes of the store. */
const TICKS_PER_FLUSH = WEBSOCKET_BUFFER_TIME / TICK_MS;

const SYMBOLS = Array.from({ length: MARKETS }, (_unused, index) => `COIN${index}/USD`);

const priceAt = (tick: number, market: number) => (100_000 + market * 731 + tick * 7) / 100;

/** One message for each market and update, which costs us more than any bundling would. */
function toMessage(symbol: string, last: number): string {
  const near = (share: number) => Number((last * share).toFixed(2));
  const prices = { bid: near(0.999), ask: near(1.001), last, high: near(1.04), low: near(0.97) };
  const amounts = { bid_qty: near(0.013), ask_qty: near(0.017), volume: near(1234.5) };
  const day = { vwap: near(1.005), change: near(0.02), change_pct: near(0.0004) };
  const text = JSON.stringify({
    channel: 'ticker',
    type: 'update',
    data: [{ symbol, ...prices, ...amounts, ...day }],
  });
  // In one piece in memory, as a socket gives it.
  return new TextDecoder().decode(new TextEncoder().encode(text));
}

/** Periods that differ, so that every write of the store changes every market. */
const createPeriods = () =>
  [0, TICKS_PER_FLUSH].map((start) => ({
    lastPrice: priceAt(start + TICKS_PER_FLUSH - 1, 0),
    ticks: Array.from({ length: TICKS_PER_FLUSH }, (_unused, tick) =>
      SYMBOLS.map((symbol, market) => toMessage(symbol, priceAt(start + tick, market))),
    ),
  }));

/** The running app, with its effects and its stored tickers, on a socket that we feed. */
async function startFeed() {
  const periods = createPeriods();
  const clock = createManualClock();
  const opened: FakeSocket[] = [];
  const sockets = FakeSocket.install((socket) => opened.push(socket));
  webSocketV2Service.restart();
  // Ends the pause before the new connection.
  webSocketV2Service.start();
  sockets.uninstall();
  const [socket] = opened;
  if (!socket) throw new Error('The public socket is not running');
  socket.open();
  // What the real connection brought last is still waiting for the real clock.
  await new Promise((resolve) => setTimeout(resolve, 500));
  clock.run(() => {
    for (const symbol of SYMBOLS) subscribeToTickerSymbol(symbol);
  });

  let turn = 0;
  const texts = () => periods[turn % periods.length]?.ticks ?? [];
  return {
    /** From the first message of a period to the written and stored prices. */
    handlePeriod() {
      turn += 1;
      clock.run(() => {
        for (const tick of texts()) {
          for (const data of tick) socket.onmessage?.({ data });
          clock.advance(TICK_MS);
        }
      });
      const stored = tickersStore$.tickers.peek()[SYMBOLS[0] ?? '']?.last;
      if (stored !== periods[turn % periods.length]?.lastPrice) throw new Error('A price was lost');
    },
    parsePeriod() {
      let entries = 0;
      for (const tick of texts()) for (const data of tick) entries += JSON.parse(data).data.length;
      return entries;
    },
    stop() {
      clock.run(() => {
        for (const symbol of SYMBOLS) unsubscribeFromTickerSymbol(symbol);
      });
      webSocketV2Service.restart();
    },
  };
}

export async function measureTickers(): Promise<Ratio> {
  const feed = await startFeed();
  const ratio = await compare(feed.handlePeriod, feed.parsePeriod, 25);
  feed.stop();
  return {
    name: '1,000 markets at 10 updates a second, socket to store, against JSON.parse',
    ratio,
    aim: 2,
  };
}

/** The size of the heap after each further 100,000 messages. */
export async function measureTickerMemory(readHeap: () => Promise<number>): Promise<number[]> {
  const feed = await startFeed();
  const sizes: number[] = [];
  while (sizes.length < 5) {
    for (let count = 0; count < 100_000; count += MARKETS * TICKS_PER_FLUSH) feed.handlePeriod();
    sizes.push(await readHeap());
  }
  feed.stop();
  return sizes;
}
