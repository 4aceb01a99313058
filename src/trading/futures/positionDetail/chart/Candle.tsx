import { vdsVariables } from '@frontend/design-system-core';
import type { FuturesCandle } from '@frontend/futures-handlers';
import { Line, Rect } from 'react-native-svg';

/** The chart is dark in every theme. */
export const CHART_COLORS = vdsVariables['TYPE&ICONS']['trade-dark'].color;

export interface CandleProps {
  candle: FuturesCandle;
  index: number;
  width: number;
  /** From a price to its height in the chart. */
  scaleY: (price: number) => number;
  /** From a difference between prices to a height. */
  scaleBody: (difference: number) => number;
  isLoading: boolean;
}

/** The wick from the lowest to the highest price, and the body from the first to the last. */
export function Candle({ candle, index, width, scaleY, scaleBody, isLoading }: CandleProps) {
  const { open, high, low, close } = candle;
  const trend = close > open ? 'positive' : 'negative';
  const color = CHART_COLORS[isLoading ? 'neutral' : trend];
  const bodyWidth = width - 4;
  const left = index * width;
  const center = left + width / 2;
  const top = Math.max(open, close);
  return (
    <>
      <Line
        stroke={color}
        strokeWidth={Math.min(bodyWidth / 2, 1.25)}
        x1={center}
        x2={center}
        y1={scaleY(low)}
        y2={scaleY(high)}
      />
      <Rect
        fill={color}
        height={scaleBody(top - Math.min(open, close))}
        rx={3}
        width={bodyWidth}
        x={left + 2}
        y={scaleY(top)}
      />
    </>
  );
}
