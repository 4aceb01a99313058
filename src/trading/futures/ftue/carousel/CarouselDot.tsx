import { readColor, useTheme } from '@frontend/design-system-core';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface CarouselDotProps {
  /** Its page is before the one that is shown. */
  isPrevious: boolean;
  isCurrent: boolean;
  isLast: boolean;
  isPaused: boolean;
  /** How long a page shows, in milliseconds. */
  duration: number;
  activeDotWidth: number;
  /** Asks for the next page. */
  onNext: () => void;
  onPress?: () => void;
  accessibilityLabel?: string;
  /** Whether the dots of earlier pages stay full. */
  shouldGrow: boolean;
}

/** In layout points, at rest. */
const DOT_SIZE = 6;
const WIDTH_DURATION = 300;

/** The time that a page shows is no motion: without it, all pages would pass at once. */
const FILLING = { easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/** The share of a page's time that its dot still has to fill. */
const timeLeft = (width: number, activeWidth: number): number =>
  Math.min(1, Math.max(0, (activeWidth - width) / (activeWidth - DOT_SIZE)));

export function CarouselDot(props: CarouselDotProps) {
  const { isPrevious, isCurrent, isLast, isPaused, duration, activeDotWidth, shouldGrow } = props;
  const theme = useTheme();
  const active = readColor('TYPE&ICONS', theme, 'primary');
  const inactive = readColor('TYPE&ICONS', theme, 'dimmed');
  const outerWidth = useSharedValue(DOT_SIZE);
  const progressWidth = useSharedValue(DOT_SIZE);
  const askForNext = useEffectEvent(() => props.onNext());

  useEffect(() => {
    const rest = (time: number) => {
      'worklet';
      outerWidth.set(withTiming(DOT_SIZE, { duration: time }));
      progressWidth.set(withTiming(DOT_SIZE, { duration: time }));
    };
    if (!isCurrent) return rest(WIDTH_DURATION);
    outerWidth.set(withTiming(activeDotWidth, { duration: WIDTH_DURATION }));
    if (isPaused) return cancelAnimation(progressWidth);
    const next = () => askForNext();
    progressWidth.set(
      withTiming(
        activeDotWidth,
        { ...FILLING, duration: duration * timeLeft(progressWidth.get(), activeDotWidth) },
        (isFinished) => {
          if (!isFinished) return;
          if (isLast) rest(WIDTH_DURATION / 2);
          else scheduleOnRN(next);
        },
      ),
    );
  }, [isCurrent, isLast, isPaused, duration, activeDotWidth, outerWidth, progressWidth]);

  const isFilled = isCurrent || (isPrevious && shouldGrow);
  const outerStyle = useAnimatedStyle(() => ({ width: outerWidth.get() }));
  const fillStyle = useAnimatedStyle(() => ({
    width: progressWidth.get(),
    backgroundColor: isFilled ? active : inactive,
  }));
  const dot = (
    <Animated.View style={[styles.dot, { backgroundColor: inactive }, outerStyle]}>
      <Animated.View style={[styles.dot, fillStyle]} />
    </Animated.View>
  );
  return props.onPress ? (
    <Touchable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={{ selected: isCurrent }}
      hitSlop={8}
      onPress={props.onPress}
    >
      {dot}
    </Touchable>
  ) : (
    dot
  );
}

const styles = StyleSheet.create({
  dot: { height: DOT_SIZE, borderRadius: 12, overflow: 'hidden' },
});
