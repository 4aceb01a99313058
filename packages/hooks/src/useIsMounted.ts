import { useEffect, useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** For a task that outlasts its screen: asks whether there is still anybody to lead on. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useLatestCallback(() => isMounted.current);
}
