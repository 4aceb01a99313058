/*
 * Draws a faint bar for the volume of each candle, in the strip that begins where the prices end.
 * Heights are relative to maxVolume, so the bars compare the candles of one chart and tell no
 * absolute amounts.
 */
import { chartScale } from '@frontend/design-system-ui-kit-mobile';
import type { FuturesCandle } from '@frontend/futures-handlers';
import { Path } from 'react-native-svg';

interface VolumeBarsProps {
  chartCandles: readonly FuturesCandle[];
  isLoading: boolean;
  priceChartHeight: number;
  volumeChartHeight: number;
  candleWidth: number;
  maxVolume: number;
}

const CORNER = 3;
/**
 * The rest of the slot is the gap, all of it on the right: a slot of 10 has a bar of 7 and then 3
 * left free.
 */
const WIDTH_SHARE = 0.7;

/** A bar with round upper corners. */
function barPath(x: number, top: number, width: number, height: number): string {
  const right = x + width;
  return [
    `M${x},${top + CORNER}`,
    `Q${x},${top} ${x + CORNER},${top}`,
    `L${right - CORNER},${top}`,
    `Q${right},${top} ${right},${top + CORNER}`,
    `L${right},${top + height}`,
    `L${x},${top + height}`,
    'Z',
  ].join('');
}

/** How much was traded during each candle, below the prices. */
export function VolumeBars({
  chartCandles,
  isLoading,
  priceChartHeight,
  volumeChartHeight,
  candleWidth,
  maxVolume,
}: VolumeBarsProps) {
  if (isLoading) return null;
  const scale = chartScale({ min: 0, max: maxVolume }, volumeChartHeight, 0);
  return chartCandles.map(({ time, volume = 0 }, index) => {
    // The scale counts from the top of the strip, so the bar is what remains below. In a strip of
    // 60, a scaled value of 15 gives a bar 45 high that ends at the bottom.
    const height = volumeChartHeight - scale(volume);
    // A missing volume counts as 0. Such a bar must be skipped, since its round corners would be
    // drawn even without any height.
    if (volume <= 0 || height <= 0) return null;
    const top = priceChartHeight + scale(volume);
    return (
      <Path
        d={barPath(index * candleWidth, top, candleWidth * WIDTH_SHARE, height)}
        fill="#6B6B6B"
        key={time}
        opacity={0.2}
      />
    );
  });
}
