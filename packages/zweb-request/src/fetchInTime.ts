const PATIENCE_MS = 30_000;

/**
 * For the hosts that get nothing of this layer. By itself, a platform may wait for ever for an answer that
 * got lost, and so would the screen. The body has to be there by then too.
 */
export function fetchInTime(url: string, init: RequestInit = {}): Promise<Response> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  // Nothing happens if it is over by then.
  setTimeout(abort, PATIENCE_MS);
  init.signal?.addEventListener('abort', abort);
  return fetch(url, { ...init, signal: controller.signal });
}
