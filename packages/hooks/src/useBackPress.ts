import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackPress } from './backPress';
import { useLatestCallback } from './useLatestCallback';

/** Hears the system's and the browser's back while the screen is focused; true marks it as handled. */
export function useBackPress(handler: () => boolean): void {
  const isFocused = useIsFocused();
  const handlePress = useLatestCallback(handler);
  useEffect(
    () => (isFocused ? onBackPress(() => handlePress()) : undefined),
    [isFocused, handlePress],
  );
}
