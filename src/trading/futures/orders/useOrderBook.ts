/*
 * Fetches a contract's order book, repeats that every ten seconds, and hands out just the query's
 * data. An empty symbol switches the query off. A failure is logged and passed on to the query, so
 * callers see no error, just data or undefined.
 */
import { getFuturesOrderBookCacheKeys } from '@frontend/futures-handlers';
import { useQuery } from '@tanstack/react-query';
import { seconds } from '../../../markets/futures';
import { futuresApiService } from '../auth/futuresApiService';
import { linearRetry } from '../ledger/linearRetry';
import { FuturesLogContext, getFuturesLogger } from '../logger';

const logger = getFuturesLogger(FuturesLogContext.ORDERS);

async function loadOrderBook(symbol: string) {
  try {
    return await futuresApiService.getOrderBook(symbol);
  } catch (error) {
    logger.error('Failed to load futures order book', error, { symbol });
    // If the error were swallowed here, the query would not count the call as failed and would not
    // retry it.
    throw error;
  }
}

/** What is on offer for a contract; nothing while unknown. */
export const useOrderBook = (symbol: string) =>
  useQuery({
    queryKey: getFuturesOrderBookCacheKeys(symbol ? { symbol } : undefined).filter(Boolean),
    queryFn: () => loadOrderBook(symbol),
    enabled: symbol !== '',
    refetchInterval: seconds(10),
    ...linearRetry,
  }).data;
