import { useSyncExternalStore } from 'react';

/** Unlike the window's size, it stays as it is while a phone shows its keyboard. */
function watchWindow(query: string) {
  const match = () => window.matchMedia(query);
  return {
    subscribe(onChange: () => void) {
      const list = match();
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    matches: () => match().matches,
  };
}

// Zoomed, a window may be 759.5 points high.
const short = watchWindow('(max-height: 759.98px)');
const dense = watchWindow('(max-height: 699.98px) and (hover: hover) and (pointer: fine)');

export const useIsScreenShort = () => useSyncExternalStore(short.subscribe, short.matches);
export const useIsDense = () => useSyncExternalStore(dense.subscribe, dense.matches);
