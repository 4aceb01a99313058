/*
 * Asks for a single successful trade, sorted descending, and reduces it to its type and the amount
 * received.
 */
import { quoteSelector } from '@frontend/app-core';
import { usePaginatedTransactionsV2 } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';

const TRADES = {
  areas: ['simple_trading'],
  statuses: ['successful'],
  sorting: { order: 'descending' },
  page_size: 1,
} as const;

/** The customer's newest trade, on whichever device it was made. */
export function useLastTrade({ enabled = true } = {}) {
  const quote = useSelector(quoteSelector);
  const { transactions, isLoading } = usePaginatedTransactionsV2({
    params: { quote, ...TRADES },
    options: { enabled },
  });
  const [trade] = transactions ?? [];
  const tradeType = trade?.details?.core?.trade_type;
  // Undefined both without a trade and while none has loaded, so callers need `isLoading` too. A
  // 'recurring_buy' is told as a plain 'buy'.
  const lastTrade = trade && {
    tradeType: tradeType === 'recurring_buy' ? 'buy' : tradeType,
    receive: trade.receive?.total ?? trade.receive?.amount,
  };
  return { lastTrade, isLoading };
}
