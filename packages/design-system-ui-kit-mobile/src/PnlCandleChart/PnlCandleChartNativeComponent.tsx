/*
 * Draws candles as SVG shapes on a shared chart canvas. The canvas gets the bounds of the data and
 * calls `draw` with a frame and a scale for values; `draw` then places each candle by its index
 * and merges the shapes into one path for gains and one for losses. A summary of the closing
 * values serves as the spoken label.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { seriesBounds } from '../primitives';
import { layOutBars } from '../SvgChart/bars';
import { ChartCanvas, type ChartDrawing } from '../SvgChart/ChartCanvas';
import { useChartSummary } from '../SvgChart/useChartSummary';
import { useFormatChartEntry } from '../SvgChart/useFormatChartEntry';

/** How profit and loss moved within a span of time. */
export interface PnlCandle {
  /** The start of the span in Unix seconds. */
  x: number;
  open: number;
  high: number;
  low: number;
  close: number;
}

export interface PnlCandleChartNativeProps {
  /** In time order, oldest first. */
  dataPoints: readonly PnlCandle[];
  positiveColor: string;
  negativeColor: string;
  style?: StyleProp<ViewStyle>;
}

const INSETS = { top: 4, bottom: 4 };
const WICK_WIDTH = 1.5;

/** A candle from open to close on its wick from low to high; no thinner than a line. */
function candlePath(
  { open, high, low, close }: PnlCandle,
  center: number,
  width: number,
  y: (value: number) => number,
): string {
  // Higher values have a smaller `y`, so the body starts at the larger of open and close,
  // whichever way the candle went.
  const top = y(Math.max(open, close));
  // With open equal to close the body would have no height and vanish; it gets 1.5 instead,
  // measured downwards from `top`.
  const height = Math.max(WICK_WIDTH, y(Math.min(open, close)) - top);
  // Each box starts with an absolute `M`, so boxes can be joined into one string. For example,
  // `box(10, 20, 4, 6)` gives `M10,20h4v6h-4Z`.
  const box = (left: number, from: number, across: number, down: number) =>
    `M${left},${from}h${across}v${down}h${-across}Z`;
  return (
    box(center - WICK_WIDTH / 2, y(high), WICK_WIDTH, y(low) - y(high)) +
    box(center - width / 2, top, width, height)
  );
}

export function PnlCandleChartNative({
  dataPoints,
  positiveColor,
  negativeColor,
  style,
}: PnlCandleChartNativeProps) {
  const closes = dataPoints.map(({ x, close }) => ({ x, y: close }));
  const summary = useChartSummary(closes, useFormatChartEntry());
  const isRTL = isRightToLeft();

  const draw = ({ frame, y }: ChartDrawing) => {
    const { barWidth, centerOf } = layOutBars(dataPoints.length, frame);
    // A candle that closes where it opened counts as a gain. From right to left the slots are
    // mirrored: of 5 candles, index 0 goes to slot 4 and index 4 to slot 0, so the oldest stands
    // at the right.
    const candles = dataPoints.map((candle, index) => ({
      isGain: candle.close >= candle.open,
      path: candlePath(
        candle,
        centerOf(isRTL ? dataPoints.length - 1 - index : index),
        barWidth,
        y,
      ),
    }));
    // Two paths are enough for any number of candles; a side without candles gets an empty string.
    const pathOf = (isGain: boolean) =>
      candles
        .filter((candle) => candle.isGain === isGain)
        .map(({ path }) => path)
        .join('');
    return (
      <>
        <Path d={pathOf(true)} fill={positiveColor} />
        <Path d={pathOf(false)} fill={negativeColor} />
      </>
    );
  };
  // The value bounds come from highs and lows rather than closes, so that the wicks fit in as
  // well.
  return (
    <ChartCanvas
      xBounds={seriesBounds(dataPoints.map(({ x }) => x))}
      yBounds={seriesBounds(dataPoints.flatMap(({ high, low }) => [high, low]))}
      isEmpty={dataPoints.length === 0}
      insets={INSETS}
      accessibilityLabel={summary}
      style={style}
      draw={draw}
    />
  );
}
