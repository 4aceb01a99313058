import type { Missing, Verdict } from '@frontend/money-action';
import { isRefusal } from '@frontend/zweb-request';

/** What is read of an order that was to be cancelled. */
export type Cancellation<Result> = Verdict<Result> | Missing;

/** Who cancels what is cancelled already may be refused: what has become of the order decides. */
export async function unlessCancelled<Result>(
  error: unknown,
  read: () => Promise<Cancellation<Result>>,
): Promise<Verdict<Result>> {
  const now = isRefusal(error) ? await read().catch(() => undefined) : undefined;
  if (now?.status === 'succeeded') return now;
  throw error;
}
