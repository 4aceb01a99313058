import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Hears the system's back button while the screen is focused; true marks the press as handled. */
export function useAndroidBackButton(handler: () => boolean): void {
  const isFocused = useIsFocused();
  const handlePress = useEffectEvent(handler);
  useEffect(() => {
    if (!isFocused) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [isFocused]);
}
