import { useLayoutEffect, useState } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { AnimatableTextProps } from './createFoundationTextComponent';

// Of the platform's views, only the text field takes its text as a property.
const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

const OF_TEXT = /^(color|font|includeFont|letter|line|text|writing)/;

/** What belongs to the letters, and what to the box around them. */
function splitStyle(style: AnimatableTextProps['style']): [TextStyle, ViewStyle] {
  const all = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isOfText: boolean) =>
    Object.fromEntries(all.filter(([name]) => OF_TEXT.test(name) === isOfText));
  return [pick(true), pick(false)];
}

/** A text with as many digits in the same places is as wide, so that few changes need a render. */
function shapeOf(text: string): string {
  'worklet';
  return text.replace(/\d/g, '0');
}

function useShape(text: SharedValue<string>): string {
  const [shape, setShape] = useState('');
  // The first one before anything is seen.
  useLayoutEffect(() => setShape(shapeOf(text.get())), [text]);
  useAnimatedReaction(
    () => shapeOf(text.get()),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setShape, next);
    },
  );
  return shape;
}

/**
 * Written on the UI thread, without a render. The platform gives a text field the size of the text
 * that it had before, so an unseen text of the same width makes the room.
 */
function MovingText({
  text,
  style,
  onLayout,
  ...props
}: Omit<AnimatableTextProps, 'text'> & { text: SharedValue<string> }) {
  const [textStyle, boxStyle] = splitStyle(style);
  const font = [textStyle, styles.evenDigits];
  const scaling = {
    allowFontScaling: props.allowFontScaling,
    maxFontSizeMultiplier: props.maxFontSizeMultiplier,
  };
  const shape = useShape(text);
  const animatedProps = useAnimatedProps(() => {
    const current = text.get();
    return { text: current, defaultValue: current } as Partial<TextInputProps>;
  });
  return (
    <View onLayout={onLayout} pointerEvents="none" style={boxStyle}>
      <View>
        <Text
          {...scaling}
          accessible={false}
          aria-hidden
          numberOfLines={1}
          style={[font, styles.unseen]}
        >
          {shape}
        </Text>
        <AnimatedTextInput
          {...(props as TextInputProps)}
          accessibilityRole="text"
          animatedProps={animatedProps}
          editable={false}
          style={[font, StyleSheet.absoluteFill, styles.field]}
          underlineColorAndroid="transparent"
        />
      </View>
    </View>
  );
}

/** A text view whose content may be an animated value. */
export const AnimatableText = ({ text, ...props }: AnimatableTextProps) =>
  typeof text === 'string' ? <Text {...props}>{text}</Text> : <MovingText {...props} text={text} />;

const styles = StyleSheet.create({
  evenDigits: { fontVariant: ['tabular-nums'] },
  unseen: { opacity: 0 },
  field: { padding: 0 },
});
