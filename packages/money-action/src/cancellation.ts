import { isRefusal } from '@frontend/zweb-request';
import type { Reading, Verdict } from './types';

/** Who cancels what has ended already may be refused: what has become of it decides. */
export async function unlessCancelled<Result>(
  error: unknown,
  read: () => Promise<Reading<Result>>,
): Promise<Verdict<Result>> {
  const now = isRefusal(error) ? await read().catch(() => undefined) : undefined;
  if (now?.status === 'succeeded' || now?.status === 'failed') return now;
  throw error;
}
