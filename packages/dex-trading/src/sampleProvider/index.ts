/*
 * Answers reads of tokens, the portfolio, quotes, orders and transactions from sample records in
 * memory. A fetch waits for a fixed delay, finds its records, and hands them to helpers that
 * convert, validate or page them. Nothing is stored: a created order only yields a new id, which
 * later reads of orders won't find. What doesn't exist comes back as null, undefined or an empty
 * list, while incomplete input to accepting or ordering throws.
 */
import { randomUUID } from 'expo-crypto';
import {
  DEFAULT_PRICE_HISTORY_INTERVAL,
  type DexOrder,
  type DexOrdersPage,
  type DexOrdersQuery,
  type DexPortfolioChart,
  type DexPortfolioPositions,
  type DexPortfolioSummary,
  type DexPriceHistory,
  type DexProspectiveQuote,
  type DexQuote,
  type DexQuoteRequest,
  type DexSearchResult,
  type DexSwapRequest,
  type DexToken,
  type DexTokenPosition,
  type DexTransactionsPage,
  type DexTransactionsQuery,
} from '../contract';
import { shouldFailDexPortfolioChart, shouldFailDexPortfolioSummary } from './failureMode';
import {
  type AcceptQuoteInput,
  type CreateOrderInput,
  checkAcceptance,
  checkOrder,
  paginateWithCursor,
  SAMPLE_SWAP_REQUEST,
  toOrder,
  toTransaction,
} from './orders';
import {
  getPortfolioChartPointsUsd,
  getPortfolioPositions,
  getPortfolioSummaryUsd,
  getTokenPosition,
} from './portfolio';
import { buildDexQuoteId, createProspectiveQuote, createQuote } from './quotes';
import {
  ORDERS,
  POSITIONS,
  SEARCHED_TOKEN_IDS,
  SNAPSHOT_MS,
  TOKENS_BY_ID,
  TRANSACTIONS,
} from './sampleData';
import { getPriceHistory, normalizeSearchTerm, searchTokens, toToken } from './tokens';
import { convertRequiredUsdToQuote, convertUsdToQuote } from './values';

// The one source of all that is read of on-chain trading. A service that takes its place answers
// the same functions with the same records.

const DELAY_MS = 120;

const waitForMockNetworkDelay = () => new Promise((resolve) => setTimeout(resolve, DELAY_MS));

/**
 * The time of the samples, not of the call, so asOf doesn't advance when something is fetched
 * again.
 */
export const getDexSnapshotAsOf = (): string => new Date(SNAPSHOT_MS).toISOString();

/**
 * An id without a record becomes an empty list, which flatMap drops, so the result can be shorter
 * than the list of ids. The array is new on each call, and callers may reorder it.
 */
const listTokens = (quoteAsset: string) =>
  SEARCHED_TOKEN_IDS.flatMap((id) => TOKENS_BY_ID.get(id) ?? []).map((record) =>
    toToken(record, quoteAsset),
  );

export async function fetchDexSearch(term: string, quoteAsset: string): Promise<DexSearchResult> {
  await waitForMockNetworkDelay();
  const wanted = normalizeSearchTerm(term);
  // A term that is empty once normalized finds nothing, rather than listing every token.
  const tokens = wanted ? searchTokens(listTokens(quoteAsset), wanted) : [];
  return { asOf: getDexSnapshotAsOf(), quoteAsset, tokens };
}

/** The most traded first. */
export async function fetchDexTopTokens(quoteAsset: string): Promise<DexSearchResult> {
  await waitForMockNetworkDelay();
  // Sorting in place touches only the array that listTokens has just built. A missing volume
  // counts as 0: volumes of 5, none and 9 come out as 9, 5 and none.
  const tokens = listTokens(quoteAsset).sort(
    (one, other) => (other.volume24h ?? 0) - (one.volume24h ?? 0),
  );
  return { asOf: getDexSnapshotAsOf(), quoteAsset, tokens };
}

export async function fetchDexTokenById(
  tokenId: string,
  quoteAsset: string,
): Promise<{ asOf: string; token: DexToken | null }> {
  await waitForMockNetworkDelay();
  const record = TOKENS_BY_ID.get(tokenId);
  // An unknown id still gets a dated answer, with a null token inside it.
  return { asOf: getDexSnapshotAsOf(), token: record ? toToken(record, quoteAsset) : null };
}

export async function fetchDexPortfolioPositions(
  quoteAsset: string,
): Promise<DexPortfolioPositions> {
  await waitForMockNetworkDelay();
  return {
    asOf: getDexSnapshotAsOf(),
    quoteAsset,
    ...getPortfolioPositions(POSITIONS, quoteAsset),
  };
}

export async function fetchDexPortfolioSummary(quoteAsset: string): Promise<DexPortfolioSummary> {
  await waitForMockNetworkDelay();
  // A failure is simulated in the answer and not by throwing. The query succeeds with null
  // amounts, which toDexPortfolioSummaryView turns into the failed status, so React Query has no
  // error to retry.
  const hasFailed = shouldFailDexPortfolioSummary();
  const summary = getPortfolioSummaryUsd(POSITIONS);
  const toMoney = (dollars: number) => ({
    value: hasFailed ? null : convertUsdToQuote(dollars, quoteAsset),
  });
  // The amounts are converted, but the percentage is a ratio and goes out as it was computed.
  return {
    asOf: getDexSnapshotAsOf(),
    quoteAsset,
    total: toMoney(summary.total),
    costBasis: toMoney(summary.costBasis),
    unrealizedPnl: toMoney(summary.unrealizedPnl),
    unrealizedPnlPercentage: hasFailed ? null : summary.unrealizedPnlPercentage,
  };
}

