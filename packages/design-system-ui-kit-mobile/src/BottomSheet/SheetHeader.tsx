/*
 * Draws the upper end of a sheet: the drag handle and, below it, a row with the title and
 * description between two side slots. The row appears only if there is something to put in it. A
 * button on either side also changes how the title is drawn.
 */
import { Foundation } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InfoContentTitle } from '../InfoContent/members';
import { Text } from '../Text';
import { DragHandle } from './DragHandle';
import { BOTTOM_SHEET_SPACING } from './sheetContext';

export interface SheetHeaderProps {
  title?: string;
  description?: string;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  /**
   * The three dangerous styles are applied after the header's own and can override its layout,
   * including the equal sides that center the title.
   */
  dangerous_headerCenterStyle?: StyleProp<ViewStyle>;
  dangerous_headerLeftStyle?: StyleProp<ViewStyle>;
  dangerous_headerRightStyle?: StyleProp<ViewStyle>;
}

/** The title of every sheet and dialog, unless buttons beside it make the row a nav bar. */
const Title = ({ title, hasButtons }: { title: string; hasButtons: boolean }) =>
  hasButtons ? (
    <Text accessibilityRole="header" textAlign="center" type="heading5">
      {title}
    </Text>
  ) : (
    <InfoContentTitle textAlign="center" title={title} />
  );

export function SheetHeader({
  title,
  description,
  headerLeft,
  headerRight,
  dangerous_headerCenterStyle,
  dangerous_headerLeftStyle,
  dangerous_headerRightStyle,
}: SheetHeaderProps) {
  // An empty string counts as missing. With nothing to show, the row's padding goes too and only
  // the handle remains.
  const isEmpty = !title && !description && !headerLeft && !headerRight;
  return (
    <View>
      <DragHandle />
      {!isEmpty && (
        <View style={styles.row}>
          <View style={[styles.side, dangerous_headerLeftStyle]}>{headerLeft}</View>
          <View style={[styles.center, dangerous_headerCenterStyle]}>
            {title ? <Title hasButtons={Boolean(headerLeft || headerRight)} title={title} /> : null}
            {Boolean(description) && (
              <Text textAlign="center" tone="neutral" type="body2">
                {description}
              </Text>
            )}
          </View>
          <View style={[styles.side, styles.right, dangerous_headerRightStyle]}>{headerRight}</View>
        </View>
      )}
    </View>
  );
}

/**
 * Both sides are rendered even when one is empty, so a lone button doesn't push the title off
 * center. The center may shrink, which lets a long title wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Foundation.spacing[BOTTOM_SHEET_SPACING],
    paddingVertical: Foundation.spacing[4],
  },
  // Equal shares on both sides keep the title in the middle.
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  center: { flexShrink: 1, gap: Foundation.spacing[1], paddingHorizontal: Foundation.spacing[3] },
});
