import { useSyncExternalStore } from 'react';
import { useShownState } from './useShownState';

/** Whether the calling screen is shown, which none is while the app is in the background. */
export function useIsVisible(): boolean {
  const { subscribe, isShown } = useShownState();
  return useSyncExternalStore(subscribe, isShown);
}
