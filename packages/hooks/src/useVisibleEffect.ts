import { type DependencyList, type EffectCallback, useEffect } from 'react';
import { useShownState } from './useShownState';

/** Runs each time the screen comes on show, also with the app from the background, and as what it depends on changes there. */
export function useVisibleEffect(effect: EffectCallback, dependencies: DependencyList): void {
  const shown = useShownState();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what it depends on
  useEffect(() => {
    let isRunning = false;
    let cleanUp: ReturnType<EffectCallback>;
    const follow = (isShown: boolean) => {
      if (isShown === isRunning) return;
      isRunning = isShown;
      if (isShown) cleanUp = effect();
      else cleanUp?.();
    };
    const unsubscribe = shown.subscribe(() => follow(shown.isShown()));
    follow(shown.isShown());
    return () => {
      unsubscribe();
      follow(false);
    };
  }, [shown, ...dependencies]);
}
