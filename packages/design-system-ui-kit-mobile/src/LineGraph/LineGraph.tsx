/*
 * Measures the chart, fits the series into a frame inside its insets, and draws the resulting line
 * with a fade or dots beneath it. One `range` from `lineGraphGeometry` places the line, the live
 * dot and the selection dot, so they agree on where a value stands. For right-to-left languages
 * the data is reversed before the geometry is calculated, and the drawing itself stays in
 * left-to-right coordinates. An empty series gets a placeholder line instead.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { Skeleton } from '../Skeleton';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { ChartFade } from '../SvgChart/ChartFade';
import { ChartStroke } from '../SvgChart/ChartStroke';
import { chartAccessibility } from '../SvgChart/chartAccessibility';
import { type ChartInsets, type ChartSize, chartFrame } from '../SvgChart/chartFrame';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { LevelLine } from '../SvgChart/LevelLine';
import { useChartComponentColor } from '../SvgChart/useChartComponentColor';
import { useChartSize } from '../SvgChart/useChartSize';
import { DottedGrid, type DottedGridLook } from './DottedGrid';
import { LineGraphEntrance } from './LineGraphEntrance';
import { LineGraphLiveIndicator } from './LineGraphLiveIndicator';
import {
  type LineGraphSelection,
  LineGraphSelectionDot,
  LineGraphSelectionLine,
} from './LineGraphSelection';
import { calculateYCoord, lineGraphGeometry } from './lineGraphGeometry';
import { useSyncedValue } from './useSyncedValue';

/** Room for the newest value's dot, and for half the line. */
export const LINE_GRAPH_INSETS: ChartInsets = { top: 12, bottom: 12, start: 0, end: 16 };

/**
 * A prop added here must be named in the destructuring of `LineGraph`; one that isn't falls into
 * `gridLook`, which is handed only to `DottedGrid`.
 */
export interface LineGraphProps extends DottedGridLook, Partial<ChartSize> {
  /** In time order, oldest first. */
  data: readonly ChartEntry[];
  color?: string;
  /**
   * Replaces `LINE_GRAPH_INSETS` as a whole; the two are not merged side by side.
   */
  insets?: ChartInsets;
  /** As a share of the greatest value: a smaller change doesn't fill the height. */
  leastRange?: number;
  /** Rows of dots under the line in place of a soft fade. */
  hasDottedGrid?: boolean;
  /** Fades the dots when the series changes a lot, as after a change of the time span. */
  animateChange?: boolean;
  hasLiveIndicator?: boolean;
  liveIndicatorHasShadow?: boolean;
  /** Follows a finger on the line. */
  selection?: LineGraphSelection;
  /**
   * Dims the whole chart, and turns the placeholder of an empty series into a skeleton.
   */
  isLoading?: boolean;
  /** Without it the drawing is hidden from screen readers: the text beside it says it all. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A line through a series, evenly spaced, with a dot at its newest value. */
export function LineGraph({
  data,
  color: givenColor,
  insets = LINE_GRAPH_INSETS,
  leastRange,
  hasDottedGrid = false,
  animateChange = false,
  hasLiveIndicator = true,
  liveIndicatorHasShadow,
  selection,
  isLoading = false,
  accessibilityLabel,
  width,
  height,
  style,
  ...gridLook
}: LineGraphProps) {
  const color = useChartComponentColor({ color: givenColor });
  const { size, onLayout } = useChartSize({ width, height });
  const isRTL = isRightToLeft();
  const frame = chartFrame(size, insets, isRTL);
  // `reverse` works in place, so it is given a copy: the array belongs to the caller. A series of
  // 1, 2, 3 is drawn as 3, 2, 1, with the newest value at the left.
  const dataForDisplay = isRTL ? [...data].reverse() : data;
  const { values, range, line, area } = lineGraphGeometry(dataForDisplay, frame, leastRange);
  const syncedValues = useSyncedValue(values);
  // Until both sides are known, neither the graph nor its placeholder is drawn, since there is no
  // room to scale them to.
  const isMeasured = size.width > 0 && size.height > 0;
  // Taken from the cleaned `values` rather than from `data`, and from the start when the series is
  // reversed. It is undefined only for an empty series; the checks below compare with undefined
  // because a newest value of 0 must still be drawn.
  const newest = values.at(isRTL ? 0 : -1);

  // Later children lie on top: dots, then the line, then the live dot. A single value has no
  // second point to draw a line to, so it gets a level line and its dot at half the width. In a
  // frame with left 0 and width 284, that dot is at x 142; with more values it is at 284, or at 0
  // from right to left. The selection stays outside `LineGraphEntrance`, so the reveal neither
  // moves nor clips it.
  return (
    <LeftToRightView
      {...chartAccessibility(accessibilityLabel)}
      style={[{ width, height }, isLoading && styles.loading, style]}
      onLayout={onLayout}
    >
      {isMeasured && newest === undefined && (
        <EmptyLine size={size} y={frame.top + frame.height / 2} isLoading={isLoading} />
      )}
      {isMeasured && newest !== undefined && (
        <LineGraphEntrance size={size}>
          {hasDottedGrid && (
            <DottedGrid
              {...gridLook}
              size={size}
              color={color}
              clipPath={area}
              reference={range.yMax - range.yMin}
              animateChange={animateChange}
            />
          )}
          <Svg width={size.width} height={size.height} style={StyleSheet.absoluteFill}>
            {!hasDottedGrid && (
              <ChartFade d={area} color={color} top={frame.top} bottom={frame.top + frame.height} />
            )}
            {data.length === 1 && <LevelLine y={range.chartTop} width={size.width} color={color} />}
            <ChartStroke d={line} stroke={color} />
          </Svg>
          {hasLiveIndicator && (
            <LineGraphLiveIndicator
              x={frame.left + frame.width * (data.length === 1 ? 0.5 : isRTL ? 0 : 1)}
              y={calculateYCoord(newest, range)}
              color={color}
              hasShadow={liveIndicatorHasShadow}
            />
          )}
        </LineGraphEntrance>
      )}
      {selection && (
        <>
          <LineGraphSelectionLine {...selection} frame={frame} />
          <LineGraphSelectionDot
            {...selection}
            color={color}
            values={syncedValues}
            frame={frame}
            range={range}
          />
        </>
      )}
    </LeftToRightView>
  );
}

/**
 * Stands in for the graph at the height the caller gives, the middle of the frame: a skeleton
 * while loading, otherwise a level line without a colour of its own.
 */
function EmptyLine({ size, y, isLoading }: { size: ChartSize; y: number; isLoading: boolean }) {
  // The skeleton is 2 high, so starting 1 above `y` centres it there: for a `y` of 50 it covers 49
  // to 51.
  if (isLoading) return <Skeleton style={[styles.loadingLine, { top: y - 1 }]} />;
  return (
    <Svg width={size.width} height={size.height}>
      <LevelLine y={y} width={size.width} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  loading: { opacity: 0.5 },
  loadingLine: { position: 'absolute', left: 0, right: 0, height: 2 },
});
