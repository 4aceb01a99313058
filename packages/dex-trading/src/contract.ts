import { Decimal } from 'decimal.js';

/** For how long what has been read counts as fresh; quotes have a time of their own. */
export const DEFAULT_STALE_TIME_MS = 300_000;

export const DEX_PORTFOLIO_INTERVALS = ['1W', '1M', '3M', '6M', '1Y', 'ALL'] as const;
export type DexPortfolioInterval = (typeof DEX_PORTFOLIO_INTERVALS)[number];

export const isDexPortfolioInterval = (value: string): value is DexPortfolioInterval =>
  (DEX_PORTFOLIO_INTERVALS as readonly string[]).includes(value);

export const DEFAULT_PRICE_HISTORY_INTERVAL = '24H';

/** Reading is the rule, and only an explicit false prevents it. */
export const shouldEnable = (enabled?: boolean): boolean => enabled ?? true;

const DEFAULT_PAGE_SIZE = 20;
const MAX_PAGE_SIZE = 50;

export function normalizePageSize(value?: number): number {
  const size = value === undefined ? DEFAULT_PAGE_SIZE : Math.trunc(value);
  return Number.isNaN(size) ? DEFAULT_PAGE_SIZE : Math.min(Math.max(size, 1), MAX_PAGE_SIZE);
}

export const DexQuoteType = { Buy: 'QUOTE_TYPE_BUY', Sell: 'QUOTE_TYPE_SELL' } as const;
export type DexQuoteType = (typeof DexQuoteType)[keyof typeof DexQuoteType];

export const DexFundingSource = {
  Usd: 'FUNDING_SOURCE_USD',
  Usdc: 'FUNDING_SOURCE_USDC',
} as const;
export type DexFundingSource = (typeof DexFundingSource)[keyof typeof DexFundingSource];

export const DexFeeType = {
  /** Turning dollars into the stablecoin that buys. */
  PtlTrade: 'FEE_TYPE_PTL_TRADE_FEE',
  Trade: 'FEE_TYPE_TRADE_FEE',
  Withdrawal: 'FEE_TYPE_WITHDRAWAL_FEE',
  /** The token's own account in the wallet. */
  DestinationAta: 'FEE_TYPE_DESTINATION_ATA_FEE',
} as const;
export type DexFeeType = (typeof DexFeeType)[keyof typeof DexFeeType];

export const DEX_ORDER_STATUSES = {
  inProgress: [
    'PENDING_QUOTE',
    'PENDING_FUNDING',
    'FUNDING_IN_PROGRESS',
    'PENDING_SWAP',
    'SWAP_IN_PROGRESS',
    'PENDING_SETTLEMENT',
    'SETTLEMENT_IN_PROGRESS',
    'CANCELLATION_IN_PROGRESS',
  ],
  done: ['COMPLETED'],
  ended: ['FAILED', 'CANCELED'],
} as const;
type OrderStatusGroup = keyof typeof DEX_ORDER_STATUSES;
export type DexOrderStatus = (typeof DEX_ORDER_STATUSES)[OrderStatusGroup][number];

/** Nothing for a status that is newer than the app. */
export const getOrderStatusGroup = (status: string | undefined): OrderStatusGroup | undefined =>
  (Object.keys(DEX_ORDER_STATUSES) as OrderStatusGroup[]).find((group) =>
    (DEX_ORDER_STATUSES[group] as readonly string[]).includes(status ?? ''),
  );

export const DEX_SIDES = ['BUY', 'SELL'] as const;

export const DEX_BLOCKCHAINS = ['solana', 'ethereum', 'base'] as const;
export type DexBlockchain = (typeof DEX_BLOCKCHAINS)[number];

/** Whether somebody can still make more of the token. */
export const DEX_MINT_AUTHORITY_STATUSES = ['revoked', 'active'] as const;
export type DexMintAuthorityStatus = (typeof DEX_MINT_AUTHORITY_STATUSES)[number];

/** Prices and sums are in `currency`, percentages are whole ones: 5 is 5 %. */
export interface DexToken {
  tokenId: string;
  blockchain: DexBlockchain;
  currency: string;
  symbol: string;
  name: string;
  /** Its code among the app's assets. */
  assetCode: string;
  contractAddress: string;
  iconUrl: string | null;
  currentPrice: number | null;
  high24h: number | null;
  low24h: number | null;
  last: number | null;
  marketCap: number | null;
  volume24h: number | null;
  change24hPct: number;
  volume24hChangePct: number;
  aprPct: number;
  buyActivityPct: number;
  marketDominancePct: number;
  top10HoldersPct: number;
  founder: string;
  description: string;
  riskRating: string;
  mintAuthorityStatus?: DexMintAuthorityStatus;
  tradersToday: number;
  /** ISO 8601. */
  tradingSince: string;
  holders: number;
  circulatingSupply: number;
  maxSupply: number;
}

export interface DexPositionPerformance {
  costBasis: number | null;
  unrealizedPnl: number | null;
  unrealizedPnlPercentage: number | null;
  averageEntryPrice?: number | null;
  change24hPct: number;
}

