/*
 * Lists which figures the stats section shows for coins, stocks and funds, and in what order. A
 * row ties the name that its texts go by to the field it reads and the way that value is written.
 * The two can differ: a fund's `NET_ASSETS` reads `market_cap`.
 */
import type { AssetStats } from '@frontend/asset-stats';

export type StatFormat = 'sum' | 'money' | 'count' | 'number' | 'percent' | 'rank';

/**
 * `Name` keeps the literal type, such as 'RANK', so text keys built from it can be checked by the
 * compiler.
 */
const row = <Name extends string>(name: Name, field: keyof AssetStats, format: StatFormat) => ({
  name,
  field,
  format,
});

const MARKET_CAP = row('MARKET_CAP', 'market_cap', 'sum');
const DIVIDEND_YIELD = row('DIVIDEND_YIELD', 'dividend_yield', 'percent');
const AVERAGE_VOLUME = row('AVERAGE_VOLUME', 'average_volume', 'count');

/** Each name has a label and an explanation among the texts. */
export const STAT_ROWS = {
  coin: [
    MARKET_CAP,
    row('VOLUME', 'volume_24h', 'sum'),
    row('SUPPLY', 'circulating_supply', 'count'),
    row('RANK', 'rank', 'rank'),
  ],
  stock: [
    MARKET_CAP,
    row('PE_RATIO', 'pe_ratio', 'number'),
    row('EARNINGS', 'earnings_per_share', 'money'),
    DIVIDEND_YIELD,
    AVERAGE_VOLUME,
  ],
  etf: [
    row('NET_ASSETS', 'market_cap', 'sum'),
    row('EXPENSE_RATIO', 'expense_ratio', 'percent'),
    DIVIDEND_YIELD,
    AVERAGE_VOLUME,
  ],
};
