import { useTextColor } from '@frontend/design-system-core';
import {
  clamp,
  keyboardProps,
  LeftToRightView,
  rangeProps,
  steppingKeys,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSharedValueState } from '../../../../components/useSharedValueState';
import { useTriggerHapticFeedback } from '../../../../markets/markets';

interface HorizontalRulerPickerProps<Choice> {
  /** What is being picked. */
  accessibilityLabel: string;
  choices: readonly Choice[];
  /** The place of the chosen one. */
  selected: number;
  onSelect: (place: number) => void;
  textOf: (choice: Choice) => string;
  /** A choice with a long mark, under which its text stands. */
  isMajor: (choice: Choice) => boolean;
  testID?: string;
}

/** Between two marks, in layout points. */
const STEP = 10;
/** Only these marks are drawn to each side: half the width of a sheet, and some to come. */
const MARKS_AROUND = 40;
/** After so many, others are drawn. */
const MARKS_AT_ONCE = 20;
/** How far a flick goes on, in seconds of its speed. */
const GLIDE = 0.2;
/** After so many milliseconds without a move, a finger rests and flings nothing. */
const REST = 60;
const SETTLING = { duration: 250, easing: Easing.out(Easing.cubic) };
const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

/** A ruler that is drawn under a fixed needle. */
export function HorizontalRulerPicker<Choice>(props: HorizontalRulerPickerProps<Choice>) {
  const { accessibilityLabel, choices, selected, onSelect, textOf, isMajor, testID } = props;
  const color = useTextColor({ tone: 'neutral' });
  const needleColor = useTextColor({ tone: 'brand' });
  const playHaptic = useTriggerHapticFeedback();
  const last = choices.length - 1;
  /** In marks from the start. */
  const position = useSharedValue(selected);
  const start = useSharedValue(selected);
  const isDragged = useSharedValue(false);
  const movedAt = useSharedValue(0);

  /** The latest choice, which may not be drawn yet. */
  const latest = useRef(selected);
  useLayoutEffect(() => {
    latest.current = selected;
  });

  const select = useLatestCallback((place: number) => {
    if (place === latest.current) return;
    latest.current = place;
    onSelect(place);
  });
  const moveBy = useLatestCallback((steps: number) =>
    select(clamp(latest.current + steps, 0, last)),
  );

  // Unless a finger holds it, the ruler goes to what is chosen.
  useEffect(() => {
    if (!isDragged.get()) position.set(withTiming(selected, SETTLING));
  }, [selected, position, isDragged]);

  // Each mark that passes the needle is felt, also after a flick.
  useAnimatedReaction(
    () => Math.round(position.get()),
    (place, before) => {
      if (before !== null && place !== before) scheduleOnRN(playHaptic, 'selection');
    },
  );

  const gesture = Gesture.Pan()
    .activeOffsetX([-4, 4])
    .failOffsetY([-16, 16])
    .onStart(() => {
      isDragged.set(true);
      start.set(position.get());
    })
    .onUpdate(({ translationX }) => {
      const place = clamp(start.get() - translationX / STEP, 0, last);
      position.set(place);
      movedAt.set(Date.now());
      scheduleOnRN(select, Math.round(place));
    })
    .onEnd(({ velocityX }) => {
      // In a browser, the speed stays that of the last move.
      const speed = Date.now() - movedAt.get() < REST ? velocityX : 0;
      const goal = clamp(Math.round(position.get() - (speed * GLIDE) / STEP), 0, last);
      isDragged.set(false);
      position.set(withTiming(goal, SETTLING));
      scheduleOnRN(select, goal);
    });
  const rulerStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * STEP }],
  }));

  // A flick chooses its goal at once, and the ruler is still on its way there.
  const middle = useSharedValueState(
    useDerivedValue(() => Math.round(position.get() / MARKS_AT_ONCE) * MARKS_AT_ONCE),
  );
  const first = Math.max(0, middle - MARKS_AROUND);
  const chosen = choices[selected];
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <LeftToRightView
        {...keyboardProps(steppingKeys(moveBy))}
        accessibilityActions={ADJUSTMENTS}
        accessibilityRole="adjustable"
        accessible
        aria-label={accessibilityLabel}
        {...rangeProps(selected, { min: 0, max: last })}
        aria-valuetext={chosen && textOf(chosen)}
        onAccessibilityAction={({ nativeEvent }) =>
          moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        style={styles.window}
        tabIndex={0}
        testID={testID}
      >
        <Animated.View style={[styles.ruler, rulerStyle]}>
          {choices.slice(first, middle + MARKS_AROUND).map((choice, index) => {
            const place = first + index;
            const hasText = isMajor(choice);
            return (
              <View key={place} style={[styles.mark, { left: place * STEP - MARK_WIDTH / 2 }]}>
                <View
                  style={{
                    width: 2,
                    height: hasText ? 24 : 14,
                    backgroundColor: color,
                    opacity: 0.6,
                  }}
                />
                {hasText && (
                  <Text numberOfLines={1} tone="neutral" type="body4">
                    {textOf(choice)}
                  </Text>
                )}
              </View>
            );
          })}
        </Animated.View>
        <View style={[styles.needle, { backgroundColor: needleColor }]} />
      </LeftToRightView>
    </GestureDetector>
  );
}

/** Room for a text under its mark. */
const MARK_WIDTH = 60;

const styles = StyleSheet.create({
  window: { height: 56, overflow: 'hidden', alignItems: 'center' },
  ruler: { position: 'absolute', top: 8, left: '50%', height: 48 },
  mark: { position: 'absolute', alignItems: 'center', gap: 2, width: MARK_WIDTH },
  needle: { width: 3, height: 36, borderRadius: 2 },
});
