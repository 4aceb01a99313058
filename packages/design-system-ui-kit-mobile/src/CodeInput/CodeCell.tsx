/*
 * Draws one box of a code entry purely from its props, without any state. The text field's own
 * style hooks supply fill, corners and border, and a blinking bar stands in for the caret while
 * the active box is empty.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { useIsInContainer } from '../Container';
import { Text } from '../Text';
import { useTextInputColors, useTextInputStyle } from '../TextInput/useTextInputStyle';

/**
 * Alternating makes a full blink last 1060 ms: 530 fading out and 530 fading back in.
 */
const blinking: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 530,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

interface CodeCellProps {
  /**
   * Undefined where nothing is entered yet; a bullet where the entry is hidden.
   */
  character: string | undefined;
  /** The next digit goes here. */
  isActive: boolean;
  error: boolean;
}

/** One digit's box, which looks like a small text field. */
export function CodeCell({ character, isActive, error }: CodeCellProps) {
  const variant = useIsInContainer() ? 'default' : 'on-background';
  const { backgroundColor, corners } = useTextInputStyle({ size: 'lg', variant });
  // The active box is styled as focused, though it never takes the focus itself.
  const { border, caretColor } = useTextInputColors({ variant, error, isFocused: isActive });
  return (
    <View style={[styles.cell, corners, border, { backgroundColor }]}>
      {character && (
        <Text type="heading4" maxFontSizeMultiplier={1.5}>
          {character}
        </Text>
      )}
      {isActive && !character && (
        <Animated.View style={[styles.caret, blinking, { backgroundColor: caretColor }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, maxWidth: 64, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  caret: { width: 2, height: 24, borderRadius: 1 },
});
