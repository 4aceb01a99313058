import type { ReactNode } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

const DURATION_MS = 150;

/** Fades in as it enters the tree and out as it leaves; a new `key` does both. */
export const Fade = ({ children }: { children: ReactNode }) => (
  <Animated.View entering={FadeIn.duration(DURATION_MS)} exiting={FadeOut.duration(DURATION_MS)}>
    {children}
  </Animated.View>
);
