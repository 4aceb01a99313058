import type { ViewStyle } from 'react-native';
import type { ScreenList } from './screenList';

/** Tells the scrolling containers in a screen's body what covers their edges, for the `PageStyle`. */
export const clearOfEdgesOnFocus = ({ insets, footerRoom }: ScreenList) =>
  ({
    '--covered-top': `${insets.top}px`,
    '--covered-bottom': `calc(${insets.bottom + footerRoom}px + var(--bar-height, 0px))`,
  }) as ViewStyle;

export const clearOfBarOnFocus = (height: number) =>
  ({ '--bar-height': `${height}px` }) as ViewStyle;
