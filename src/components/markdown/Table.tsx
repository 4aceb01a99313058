// biome-ignore-all lint/suspicious/noArrayIndexKey: text grows at its end, so a place keeps its piece
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { Tokens } from 'marked';
import { type ReactNode, use } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MarkdownContext } from './context';
import { Runs } from './Inline';

/**
 * Widths are estimated from the number of characters, since nothing is measured before drawing.
 * The two limits below keep short columns readable and make long cells wrap.
 */
const CHARACTER_WIDTH = 8;
const NARROWEST = 56;
const WIDEST = 200;

/** Rows are drawn one by one, so that a column's cells need their common width beforehand. */
const getColumnWidths = ({ header, rows }: Tokens.Table): number[] =>
  header.map((_, column) => {
    // A row without this cell counts as 0. The length is that of the markdown source, so `**a**`
    // counts as 5 and a link counts with its address.
    const lengths = [header, ...rows].map((row) => row[column]?.text.length ?? 0);
    // 25 characters make 25 * 8 = 200 before padding, so from there on a column is held at
    // `WIDEST`.
    const width = Math.max(...lengths) * CHARACTER_WIDTH + 2 * Foundation.spacing[3];
    return Math.min(WIDEST, Math.max(NARROWEST, width));
  });

/** Scrolls sideways where it is wider than the screen. */
export const TableFrame = ({ children }: { children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={styles.filling}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.scroller}
  >
    <View role="table" style={styles.filling}>
      {children}
    </View>
  </ScrollView>
);

/**
 * Builds head and body from the same `widths`, which is what lines up the columns of separate
 * rows. A `table` rule may then take over the frame around them.
 */
export function MarkdownTable({ table }: { table: Tokens.Table }) {
  const { rules } = use(MarkdownContext);
  const { fontScale } = useWindowDimensions();
  // Scaled after the limits, so that these grow with the font as well: at a scale of 1.5 the
  // widest column is 300.
  const widths = getColumnWidths(table).map((width) => width * fontScale);
  const borderColor = readColor('divider', useTheme(), 'DEFAULT');
  // Right alignment in the markdown is taken as the sign of a numeric column; centred columns are
  // drawn like left ones.
  const isNumeric = (column: number) => table.align[column] === 'right';

  // Given directly to `rows.map`, whose index becomes the key. The head's 0 doesn't clash with the
  // first row's, as they have different parents.
  const renderRow = (cells: Tokens.TableCell[], key: number) => (
    <View key={key} role="row" style={[styles.row, { borderColor }]}>
      {cells.map((cell, column) => (
        <View
          key={`${column}-${cell.header}`}
          role={cell.header ? 'columnheader' : 'cell'}
          style={[styles.cell, { width: widths[column] }]}
        >
          <Text
            selectable
            textAlign={isNumeric(column) ? 'right' : undefined}
            tone={cell.header ? 'neutral' : 'primary'}
            type={cell.header ? 'label3' : 'body2'}
          >
            <Runs tokens={cell.tokens} />
          </Text>
        </View>
      ))}
    </View>
  );

  const parts = [
    <Animated.View key="thead" role="rowgroup">
      {renderRow(table.header, 0)}
    </Animated.View>,
    <View key="tbody" role="rowgroup">
      {table.rows.map(renderRow)}
    </View>,
  ];
  // A rule gets the bare parts, without the scrolling and the `table` role of `TableFrame`, so it
  // has to supply those itself.
  return rules?.table ? (
    rules.table({ type: 'table', key: 'table' }, parts)
  ) : (
    <TableFrame>{parts}</TableFrame>
  );
}

/**
 * Cells may grow but not shrink: a narrow table fills the frame, and a wide one overflows and
 * scrolls.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0, maxWidth: '100%' },
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth },
  filling: { flexGrow: 1 },
  cell: { flexGrow: 1, flexShrink: 0, padding: Foundation.spacing[3] },
});
