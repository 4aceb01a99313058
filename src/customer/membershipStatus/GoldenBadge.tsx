/*
 * Draws the membership badge at the corner of its parent. Without the redesign, a larger copy in
 * the main background colour lies beneath it as an outline; with the redesign, only the badge is
 * drawn.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import { useAgenticUIRedesignEnabled } from '../../base/betaTesting';
import type { GoldenSize } from './GoldenBorder';
import { BADGE_ASPECT_RATIO, GoldenVorlanPlusBadgeRevamped } from './goldenVorlanPlusBadgeRevamped';

const MEASURES: Record<GoldenSize, { width: number; overhang: number }> = {
  xxl: { width: 40, overhang: 2 },
  xl: { width: 24, overhang: 2 },
  lg: { width: 20, overhang: 2 },
  md: { width: 16, overhang: 2 },
  sm: { width: 12, overhang: 1 },
  xs: { width: 12, overhang: 1 },
};

/** Overhangs the lower right corner of its parent, such as a member's avatar. */
export function GoldenBadge({ size = 'lg' }: { size?: GoldenSize }) {
  const outlineColor = readColor('BG', useTheme(), 'main-bg');
  const hasOutline = !useAgenticUIRedesignEnabled();
  const { width, overhang } = MEASURES[size];
  // Keeps the proportions of the drawing: a width of 20 gives a height of about 22.3.
  const height = width / BADGE_ASPECT_RATIO;
  // The outline's box is larger by this much and shifted by half of it, so it reaches out equally
  // on each side. For lg the margin is 5: the box is 25 wide and starts 2.5 further left.
  const margin = width / 4;
  return (
    <View pointerEvents="none" style={[styles.corner, { right: -overhang, bottom: -overhang }]}>
      {hasOutline && (
        <View style={[styles.outline, { top: -margin / 2, left: -margin / 2 }]}>
          <GoldenVorlanPlusBadgeRevamped
            height={height + margin}
            tintColor={outlineColor}
            width={width + margin}
          />
        </View>
      )}
      <View>
        <GoldenVorlanPlusBadgeRevamped height={height} width={width} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute' },
  outline: { position: 'absolute' },
});
