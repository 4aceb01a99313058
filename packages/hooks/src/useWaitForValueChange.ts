import { useCallback, useEffect, useRef } from 'react';

interface WaitedValue<Value> {
  value: Value;
  compareFn: (value: Value) => boolean;
  /** Called meanwhile, every so many milliseconds. */
  intervalCall: { fn: () => unknown; every: number };
}

/**
 * Gives a function whose promise is kept once the value is as wanted. When the screen goes, the
 * wait ends without an answer.
 */
export function useWaitForValueChange<Value>(waited: WaitedValue<Value>): () => Promise<void> {
  const latest = useRef(waited);
  const timers = useRef(new Set<ReturnType<typeof setInterval>>());
  useEffect(() => {
    latest.current = waited;
  });
  useEffect(() => {
    const { current: running } = timers;
    return () => running.forEach(clearInterval);
  }, []);

  return useCallback(
    () =>
      new Promise((resolve) => {
        const isReached = () => latest.current.compareFn(latest.current.value);
        if (isReached()) return resolve();
        const timer = setInterval(() => {
          if (!isReached()) return void latest.current.intervalCall.fn();
          clearInterval(timer);
          timers.current.delete(timer);
          resolve();
        }, latest.current.intervalCall.every);
        timers.current.add(timer);
      }),
    [],
  );
}
