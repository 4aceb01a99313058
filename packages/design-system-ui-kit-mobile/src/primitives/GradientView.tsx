import { Defs, LinearGradient, parseColor, Rect, Stop, Svg } from '@frontend/design-system-core';
import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Point {
  x: number;
  y: number;
}

// Phones ignore the opacity inside a stop's colour.
function stopColor(color: string) {
  const [red, green, blue, opacity] = parseColor(color);
  return { stopColor: `rgb(${red}, ${green}, ${blue})`, stopOpacity: opacity };
}

export interface GradientViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread unless given. */
  locations?: readonly number[];
  /** In shares of the view; from top to bottom unless given. */
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view filled with a linear gradient. */
export function GradientView({
  colors,
  locations,
  start = { x: 0, y: 0 },
  end = { x: 0, y: 1 },
  style,
  children,
}: GradientViewProps) {
  const id = useId();
  const evenly = (index: number) => index / Math.max(1, colors.length - 1);
  return (
    <View style={style}>
      <Svg aria-hidden width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
            {colors.map((color, index) => {
              const offset = locations?.[index] ?? evenly(index);
              return <Stop key={offset} offset={offset} {...stopColor(color)} />;
            })}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}
