/*
 * Draws the round button that brings the reader back to the latest message. It holds no state: the
 * list decides when it is shown and what a tap does. Its face is a blur tinted with the chat's
 * background color, so it fits the theme and still lets the messages show through.
 */
import { Foundation, readColor, useTheme, withOpacity } from '@frontend/design-system-core';
import { ArrowDown } from '@frontend/design-system-icons';
import {
  BlurView,
  Touchable,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { useTranslation } from '../texts';

/**
 * At 1 the tint would cover the blur entirely; at 0 the blur would have no color of its own.
 */
const TINT_STRENGTH = 0.6;

export const useChatInputBackgroundColor = () => useScreenBackgroundColor({ tone: 'primary' });

interface ArrowDownButtonProps {
  onTapScrollDown: () => void;
}

export function ArrowDownButton({ onTapScrollDown }: ArrowDownButtonProps) {
  const { t } = useTranslation();
  const backgroundColor = withOpacity(useChatInputBackgroundColor(), TINT_STRENGTH);
  const borderColor = readColor('container', useTheme(), 'border');
  return (
    <Touchable
      accessibilityLabel={t('TRADE_CHAT_AI.CHAT.LATEST')}
      activeOpacity={1}
      activeScale={0.9}
      hitSlop={Foundation.spacing[3]}
      onPress={onTapScrollDown}
    >
      <BlurView intensity={80} style={[styles.face, { backgroundColor, borderColor }]}>
        <ArrowDown size="sm" tone="neutral" />
      </BlurView>
    </Touchable>
  );
}

/**
 * `overflow` must stay hidden, or the blur would be drawn as a square past the rounded corners.
 */
const styles = StyleSheet.create({
  face: {
    padding: Foundation.spacing[3],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 24,
    overflow: 'hidden',
  },
});
