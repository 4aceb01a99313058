import type { ViewStyle } from 'react-native';
import type { ScreenList } from './screenList';

// Only a browser's Tab key reaches what is scrolled to under a header or a bar.
export const clearOfEdgesOnFocus = (_list: ScreenList): ViewStyle | undefined => undefined;

/** For the frame of screens over which a bar of this height lies. */
export const clearOfBarOnFocus = (_height: number): ViewStyle | undefined => undefined;
