import type { Missing } from '@frontend/money-action';
import { isNotFound } from '@frontend/zweb-request';

/** What the backend has nothing of, it refuses as not found. */
export function toMissing(error: unknown): Missing {
  if (!isNotFound(error)) throw error;
  return { status: 'missing' };
}
