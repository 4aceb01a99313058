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

/** How a navigator presents a route as a sheet over the previous screen. */
export const getPanelLayout = ({
  backgroundColor,
  sheetAllowedDetents = 'fitToContents',
  sheetCornerRadius = 16,
  sheetLargestUndimmedDetentIndex = -1,
  footerComponent,
  presentation = 'formSheet',
}: PanelLayoutOptions): NativeStackNavigationOptions => ({
  presentation,
  orientation: 'portrait',
  contentStyle: { backgroundColor },
  sheetAllowedDetents,
  sheetCornerRadius,
  sheetGrabberVisible: false,
  sheetLargestUndimmedDetentIndex,
  unstable_sheetFooter: footerComponent,
});
