/*
 * Sets the heights of the page's parts; the chart takes 0.35 of the window, or 0.25 on a narrow
 * screen, so 280 or 200 of 800.
 */
import { isScreenNarrow, useAppDimensions, WINDOW_HEIGHT } from '@frontend/design-system-core';

const toChartHeight = (windowHeight: number) => windowHeight * (isScreenNarrow ? 0.25 : 0.35);

/** As the app starts. */
export const CHART_HEIGHT = toChartHeight(WINDOW_HEIGHT);
/**
 * Follows the window when its size changes, which the constant above doesn't.
 */
export const useChartHeight = () => toChartHeight(useAppDimensions().height);
export const HEADER_HEIGHT = 64;
