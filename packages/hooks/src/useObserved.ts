import type { Selector } from '@legendapp/state';
import { useSelector } from '@legendapp/state/react';
import { useEffect, useReducer, useRef } from 'react';

/**
 * What an observable holds; the screen renders again when it changes. The library's own hook tells
 * of no change while its tab is hidden and, in a release, of none ever after. Rendering anew when
 * the tab is back starts it again.
 */
export function useObserved<Value>(selector: Selector<Value>): Value {
  const [, renderAnew] = useReducer((count: number) => count + 1, 0);
  const wasHidden = useRef(false);
  useEffect(() => {
    if (wasHidden.current) renderAnew();
    return () => {
      wasHidden.current = true;
    };
  }, []);
  return useSelector(selector);
}
