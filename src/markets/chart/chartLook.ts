/*
 * Gathers the measures and colour props for charts with a dotted grid. The portfolio colours serve
 * as defaults for the common props, so a caller passes only the gradient ends that should differ.
 */
import { Foundation } from '@frontend/design-system-core';

export const DEFAULT_CHART_HEIGHT = 300;
/** Above the highest value, and below the lowest. */
export const PLOT_INSET = Foundation.spacing[7];

interface GridGradient {
  gridDotGradientStartColor: string;
  gridDotGradientEndColor: string;
}

export function getPortfolioHomeChartColors(isDark: boolean): GridGradient & { color: string } {
  // Only the far end of the gradient follows the theme: purple 900 on dark, 50 on light.
  const { purple } = Foundation.color;
  return {
    color: purple[500],
    gridDotGradientStartColor: purple[500],
    gridDotGradientEndColor: purple[isDark ? 900 : 50],
  };
}

export function getCommonChartProps({
  isDarkTheme,
  gridDotStartOpacity = 1,
  gridDotEndOpacity = 1,
  gridDotGradientStartColor: start,
  gridDotGradientEndColor: end,
}: Partial<GridGradient> & {
  isDarkTheme: boolean;
  gridDotStartOpacity?: number;
  gridDotEndOpacity?: number;
}) {
  // A caller's gradient leaves `color` alone, which comes from here in either case.
  const colors = getPortfolioHomeChartColors(isDarkTheme);
  return {
    color: colors.color,
    gridDotGradientStartColor: start ?? colors.gridDotGradientStartColor,
    gridDotGradientEndColor: end ?? colors.gridDotGradientEndColor,
    gridDotSize: 1,
    gridDotSpacing: 5,
    hasDottedGrid: true,
    liveIndicatorHasShadow: false,
    gridDotStartOpacity,
    gridDotEndOpacity,
  };
}
