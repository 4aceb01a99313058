import { ZwebRequestError } from './errors';
import type { RequestInfo } from './types';

/** Ends a request with the caller's signal or when time is up, whichever comes first. */
export function createDeadline(
  request: RequestInfo,
  { timeoutMs, signal: caller }: { timeoutMs: number; signal?: AbortSignal },
) {
  const controller = new AbortController();
  let reject: (error: ZwebRequestError) => void;
  const passed = new Promise<never>((_resolve, onReject) => {
    reject = onReject;
  });
  // The signals of the phone platforms carry no reason, so it travels in the promise.
  const end = (reason: 'timeout' | 'aborted') => {
    reject(new ZwebRequestError({ reason, request }));
    controller.abort();
  };
  const timer = setTimeout(() => end('timeout'), timeoutMs);
  const forward = () => end('aborted');
  if (caller?.aborted) forward();
  caller?.addEventListener('abort', forward);
  return {
    signal: controller.signal,
    passed,
    stopTimer: () => clearTimeout(timer),
    stopForwarding: () => caller?.removeEventListener('abort', forward),
  };
}
