import { TextInput, type TextInputProps } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { AnimatableTextProps } from './createFoundationTextComponent';

// Of the platform's views, only the text field takes its text as a property.
const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** A text view whose content is written on the UI thread, without a render. */
export function AnimatableText({ text, style, ...props }: AnimatableTextProps) {
  const animatedProps = useAnimatedProps(() => {
    const current = typeof text === 'string' ? text : text.get();
    return { text: current, defaultValue: current } as Partial<TextInputProps>;
  });
  return (
    <AnimatedTextInput
      {...(props as TextInputProps)}
      accessibilityRole="text"
      animatedProps={animatedProps}
      editable={false}
      pointerEvents="none"
      style={[{ padding: 0 }, style]}
      underlineColorAndroid="transparent"
    />
  );
}
