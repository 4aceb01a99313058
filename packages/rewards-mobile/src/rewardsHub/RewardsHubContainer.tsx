/*
 * Draws the rounded surface that larger cards put their content on. The size picks one corner
 * radius, which goes to both the surface and the optional glass border so that their curves match.
 * That border comes after the children and therefore lies over them.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { useContainerBackgroundColor } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlassBorder } from './cardBig/GlassBorder';
import { type RewardsHubCardSize, rewardsHubSizeBorderRadiusMap } from './cardSizes';

interface RewardsHubContainerProps {
  size: RewardsHubCardSize;
  withGlassBorder?: boolean;
  withInnerShadow?: boolean;
  /** In layout points. The card grows beyond it rather than cut off large text. */
  height?: number;
  children: ReactNode;
}

/** The surface of the hub's larger cards, which clips their pictures. */
export function RewardsHubContainer({
  size,
  withGlassBorder = false,
  withInnerShadow = true,
  height,
  children,
}: RewardsHubContainerProps) {
  // Hidden overflow cuts the children to this radius.
  const borderRadius = rewardsHubSizeBorderRadiusMap[size];
  const backgroundColor = useContainerBackgroundColor();
  // Drawn as an inset shadow one point wide, which takes no room from the content as a real border
  // would.
  const edge = readColor('container', useTheme(), 'border');
  return (
    <View
      style={[
        styles.card,
        { minHeight: height, borderRadius, backgroundColor },
        withInnerShadow && { boxShadow: `inset 0px 0px 0px 1px ${edge}` },
      ]}
    >
      {children}
      {withGlassBorder && <GlassBorder borderRadius={borderRadius} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden', borderCurve: 'continuous' } });