/**
 * The points have to be null: an empty list would pass as a ready chart without points.
 */
const toFailedPortfolioChartPayload = (
  quoteAsset: string,
  interval: string,
): DexPortfolioChart => ({ asOf: getDexSnapshotAsOf(), quoteAsset, interval, points: null });

export async function fetchDexPortfolioChart(
  quoteAsset: string,
  interval: string,
): Promise<DexPortfolioChart> {
  await waitForMockNetworkDelay();
  // Checked after the delay, so a failing chart also passes through its loading state.
  if (shouldFailDexPortfolioChart()) return toFailedPortfolioChartPayload(quoteAsset, interval);
  const points = getPortfolioChartPointsUsd(interval).map(({ time, value }) => ({
    time,
    value: convertRequiredUsdToQuote(value, quoteAsset),
  }));
  return { asOf: getDexSnapshotAsOf(), quoteAsset, interval, points };
}

const findPosition = (tokenId: string) => POSITIONS.find(({ id }) => id === tokenId);

export async function fetchDexTokenPosition(
  tokenId: string,
  quoteAsset: string,
): Promise<DexTokenPosition | null> {
  await waitForMockNetworkDelay();
  const record = findPosition(tokenId);
  // Null rather than undefined, which React Query doesn't accept as the result of a query.
  return record ? { asOf: getDexSnapshotAsOf(), ...getTokenPosition(record, quoteAsset) } : null;
}

export async function fetchDexTokenBalance(tokenId: string): Promise<{ quantity?: number }> {
  await waitForMockNetworkDelay();
  // A token that isn't held gives an object with an undefined quantity, which isHeld reads as not
  // held.
  return { quantity: findPosition(tokenId)?.wallet.quantity };
}

export async function fetchDexQuote(
  request: DexQuoteRequest,
): Promise<{ result: DexQuote } | null> {
  await waitForMockNetworkDelay();
  // The id is built from the request, the time and eight random characters, so equal requests in
  // the same millisecond can still be told apart.
  const result = createQuote(
    request,
    buildDexQuoteId(request, Date.now(), randomUUID().slice(0, 8)),
  );
  // Without a quote the whole answer is null, not an object around null, so callers check the
  // answer itself.
  return result && { result };
}

export async function fetchDexProspectiveQuote(
  request: DexQuoteRequest,
): Promise<{ result: DexProspectiveQuote } | null> {
  await waitForMockNetworkDelay();
  // Unlike fetchDexQuote, this passes no quote id.
  const result = createProspectiveQuote(request);
  return result && { result };
}

/** The app's own orders are accepted and created by the backend: see `orders/`. */
export async function fetchDexAcceptQuote(
  input: AcceptQuoteInput,
): Promise<{ result: { swapRequest: DexSwapRequest } }> {
  await waitForMockNetworkDelay();
  // Throws for a blank quote id or access token, which rejects the promise before any swap request
  // is given.
  checkAcceptance(input);
  return { result: { swapRequest: SAMPLE_SWAP_REQUEST } };
}

export async function fetchDexCreateOrderFromQuote(
  input: CreateOrderInput,
): Promise<{ result: { orderId: string } }> {
  await waitForMockNetworkDelay();
  checkOrder(input);
  return { result: { orderId: randomUUID() } };
}

export async function fetchDexOrders(query: DexOrdersQuery): Promise<DexOrdersPage> {
  await waitForMockNetworkDelay();
  const { tokenId, statuses = [] } = query;
  // Statuses are compared after toOrder has parsed them, and an empty list of statuses lets every
  // order of the token through.
  const matching = ORDERS.filter((order) => order.tokenId === tokenId)
    .map(toOrder)
    .filter(({ status }) => statuses.length === 0 || statuses.includes(status));
  // Paging comes after filtering, so a page counts matching orders only. A cursor that isn't among
  // them, for instance after the statuses have changed, starts again at the newest.
  const { page: orders, ...page } = paginateWithCursor(matching, query);
  return { asOf: getDexSnapshotAsOf(), ...page, orders };
}

/** Nothing for an order that the samples don't hold, such as one that was placed just now. */
export async function fetchDexOrder(orderId: string): Promise<DexOrder | null> {
  await waitForMockNetworkDelay();
  const order = ORDERS.find(({ id }) => id === orderId);
  return order ? toOrder(order) : null;
}

export async function fetchDexTransactions(
  query: DexTransactionsQuery,
): Promise<DexTransactionsPage> {
  await waitForMockNetworkDelay();
  // A missing bound becomes infinite, so one comparison serves open and closed ranges. Both ends
  // are included: from 10 to 20 keeps entries at 10 and at 20. A bound of 0 is kept as given.
  const { tokenId, fromTimestamp = -Infinity, toTimestamp = Infinity } = query;
  const matching = TRANSACTIONS.filter(
    (one) =>
      one.tokenId === tokenId && one.updatedAt >= fromTimestamp && one.updatedAt <= toTimestamp,
  ).map(toTransaction);
  const { page: transactions, ...page } = paginateWithCursor(matching, query);
  return { asOf: getDexSnapshotAsOf(), ...page, transactions };
}

export async function fetchDexTokenPriceHistory(
  tokenId: string,
  quoteAsset: string,
  interval = DEFAULT_PRICE_HISTORY_INTERVAL,
): Promise<DexPriceHistory> {
  await waitForMockNetworkDelay();
  // An unknown token isn't refused here: getPriceHistory gets undefined in place of its record.
  const points = getPriceHistory(TOKENS_BY_ID.get(tokenId), quoteAsset, interval);
  return { asOf: getDexSnapshotAsOf(), tokenId, quoteAsset, interval, points };
}
