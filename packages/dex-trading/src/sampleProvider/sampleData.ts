/*
 * Builds the tokens, positions, orders and transactions that the rest of the provider reads, once,
 * when the module loads. Each step uses the one before: tokens are indexed by id, positions take
 * their prices from that index, and the portfolio total is the sum of the positions. Times are
 * counted back from a single snapshot, so charts, orders and price histories agree with each
 * other. The declarations therefore have to keep their order.
 */
import type { DexOrder, DexPricePoint, DexTransaction } from '../contract';

// Samples that stand in for the on-chain service. Nothing in them exists, and all of it is told
// from the moment at which the app was started.

const DAY_S = 86_400;

/**
 * Read once, so the samples don't age while the process runs. This one is in milliseconds; names
 * ending in _S hold seconds.
 */
export const SNAPSHOT_MS = Date.now();
const SNAPSHOT_S = Math.floor(SNAPSHOT_MS / 1000);

/**
 * Amounts are in dollars and fields ending in Pct in percent, so 3.2 means 3.2 percent. blockchain
 * and mintAuthorityStatus are plain strings here; toToken checks them against the known values and
 * throws on others.
 */
export interface TokenRecord {
  id: string;
  blockchain: string;
  symbol: string;
  name: string;
  contractAddress: string;
  iconUrl?: string;
  currentPriceUsd: number;
  change24hPct: number;
  marketCapUsd: number;
  volume24hUsd: number;
  aprPct: number;
  buyActivityPct: number;
  founder: string;
  description: string;
  riskRating: string;
  mintAuthorityStatus?: string;
  tradersToday: number;
  tradingSince: string;
  holders: number;
  top10HoldersPct: number;
  circulatingSupply: number;
  maxSupply: number;
  priceHistory: DexPricePoint[];
}

/**
 * What is written by hand. The three omitted fields are derived in token(), so that they can't
 * contradict the price, the supply or the history.
 */
type Described = Omit<TokenRecord, 'priceHistory' | 'change24hPct' | 'marketCapUsd'>;

/** `day` has the price of the past day, in parts of the present one and evenly spread. */
function token(record: Described, day: readonly number[]): TokenRecord {
  const price = record.currentPriceUsd;
  // Nine prices have eight gaps of 10,800 seconds. At least two prices are needed, since a single
  // one would make the divisor zero.
  const step = DAY_S / (day.length - 1);
  // The first part is the price a day ago, so LUMO's 0.948 gives 1 / 0.948 - 1, a change of 5.49
  // percent. The last part should be 1, which makes the history end at the present price. LUMO's
  // market cap is 1.84 * 84,000,000 = 154,560,000.
  return {
    ...record,
    marketCapUsd: Math.round(price * record.circulatingSupply),
    change24hPct: Math.round((1 / (day[0] ?? 1) - 1) * 10_000) / 100,
    priceHistory: day.map((part, index) => ({
      time: Math.round(SNAPSHOT_S - DAY_S + index * step),
      value: price * part,
    })),
  };
}

/**
 * Ids must be unique, because the index below keeps only the last record of an id. Symbols matter
 * as well: PERFORMANCE_PCT is looked up by them. TIDAL has no mintAuthorityStatus, and its token
 * then lacks that key. MOSS has a price so small that rounding to eight places shows: its first
 * price of the day, 0.802 * 0.00007815, is shown as 0.00006268.
 */
