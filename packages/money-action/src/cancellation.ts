import { isRefusal } from '@frontend/zweb-request';
import type { Missing, Verdict } from './types';

/** What is read of an order or a transfer that was to be cancelled. */
export type Cancellation<Result> = Verdict<Result> | Missing;

/** Who cancels what is cancelled already may be refused: what has become of it decides. */
export async function unlessCancelled<Result>(
  error: unknown,
  read: () => Promise<Cancellation<Result>>,
): Promise<Verdict<Result>> {
  const now = isRefusal(error) ? await read().catch(() => undefined) : undefined;
  if (now?.status === 'succeeded') return now;
  throw error;
}
