import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

const DURATION_MS = 150;

/** Fades in as it enters the tree and out as it leaves; a new `key` does both. */
export const Fade = ({ children }: { children: ReactNode }) => (
  <Animated.View
    style={styles.yielding}
    entering={FadeIn.duration(DURATION_MS)}
    exiting={FadeOut.duration(DURATION_MS)}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({ yielding: { flexShrink: 1 } });
