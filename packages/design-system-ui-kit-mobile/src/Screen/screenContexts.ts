import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { ScreenTone } from './useScreenBackgroundColor';

/** True on a modal screen and on one of tone "neutral". */
export const ScreenModalOrNeutralContext = createContext(false);
export const useIsInModalScreen = (): boolean => use(ScreenModalOrNeutralContext);

/** For what paints the screen's own colour over its content. */
export const ScreenToneContext = createContext<ScreenTone>('primary');

export interface ScreenScrollable {
  /** How far the content is scrolled, in points. It changes on the UI thread; a plain screen has none. */
  scrollOffset?: SharedValue<number>;
  /** Set when the scrolling content already keeps clear of the bottom safe area. */
  bottomInset?: number;
}

/** Everything inside a scrollable screen finds its scroll position here; other screens have none. */
export const ScreenScrollableContext = createContext<ScreenScrollable | undefined>(undefined);
