/*
 * Draws a gradient outline over its parent. Layout reports the view's size, which is kept in
 * state, and the render that follows strokes an SVG rectangle fitted to it. Nothing is drawn
 * before the first layout, nor while a side is no longer than the border is wide.
 */
import { useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export interface GradientBorderProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. */
  locations: readonly number[];
  /** In degrees: 0 points up, 90 to the right. */
  angle: number;
  borderWidth: number;
  borderRadius: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The ends of a line of length 1 through the middle, in shares of the box with y growing
 * downwards: 90 degrees runs from (0, 0.5) to (1, 0.5).
 */
function pointsOf(angle: number) {
  const radians = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(radians) / 2, -Math.cos(radians) / 2];
  return { x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y };
}

/** Only the border is painted, and lies over what fills the same parent. */
export function GradientBorder({
  colors,
  locations,
  angle,
  borderWidth,
  borderRadius,
  style,
}: GradientBorderProps) {
  const id = useId();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  // The line is drawn on both sides of the shape's edge.
  const inset = borderWidth / 2;
  // The radius of the stroke's middle line, which lies half a border inside the outer edge. On a
  // 100 by 40 box, a radius of 999 is first cut to 20, and a border of 2 leaves 19.
  const radius = Math.max(0, Math.min(borderRadius, width / 2, height / 2) - inset);
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.clip, style]}
    >
      {width > borderWidth && height > borderWidth && (
        <Svg aria-hidden height={height} width={width}>
          <Defs>
            <LinearGradient id={id} {...pointsOf(angle)}>
              {colors.map((color, index) => (
                <Stop key={locations[index]} offset={locations[index]} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          <Rect
            fill="none"
            height={height - borderWidth}
            rx={radius}
            stroke={`url(#${id})`}
            strokeWidth={borderWidth}
            width={width - borderWidth}
            x={inset}
            y={inset}
          />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
