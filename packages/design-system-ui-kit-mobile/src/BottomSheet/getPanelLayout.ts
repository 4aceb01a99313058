import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

export interface PanelLayoutOptions {
  backgroundColor: string;
  sheetAllowedDetents?: number[] | 'fitToContents';
  sheetCornerRadius?: number;
  /** −1 dims everything behind the sheet at each of its heights. */
  sheetLargestUndimmedDetentIndex?: number;
  /** Pinned to the sheet's lower end. */
  footerComponent?: () => ReactNode;
  presentation?: NativeStackNavigationOptions['presentation'];
}

/**
 * How a navigator presents a route as a sheet over the previous screen: here as a page that lets
 * that show through, on which `PanelFrame` draws the sheet. Android has sheets of its own, but
 * those can always be swiped away and don't scroll.
 */
export const getPanelLayout = (_options: PanelLayoutOptions): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
});
