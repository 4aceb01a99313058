/*
 * Draws a list of price points as an SVG line with a gradient fill below it. The points are spread
 * evenly over the width by their index, not by time, while their heights come from the shared
 * price scale.
 */
import type { ChartPoint } from '@frontend/asset-stats';
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import type { PriceScale } from '../line/priceScale';
import { useGradientProps } from './useGradientProps';

interface PriceHistoryProps {
  points: readonly ChartPoint[];
  scale: PriceScale;
  width: number;
  color: string;
}

/** Drawn on the target line's own scale, so that the line crosses it at its true price. */
export function PriceHistory({ points, scale, width, color }: PriceHistoryProps) {
  const { height, scaleControls } = scale;
  const { start, end } = useGradientProps(color);
  // The id is used inside url(#…), where characters such as colons could break the reference, so
  // only word characters are kept.
  const id = useId().replace(/\W/g, '');
  // With a single point the division by length - 1 below would be 0 / 0.
  if (points.length < 2) return null;

  const corners = points.map(({ value }, index) => {
    const x = (index / (points.length - 1)) * width;
    return `${x.toFixed(1)},${scaleControls.price2Position(value).toFixed(1)}`;
  });
  const line = `M${corners.join('L')}`;
  return (
    <Svg height={height} width={width}>
      <Defs>
        <LinearGradient id={id} x1="0" x2="0" y1="0" y2="1">
          <Stop {...start} />
          <Stop {...end} />
        </LinearGradient>
      </Defs>
      <Path d={`${line}V${height}H0Z`} fill={`url(#${id})`} />
      <Path d={line} fill="none" stroke={color} strokeLinejoin="round" strokeWidth={1.5} />
    </Svg>
  );
}
