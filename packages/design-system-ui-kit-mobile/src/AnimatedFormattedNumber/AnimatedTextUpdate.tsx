import { Foundation, useAppDimensions, WINDOW_WIDTH } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { nativeViews } from '../nativeViews';
import { clamp } from '../primitives/clamp';
import type { NativeAnimatedTextUpdateProps } from './NativeAnimatedTextUpdate';

export interface AnimatedTextUpdateProps
  extends Omit<NativeAnimatedTextUpdateProps, 'children' | 'maxFontSizeMultiplier' | 'style'> {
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

/** In parts of the font's size. */
const DIGIT_WIDTH = 0.62;
const SEPARATOR_WIDTH = 0.3;

/** How far the phone may enlarge a line that can't wrap, before its last digits are cut off. */
function useGrowth(text: string, fontSize = 16): number {
  const room = useAppDimensions().width - 2 * Foundation.spacing[5] - sideSpacing;
  const digits = text.replace(/[.,\s]/g, '').length;
  const width = DIGIT_WIDTH * digits + SEPARATOR_WIDTH * (text.length - digits);
  return clamp(room / (width * fontSize), 1, MAX_FONT_SIZE_MULTIPLIER);
}

/** Text whose changes are animated. An unseen copy gives it its size and speaks for it. */
export function AnimatedTextUpdate({ style, ...rest }: AnimatedTextUpdateProps) {
  const flatStyle: TextStyle = StyleSheet.flatten([styles.clip, style]);
  const maxFontSizeMultiplier = useGrowth(rest.text, flatStyle.fontSize);
  return (
    <NativeAnimatedTextUpdate {...rest} {...{ maxFontSizeMultiplier }} style={flatStyle}>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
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
