import type { EarnPayout } from '@frontend/earn-sdk';
import type { EarnLedgerPeriod } from '@frontend/zweb-internal-handlers';

export interface PayoutWithProgress {
  /** An ISO 8601 date-time. */
  periodStart: string;
  /** From 0 to 1; what has been paid is complete. */
  progress: number;
  /** In the display currency; not known before it is paid. */
  amount: number | undefined;
}

export const getPaidPayouts = (periods: readonly EarnLedgerPeriod[]): PayoutWithProgress[] =>
  periods
    .map(({ period_start, rewards }) => ({
      periodStart: period_start,
      progress: 1,
      amount: Number(rewards?.total_amount_usd?.converted ?? 0),
    }))
    .filter(({ amount }) => amount > 0)
    .toSorted((one, other) => Date.parse(other.periodStart) - Date.parse(one.periodStart));

/** The payout that the running period leads to. */
export function getRunningPayout(
  payout: EarnPayout | undefined,
  now: number,
): PayoutWithProgress | undefined {
  const start = Date.parse(payout?.period_start ?? '');
  const end = Date.parse(payout?.period_end ?? '');
  if (!payout?.period_start || !(end > start)) return undefined;
  const progress = Math.min(1, Math.max(0, (now - start) / (end - start)));
  return { periodStart: payout.period_start, progress, amount: undefined };
}
