const PATIENCE_MS = 30_000;

/**
 * For the hosts that get nothing of this layer. Android by itself would wait for ever for an answer that
 * got lost, and so would the screen.
 */
export async function fetchInTime(url: string, init: RequestInit = {}): Promise<Response> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, PATIENCE_MS);
  init.signal?.addEventListener('abort', abort);
  try {
    return await fetch(url, { ...init, signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
}
