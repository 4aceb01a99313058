import { useIsVisible, useVisibleEffect } from '@frontend/hooks';
import { useCallback, useEffect, useRef, useState } from 'react';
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

/** Tells whether the screen is focused when asked, and never redraws it. */
export function useIsFocusedRefCallback(): () => boolean {
  const isFocused = useRef(true);
  useVisibleEffect(() => {
    isFocused.current = true;
    return () => {
      isFocused.current = false;
    };
  }, []);
  return useCallback(() => isFocused.current, []);
}

/** Calls `refetch` on each return to the screen. */
export function useRefetchOnFocus(refetch: () => unknown, enabled = true): void {
  const isFirstFocus = useRef(true);
  useVisibleEffect(() => {
    if (isFirstFocus.current) isFirstFocus.current = false;
    else if (enabled) refetch();
    return () => undefined;
  }, [refetch, enabled]);
}
