import { useFuturesPriceInfo } from '@frontend/monorepo-websocket-legacy';
import { useOrderBook } from '../useOrderBook';
import { type FuturesConversionRate, maxUsdSpendWithinPctBuyExternalRef } from './orderSizes';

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
  const book = useOrderBook(symbol);
  if (!book || price === undefined) return { maxTradeSize: undefined };
  try {
    const { maxTradeSize } = maxUsdSpendWithinPctBuyExternalRef(
      book,
      price,
      bandPct,
      contractMultiplier,
    );
    return { maxTradeSize: maxTradeSize / leverage / (conversionRate?.asset || 1) };
  } catch {
    // Without asks or a price there is nothing to go by.
    return { maxTradeSize: undefined };
  }
}
