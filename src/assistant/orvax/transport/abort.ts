/** Phones' signals carry no reason, so it is kept beside them. */
const reasons = new WeakMap<AbortSignal, unknown>();

class OrvaxAbortError extends Error {
  override readonly name = 'AbortError';
}

/** Marks an abort as the agent's own doing, which is no failure. */
export const createOrvaxAbortError = (message: string): Error => new OrvaxAbortError(message);

export function abortWith(controller: AbortController, reason: unknown): void {
  if (controller.signal.aborted) return;
  reasons.set(controller.signal, reason);
  controller.abort(reason);
}

const getReason = (signal: AbortSignal): unknown =>
  reasons.has(signal) ? reasons.get(signal) : signal.reason;

export const isAbortError = (failure: unknown): boolean =>
  failure instanceof Error && failure.name === 'AbortError';

export const wasOrvaxAbortSignaled = (signal: AbortSignal): boolean =>
  signal.aborted && getReason(signal) instanceof OrvaxAbortError;

/** Why the signal was aborted, or the given failure where the signal doesn't tell. */
export function getAbortSignalError(signal: AbortSignal, failure: unknown): unknown {
  const reason = getReason(signal);
  return reason instanceof Error ? reason : failure;
}

/** Returns what removes the link. */
export function forwardAbortSignal(from: AbortSignal | undefined, to: AbortController): () => void {
  if (!from) return () => {};
  const forward = () => abortWith(to, getReason(from));
  if (from.aborted) forward();
  from.addEventListener('abort', forward);
  return () => from.removeEventListener('abort', forward);
}
