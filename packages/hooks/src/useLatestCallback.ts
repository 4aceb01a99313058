import { useInsertionEffect, useRef, useState } from 'react';

/**
 * One function for the life of its host, which runs the latest `callback`. Unlike React's own
 * `useEffectEvent`, it may be handed on and kept, and it works in a component in `memo`: there,
 * React 19.2 never renews its own, which goes on with the values of the first render. Not for calls
 * during a render.
 */
export function useLatestCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return stable;
}

export const useConstCallback = useLatestCallback;
export const useEffectEvent = useLatestCallback;
