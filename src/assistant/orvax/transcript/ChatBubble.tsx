/*
 * Draws one message, with `variant` choosing both the text style and the container. Content given
 * as `children` replaces the text entirely, including its type and tone.
 */
import { Foundation, useCoreColors, useIsDarkTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Its keys define the allowed variants. `styles` below must have an entry for each of them,
 * because it is indexed with the same value.
 */
const TEXT_STYLES = {
  user: { type: 'body1', tone: 'inverted' },
  assistant: { type: 'body1', tone: 'primary' },
  system: { type: 'body3', tone: 'neutral' },
} as const;

export interface ChatBubbleProps {
  variant: keyof typeof TEXT_STYLES;
  /**
   * Used only if `children` is null or undefined; `false` counts as content and leaves the bubble
   * empty.
   */
  text?: string;
  /** In place of the text. */
  children?: ReactNode;
}

export function ChatBubble({ variant, text, children }: ChatBubbleProps) {
  const { grey } = useCoreColors();
  // The customer's bubble is dark in both themes.
  const isLightOnDark = useIsDarkTheme() && variant === 'user';
  // For a user bubble the tone is 'inverted' in the light theme and 'primary' in the dark one.
  const look = TEXT_STYLES[variant];
  return (
    <View style={[styles[variant], variant === 'user' && { backgroundColor: grey[1100] }]}>
      {children ?? (
        <Text selectable type={look.type} tone={isLightOnDark ? 'primary' : look.tone}>
          {text}
        </Text>
      )}
    </View>
  );
}

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  user: {
    maxWidth: '92%',
    paddingHorizontal: spacing[5],
    paddingVertical: spacing[4],
    borderRadius: borderRadius[6],
    borderBottomRightRadius: borderRadius[3],
  },
  assistant: { maxWidth: '100%' },
  system: { maxWidth: '100%' },
});
