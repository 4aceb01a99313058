import { hearBody } from './hearBody';
import { createPatience } from './patience';

/**
 * For the hosts that get nothing of this layer. By itself, a platform may wait for ever for an answer that
 * got lost, and so would the screen.
 */
export async function fetchInTime(url: string, init: RequestInit = {}): Promise<Response> {
  const patience = createPatience(init);
  return hearBody(await fetch(url, { ...init, signal: patience.signal }), patience);
}

/** Each platform tells of it in its own words. */
export const wasGivenUp = (error: unknown): boolean =>
  error instanceof Error && /abort|cancel/i.test(`${error.name} ${error.message}`);
