/*
 * Shows a shimmering row while an answer is awaited, and presents it to screen readers as
 * progress.
 */
import { useTypeStyle } from '@frontend/design-system-core';
import { View } from 'react-native';
import { ShimmerText } from '../../components/ShimmerText';
import { useTranslation } from '../texts';
import { ChatRow } from './ChatRow';
import { defaultShimmerColors, textSizes } from './shimmer';

const { fontSize, height } = textSizes.md;
/**
 * An estimate, since the shimmer is given its width up front: "Thinking…" has 9 characters, so it
 * gets 9 × 9 = 81. A longer translation widens it in step.
 */
const CHARACTER_WIDTH = 9;

/** Stands where the answer will. */
export function ThinkingRow() {
  const { t } = useTranslation();
  const { fontFamily } = useTypeStyle('body1');
  const text = t('ORVAX_CHAT.THINKING');
  return (
    <ChatRow align="left" animateExiting={false} animateLayout={false}>
      <View accessibilityLabel={text} accessibilityRole="progressbar">
        <ShimmerText
          colors={defaultShimmerColors}
          height={height}
          style={{ fontFamily, fontSize, lineHeight: height }}
          width={text.length * CHARACTER_WIDTH}
        >
          {text}
        </ShimmerText>
      </View>
    </ChatRow>
  );
}
