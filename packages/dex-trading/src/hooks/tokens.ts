/*
 * Hooks that read tokens, positions, balances, price history and transactions. Each one gives the
 * same arguments to a key builder and to a fetch function, so a changed argument leads to its own
 * cache entry. An empty token id or a blank search term switches the query off, whatever the
 * caller's enabled flag says.
 */
import { useQuery } from '@tanstack/react-query';
import {
  DEFAULT_PRICE_HISTORY_INTERVAL,
  DEFAULT_STALE_TIME_MS,
  type DexTransactionsQuery,
  shouldEnable,
} from '../contract';
import { dexTradingQueryKeys } from '../queryKeys';
import {
  fetchDexSearch,
  fetchDexTokenBalance,
  fetchDexTokenById,
  fetchDexTokenPosition,
  fetchDexTokenPriceHistory,
  fetchDexTopTokens,
  fetchDexTransactions,
} from '../sampleProvider';

interface Options {
  enabled?: boolean;
}

interface QuotedOptions extends Options {
  /** The currency of the figures. */
  quoteAsset: string;
}

const staleTime = DEFAULT_STALE_TIME_MS;

/** What Home and Explore list. */
export const useDexTopTokens = ({ quoteAsset, enabled }: QuotedOptions) =>
  useQuery({
    queryKey: dexTradingQueryKeys.home({ list: 'top', quoteAsset }),
    queryFn: () => fetchDexTopTokens(quoteAsset),
    staleTime,
    enabled: shouldEnable(enabled),
  });

export const useDexSearch = (term: string, { quoteAsset, enabled }: QuotedOptions) =>
  useQuery({
    queryKey: dexTradingQueryKeys.search(term, quoteAsset),
    // The key trims and lowercases the term, so " Sol " and "sol" share an entry. The fetch gets
    // the term as typed and has to answer both alike.
    queryFn: () => fetchDexSearch(term, quoteAsset),
    staleTime,
    enabled: term.trim() !== '' && shouldEnable(enabled),
  });

/** With prices in the given currency. The token is null where there is none. */
export const useDexQuotedTokenById = (tokenId: string, { quoteAsset, enabled }: QuotedOptions) =>
  useQuery({
    queryKey: dexTradingQueryKeys.tokenById(tokenId, quoteAsset),
    // Entries are kept per currency, so useDexTokenById shares its entry with a caller that asks
    // here for USD.
    queryFn: () => fetchDexTokenById(tokenId, quoteAsset),
    staleTime,
    enabled: tokenId !== '' && shouldEnable(enabled),
  });

/** The same in dollars, in which amounts are typed. */
export const useDexTokenById = (tokenId: string, options: Options = {}) =>
  useDexQuotedTokenById(tokenId, { ...options, quoteAsset: 'USD' });

export const useDexTokenPositionQuery = ({
  tokenId,
  quoteAsset,
  enabled,
}: QuotedOptions & { tokenId: string }) =>
  useQuery({
    queryKey: dexTradingQueryKeys.tokenPosition(tokenId, quoteAsset),
    // Null means that the token isn't held, and undefined data that there is no answer yet.
    queryFn: () => fetchDexTokenPosition(tokenId, quoteAsset),
    staleTime,
    enabled: tokenId !== '' && shouldEnable(enabled),
  });

/**
 * A null balance or a missing quantity counts as 0, which is not held.
 */
const isHeld = (balance: { quantity?: number } | null): boolean => (balance?.quantity ?? 0) > 0;

/** Whether the wallet holds any of the token. */
export const useDexTokenHeldBalance = (tokenId: string, { enabled }: Options) =>
  useQuery({
    queryKey: dexTradingQueryKeys.tokenHeldBalance(tokenId),
    // The cache keeps the balance itself. Only select makes it a boolean, so a quantity that goes
    // from 2 to 3 leaves data at true.
    queryFn: () => fetchDexTokenBalance(tokenId),
    select: isHeld,
    staleTime,
    enabled: tokenId !== '' && shouldEnable(enabled),
  });

/**
 * The default interval is filled in before the key is built, so leaving it undefined and naming
 * the default share an entry.
 */
export const useDexTokenPriceHistory = (
  tokenId: string,
  interval: string = DEFAULT_PRICE_HISTORY_INTERVAL,
  { quoteAsset, enabled }: QuotedOptions,
) =>
  useQuery({
    queryKey: dexTradingQueryKeys.tokenPriceHistory(tokenId, quoteAsset, interval),
    queryFn: () => fetchDexTokenPriceHistory(tokenId, quoteAsset, interval),
    staleTime,
    enabled: tokenId !== '' && shouldEnable(enabled),
  });

export const useDexTransactions = (query: DexTransactionsQuery, { enabled }: Options = {}) =>
  useQuery({
    queryKey: dexTradingQueryKeys.transactions(query),
    // The time bounds are part of the key. A bound computed from the clock on each render would
    // start a new query each time.
    queryFn: () => fetchDexTransactions(query),
    staleTime,
    enabled: query.tokenId !== '' && shouldEnable(enabled),
  });
