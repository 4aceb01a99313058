import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { fadingIn, KeyframesView } from '../primitives';

export interface AppBlockingScreenWithTransitionProps {
  /** Null while nothing blocks the app. */
  BlockingScreen: ComponentType | null;
  MainScreen: ComponentType;
  /** Of the fade, in milliseconds. */
  duration?: number;
}

/** Fades a blocking screen in over the app, and takes the app away once it is covered. */
export function AppBlockingScreenWithTransition({
  BlockingScreen,
  MainScreen,
  duration = 600,
}: AppBlockingScreenWithTransitionProps) {
  const [isMainMounted, setIsMainMounted] = useState(BlockingScreen === null);

  useEffect(() => {
    if (BlockingScreen === null) {
      setIsMainMounted(true);
      return;
    }
    const timer = setTimeout(() => setIsMainMounted(false), duration);
    return () => clearTimeout(timer);
  }, [BlockingScreen, duration]);

  return (
    <>
      {isMainMounted && <MainScreen />}
      {BlockingScreen && (
        <KeyframesView
          accessibilityViewIsModal
          style={[StyleSheet.absoluteFill, fadingIn(duration)]}
        >
          <BlockingScreen />
        </KeyframesView>
      )}
    </>
  );
}
