import { readColor, useCoreColors, useIsDarkTheme, useTheme } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** The place of a container in a joined stack; none when it stands alone. */
export type ContainerPosition = 'top' | 'mid' | 'bottom';

interface BorderProps {
  /** The corner radius of the view that the border lies over. */
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

interface PositionedBorderProps extends BorderProps {
  position?: ContainerPosition;
}

const noTop: ViewStyle = { borderTopWidth: 0 };
const noBottom: ViewStyle = { borderBottomWidth: 0 };
const noTopAndBottom: ViewStyle = { ...noTop, ...noBottom };

/** The light upper edge of a glass surface; its parent clips the other three sides. */
export const GlassTopBorder = ({ borderRadius = 0, style }: BorderProps) => (
  <View
    pointerEvents="none"
    style={[styles.border, styles.topEdge, { borderRadius: borderRadius + 1 }, style]}
  />
);

const proEdges = { top: noBottom, mid: noTopAndBottom, bottom: noTop };

/** The thin outline of containers in the Pro flavour, lit from above in dark themes. */
export function ProBorder({ borderRadius = 0, position, style }: PositionedBorderProps) {
  const { grey } = useCoreColors();
  const isDark = useIsDarkTheme();
  const edges = position && proEdges[position];
  return (
    <>
      <View
        pointerEvents="none"
        style={[
          styles.border,
          styles.fill,
          { borderColor: grey['opacity-16'], borderRadius: borderRadius - 1 },
          edges,
          style,
        ]}
      />
      {isDark && (
        <GlassTopBorder
          borderRadius={borderRadius}
          style={[{ borderColor: grey['opacity-24'] }, edges, style]}
        />
      )}
    </>
  );
}

// Unlike the Pro border, this one keeps all edges for "mid" and none of the joints without a position.
const outlinedEdges = { top: noBottom, mid: undefined, bottom: noTop };

export function OutlinedBorder({ borderRadius = 0, position, style }: PositionedBorderProps) {
  const borderColor = readColor('container', useTheme(), 'border');
  const edges = position ? outlinedEdges[position] : noTopAndBottom;
  return (
    <View
      pointerEvents="none"
      style={[styles.border, styles.fill, { borderColor, borderRadius }, edges, style]}
    />
  );
}

export const ButtonBorder = (style: { borderColor: string; borderRadius: number }) => (
  <View pointerEvents="none" style={[styles.border, styles.fill, style]} />
);

const styles = StyleSheet.create({
  border: { position: 'absolute', borderWidth: 1, borderCurve: 'continuous' },
  fill: { top: 0, right: 0, bottom: 0, left: 0 },
  topEdge: { top: 0, right: -1, bottom: -1, left: -1, borderColor: '#ffffff33' },
});
