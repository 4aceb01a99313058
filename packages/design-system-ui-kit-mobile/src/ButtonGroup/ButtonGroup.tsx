import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layout, type LayoutProps } from '../Layout';

export interface ButtonGroupProps extends Omit<LayoutProps, 'children' | 'horizontal' | 'reverse'> {
  /** The main action first: it stands on top, or at the end of the row. Empty entries are skipped. */
  buttons: readonly ReactNode[];
  alignment?: 'stacked' | 'inline';
  /** Inline: equal shares of the row. Without it, each button starts from its own width. */
  itemFlex?: boolean;
}

/** The actions of a footer or a panel. */
export function ButtonGroup({
  buttons,
  alignment = 'stacked',
  itemFlex = true,
  spacingHorizontal,
  spacingVertical,
  ...layoutProps
}: ButtonGroupProps) {
  const isInline = alignment === 'inline';
  const inlineStyle = itemFlex ? styles.equalShare : styles.ownWidth;
  const boxes = buttons.map((button, index) =>
    button ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place in the group
      <View key={`button group item ${index}`} style={isInline ? inlineStyle : styles.stacked}>
        {button}
      </View>
    ) : null,
  );
  return (
    <Layout
      align="center"
      gap={5}
      justify="between"
      // Enlarged text makes buttons of their own width wider than the row.
      wrap={isInline && !itemFlex}
      {...layoutProps}
      horizontal={isInline}
      spacingHorizontal={spacingHorizontal ?? 9}
      spacingVertical={spacingVertical ?? 5}
    >
      {isInline ? boxes.reverse() : boxes}
    </Layout>
  );
}

const styles = StyleSheet.create({
  equalShare: { flex: 1 },
  ownWidth: { flexGrow: 1 },
  stacked: { width: '100%' },
});
