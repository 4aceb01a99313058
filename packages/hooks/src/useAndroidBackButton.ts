import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatestCallback } from './useLatestCallback';

/** Hears the system's back button while the screen is focused; true marks the press as handled. */
export function useAndroidBackButton(handler: () => boolean): void {
  const isFocused = useIsFocused();
  const handlePress = useLatestCallback(handler);
  useEffect(() => {
    if (!isFocused) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [isFocused, handlePress]);
}
