import { ZwebRequestError } from './errors';
import type { RequestInfo } from './types';

const LAST_STRETCH_MS = 1000;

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
  // After a standstill, such as in the background, a timer would be told before an answer that has
  // come meanwhile. So the last stretch begins only once the app runs again.
  const lastStretchMs = Math.min(LAST_STRETCH_MS, timeoutMs / 2);
  let timer: ReturnType<typeof setTimeout>;
  function startTimer() {
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = setTimeout(() => end('timeout'), lastStretchMs);
    }, timeoutMs - lastStretchMs);
  }
  startTimer();
  const forward = () => end('aborted');
  if (caller?.aborted) forward();
  caller?.addEventListener('abort', forward);
  return {
    signal: controller.signal,
    passed,
    /** Anew, for a transfer that gets on. */
    startTimer,
    stopTimer: () => clearTimeout(timer),
    stopForwarding: () => caller?.removeEventListener('abort', forward),
  };
}

export type Deadline = ReturnType<typeof createDeadline>;