export interface DexPortfolioPosition extends DexPositionPerformance {
  tokenId: string;
  blockchain: DexBlockchain;
  symbol: string;
  name: string;
  iconUrl: string | null;
  quantity: number;
  value: number | null;
  currency: string;
  allocationPct?: number;
}

export interface DexTokenPosition extends DexPositionPerformance {
  asOf: string;
  tokenId: string;
  quoteAsset: string;
  quantity: number;
  value: number | null;
  currency: string;
}

export interface DexMoneyValue {
  value: number | null;
  isApproximate?: boolean;
}

interface Snapshot {
  /** ISO 8601. */
  asOf: string;
  quoteAsset: string;
}

export interface DexSearchResult extends Snapshot {
  /** The best match first. */
  tokens: DexToken[];
}

export interface DexPortfolioPositions extends Snapshot {
  total: DexMoneyValue;
  /** The most valuable first. */
  positions: DexPortfolioPosition[];
}

export interface DexPortfolioSummary extends Snapshot {
  total: DexMoneyValue;
  costBasis: DexMoneyValue;
  unrealizedPnl: DexMoneyValue;
  unrealizedPnlPercentage: number | null;
}

export interface DexPricePoint {
  /** In seconds. */
  time: number;
  value: number;
}

export interface DexPortfolioChart extends Snapshot {
  interval: string;
  /** No list when the chart could not be made. */
  points: DexPricePoint[] | null;
}

export interface DexPriceHistory extends Snapshot {
  tokenId: string;
  interval: string;
  /** The oldest first. */
  points: DexPricePoint[];
}

export interface DexQuoteRequest {
  type: DexQuoteType;
  tokenId: string;
  fundingSource: DexFundingSource;
  /** Of a buy: the money. Of a sale: the tokens. */
  amount: string;
  displayCurrency: string;
}

export interface DexQuoteFee {
  type: DexFeeType;
  amount: string;
  asset: string;
  assetClass: string;
}

export interface DexProspectiveQuote
  extends Pick<DexQuoteRequest, 'type' | 'fundingSource' | 'tokenId' | 'displayCurrency'> {
  /** What is given up. */
  fromAmount: string;
  estimatedToAmount: string;
  fees: DexQuoteFee[];
  /** ISO 8601. */
  createdAt: string;
}

export interface DexQuote extends DexProspectiveQuote {
  id: string;
  /** Of one token. */
  estimatedPrice: string;
  /** ISO 8601. Its distance to `createdAt` counts, since both are told by the service's clock. */
  expiresAt: string;
}

/** What the wallet's owner has to agree with, in the form of the wallet service. */
export type DexSwapRequest = {
  version: 1;
  method: string;
  url: string;
  body: { method: string; params: { transaction: string; encoding: string } };
  headers: Record<string, string>;
};

export interface DexOrderStep {
  name: string;
  status: string;
}

export interface DexOrder {
  id: string;
  tokenId: string;
  /** Any but "BUY" is a sale. */
  side: string;
  /** One of `DexOrderStatus`, or newer than the app. */
  status: string;
  /** In seconds, as the next. */
  createdAt: number;
  updatedAt: number;
  grossUsdcAmount: number;
  tokenAmount: number;
  quoteId?: string;
  transactionHash?: string;
  steps?: DexOrderStep[];
}

export type DexTransaction = Pick<
  DexOrder,
  'id' | 'tokenId' | 'side' | 'updatedAt' | 'grossUsdcAmount' | 'tokenAmount'
>;

interface PageQuery {
  tokenId: string;
  cursor?: string;
  pageSize?: number;
}

export interface DexOrdersQuery extends PageQuery {
  statuses?: readonly string[];
}

export interface DexTransactionsQuery extends PageQuery {
  /** In seconds, inclusive, as the next. */
  fromTimestamp?: number;
  toTimestamp?: number;
}

interface Page {
  asOf: string;
  pageSize: number;
  nextCursor: string | null;
}

/** Each with the newest first. */
export type DexOrdersPage = Page & { orders: DexOrder[] };
export type DexTransactionsPage = Page & { transactions: DexTransaction[] };

const HISTORY_CURRENCIES = ['USD', 'EUR', 'GBP', 'CAD', 'CHF', 'AUD'];

/** The service's price histories come in a few currencies only. */
export const toDexPriceHistoryQuoteCurrency = (asset: string): string =>
  `QUOTE_CURRENCY_${HISTORY_CURRENCIES.includes(asset) ? asset : 'USD'}`;

export function parseOptionalNumber(text: string | undefined): number | undefined {
  const value = text ? Number(text) : Number.NaN;
  return Number.isFinite(value) ? value : undefined;
}

export function convertUsdToQuote(dollars: string | undefined, rate: number): number | null {
  const value = parseOptionalNumber(dollars);
  return value === undefined ? null : new Decimal(value).mul(rate).toNumber();
}
