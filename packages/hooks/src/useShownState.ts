import { NavigationContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { isAppInFront, onAppStateChange } from './appInFront';

/**
 * A screen is shown while it is the one in front of its navigators, and the app isn't in the
 * background. Outside any navigator, only the latter counts.
 */
export function useShownState() {
  const navigation = useContext(NavigationContext);
  return useMemo(
    () => ({
      isShown: () => isAppInFront() && (navigation?.isFocused() ?? true),
      subscribe(listener: () => void) {
        const ends = [
          onAppStateChange(listener),
          navigation?.addListener('focus', listener),
          navigation?.addListener('blur', listener),
        ];
        return () => {
          for (const end of ends) end?.();
        };
      },
    }),
    [navigation],
  );
}
