/*
 * Draws a frame from three rows: corners joined by a top edge, two side edges, and corners joined
 * by a bottom edge. The corners keep their own size while the edges between them stretch, so the
 * frame follows its parent.
 */
import { Foundation } from '@frontend/design-system-core';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { ScanAreaCorner, type ScanAreaCornerProps } from './ScanAreaCorner';

export interface ScanAreaProps {
  /** Brightens the edges. */
  isComplete?: boolean;
  /**
   * A replacement must draw the top left corner when given no flips, and mirror itself for the
   * other three.
   */
  scanAreaCornerComponent?: ComponentType<ScanAreaCornerProps>;
  /** Of the straight edges. */
  borderWidth?: number;
  scanAreaTestID?: string;
}

const { grey, white } = Foundation.color;

/** Frames what a camera should see. It fills its parent, which needs at least 110 by 140 points. */
export function ScanArea({
  isComplete = false,
  scanAreaCornerComponent: Corner = ScanAreaCorner,
  borderWidth = 4,
  scanAreaTestID,
}: ScanAreaProps) {
  // Only the straight edges change with `isComplete`; the corners are white either way.
  const borderColor = isComplete ? white.pure : grey['opacity-24'];
  return (
    <LeftToRightView style={styles.filling} testID={scanAreaTestID}>
      <View style={styles.row}>
        <Corner borderColor={white.pure} />
        <View style={[styles.filling, { borderColor, borderTopWidth: borderWidth }]} />
        <Corner flipHorizontal borderColor={white.pure} />
      </View>
      <View style={[styles.row, styles.filling]}>
        <View style={{ borderColor, borderLeftWidth: borderWidth }} />
        <View style={{ borderColor, borderRightWidth: borderWidth }} />
      </View>
      <View style={styles.row}>
        <Corner flipVertical borderColor={white.pure} />
        <View style={[styles.filling, { borderColor, borderBottomWidth: borderWidth }]} />
        <Corner flipHorizontal flipVertical borderColor={white.pure} />
      </View>
    </LeftToRightView>
  );
}

/**
 * `space-between` pushes the two side edges apart; they have no content, and their border is all
 * that shows.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