const TOKENS: readonly TokenRecord[] = [
  token(
    {
      id: 'token-lumo',
      blockchain: 'solana',
      symbol: 'LUMO',
      name: 'Lumo',
      contractAddress: 'LumoS4mp1eV7qk3TzHc9dRwYx2nBf8gJaEu5oPtKmWs',
      currentPriceUsd: 1.84,
      volume24hUsd: 6_420_000,
      aprPct: 3.2,
      buyActivityPct: 61,
      founder: 'Lumo Collective',
      description:
        'Lumo pays the people who light public places at night. Its holders vote on where the next lamps go.',
      riskRating: 'medium',
      mintAuthorityStatus: 'revoked',
      tradersToday: 4812,
      tradingSince: '2025-03-11T00:00:00.000Z',
      holders: 61_240,
      top10HoldersPct: 18.4,
      circulatingSupply: 84_000_000,
      maxSupply: 100_000_000,
    },
    [0.948, 0.955, 0.941, 0.962, 0.974, 0.969, 0.985, 0.991, 1],
  ),
  token(
    {
      id: 'token-ferno',
      blockchain: 'solana',
      symbol: 'FERNO',
      name: 'Ferno',
      contractAddress: 'FernoS4mp1eQ2wXr6yUv9kLm3nTc7bHj5pZd8aGeRfYq',
      currentPriceUsd: 0.0412,
      volume24hUsd: 1_980_000,
      aprPct: 0,
      buyActivityPct: 38,
      founder: 'Unknown',
      description: 'A joke about a very small dragon. It has no use, and says so itself.',
      riskRating: 'high',
      mintAuthorityStatus: 'active',
      tradersToday: 9034,
      tradingSince: '2026-06-02T00:00:00.000Z',
      holders: 22_870,
      top10HoldersPct: 47.1,
      circulatingSupply: 910_000_000,
      maxSupply: 1_000_000_000,
    },
    [1.113, 1.127, 1.094, 1.101, 1.062, 1.038, 1.051, 1.012, 1],
  ),
  token(
    {
      id: 'token-quill',
      blockchain: 'ethereum',
      symbol: 'QUILL',
      name: 'Quill',
      contractAddress: '0x5a3f1e00c0ffee00000000000000000000091c11',
      currentPriceUsd: 12.6,
      volume24hUsd: 11_300_000,
      aprPct: 4.1,
      buyActivityPct: 55,
      founder: 'Quill Foundation',
      description: 'Quill is what writers and readers of the Quill library pay each other with.',
      riskRating: 'low',
      mintAuthorityStatus: 'revoked',
      tradersToday: 2190,
      tradingSince: '2023-09-20T00:00:00.000Z',
      holders: 148_300,
      top10HoldersPct: 12.7,
      circulatingSupply: 31_500_000,
      maxSupply: 42_000_000,
    },
    [0.988, 0.994, 0.99, 1.003, 1.007, 0.998, 1.001, 0.996, 1],
  ),
  token(
    {
      id: 'token-tidal',
      blockchain: 'base',
      symbol: 'TIDAL',
      name: 'Tidalis',
      contractAddress: '0x71da1e00c0ffee000000000000000000000071da',
      currentPriceUsd: 0.392,
      volume24hUsd: 3_150_000,
      aprPct: 5.6,
      buyActivityPct: 49,
      founder: 'Tidalis Labs',
      description: 'Tidalis measures the sea, and pays whoever keeps one of its buoys afloat.',
      riskRating: 'medium',
      tradersToday: 1377,
      tradingSince: '2024-12-05T00:00:00.000Z',
      holders: 19_460,
      top10HoldersPct: 29.9,
      circulatingSupply: 212_000_000,
      maxSupply: 300_000_000,
    },
    [1.021, 1.014, 1.018, 1.006, 0.997, 1.004, 1.009, 1.002, 1],
  ),
  token(
    {
      id: 'token-moss',
      blockchain: 'solana',
      symbol: 'MOSS',
      name: 'Mossback',
      contractAddress: 'MossS4mp1eD5rTg8hYj2kUi6oPl9aSx3cVf7bNm1qWe',
      currentPriceUsd: 0.00007815,
      volume24hUsd: 840_000,
      aprPct: 0,
      buyActivityPct: 72,
      founder: 'Unknown',
      description: 'A slow turtle on a fast chain. Its price moves more than the turtle does.',
      riskRating: 'high',
      mintAuthorityStatus: 'revoked',
      tradersToday: 6120,
      tradingSince: '2026-10-14T00:00:00.000Z',
      holders: 8740,
      top10HoldersPct: 38.2,
      circulatingSupply: 64_000_000_000,
      maxSupply: 64_000_000_000,
    },
    [0.802, 0.841, 0.829, 0.88, 0.934, 0.912, 0.957, 0.981, 1],
  ),
];

/**
 * The records are shared, not copied, on each lookup. An entry added later is found by lookups,
 * but SEARCHED_TOKEN_IDS and POSITIONS are already built and don't change.
 */
export const TOKENS_BY_ID = new Map(TOKENS.map((record) => [record.id, record]));

export const SEARCHED_TOKEN_IDS = TOKENS.map(({ id }) => id);

/**
 * quantity is in tokens, and valueUsd is what all of them are worth together, not the price of
 * one.
 */
export interface PositionRecord {
  id: string;
  symbol: string;
  change24hPct: number;
  wallet: { quantity: number; valueUsd: number };
}

/**
 * An unknown id doesn't fail here: it gives a position with an empty symbol and a value of 0. The
 * error comes later, when toPortfolioPosition looks for the token.
 */
function position(id: string, quantity: number): PositionRecord {
  const { symbol = '', change24hPct = 0, currentPriceUsd = 0 } = TOKENS_BY_ID.get(id) ?? {};
  // Rounded to cents: 18.5 QUILL at 12.6 are worth 233.1.
  const valueUsd = Math.round(quantity * currentPriceUsd * 100) / 100;
  return { id, symbol, change24hPct, wallet: { quantity, valueUsd } };
}

/**
 * The quantities match the completed orders below: LUMO has 120 + 180 - 50 = 250, and the failed
 * purchase of 40 doesn't count. Change an order and its position together. QUILL has no entry in
 * PERFORMANCE_PCT, so toPosition assumes its cost.
 */
export const POSITIONS: readonly PositionRecord[] = [
  position('token-lumo', 250),
  position('token-quill', 18.5),
  position('token-ferno', 3000),
];

/**
 * 460 + 233.1 + 123.6 = 816.7 dollars. The portfolio chart ends at this sum, and allocations are
 * shares of it.
 */
export const PORTFOLIO_TOTAL_USD = POSITIONS.reduce((sum, { wallet }) => sum + wallet.valueUsd, 0);

/** What a position has gained since it was bought, in percent. */
export const PERFORMANCE_PCT: Record<string, number | undefined> = { LUMO: 27.4, FERNO: -31.5 };

