import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the calling screen is the one shown; outside any navigator it always is. */
export function useIsVisible(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, listener),
      );
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
