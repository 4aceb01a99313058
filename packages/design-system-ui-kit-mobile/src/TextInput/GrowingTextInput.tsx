import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

const MOST_LINES = 6;

export interface GrowingTextInputProps extends Omit<TextInputProps, 'multiline'> {
  /** What the field holds, also where nobody gives a `value`. */
  text: string;
  font: TextStyle & { lineHeight: number };
  frameStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/** A bare field of several lines, as high as its text up to a few lines. */
export function GrowingTextInput({
  text,
  font,
  frameStyle,
  style,
  ...props
}: GrowingTextInputProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View
      style={[styles.frame, { maxHeight: MOST_LINES * font.lineHeight * fontScale }, frameStyle]}
    >
      {/* Browsers don't fit a field to its text: this copy gives it its height. */}
      <Text aria-hidden style={[font, styles.copy]}>{`${text}\u200b`}</Text>
      <TextInput {...props} multiline style={[style, font, styles.input]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  copy: { opacity: 0 },
  input: { position: 'absolute', inset: 0, padding: 0, textAlignVertical: 'top' },
});
