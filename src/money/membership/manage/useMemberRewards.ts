/*
 * Adds up what transactions were worth, over complete lists from `useAllTransactions`. An
 * `undefined` sum means unknown and '0' means that nothing was received; callers must keep the two
 * apart.
 */
import { quoteSelector } from '@frontend/app-core';
import { parseDecimal } from '@frontend/formatting-core';
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useAllTransactions } from './useAllTransactions';

/** In the currency that the transactions were quoted in. Nothing where one doesn't tell its worth. */
export function sumReceived(
  transactions: readonly Pick<ConsolidatedTransaction, 'receive'>[],
): string | undefined {
  // `quoted_total` wins over `quoted_amount`. An amount that can't be read drops out of the list,
  // which the next line notices by the length.
  const values = transactions.flatMap(
    ({ receive }) => parseDecimal((receive?.quoted_total ?? receive?.quoted_amount)?.amount) ?? [],
  );
  // The leading 0 gives `Decimal.sum` an argument even for an empty list, which then yields '0'.
  return values.length < transactions.length ? undefined : Decimal.sum(0, ...values).toFixed();
}

/** What USDG has earned, and what drops have brought, since a moment. */
export function useMemberRewards(from_time: string | undefined, { hasDrops = false } = {}) {
  // Without a starting moment the filter would have no lower bound, so nothing is asked.
  const earned = useAllTransactions(
    { types: ['earn_reward'], assets: [{ asset: 'USDG', class: 'currency' }], from_time },
    { enabled: from_time !== undefined },
  );
  const drops = useAllTransactions(
    { domain_filter: { rewards: { types: ['airdrop'] } }, from_time },
    { enabled: hasDrops && from_time !== undefined },
  );
  // Both checks come before the sum, as a list that was never read is empty too and would pass for
  // '0'.
  const sum = ({ transactions, error }: typeof earned) =>
    from_time === undefined || error ? undefined : sumReceived(transactions);
  return {
    currency: useSelector(quoteSelector),
    usdgRewards: sum(earned),
    drops: sum(drops),
    isLoading: earned.isLoading || drops.isLoading,
  };
}
