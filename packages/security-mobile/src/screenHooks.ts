import { useIsVisible, useVisibleEffect } from '@frontend/hooks';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the screen is focused, and the app in the foreground. */
export function useIsActiveScreen(): boolean {
  const isFocused = useIsVisible();
  const [isActive, setIsActive] = useState(true);
  useEffect(() => {
    const follow = (state: string) => setIsActive(isFocused && state === 'active');
    follow(AppState.currentState);
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, [isFocused]);
  return isActive;
}

/**
 * Tells whether the screen is the one in front when asked, and never redraws it. It also is while the
 * customer looks for a code in another app.
 */
export function useIsFocusedRefCallback(): () => boolean {
  const navigation = useContext(NavigationContext);
  return useCallback(() => navigation?.isFocused() ?? true, [navigation]);
}

/** Calls `refetch` on each return to the screen. */
export function useRefetchOnFocus(refetch: () => unknown, enabled = true): void {
  const isFirstFocus = useRef(true);
  useVisibleEffect(() => {
    if (isFirstFocus.current) isFirstFocus.current = false;
    else if (enabled) refetch();
  }, [refetch, enabled]);
}
