import type { HttpResponse } from './types';

/** Such an answer can come from a cache, long after it was made. */
const MAY_BE_KEPT = /max-?age=[1-9]/;

let backendAheadMs = 0;

/**
 * Learns from an answer's `date`, in whole seconds, how far off the device's clock is. The answer was made
 * between `sentAt` and now: a clock that agrees with that is left alone, however long the answer took.
 */
export function learnBackendTime({ headers }: HttpResponse, sentAt: number): void {
  const date = Date.parse(headers.get('date') ?? '');
  if (Number.isNaN(date) || MAY_BE_KEPT.test(headers.get('cache-control') ?? '')) return;
  const least = date - Date.now();
  const most = date + 1000 - sentAt;
  backendAheadMs = Math.min(Math.max(backendAheadMs, least), most);
}

/** What the backend's clock shows when the device's shows that time. */
export const toBackendTime = (deviceTimeMs: number): number => deviceTimeMs + backendAheadMs;

/**
 * The time, even if the device's clock is wrong: for all that is compared with a time of the backend's. Where a
 * browser may not read `date`, it is the device's.
 */
export const backendNow = (): number => toBackendTime(Date.now());
