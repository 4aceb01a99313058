import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { GlassTopBorder } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface GlassBorderProps {
  borderRadius: number;
  style?: StyleProp<ViewStyle>;
}

/** Light falls on the upper edge in a dark theme, and leaves a shadow on the lower one in a light theme. */
export const GlassBorder = memo(function GlassBorder({ borderRadius, style }: GlassBorderProps) {
  return (
    <GlassTopBorder
      borderRadius={borderRadius}
      style={[styles.edges, useIsDarkTheme() ? styles.litFromAbove : styles.shadedBelow, style]}
    />
  );
});

const styles = StyleSheet.create({
  edges: { borderColor: Foundation.color.grey['opacity-16'] },
  litFromAbove: {
    top: 0,
    bottom: -1,
    borderBottomColor: 'transparent',
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  shadedBelow: {
    top: 1,
    bottom: 0,
    borderTopColor: 'transparent',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
});
