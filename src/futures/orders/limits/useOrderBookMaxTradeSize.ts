/*
 * Works out how large a margin the order book can bear. A query loads the book and refreshes it
 * every ten seconds, the live price comes from the socket, and each render combines the two. An
 * undefined result means that the limit isn't known, not that it is zero.
 */
import { getFuturesOrderBookCacheKeys } from '@frontend/futures-handlers';
import { useFuturesPriceInfo } from '@frontend/monorepo-websocket-legacy';
import { useQuery } from '@tanstack/react-query';
import { futuresApiService } from '../../auth/futuresApiService';
import { linearRetry } from '../../ledger/linearRetry';
import { FuturesLogContext, getFuturesLogger } from '../../logger';
import { seconds } from '../../time';
import { type FuturesConversionRate, maxUsdSpendWithinPctBuyExternalRef } from './orderSizes';

const logger = getFuturesLogger(FuturesLogContext.ORDERS);

/**
 * Logs the failure with its symbol and throws it on, because the query can only retry what it sees
 * fail.
 */
async function loadOrderBook(symbol: string) {
  try {
    return await futuresApiService.getOrderBook(symbol);
  } catch (error) {
    logger.error('Failed to load futures order book', error, { symbol });
    throw error;
  }
}

interface Market {
  symbol: string;
  contractMultiplier?: number;
  leverage: number;
  bandPct?: number;
  conversionRate?: FuturesConversionRate | null;
}

/** The margin whose position the order book takes near the current price, in what is typed. */
export function useOrderBookMaxTradeSize({
  symbol,
  contractMultiplier,
  leverage,
  bandPct,
  conversionRate,
}: Market): { maxTradeSize: number | undefined } {
  const price = useFuturesPriceInfo(symbol)?.price;
  const { data: book } = useQuery({
    queryKey: getFuturesOrderBookCacheKeys(symbol ? { symbol } : undefined).filter(Boolean),
    queryFn: () => loadOrderBook(symbol),
    enabled: symbol !== '',
    refetchInterval: seconds(10),
    ...linearRetry,
  });
  if (!book || price === undefined) return { maxTradeSize: undefined };
  try {
    const { maxTradeSize } = maxUsdSpendWithinPctBuyExternalRef(
      book,
      price,
      bandPct,
      contractMultiplier,
    );
    // Turns a position in dollars into the margin behind it, then into the typed currency: 10,000
    // at leverage 5 is a margin of 2,000, and at a rate of 2,000 dollars that is 1 unit. A missing
    // or zero rate divides by 1 and so leaves dollars.
    return { maxTradeSize: maxTradeSize / leverage / (conversionRate?.asset || 1) };
  } catch {
    // Without asks or a price there is nothing to go by.
    return { maxTradeSize: undefined };
  }
}
