/*
 * Draws a dashed line across the chart at a given height, ending in a badge with the price, and
 * with a second badge at its start if there is a label. The width of a badge is estimated from its
 * number of characters, not measured. Both components are memoized on plain strings and numbers,
 * so a marker that stays the same isn't rendered again just because its chart is.
 */
import { typeStyle, useAppDimensions, useTextThemeRaw } from '@frontend/design-system-core';
import { memo } from 'react';
import { Line, Rect, Text } from 'react-native-svg';

interface BadgeLook {
  color: string;
  background?: string;
}

interface SideBadgeProps extends BadgeLook {
  x: number;
  /**
   * The middle of the badge, not its top: the box, 15 high, begins 8 above it.
   */
  y: number;
  text: string;
}

interface LabeledMarkerProps extends BadgeLook {
  y: number;
  priceText: string;
  labelText?: string;
}

const CHARACTER_WIDTH = 6;
const START = 12;

export const SideBadge = memo(function SideBadge(props: SideBadgeProps) {
  const { x, y, text, color, background = '#252331' } = props;
  // "Target" has 6 characters, which makes 6 * 6 + 2 = 38.
  const width = text.length * CHARACTER_WIDTH + 2;
  const { fontFamily } = typeStyle('body4', useTextThemeRaw());
  return (
    <>
      <Rect fill={background} height={15} rx={4} width={width} x={x} y={y - 8} />
      <Text
        alignmentBaseline="middle"
        fill={color}
        fontFamily={fontFamily}
        fontSize={10}
        textAnchor="middle"
        x={x + width / 2}
        y={y}
      >
        {text}
      </Text>
    </>
  );
});

/** Where the price's badge begins; a long one may leave no room for the line before it. */
const getMarkerEnd = (priceText: string, width: number): number =>
  width - priceText.length * CHARACTER_WIDTH - 28;

/** A price that matters, as a line through the chart. */
export const LabeledMarker = memo(function LabeledMarker(props: LabeledMarkerProps) {
  const { y, priceText, labelText, ...look } = props;
  // Counts from the width of the window, so the chart is expected to span it. At 390 wide,
  // "$67,000" with its 7 characters begins at 390 - 42 - 28 = 320.
  const end = getMarkerEnd(priceText, useAppDimensions().width);
  return (
    <>
      {end > 0 && (
        <Line
          stroke={look.color}
          strokeDasharray={[3, 2]}
          strokeWidth={1}
          x1={START}
          x2={end}
          y1={y}
          y2={y}
        />
      )}
      {labelText && <SideBadge {...look} text={labelText} x={START} y={y} />}
      <SideBadge {...look} text={priceText} x={end} y={y} />
    </>
  );
});
