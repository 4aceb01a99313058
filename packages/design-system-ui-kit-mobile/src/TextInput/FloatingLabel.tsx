import {
  getFoundationalComponent,
  isRightToLeft,
  type TextType,
  useTypeStyle,
} from '@frontend/design-system-core';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Text } from '../Text';

const FoundationText = getFoundationalComponent(Text);

const TIMING = { duration: 150, easing: Easing.inOut(Easing.quad) };
const SWITCH_AT = 0.75;

/** From 0, the label in the text's line, to 1, the label above it. */
function useLabelProgress(isRaised: boolean) {
  const progress = useSharedValue(isRaised ? 1 : 0);
  const target = useRef(isRaised);
  useEffect(() => {
    if (target.current === isRaised) return;
    target.current = isRaised;
    progress.set(withTiming(isRaised ? 1 : 0, TIMING));
  }, [isRaised, progress]);
  return progress;
}

/**
 * The label on its way between the text's line and the line above. A scaled text looks blurred on
 * phones, so two texts travel as one: the large one is seen below, the small one above.
 */
export function FloatingLabel({
  text,
  color,
  isRaised,
  types,
  height,
}: {
  text: string;
  color: string;
  isRaised: boolean;
  types: { text: TextType; label: TextType };
  /** Of the first line of a text that may have more. */
  height?: number;
}) {
  const progress = useLabelProgress(isRaised);
  const { fontScale } = useWindowDimensions();
  const { fontSize: textSize, lineHeight } = useTypeStyle(types.text);
  const ratio = useTypeStyle(types.label).fontSize / textSize;
  const rise = (-lineHeight * fontScale) / 2;
  const visibleText = useDerivedValue(() => (progress.get() < SWITCH_AT ? 'placeholder' : 'label'));

  const placeholderStyle = useAnimatedStyle(() => ({
    opacity: visibleText.get() === 'placeholder' ? 1 : 0,
    transform: [
      { translateY: rise * progress.get() },
      { scale: interpolate(progress.get(), [0, 1], [1, ratio]) },
    ],
  }));
  const labelStyle = useAnimatedStyle(() => ({
    opacity: visibleText.get() === 'label' ? 1 : 0,
    transform: [
      { translateY: rise * progress.get() },
      { scale: interpolate(progress.get(), [0, 1], [1 / ratio, 1]) },
    ],
  }));
  const frame = [
    StyleSheet.absoluteFill,
    styles.centred,
    height !== undefined && { bottom: undefined, height },
    { transformOrigin: isRightToLeft() ? 'right' : 'left' },
  ];
  return (
    <>
      <Animated.View aria-hidden pointerEvents="none" style={[frame, placeholderStyle]}>
        <FoundationText color={color} type={types.text} numberOfLines={1}>
          {text}
        </FoundationText>
      </Animated.View>
      <Animated.View aria-hidden pointerEvents="none" style={[frame, labelStyle]}>
        <FoundationText color={color} type={types.label} numberOfLines={1}>
          {text}
        </FoundationText>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } });
