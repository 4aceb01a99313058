/*
 * Draws a plain bordered block with a title and a note, for a tool that has no sample arguments to
 * draw its card from.
 */
import { Foundation } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

interface TodoBlockProps {
  title: string;
  note: string;
  /**
   * Both colours arrive resolved from the caller, as the block reads no theme of its own.
   */
  surface: string;
  surfaceBorder: string;
}

/** Stands for a card that there is nothing to show of. */
export const TodoBlock = ({ title, note, surface, surfaceBorder }: TodoBlockProps) => (
  <View style={[styles.block, { backgroundColor: surface, borderColor: surfaceBorder }]}>
    <Text textTransform="uppercase" tone="neutral" type="label3">
      TODO
    </Text>
    <Text type="editorial5">{title}</Text>
    <Text tone="neutral" type="body4">
      {note}
    </Text>
  </View>
);

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  block: { gap: spacing[2], padding: spacing[5], borderWidth: 1, borderRadius: borderRadius[5] },
});
