/*
 * Draws the rail, the snap marks, the filled part and the handle of a slider, and the label above
 * it. The track reports its layout through onTrackLayout, and the width that comes back through
 * the context places the marks. The fill and the handle instead follow the shared value x in
 * animated styles, so a drag moves them without a render. Later pieces lie over earlier ones: the
 * fill covers marks it has passed, and the handle covers the fill.
 */
import {
  isRightToLeft,
  readColor,
  type Tone,
  useTextColor,
  useTheme,
} from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedText } from '../AnimatedText';
import { useContainerBackgroundColor } from '../Container';
import {
  BORDER_WIDTH,
  DURATION,
  HANDLE_SCALE,
  HANDLE_SIZE_LARGE,
  HANDLE_SIZE_REGULAR,
  SLIDER_HEIGHT,
  SLIDER_HEIGHT_LARGE,
  SNAP_POINT_SIZE,
} from './constants';
import { useSliderContext } from './SliderContext';
import { mapValueToX } from './sliderScale';

/**
 * The handle's size also sets the slider's side padding, half a handle each, so that the handle
 * stays inside at both ends of the track.
 */
export const SLIDER_SIZES = {
  regular: { height: SLIDER_HEIGHT, handle: HANDLE_SIZE_REGULAR, rail: 4 },
  large: { height: SLIDER_HEIGHT_LARGE, handle: HANDLE_SIZE_LARGE, rail: 6 },
};
export type SliderSize = keyof typeof SLIDER_SIZES;

/**
 * Fixed, because centring needs a width before the text is known: at x = 0 the label's box begins
 * 80 points before the track.
 */
const LABEL_WIDTH = 160;

/** Keeps something of this width centred over the handle. */
function useAtHandle(width: number, activeScale: number) {
  const { x, isActive } = useSliderContext();
  // A translation counts to the right in either direction of writing, while x counts from the
  // start of the track. At x = 50 a handle of 14 moves by 43, or by -43 from right to left.
  const towardsEnd = isRightToLeft() ? -1 : 1;
  return useAnimatedStyle(() => ({
    transform: [
      { translateX: (x.get() - width / 2) * towardsEnd },
      { scale: interpolate(isActive.get(), [0, 1], [1, activeScale]) },
    ],
  }));
}

/**
 * Its active scale is 1, so the text follows the handle but doesn't grow with it.
 */
export function SliderLabel() {
  const { labelText } = useSliderContext();
  return (
    <View aria-hidden style={styles.labelRow}>
      <Animated.View style={[{ width: LABEL_WIDTH }, useAtHandle(LABEL_WIDTH, 1)]}>
        <AnimatedText style={styles.label} text={labelText} type="value3" />
      </Animated.View>
    </View>
  );
}

export function SliderTrack({ size, tone }: { size: SliderSize; tone: Tone }) {
  const { x, range, trackLayout, snapPoints, onTrackLayout } = useSliderContext();
  const scale = { ...range, trackWidth: trackLayout.width };
  const { height, handle, rail } = SLIDER_SIZES[size];
  const color = useTextColor({ tone });
  const markColor = useTextColor({ tone: 'dimmed' });
  const railColor = readColor('range-bar', useTheme(), 'bar-bg');
  // The handle's border takes the colour of the surface behind the slider, so it reads as a gap
  // between handle and rail.
  const borderColor = useContainerBackgroundColor();
  const towardsEnd = isRightToLeft() ? -1 : 1;
  const filled = useAnimatedStyle(() => ({ width: x.get() }));
  const tint = [{ backgroundColor: color }, transition];

  return (
    <View onLayout={onTrackLayout} style={[styles.track, { height }]}>
      <View style={[styles.piece, { width: '100%', height: rail, backgroundColor: railColor }]} />
      {snapPoints.map((point) => {
        // Half the mark is taken off to centre it: 0.5 on a track of 200 from 0 to 1 gives 100 - 2
        // = 98. The key is the point itself, so snap points must be distinct.
        const translateX = (mapValueToX(point, scale) - SNAP_POINT_SIZE / 2) * towardsEnd;
        const look = { backgroundColor: markColor, transform: [{ translateX }] };
        return <View key={point} style={[styles.piece, styles.mark, look]} />;
      })}
      <Animated.View style={[styles.piece, { height: rail }, tint, filled]} />
      <Animated.View
        style={[
          styles.piece,
          { width: handle, height: handle, borderColor, borderWidth: BORDER_WIDTH },
          tint,
          useAtHandle(handle, HANDLE_SCALE),
        ]}
      />
    </View>
  );
}

/**
 * Only the colour fades, for instance when disabling dims the tone; positions are left out, so the
 * handle doesn't lag behind the finger.
 */
const transition = { transitionProperty: 'backgroundColor', transitionDuration: DURATION } as const;

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center' },
  // Without a left or right, a piece stands at the start of the track in either direction.
  piece: { position: 'absolute', borderRadius: HANDLE_SIZE_LARGE },
  mark: { width: SNAP_POINT_SIZE, height: SNAP_POINT_SIZE },
  labelRow: { flexDirection: 'row', pointerEvents: 'none' },
  label: { textAlign: 'center' },
});
