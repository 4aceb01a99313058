import { useEffect, useState } from 'react';

/** True on the first render, so that what can wait lets the rest draw first. */
export function useIsIncrementalRenderLoading(): boolean {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsLoading(false));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isLoading;
}
