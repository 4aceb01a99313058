import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** In the currency that the transactions were quoted in. What did not go through cost nothing. */
export const calcTotalFees = (transactions: readonly ConsolidatedTransaction[]): number =>
  transactions
    .filter(({ status }) => status !== 'failed')
    .flatMap(({ spend, receive }) => [spend?.quoted_fee, receive?.quoted_fee])
    .reduce((sum, fee) => sum.plus(Decimal.abs(fee?.amount ?? 0)), new Decimal(0))
    .toNumber();
