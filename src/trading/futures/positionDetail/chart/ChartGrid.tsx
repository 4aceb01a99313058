import { typeStyle, useTextThemeRaw } from '@frontend/design-system-core';
import type { FuturesCandle } from '@frontend/futures-handlers';
import { Line, Text } from 'react-native-svg';

interface ChartGridProps {
  /** The prices that have a line. */
  ticks: readonly number[];
  scaleY: (price: number) => number;
  chartWidth: number;
  height: number;
  chartCandles: readonly FuturesCandle[];
  isLoading: boolean;
  formatPrice: (price: number) => string;
}

/** The candles' part of the width; the rest is for the prices. */
const CANDLES_SHARE = 0.8;
const MOST_TIME_LINES = 6;
const LABEL_WIDTH = 50;
const FONT_SIZE = 10;

/** Estimated, since a text of this kind can't be measured. "67 000 $US" needs more than the usual. */
const widthOf = (label: string) => Math.max(LABEL_WIDTH, label.length * FONT_SIZE * 0.6);
const LINE = { stroke: '#2A2A2A', strokeDasharray: [4, 2], strokeWidth: 1 };

export const slotWidth = (chartWidth: number, count: number): number =>
  count === 0 ? 1 : (chartWidth * CANDLES_SHARE) / count;

/** The places of the candles through which a line goes. */
function placesOfTimeLines(count: number): number[] {
  const step = Math.max(1, Math.floor(count / MOST_TIME_LINES));
  return Array.from({ length: Math.ceil(count / step) }, (_, index) => index * step);
}

export function ChartGrid({
  ticks,
  scaleY,
  chartWidth,
  height,
  chartCandles,
  isLoading,
  formatPrice,
}: ChartGridProps) {
  const slot = slotWidth(chartWidth, chartCandles.length);
  const { fontFamily } = typeStyle('body4', useTextThemeRaw());
  return (
    <>
      {ticks.map((tick) => (
        <Line key={tick} {...LINE} x1={0} x2={chartWidth} y1={scaleY(tick)} y2={scaleY(tick)} />
      ))}
      {!isLoading &&
        ticks.map((tick) => (
          <Text
            alignmentBaseline="middle"
            fill="#8E8E93"
            fontFamily={fontFamily}
            fontSize={FONT_SIZE}
            key={tick}
            x={chartWidth - widthOf(formatPrice(tick))}
            y={scaleY(tick)}
          >
            {formatPrice(tick)}
          </Text>
        ))}
      {placesOfTimeLines(chartCandles.length).map((place) => {
        const x = place * slot + slot / 2;
        return <Line key={place} {...LINE} opacity={0.6} x1={x} x2={x} y1={0} y2={height} />;
      })}
    </>
  );
}
