/*
 * Draws a titled, bordered box in the theme's colours, with optional content below the title. The
 * unsupported block and the progress timeline are built on it.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What the chat itself has to say, as opposed to the agent. */
export function BorderedBlock({ title, children }: { title: string; children?: ReactNode }) {
  const theme = useTheme();
  // Colours depend on the current theme and so are read on render, while the fixed measures stay
  // in the style sheet.
  const backgroundColor = readColor('BG', theme, 'card-bg-on-main');
  const borderColor = readColor('divider', theme, 'DEFAULT');
  return (
    <View style={[styles.block, { backgroundColor, borderColor }]}>
      <Text type="label2">{title}</Text>
      {children}
    </View>
  );
}

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  block: {
    maxWidth: '95%',
    padding: spacing[5],
    gap: spacing[3],
    borderWidth: 1,
    borderRadius: borderRadius[6],
  },
});
