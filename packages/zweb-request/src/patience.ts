/** A transfer that brings nothing for so long is given up. Each piece that arrives is a sign of life. */
export const LONGEST_SILENCE_MS = 30_000;
/**
 * The limit for what comes whole, so that nobody can tell if it's slow or dead: a file of the app, a page
 * in a frame, the body of an answer on a phone.
 */
export const LONGEST_LOADING_MS = 180_000;

const LAST_STRETCH_MS = 1000;

interface PatienceOptions {
  timeoutMs?: number;
  signal?: AbortSignal | null;
  /** The signals of the phone platforms carry no reason. */
  onEnd?: (reason: 'timeout' | 'aborted') => void;
}

/** Ends a transfer with the caller's signal or after some silence, whichever comes first. */
export function createPatience({
  timeoutMs = LONGEST_SILENCE_MS,
  signal: caller,
  onEnd,
}: PatienceOptions) {
  const controller = new AbortController();
  const end = (reason: 'timeout' | 'aborted') => {
    onEnd?.(reason);
    controller.abort();
  };
  let timer: ReturnType<typeof setTimeout>;
  function hear(silenceMs = timeoutMs) {
    // After a standstill, such as in the background, a timer would be told before an answer that has
    // come meanwhile. So the last stretch begins only once the app runs again.
    const lastStretchMs = Math.min(LAST_STRETCH_MS, silenceMs / 2);
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = setTimeout(() => end('timeout'), lastStretchMs);
    }, silenceMs - lastStretchMs);
  }
  hear();
  const forward = () => end('aborted');
  if (caller?.aborted) forward();
  caller?.addEventListener('abort', forward);
  return {
    signal: controller.signal,
    /** At each sign of life. */
    hear,
    stopTimer: () => clearTimeout(timer),
    stopForwarding: () => caller?.removeEventListener('abort', forward),
  };
}

export type Patience = ReturnType<typeof createPatience>;
