/*
 * Turns the root navigation state into one boolean for a component: every state event runs the
 * test again, and the component renders anew for it just when the answer flips.
 */
import { NavigationContainerRefContext, type NavigationState } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

export function useRootState(test: (state: NavigationState) => boolean): boolean {
  const root = useContext(NavigationContainerRefContext);
  const subscribe = useCallback(
    (listener: () => void) => root?.addListener('state', listener) ?? (() => undefined),
    [root],
  );
  return useSyncExternalStore(subscribe, () => {
    const state = root?.isReady() ? root.getRootState() : undefined;
    // Before the container is ready the answer is false, whatever the test.
    return state !== undefined && test(state);
  });
}

export const isOnHomeTabs = ({ routes, index }: NavigationState): boolean =>
  routes[index ?? 0]?.name === 'HomeTabs';

/** Whether the tabs are shown, with no other screen or sheet over them. */
export const useIsOnHomeTabs = () => useRootState(isOnHomeTabs);
