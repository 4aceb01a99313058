/*
 * Draws labels and level lines inside a chart's SVG. Both axes take the frame, scales and bounds
 * from the surrounding canvas through context, so they must stand inside a chart. The horizontal
 * axis divides its bounds evenly, whereas the vertical one asks for round values. The horizontal
 * scale already mirrors right-to-left languages, so only the vertical axis has to choose its side.
 */
import {
  isRightToLeft,
  readColor,
  typeStyle,
  useTextThemeRaw,
  useTheme,
} from '@frontend/design-system-core';
import { G, Line, Text as SvgText, type TextProps } from 'react-native-svg';
import { useChartDrawing } from './ChartCanvas';
import { niceTicks } from './niceTicks';

export interface SvgAxisProps {
  formatter: (value: number) => string;
  /** About how many labels there are. */
  count?: number;
}

const LABEL_GAP = 4;

function AxisLabel({ children, ...props }: Omit<TextProps, 'children'> & { children: string }) {
  const theme = useTheme();
  const { fontFamily, fontSize } = typeStyle('body4', useTextThemeRaw());
  return (
    <SvgText
      fill={readColor('TYPE&ICONS', theme, 'dimmed')}
      fontFamily={fontFamily}
      fontSize={fontSize}
      {...props}
    >
      {children}
    </SvgText>
  );
}

/** Labels below the drawing, evenly spread; it needs a lower inset of some 20 points. */
export function SvgXAxis({ formatter, count = 4 }: SvgAxisProps) {
  const { frame, x, xBounds } = useChartDrawing();
  const top = frame.top + frame.height + 16;
  // Four labels from 0 to 90 are 30 apart: 0, 30, 60 and 90. The lower limit keeps a count of 1
  // from dividing by zero.
  const step = (xBounds.max - xBounds.min) / Math.max(1, count - 1);
  // A flat series has a step of 0 and gets one label, as repeated values would also repeat the
  // keys.
  const values = step
    ? Array.from({ length: count }, (_, i) => xBounds.min + i * step)
    : [xBounds.min];
  // Labels within a point of an edge grow inwards, so that they don't run out of the frame. It
  // compares places, not values, and so holds for a mirrored axis too.
  const anchorOf = (place: number) => {
    if (place <= frame.left + 1) return 'start';
    return place >= frame.left + frame.width - 1 ? 'end' : 'middle';
  };
  return (
    <G>
      {values.map((value) => (
        <AxisLabel key={value} x={x(value)} y={top} textAnchor={anchorOf(x(value))}>
          {formatter(value)}
        </AxisLabel>
      ))}
    </G>
  );
}

/** Lines at round values, each with its label above it where the series ends. */
export function SvgYAxis({ formatter, count = 3 }: SvgAxisProps) {
  const { frame, y, yBounds } = useChartDrawing();
  const color = readColor('divider', useTheme(), 'DEFAULT');
  const right = frame.left + frame.width;
  // Time ends at the left edge in right-to-left languages, so the labels stand there and grow to
  // the right.
  const isRTL = isRightToLeft();
  return (
    <G>
      {niceTicks(yBounds, count).map((value) => (
        <G key={value}>
          <Line x1={frame.left} x2={right} y1={y(value)} y2={y(value)} stroke={color} />
          <AxisLabel
            x={isRTL ? frame.left : right}
            y={y(value) - LABEL_GAP}
            textAnchor={isRTL ? 'start' : 'end'}
          >
            {formatter(value)}
          </AxisLabel>
        </G>
      ))}
    </G>
  );
}
