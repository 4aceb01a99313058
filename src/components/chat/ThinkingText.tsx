/*
 * Draws one line of shimmering text in a box whose size is worked out from the number of
 * characters, not measured. The wrapping view carries the text as its label and the role of a
 * progress bar.
 */
import { useTypeStyle } from '@frontend/design-system-core';
import { useWindowDimensions, View } from 'react-native';
import { ShimmerText } from '../ShimmerText';
import { defaultShimmerColors, textSizes } from './shimmer';

const { fontSize, height } = textSizes.md;
const CHARACTER_WIDTH = 9;

/** Says what goes on until an answer's first words are there. */
export function ThinkingText({ children }: { children: string }) {
  const { fontFamily } = useTypeStyle('body1');
  // The box grows with the system's font size: 8 characters at a scale of 1.5 get 8 * 9 * 1.5 =
  // 108 by 36.
  const { fontScale } = useWindowDimensions();
  return (
    <View accessibilityLabel={children} accessibilityRole="progressbar">
      <ShimmerText
        colors={defaultShimmerColors}
        height={height * fontScale}
        style={{ fontFamily, fontSize, lineHeight: height }}
        width={children.length * CHARACTER_WIDTH * fontScale}
      >
        {children}
      </ShimmerText>
    </View>
  );
}
