/*
 * Draws an on/off switch whose state belongs to the caller. A press calls `onChange`, and the
 * thumb and colours move when `selected` comes back changed. The track is laid out at one fixed
 * size, and `useSwitchStyles` gives the scale and offsets that fit it to the chosen `size`.
 */
import {
  isRightToLeft,
  type SpacingProps,
  useSpacingStyle,
  useTextColor,
} from '@frontend/design-system-core';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { touchTargetStyle } from '../primitives';
import { Skeleton } from '../Skeleton';
import { Touchable, type TouchableProps } from '../Touchable';
import { type SwitchSize, useSwitchStyles } from './useSwitchStyles';

export interface SwitchProps
  extends SpacingProps,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'testID'> {
  selected: boolean;
  /**
   * Gets no value: the caller works out the new state from the `selected` it holds.
   */
  onChange: () => void;
  size?: SwitchSize;
  disabled?: boolean;
  skeleton?: boolean;
}

const WIDTH = 52;
const HEIGHT = 28;
const INSET = 2;
const THUMB = HEIGHT - 2 * INSET;

/**
 * What is left for the thumb between the insets: 52 - 24 - 2 * 2 = 24.
 */
const TRAVEL = WIDTH - THUMB - 2 * INSET;

/**
 * Shared by track and thumb, so that colour and position change over the same 160 ms.
 */
const moving: CSSStyle<ViewStyle> = {
  transitionProperty: ['backgroundColor', 'transform'],
  transitionDuration: 160,
};

/** Turns one setting on or off, at once. */
export function Switch(props: SwitchProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { selected, onChange, size = 'lg', disabled = false, skeleton, ...viewProps } = restProps;
  // `lg` shows how the fit works: a track of 52 by 28 with `right` -4 and `top` -2 has the same
  // centre as its box of 44 by 24, and a scale of 0.88 shrinks it around that centre to about 46
  // by 25.
  const { height, width, right, scale, thumbColor, top, trackColor } = useSwitchStyles({
    selected,
    size,
  });
  // The thumb's `start` follows the reading direction, but `translateX` does not, so its sign
  // must.
  const travel = isRightToLeft() ? -TRAVEL : TRAVEL;
  const brandColor = useTextColor({ tone: 'brand' });

  // Stands after the hooks, whose number must not change when loading ends. The placeholder takes
  // the box's size and the same spacing.
  if (skeleton) {
    return <Skeleton style={[{ width, height, borderRadius: height / 2 }, spacingStyle]} />;
  }
  return (
    <Touchable
      {...viewProps}
      accessibilityRole="switch"
      accessibilityState={{ checked: selected }}
      activeOpacity={0.85}
      disabled={disabled}
      onPress={onChange}
      style={[touchTargetStyle(spacingStyle, { width, height }), disabled && styles.disabled]}
    >
      <View style={{ width, height }}>
        <Animated.View
          style={[
            styles.track,
            moving,
            { top, right, transform: [{ scale }] },
            { backgroundColor: selected ? brandColor : trackColor },
          ]}
        >
          <Animated.View
            style={[
              styles.thumb,
              moving,
              { backgroundColor: thumbColor, transform: [{ translateX: selected ? travel : 0 }] },
            ]}
          />
        </Animated.View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  track: { position: 'absolute', width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2 },
  thumb: {
    position: 'absolute',
    top: INSET,
    start: INSET,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
  },
});
