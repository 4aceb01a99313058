import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';

/** No socket ticks under `runSandbox`: a screen that needs live prices is given them by symbol. */
export function setLastPrices(prices: Record<string, number>): void {
  for (const [symbol, last] of Object.entries(prices)) {
    const book = { bid: last, bid_qty: 1, ask: last, ask_qty: 1 };
    const day = { high: last, low: last, volume: 1, vwap: last, change: 0, change_pct: 0 };
    tickersStore$.tickers[symbol]?.set({ symbol, last, ...book, ...day });
  }
}
