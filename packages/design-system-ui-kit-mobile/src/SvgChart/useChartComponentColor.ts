import {
  getContrastedColor,
  readColor,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import { createContext, use } from 'react';
import { useScreenBackgroundColor } from '../Screen/useScreenBackgroundColor';

/** The colour that an interactive chart gives to the pieces inside it. */
export const ChartColorContext = createContext<string | undefined>(undefined);

/** The colour of a chart's piece: its own, else the chart's, else the brand's. */
export function useChartComponentColor({ color }: { color?: string }): string {
  const theme = useTheme();
  const contextColor = use(ChartColorContext);
  const backgroundColor = useScreenBackgroundColor();
  const isDark = useIsDarkTheme();
  const foregroundColor = color ?? contextColor ?? readColor('TYPE&ICONS', theme, 'brand');
  return isDark ? getContrastedColor({ foregroundColor, backgroundColor }) : foregroundColor;
}
