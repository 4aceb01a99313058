/*
 * Draws a series of numbers as a filled line pinned to the bottom of its parent. The position in
 * the array serves as x, so points are evenly spaced whatever time lies between them.
 */
import { useCoreColors } from '@frontend/design-system-core';
import { SvgAreaChart } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

const FADE = { startOpacity: 0.4, endOpacity: 0.2, endOffset: 2 };
const INSETS = { top: 0, bottom: 0, start: 0, end: 0 };

interface PortfolioShareChartProps {
  chartData: readonly number[];
  strokeColor: string;
  height: number;
}

/** Along the lower edge of a card, from side to side. */
export const PortfolioShareChart = memo(function PortfolioShareChart({
  chartData,
  strokeColor,
  height,
}: PortfolioShareChartProps) {
  // The lowest value is passed as `start`: 100 for [120, 100, 130].
  return (
    <SvgAreaChart
      color={useCoreColors().grey[50]}
      data={chartData.map((y, x) => ({ x, y }))}
      fade={FADE}
      height={height}
      insets={INSETS}
      start={Math.min(...chartData)}
      strokeColor={strokeColor}
      strokeWidth={2}
      style={styles.chart}
    />
  );
});

/**
 * Taken out of the layout, so the line takes no room from the card's text.
 */
const styles = StyleSheet.create({
  chart: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
