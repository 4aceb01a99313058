/*
 * Joins the state of a slider to its input and its drawing. Spacing props go to the outer view,
 * and the rest feeds useSliderState, whose result reaches the label and the track through
 * SliderContext. Drags and taps arrive at the gesture detector around the track; keys and
 * accessibility actions arrive at the outer view and go through moveBy, which does nothing while
 * the slider is disabled.
 */
import { type SpacingProps, type Tone, useSpacingStyle } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { keyboardProps, rangeProps, steppingKeys } from '../primitives';
import { CONTAINER_HEIGHT, DEFAULT_TRACK_HIT_SLOP } from './constants';
import { SliderContext, type SliderInputs, useSliderState } from './SliderContext';
import { SLIDER_SIZES, SliderLabel, type SliderSize, SliderTrack } from './SliderTrack';

export interface SliderProps extends SliderInputs, SpacingProps {
  /** What the number stands for. */
  accessibilityLabel: string;
  size?: SliderSize;
  tone?: Tone;
  /** The value above the handle; shown by itself when a `label` is given. */
  showLabel?: boolean;
  testID?: string;
}

/**
 * With the default step of 0.01, Page Up adds 10 × 0.01 = 0.1.
 */
const PAGE_STEPS = 10;
const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

/** Picks a number from a range by a drag, a tap, the arrow keys or a screen reader's swipes. */
export function Slider(props: SliderProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { accessibilityLabel, size = 'regular', tone = 'brand', testID, ...inputs } = restProps;
  // A label function turns the value display on unless showLabel is false. With showLabel alone,
  // the bare number appears.
  const { disabled = false, label, showLabel = label !== undefined } = inputs;
  const slider = useSliderState(inputs);
  // restingValue is React state that stands still during a drag, so the spoken value changes once
  // the finger has let go, not with each move.
  const { moveBy, restingValue, range } = slider;

  return (
    <SliderContext value={slider}>
      <View
        {...keyboardProps({
          ...steppingKeys(moveBy),
          ArrowUp: () => moveBy(1),
          ArrowDown: () => moveBy(-1),
          PageUp: () => moveBy(PAGE_STEPS),
          PageDown: () => moveBy(-PAGE_STEPS),
        })}
        accessible
        accessibilityActions={ADJUSTMENTS}
        accessibilityRole="adjustable"
        aria-disabled={disabled}
        aria-label={accessibilityLabel}
        {...rangeProps(restingValue, range)}
        aria-valuetext={label ? label(restingValue) : `${restingValue}`}
        onAccessibilityAction={({ nativeEvent }) =>
          moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        style={[
          styles.slider,
          { paddingHorizontal: SLIDER_SIZES[size].handle / 2 },
          disabled && styles.disabled,
          spacingStyle,
        ]}
        tabIndex={disabled ? -1 : 0}
        testID={testID}
      >
        {showLabel && <SliderLabel />}
        <GestureDetector gesture={slider.gesture} touchAction="pan-y">
          <View style={styles.target}>
            <SliderTrack size={size} tone={disabled ? 'dimmed' : tone} />
          </View>
        </GestureDetector>
      </View>
    </SliderContext>
  );
}

/**
 * The target is 32 + 16 = 48 points high but takes up only 32 in the layout, as its margins pull
 * in 8 above and below. At the sides, the margin of -16 and the padding of 16 cancel out, so the
 * track keeps its width. The drag in useSliderState gets the same left value as its touchInset, so
 * the two must stay equal.
 */
const { top, left } = DEFAULT_TRACK_HIT_SLOP;

const styles = StyleSheet.create({
  slider: { borderRadius: 8 },
  disabled: { opacity: 0.8 },
  // Browsers give gestures no hit slop, so the view itself reaches beyond the track.
  target: {
    justifyContent: 'center',
    height: CONTAINER_HEIGHT + top,
    marginVertical: -top / 2,
    marginHorizontal: -left,
    paddingHorizontal: left,
  },
});
