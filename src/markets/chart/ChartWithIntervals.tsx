/*
 * Puts together a price or value chart: the line with its touch handling, a layer for loading and
 * failure, and the choice of time span below. The points are prepared once, and the same data goes
 * to the touch layer and to the line, so both speak of the same entries. One of two line
 * components is drawn; the newer one also holds the opacity of the price label, which the label, a
 * tap and the report to the parent share.
 */
import type { ChartPoint } from '@frontend/asset-stats';
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import {
  AnimatedChartInteractions,
  type AnimatedChartInteractionsProps,
  type ChartEntry,
  Layout,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { ChartIntervalKey } from '@frontend/portfolio-sdk';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ChartIntervals, type ChartIntervalsProps } from './ChartIntervals';
import { ChartPriceTargetLabelCore, LABEL_FADE } from './ChartPriceTargetLabelCore';
import { DEFAULT_CHART_HEIGHT, getCommonChartProps, PLOT_INSET } from './chartLook';
import { LoadingChartInfo, type LoadingChartInfoProps } from './LoadingChartInfo';
import { prepareChartData } from './prepareChartData';
import { useTranslation } from './texts';

/**
 * The top and bottom must be the inset that priceAtHeight reckons with, or the label would tell a
 * price that is off the line.
 */
const INSETS = { top: PLOT_INSET, bottom: PLOT_INSET, start: 0, end: Foundation.spacing[5] };

export interface ChartWithIntervalsProps<Key extends ChartIntervalKey>
  extends ChartIntervalsProps<Key>,
    Omit<LoadingChartInfoProps, 'notEnoughData'>,
    Pick<
      AnimatedChartInteractionsProps,
      'accessibilityLabel' | 'color' | 'onActive' | 'onInteractionEnd' | 'onInteractionStart'
    > {
  /**
   * Undefined counts as no points at all.
   */
  points: readonly ChartPoint[] | undefined;
  formatValue: (value: number | string) => string;
  height?: number;
  /** Dots under the line, in place of the soft fade. */
  hasDottedGrid?: boolean;
  /** Hears the price at the finger's height. With it, a long press shows that price on the chart. */
  updateBuySellEnabled?: (price: number) => void;
  /** Hears when that price appears, and when it has faded. */
  onTargetShown?: (isShown: boolean) => void;
  /** The earlier chart, whose dot jumps from point to point and which has no price label. */
  ignoreNewChart?: boolean;
}

type LineProps = Pick<
  ChartWithIntervalsProps<ChartIntervalKey>,
  'color' | 'formatValue' | 'hasDottedGrid' | 'onTargetShown' | 'updateBuySellEnabled'
> & { data: readonly ChartEntry[]; height: number };

/**
 * Without a colour of its own, the line takes the common one. Only a given colour sets the dots'
 * end opacity to 0. The overrides come after the spread, or the common look would win.
 */
function useLineLook({ color, height, hasDottedGrid = false }: LineProps) {
  const common = getCommonChartProps({
    isDarkTheme: useIsDarkTheme(),
    gridDotGradientStartColor: color,
    gridDotGradientEndColor: color,
    gridDotEndOpacity: color ? 0 : undefined,
  });
  return { ...common, color: color ?? common.color, height, hasDottedGrid };
}

function EarlierChart(props: LineProps) {
  return <AnimatedChartInteractions.ScrubberChart {...useLineLook(props)} />;
}

function ChartV3(props: LineProps) {
  const { data, height, formatValue, onTargetShown, updateBuySellEnabled } = props;
  const look = useLineLook(props);
  // At 0 the label is hidden. A long press sets it to 1, and both the timer and a tap bring it
  // back to 0.
  const targetPriceActive = useSharedValue(0);
  // Compares shown with hidden and not the opacity itself, so a fade from 1 to 0 is told once, at
  // its end, and not on each frame. The first run has nothing to compare with and is kept quiet,
  // so the parent does not hear of a label that never appeared.
  useAnimatedReaction(
    () => targetPriceActive.get() > 0,
    (isShown, wasShown) => {
      const isNews = wasShown !== null && isShown !== wasShown;
      if (isNews && onTargetShown) scheduleOnRN(onTargetShown, isShown);
    },
  );
  // A tap puts the label away before its time is up. At opacity 0 there is nothing to fade, and no
  // animation is started.
  const dismiss = Gesture.Tap().onEnd((_tap, hasSucceeded) => {
    'worklet';
    if (hasSucceeded && targetPriceActive.get()) targetPriceActive.set(withTiming(0, LABEL_FADE));
  });
  // Taken from the data that is drawn, not from the raw points, since the label's scale has to
  // match the line on screen.
  const values = data.map(({ y }) => y);

  // In a browser, pan-y leaves vertical scrolling to the page, which the gesture would otherwise
  // hold back.
  return (
    <GestureDetector gesture={dismiss} touchAction="pan-y">
      <View>
        <AnimatedChartInteractions.ScrubberChartV2 {...look} animateChange />
        {updateBuySellEnabled && (
          <ChartPriceTargetLabelCore
            active={targetPriceActive}
            formatPrice={formatValue}
            height={height}
            max={Math.max(...values)}
            min={Math.min(...values)}
            updateBuySellEnabled={updateBuySellEnabled}
          />
        )}
      </View>
    </GestureDetector>
  );
}

/** A series that can be scrubbed, over the choice of its time span. It takes the whole width. */
export function ChartWithIntervals<Key extends ChartIntervalKey>(
  props: ChartWithIntervalsProps<Key>,
) {
  const { points, formatValue, isLoading, hasError, height = DEFAULT_CHART_HEIGHT } = props;
  const { t } = useTranslation();
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  // One point makes no line, so it is treated like none.
  const notEnoughData = (points?.length ?? 0) < 2;
  const data = prepareChartData(points, isLoading || hasError || notEnoughData);
  // Each line is a component of its own because their hooks differ; changing the flag mounts the
  // chart anew.
  const Line = props.ignoreNewChart ? EarlierChart : ChartV3;

  // The info layer shares the inner view with the chart and covers only that. The intervals stay
  // outside it, so another span can be chosen while this one loads or has failed.
  return (
    <View>
      <View>
        <AnimatedChartInteractions
          accessibilityLabel={props.accessibilityLabel}
          chartInsets={INSETS}
          color={props.color}
          data={data}
          formatEntry={({ x, y }) => `${formatValue(y)}, ${formatTime({ unixTimestamp: x })}`}
          onActive={props.onActive}
          onInteractionEnd={props.onInteractionEnd}
          onInteractionStart={props.onInteractionStart}
        >
          <Line {...props} data={data} height={height} />
          <AnimatedChartInteractions.Label
            timeStyle="long"
            yesterdayText={t('ASSET_DETAIL.CHART.YESTERDAY')}
          />
        </AnimatedChartInteractions>
        <LoadingChartInfo
          hasError={hasError}
          isLoading={isLoading}
          isUpdating={props.isUpdating}
          notEnoughData={notEnoughData}
          onRefresh={props.onRefresh}
        />
      </View>
      <Layout spacingHorizontal={5}>
        <ChartIntervals
          intervalKey={props.intervalKey}
          intervals={props.intervals}
          onChangeInterval={props.onChangeInterval}
        />
      </Layout>
    </View>
  );
}
