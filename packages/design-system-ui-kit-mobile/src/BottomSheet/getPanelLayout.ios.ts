import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PanelLayoutOptions } from './getPanelLayout';

/** As one of the phone's own sheets. */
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
