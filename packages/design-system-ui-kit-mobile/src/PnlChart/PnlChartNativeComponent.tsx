import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { seriesBounds } from '../primitives';
import { ChartCanvas, type ChartDrawing } from '../SvgChart/ChartCanvas';
import { type ChartEntry, hasValue } from '../SvgChart/ChartEntry';
import { ChartStroke } from '../SvgChart/ChartStroke';
import { areaPath, linePath, toPieces } from '../SvgChart/chartPaths';
import { linearCurve } from '../SvgChart/curves';
import { LevelLine } from '../SvgChart/LevelLine';
import { useChartSummary } from '../SvgChart/useChartSummary';
import { useFormatChartEntry } from '../SvgChart/useFormatChartEntry';

export interface PnlChartNativeProps {
  /** Profits, and losses below 0, in time order, oldest first. */
  dataPoints: readonly ChartEntry[];
  positiveColor: string;
  negativeColor: string;
  style?: StyleProp<ViewStyle>;
}

const INSETS = { top: 8, bottom: 8 };
const HALF_STROKE = 1;

/** A line that changes its colour where profit turns into loss, with its area towards zero. */
export function PnlChartNative({
  dataPoints,
  positiveColor,
  negativeColor,
  style,
}: PnlChartNativeProps) {
  const summary = useChartSummary(dataPoints, useFormatChartEntry());
  const signId = useId();
  const valid = dataPoints.filter(hasValue);

  const draw = ({ frame, x, y }: ChartDrawing) => {
    const pieces = toPieces(dataPoints, x, y);
    const bottom = frame.top + frame.height + INSETS.bottom;
    // A line that lies on zero is no loss, so the colour turns just below its stroke.
    const zero = (y(0) + HALF_STROKE) / bottom;
    const stops = [
      [0, positiveColor],
      [zero, positiveColor],
      [zero, negativeColor],
      [1, negativeColor],
    ] as const;
    return (
      <>
        <Defs>
          <LinearGradient
            id={signId}
            gradientUnits="userSpaceOnUse"
            x1={0}
            y1={0}
            x2={0}
            y2={bottom}
          >
            {stops.map(([offset, color], index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two stops share a place and a third its colour
              <Stop key={index} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Path d={areaPath(pieces, linearCurve, y(0))} fill={`url(#${signId})`} fillOpacity={0.16} />
        <LevelLine y={y(0)} width={frame.left + frame.width} />
        <ChartStroke d={linePath(pieces, linearCurve)} stroke={`url(#${signId})`} />
      </>
    );
  };
  return (
    <ChartCanvas
      xBounds={seriesBounds(valid.map((entry) => entry.x))}
      yBounds={seriesBounds([0, ...valid.map((entry) => entry.y)])}
      isEmpty={valid.length === 0}
      insets={INSETS}
      accessibilityLabel={summary}
      style={style}
      draw={draw}
    />
  );
}
