/*
 * Draws a price range as a bar with a coloured stretch on it and, if asked, a label under each end
 * of the stretch. Positions are in points from the bar's start, so nothing can be placed until
 * layout has reported the bar's width; the labels then need their own widths as well. Each
 * measurement sets state and renders again. Views are moved by transforms, which leave the layout,
 * and so the measured widths, unchanged.
 */
import {
  isRightToLeft,
  readColor,
  type SpacingProps,
  useCoreColors,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { clamp, filledShare } from '../primitives';
import { placeLabels } from './placeLabels';
import { RangeBarLabel, TICK, Tick } from './RangeBarLabel';

export interface RangeBarProps extends SpacingProps {
  /** The whole bar, such as the day's low and high. All four numbers are 0 while it is unknown. */
  min: number;
  max: number;
  /** The marked stretch, such as from the opening price to the current one. */
  start: number;
  end: number;
  header?: ReactNode;
  bottomLabels?: {
    startLabel: string;
    startPriceFormatted: string;
    endLabel: string;
    endPriceFormatted: string;
  };
  testID?: string;
}

export function useRangeBarColors() {
  const theme = useTheme();
  return {
    disabledBackgroundColor: useCoreColors().grey[600],
    backgroundColor: readColor('range-bar', theme, 'bar-bg'),
    negativeBarColor: readColor('range-bar', theme, 'bar-negative'),
    positiveBarColor: readColor('range-bar', theme, 'bar-positive'),
  };
}

/**
 * Also the least width of the stretch, which with a radius of half of it becomes a circle.
 */
const HEIGHT = 6;

/**
 * The width is 0 until the first layout event, and callers take 0 to mean not yet measured.
 */
function useWidth() {
  const [width, setWidth] = useState(0);
  return [
    width,
    ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  ] as const;
}

/** Moves a view from the start of its row towards the end. */
const shifted = (points: number) => ({
  transform: [{ translateX: isRightToLeft() ? -points : points }],
});

/** Shows where a price has gone within its range: green for up, red for down. */
export function RangeBar(props: RangeBarProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { min, max, start, end, header, bottomLabels, testID } = restProps;
  const colors = useRangeBarColors();
  const [barWidth, measureBar] = useWidth();
  // A range without extent, such as all zeros, counts as unknown too.
  const isKnown = max > min;
  const isRising = end >= start;
  // Sorting the two prices keeps `from` at or before `to` when the price falls; only the colour
  // and the labels' order tell the direction.
  const from = barWidth * filledShare(Math.min(start, end), { min, max });
  const to = barWidth * filledShare(Math.max(start, end), { min, max });
  // A price that has not moved still shows, as a dot.
  const width = Math.max(HEIGHT, to - from);
  // On a bar of 300 points, a stretch from 60 to 150 is 90 wide and shifted by 60. An unmoved
  // price at 150 is 6 wide and shifted by 147, which centres it; at 300 the clamp holds it at 294,
  // inside the bar.
  const stretch = {
    width,
    backgroundColor: isRising ? colors.positiveBarColor : colors.negativeBarColor,
    ...shifted(clamp((from + to - width) / 2, 0, barWidth - width)),
  };
  const unknown = { backgroundColor: colors.disabledBackgroundColor, opacity: 0.24 };

  return (
    <View style={spacingStyle} testID={testID}>
      {header}
      <View
        onLayout={measureBar}
        style={[styles.bar, isKnown ? { backgroundColor: colors.backgroundColor } : unknown]}
      >
        {isKnown && barWidth > 0 && <View style={[styles.bar, stretch]} />}
      </View>
      {bottomLabels && (
        <StretchLabels
          {...{ barWidth, isRising }}
          from={isKnown ? from : 0}
          labels={bottomLabels}
          to={isKnown ? to : barWidth}
        />
      )}
    </View>
  );
}

interface StretchLabelsProps {
  labels: NonNullable<RangeBarProps['bottomLabels']>;
  barWidth: number;
  from: number;
  to: number;
  isRising: boolean;
}

/** The ticks stand apart from the texts: they stay exact where the texts must make way. */
function StretchLabels({ labels, barWidth, from, to, isRising }: StretchLabelsProps) {
  // Lower and upper go by position on the bar, not by start and end: when the price falls, the end
  // label is the lower one.
  const [lowerWidth, measureLower] = useWidth();
  const [upperWidth, measureUpper] = useWidth();
  const start = { label: labels.startLabel, valueFormatted: labels.startPriceFormatted };
  const end = { label: labels.endLabel, valueFormatted: labels.endPriceFormatted };
  const { first, second } = placeLabels(
    { at: from, width: lowerWidth },
    { at: to, width: upperWidth },
    barWidth,
  );
  // Labels must be laid out to be measured, so they are transparent until then. The second tick
  // and label already stand after the first in their row, so that one's width is taken off their
  // shift: with `to` at 150, the tick moves by 148 and covers 149 to 150.
  return (
    <View style={{ marginTop: TICK.margin, opacity: barWidth && lowerWidth ? 1 : 0 }}>
      <View style={styles.row}>
        <Tick style={shifted(from)} />
        <Tick style={shifted(Math.max(from, to - TICK.width) - TICK.width)} />
      </View>
      <View style={styles.row}>
        <View style={shifted(first)}>
          <RangeBarLabel
            {...(isRising ? start : end)}
            alignItems="center"
            onLayout={measureLower}
          />
        </View>
        <View style={shifted(second - lowerWidth)}>
          <RangeBarLabel
            {...(isRising ? end : start)}
            alignItems="center"
            onLayout={measureUpper}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: HEIGHT, borderRadius: HEIGHT / 2 },
  row: { flexDirection: 'row' },
});
