/*
 * Draws a contract's prices as candles or as a line, with volume bars below them and the choice of
 * interval underneath. A single call to getScales yields the vertical scale that grid, prices and
 * markers share, which is what keeps them aligned. Three layers of the same size lie on top of one
 * another: the grid, then prices and bars, then the markers. Only the middle one is clipped by
 * revealProgress, so grid and markers are there from the start of the reveal.
 */
import { LeftToRightView } from '@frontend/design-system-ui-kit-mobile';
import type { FuturesCandle } from '@frontend/futures-handlers';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { ChartIntervals, type ChartIntervalsProps } from '../../../../markets/chart';
import { Candle, CHART_COLORS } from './Candle';
import { ChartGrid, slotWidth } from './ChartGrid';
import type { ChartMode } from './ChartModeSwitcher';
import { LabeledMarker } from './LabeledMarker';
import { getScales } from './scales';
import type { FuturesInterval } from './useCandles';
import { VolumeBars } from './VolumeBars';

export interface ChartMarker {
  price: number;
  color: string;
  /**
   * Also the marker's React key, with 'now' standing in when it is left out. So labels must
   * differ, and at most one marker may go without.
   */
  label?: string;
}

interface CandleChartProps extends ChartIntervalsProps<FuturesInterval> {
  chartMode: ChartMode;
  chartCandles: readonly FuturesCandle[];
  isLoading: boolean;
  /**
   * The width of the whole drawing. The candles fill only a part of it, as slotWidth leaves room
   * for the grid's prices.
   */
  plotWidth: number;
  height: number;
  /** From 0 to 1. */
  revealProgress: SharedValue<number>;
  formatPrice: (price: number) => string;
  /**
   * For the badges of the markers; formatPrice is for the labels of the grid.
   */
  formatMarker: (price: number) => string;
  markers: readonly ChartMarker[];
  accessibilityLabel: string;
}

/**
 * The bars get the lowest fifth: of a height of 300, the prices take 240 and the bars 60.
 */
const VOLUME_SHARE = 0.2;
/** In layout points. */
const BADGE_HEIGHT = 15;

type PlotProps = Pick<CandleChartProps, 'chartCandles' | 'chartMode' | 'isLoading'> &
  Pick<ReturnType<typeof getScales>, 'scaleBody' | 'scaleY'> & { candleWidth: number };

function Prices({ chartCandles, chartMode, candleWidth, ...candle }: PlotProps) {
  if (chartMode === 'candle') {
    return chartCandles.map((data, index) => (
      <Candle {...candle} candle={data} index={index} key={data.time} width={candleWidth} />
    ));
  }
  // Each point lies in the middle of its slot, just where a candle has its wick. With slots 10
  // wide, the third candle (index 2) is at x = 25.
  const points = chartCandles.map(
    ({ close }, index) => `${(index + 0.5) * candleWidth},${candle.scaleY(close)}`,
  );
  // Without points the path would be a lone "M", which is no valid path.
  if (points.length === 0) return null;
  const color = CHART_COLORS[candle.isLoading ? 'neutral' : 'brand'];
  return <Path d={`M${points.join('L')}`} fill="none" stroke={color} strokeWidth={2} />;
}

/** The plot appears from left to right, over the choice of its time span. */
export function CandleChartWithIntervals(props: CandleChartProps) {
  const { chartCandles, isLoading, plotWidth, height, revealProgress } = props;
  const priceChartHeight = height * (1 - VOLUME_SHARE);
  // All marker prices go in, near or far; getScales itself decides which of them may stretch the
  // scale.
  const { isNear, ticks, maxVolume, scaleY, scaleBody } = getScales(
    chartCandles,
    props.markers.map(({ price }) => price),
    priceChartHeight,
  );
  // The same test that getScales applies to its bounds, so a marker for which no room was made
  // isn't drawn outside the plot. With a lowest price of 100 and a highest of 110, markers from 90
  // to 120 stay.
  const markers = isLoading ? [] : props.markers.filter(({ price }) => isNear(price));
  // A badge says more than the round price that it would half cover.
  const isFree = (tick: number) =>
    markers.every(({ price }) => Math.abs(scaleY(price) - scaleY(tick)) > BADGE_HEIGHT);
  // The grid spaces its time lines with the same function, so they run through the middles of the
  // candles.
  const candleWidth = slotWidth(plotWidth, chartCandles.length);
  // Only the clipping view changes its width. The drawing inside keeps its full size, so it is
  // uncovered rather than stretched: at 0.5, a plot of 400 shows its first 200.
  const clip = useAnimatedStyle(() => ({ width: plotWidth * revealProgress.get() }));
  const size = { width: plotWidth, height };
  return (
    <View style={styles.chart}>
      <LeftToRightView accessible aria-label={props.accessibilityLabel} role="img" style={size}>
        <Svg {...size}>
          <ChartGrid
            {...{ chartCandles, height, isLoading, scaleY }}
            ticks={ticks.filter(isFree)}
            chartWidth={plotWidth}
            formatPrice={props.formatPrice}
          />
        </Svg>
        <Animated.View style={[styles.layer, clip]}>
          <Svg {...size}>
            <VolumeBars
              {...{ candleWidth, chartCandles, isLoading, maxVolume, priceChartHeight }}
              volumeChartHeight={height * VOLUME_SHARE}
            />
            <Prices
              {...{ candleWidth, chartCandles, isLoading, scaleBody, scaleY }}
              chartMode={props.chartMode}
            />
          </Svg>
        </Animated.View>
        <View style={styles.layer}>
          <Svg {...size}>
            {markers.map(({ price, color, label }) => (
              <LabeledMarker
                color={color}
                key={label ?? 'now'}
                labelText={label}
                priceText={props.formatMarker(price)}
                y={scaleY(price)}
              />
            ))}
          </Svg>
        </View>
      </LeftToRightView>
      <View style={styles.intervals}>
        <ChartIntervals
          intervalKey={props.intervalKey}
          intervals={props.intervals}
          onChangeInterval={props.onChangeInterval}
        />
      </View>
    </View>
  );
}

/**
 * The layer's hidden overflow is what cuts the plot off at the animated width; without it, the
 * reveal would not be seen.
 */
const styles = StyleSheet.create({
  chart: { gap: 12 },
  layer: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
  intervals: { paddingHorizontal: 16 },
});
