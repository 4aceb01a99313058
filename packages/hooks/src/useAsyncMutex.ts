import { useCallback, useRef, useState } from 'react';

/** Runs one task of a screen at a time: what is asked for meanwhile neither runs nor waits. */
export function useAsyncMutex() {
  const isBusy = useRef(false);
  const [isExecuting, setIsExecuting] = useState(false);

  const withMutex = useCallback(
    async <Result>(task: () => Promise<Result>): Promise<Result | undefined> => {
      // A second press can come before the screen has drawn the first one's effect.
      if (isBusy.current) return undefined;
      isBusy.current = true;
      setIsExecuting(true);
      try {
        return await task();
      } finally {
        isBusy.current = false;
        setIsExecuting(false);
      }
    },
    [],
  );
  return { withMutex, isExecuting };
}
