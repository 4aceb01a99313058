import { useEffect, useState } from 'react';

/** True for a screen's first frame, in which a costly part can stand as its skeleton. */
export function useIsIncrementalRenderLoading(): boolean {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsLoading(false));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isLoading;
}