interface HistoryShape {
  durationS: number;
  /** How far below the present price the interval begins, as a fraction of it. */
  drop: number;
}

/**
 * With a drop of 0.44, a year of LUMO starts at 1.84 * 0.56 = 1.0304. An interval that isn't
 * listed gets the shape of the default one.
 */
export const HISTORY_INTERVALS: Record<string, HistoryShape | undefined> = {
  '24H': { durationS: DAY_S, drop: 0.04 },
  '1W': { durationS: 7 * DAY_S, drop: 0.08 },
  '1M': { durationS: 30 * DAY_S, drop: 0.16 },
  '6M': { durationS: 182 * DAY_S, drop: 0.31 },
  '1Y': { durationS: 365 * DAY_S, drop: 0.44 },
  '5Y': { durationS: 5 * 365 * DAY_S, drop: 0.72 },
  ALL: { durationS: 6 * 365 * DAY_S, drop: 0.8 },
};

/**
 * Numbers of daily points, and so of days. The keys differ from those of HISTORY_INTERVALS: '24H'
 * and '5Y' are absent here, and the portfolio chart is empty for them.
 */
export const PORTFOLIO_CHART_POINTS: Record<string, number | undefined> = {
  '1W': 7,
  '1M': 30,
  '3M': 90,
  '6M': 180,
  '1Y': 365,
  ALL: 400,
};
export const PORTFOLIO_CHART_END_S = SNAPSHOT_S;
/**
 * The same 210 days as the oldest order, 'lumo-1'. If one moves, the other has to follow, or the
 * chart starts on a different day than the purchases.
 */
export const FIRST_ACQUISITION_S = SNAPSHOT_S - 210 * DAY_S;

/**
 * Side and status are widened to string, so that the samples can be written as plain text.
 */
type OrderRecord = Omit<DexOrder, 'side' | 'status'> & { side: string; status: string };

function order(
  id: string,
  daysAgo: number,
  [side, tokenAmount, tokenId, grossUsdcAmount]: [string, number, string, number],
  status = 'COMPLETED',
): OrderRecord {
  // Days may be fractions, such as 96.2, so the result is rounded to a whole second.
  const createdAt = Math.round(SNAPSHOT_S - daysAgo * DAY_S);
  // Any status but COMPLETED counts as a failed swap whose funding went through, and such an order
  // has no transaction hash.
  const isDone = status === 'COMPLETED';
  return {
    id,
    tokenId,
    side,
    status,
    createdAt,
    updatedAt: createdAt + 40,
    grossUsdcAmount,
    tokenAmount,
    quoteId: `quote-${id}`,
    transactionHash: isDone ? `5ampLe${id.replaceAll('-', '')}T7qk3zHc9dRwYx2nBf8g` : undefined,
    steps: [
      { name: 'FUNDING', status: 'COMPLETED' },
      { name: 'SWAP', status: isDone ? 'COMPLETED' : 'FAILED' },
    ],
  };
}

export const ORDERS: readonly OrderRecord[] = [
  order('lumo-1', 210, ['BUY', 120, 'token-lumo', 171.4]),
  order('lumo-2', 96.2, ['BUY', 180, 'token-lumo', 263.1]),
  order('lumo-3', 20.4, ['SELL', 50, 'token-lumo', 86.9]),
  order('lumo-4', 3.1, ['BUY', 40, 'token-lumo', 70.2], 'FAILED'),
  order('quill-1', 150.7, ['BUY', 18.5, 'token-quill', 191.2]),
  order('ferno-1', 31.3, ['BUY', 3000, 'token-ferno', 180.4]),
];

/**
 * Purchases and sales of 10 alternate, ten of each, so they leave the LUMO holding at 250. They
 * run from 205 to 110 days ago, after the first purchase. They appear among the transactions but
 * not in ORDERS.
 */
const MORE_LUMO_TRADES = Array.from({ length: 20 }, (_, index) =>
  order(`lumo-early-${index}`, 205 - 5 * index, [
    index % 2 ? 'SELL' : 'BUY',
    10,
    'token-lumo',
    13.8 + index / 10,
  ]),
);

/** What the network has carried out. */
export const TRANSACTIONS: readonly (Omit<DexTransaction, 'side'> & { side: string })[] = [
  ...ORDERS.filter(({ status }) => status === 'COMPLETED'),
  ...MORE_LUMO_TRADES,
].map(({ id, tokenId, side, updatedAt, grossUsdcAmount, tokenAmount }) => ({
  id: `transaction-${id}`,
  tokenId,
  side,
  updatedAt,
  grossUsdcAmount,
  tokenAmount,
}));

/** What a dollar is worth. */
export const USD_RATES: Record<string, number | undefined> = {
  USD: 1,
  USDC: 1,
  USDG: 1,
  EUR: 0.9223,
  GBP: 0.7852,
  CAD: 1.3665,
  AUD: 1.5044,
  CHF: 0.8964,
  JPY: 156.89,
  ARS: 950.57,
  BRL: 5.4825,
  COP: 4113.5,
  MXN: 17.06,
  PLN: 3.951,
};
