import { useSale } from '@frontend/cts-core';
import { INTERNAL_BORROW_AMOUNT_EPSILON } from './repayAmounts';
import { getLoanRepayQuoteReceiveTotal } from './repayQuote';
import type { LoanRepayBulkQuotePayload } from './repayTypes';

/** The sale that repays a loan, and by how much it misses what it has to bring. */
export function useLoanRepayBulkQuoteV2(payload?: LoanRepayBulkQuotePayload, wanted = 0) {
  const { quote, execute } = useSale(payload);
  const receiveTotal = getLoanRepayQuoteReceiveTotal(quote.data);
  const shortfall = payload && quote.data ? wanted - receiveTotal : 0;
  return {
    quote,
    execute,
    receiveTotal,
    repaymentShortfall: shortfall > INTERNAL_BORROW_AMOUNT_EPSILON ? shortfall : 0,
  };
}
