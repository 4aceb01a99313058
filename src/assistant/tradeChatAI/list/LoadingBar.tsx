/*
 * Sweeps a bar across a thin track as long as the chat status is 'loading' or 'streaming'. Only
 * the bar is mounted and unmounted, so the endless animation ends with it.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { useObserved } from '@frontend/hooks';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { chatStatus$ } from '../store/chatStore';

/**
 * The bar is 40% of the track wide, so at -40% it is just outside the left edge and at 100% just
 * past the right one; the track's hidden overflow clips it there.
 */
const passing: CSSStyle = {
  animationName: { from: { left: '-40%' }, to: { left: '100%' } },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

/** Under the header, while an answer is on its way. It keeps its place, so that nothing jumps. */
export function LoadingBar() {
  const isBusy = useObserved(() => ['loading', 'streaming'].includes(chatStatus$.get()));
  const backgroundColor = readColor('TYPE&ICONS', useTheme(), 'brand');
  return (
    <View aria-hidden style={styles.track}>
      {isBusy && <Animated.View style={[styles.bar, { backgroundColor }, passing]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 2, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, bottom: 0, width: '40%', borderRadius: 1 },
});
