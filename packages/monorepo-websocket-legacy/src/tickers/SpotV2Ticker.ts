/** One market as the public socket tells it, in numbers. Of a share, it may tell only the price. */
export interface SpotV2Ticker {
  symbol: string;
  bid: number;
  bid_qty?: number;
  ask: number;
  ask_qty?: number;
  last: number;
  high?: number;
  low?: number;
  volume?: number;
  vwap?: number;
  change?: number;
  /** In per cent. */
  change_pct?: number;
  index?: number;
}

export interface EquityTicker extends SpotV2Ticker {
  /** The price is from before or after the regular session. */
  is_extended_hours: boolean;
}
