import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { allPricesReadAt$ } from '../src/markets/markets/prices/allPricesRead';

const given: Record<string, number> = {};

function write(): void {
  for (const [symbol, last] of Object.entries(given)) {
    const book = { bid: last, bid_qty: 1, ask: last, ask_qty: 1 };
    const day = { high: last, low: last, volume: 1, vwap: last, change: 0, change_pct: 0 };
    tickersStore$.tickers[symbol]?.set({ symbol, last, ...book, ...day });
  }
}

// The app reads the backend's prices once it is idle, which on a busy machine is in the middle of a test.
allPricesReadAt$.subscribe(write);

/** No socket ticks under `runSandbox`: a screen that needs live prices is given them by symbol. */
export function setLastPrices(prices: Record<string, number>): void {
  Object.assign(given, prices);
  write();
}
