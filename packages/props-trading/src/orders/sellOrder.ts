/*
 * Sells by closing positions: the dollar amount becomes a list of close calls, which are sent side
 * by side and judged together. Whatever can be checked beforehand throws before the first request
 * goes out. After that, the error tells whether the outcome is unknown, partial or a plain
 * failure.
 */
import { getApiErrors } from '@frontend/monorepo-api-legacy';
import type { ExternalPair } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { invalidatePropsBalances$ } from '../accounts/propsBalances';
import { buildCloseCalls, type ClosablePosition, SELL_FAILURES } from './closeCalls';
import { closePropPosition, UnknownCloseOutcomeError } from './closePropPosition';
import type { PropBookLevel } from './volumeWeighted';

export interface SellOrder {
  accountId: string;
  /** Before leverage. */
  sellAmountUsd: number;
  positions: readonly ClosablePosition[];
  bids: readonly PropBookLevel[];
  pair: Pick<ExternalPair, 'min_lot'>;
  leverage: number;
}

/** Closes as much as the amount asks for, all at once, and tells an incomplete sale from none. */
export async function executeSellOrder({
  accountId,
  sellAmountUsd,
  positions,
  bids,
  pair,
  leverage,
}: SellOrder): Promise<void> {
  if (positions.length === 0) throw new Error(SELL_FAILURES.noPositions);
  // Written as a negation so that NaN is refused too.
  if (!(sellAmountUsd > 0)) throw new Error(SELL_FAILURES.invalidAmount);
  // An empty or zero lot size becomes undefined, which means no rounding to lots.
  const lot = pair.min_lot || undefined;
  const calls = buildCloseCalls(positions, sellAmountUsd, bids, leverage, lot);
  // Happens when none of the positions has an open volume.
  if (calls.length === 0) throw new Error(SELL_FAILURES.noPositions);

  // `Promise.all` would reject at the first failure, while other closes were still running and
  // their results uncounted.
  const results = await Promise.allSettled(
    calls.map(({ tradeId, amount }) =>
      closePropPosition({
        path: { tradeId },
        query: { account_id: accountId, ...(amount !== undefined && { amount }) },
      }),
    ),
  );
  const failures = results.flatMap((result) =>
    result.status === 'rejected' ? [result.reason as unknown] : [],
  );
  if (failures.length === 0) return;
  // Comes before the count: with one outcome unknown, neither a partial nor a failed sale can be
  // claimed.
  const unknown = failures.find((failure) => failure instanceof UnknownCloseOutcomeError);
  if (unknown) throw unknown;
  if (failures.length < calls.length) throw new Error(SELL_FAILURES.partial);
  // Here all calls have failed; the first failure speaks for them.
  throw new Error(getApiErrors(failures[0])?.[0]?.msg ?? SELL_FAILURES.failed);
}

export const useSellOrder = (market: string) =>
  useMutation({
    mutationKey: ['props', 'sell', market],
    mutationFn: executeSellOrder,
    onSuccess: () => invalidatePropsBalances$.next(),
  });
