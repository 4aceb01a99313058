/*
 * Draws a level line in the given colour, else in the theme's dimmed one. Dashes of 0.01 with
 * round ends show as dots 1.5 wide, one about every 5 points.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Line } from 'react-native-svg';

/** A dotted line that carries a level across a chart. */
export function LevelLine({ y, width, color }: { y: number; width: number; color?: string }) {
  const dimmed = readColor('TYPE&ICONS', useTheme(), 'dimmed');
  return (
    <Line
      x1={0}
      x2={width}
      y1={y}
      y2={y}
      stroke={color ?? dimmed}
      strokeOpacity={0.64}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeDasharray={[0.01, 5]}
    />
  );
}
