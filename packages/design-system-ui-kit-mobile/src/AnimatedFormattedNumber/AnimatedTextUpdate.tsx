import { Foundation, WINDOW_WIDTH } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { nativeViews } from '../nativeViews';
import type { NativeAnimatedTextUpdateProps } from './NativeAnimatedTextUpdate';

export interface AnimatedTextUpdateProps
  extends Omit<NativeAnimatedTextUpdateProps, 'children' | 'style'> {
  style: StyleProp<TextStyle>;
}

const { NativeAnimatedTextUpdate } = nativeViews;

const NARROW_WINDOW = 360;
const sideSpacing = WINDOW_WIDTH <= NARROW_WINDOW ? Foundation.spacing[3] : Foundation.spacing[5];

/** Room beside the text, into which longer numbers grow. */
const spacingBeside = (align: AnimatedTextUpdateProps['align']): TextStyle => {
  if (align === 'center') return { paddingHorizontal: Foundation.spacing[3] };
  return align === 'right' ? { paddingLeft: sideSpacing } : { paddingRight: sideSpacing };
};

/** Text whose changes are animated. An unseen copy gives it its size and speaks for it. */
export function AnimatedTextUpdate({ style, ...rest }: AnimatedTextUpdateProps) {
  const flatStyle = StyleSheet.flatten([styles.clip, style]);
  return (
    <NativeAnimatedTextUpdate {...rest} style={flatStyle}>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        style={[spacingBeside(rest.align), flatStyle, styles.unseen]}
      >
        {rest.text}
      </Text>
    </NativeAnimatedTextUpdate>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  unseen: { backgroundColor: 'transparent', color: 'rgba(255,255,255,0)' },
});
