import type { BorvikLoan } from '@frontend/zweb-internal-handlers';

export const toDate = (time: string | number | undefined): Date | undefined => {
  const date = new Date(time ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
};

type Dates = Pick<BorvikLoan, 'start_ts' | 'end_ts' | 'period_days'>;

/** The backend's own date, or else the start and the term, counted in days of UTC. */
export function resolveLoanDueDate({ start_ts, end_ts, period_days }: Dates): Date | undefined {
  const end = toDate(end_ts);
  if (end) return end;
  const due = toDate(start_ts);
  const isTerm = typeof period_days === 'number' && Number.isFinite(period_days);
  if (!due || !isTerm || period_days < 0) return undefined;
  due.setUTCDate(due.getUTCDate() + period_days);
  return Number.isNaN(due.getTime()) ? undefined : due;
}

/** The one that falls due next, or the first where all dates are past or unknown. */
export function findNearestDueLoan<Loan extends Dates>(
  loans: readonly Loan[],
  now: number,
): Loan | undefined {
  let nearest = { loan: loans[0], distance: Number.POSITIVE_INFINITY };
  for (const loan of loans) {
    const distance = (resolveLoanDueDate(loan)?.getTime() ?? Number.NaN) - now;
    if (distance >= 0 && distance < nearest.distance) nearest = { loan, distance };
  }
  return nearest.loan;
}
