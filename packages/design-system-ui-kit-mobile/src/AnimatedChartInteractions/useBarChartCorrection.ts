import { useMemo } from 'react';
import { emptyBarWidth, MAX_BAR_WIDTH } from '../SvgChart/bars';

/** The width that a bar chart's bars leave empty when all are as wide as they may be. */
export const useBarChartCorrection = ({
  dataLength,
  enableBarChartCorrection,
  chartWidth,
  maxBarWidth = MAX_BAR_WIDTH,
}: {
  dataLength: number;
  enableBarChartCorrection: boolean;
  chartWidth: number;
  maxBarWidth?: number;
}): number =>
  useMemo(
    () => (enableBarChartCorrection ? emptyBarWidth(dataLength, chartWidth, maxBarWidth) : 0),
    [dataLength, enableBarChartCorrection, chartWidth, maxBarWidth],
  );
