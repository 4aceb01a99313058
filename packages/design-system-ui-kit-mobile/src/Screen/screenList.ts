import { createContext, use } from 'react';
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface ScreenList {
  /** What the screen's scrolling content keeps free, in points: the header covers the top. */
  insets: Required<Insets>;
  keyboardAware: boolean;
  /** What the footer, with its fade, covers above the keyboard on which it comes to stand. */
  footerRoom: number;
  /** What the keyboard covers beyond the insets. */
  keyboardRoom: number;
}

/** From a scrollable screen to the scrolling container in it. */
export const ScreenListContext = createContext<ScreenList | undefined>(undefined);

type Side = 'Top' | 'Bottom' | 'Left' | 'Right';

/** The content's own padding; lengths other than points don't occur in screens. */
function paddingOf(style: ViewStyle, side: Side): number {
  const axis = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
  const padding = style[`padding${side}`] ?? style[`padding${axis}`] ?? style.padding;
  return typeof padding === 'number' ? padding : 0;
}

/** `followsKeyboard`: false for a container that makes room for the keyboard by itself. */
export function useScreenListProps(
  contentContainerStyle?: StyleProp<ViewStyle>,
  followsKeyboard = true,
) {
  const screen = use(ScreenListContext);
  if (!screen) {
    return { contentContainerStyle, scrollIndicatorInsets: undefined, keyboardAware: false };
  }
  const { insets, keyboardAware, keyboardRoom } = screen;
  const own = StyleSheet.flatten(contentContainerStyle) ?? {};
  const bottom = insets.bottom + (followsKeyboard ? keyboardRoom : 0);
  return {
    contentContainerStyle: {
      ...own,
      paddingTop: insets.top + paddingOf(own, 'Top'),
      paddingBottom: bottom + paddingOf(own, 'Bottom'),
      paddingLeft: insets.left + paddingOf(own, 'Left'),
      paddingRight: insets.right + paddingOf(own, 'Right'),
    },
    scrollIndicatorInsets: { top: insets.top, bottom },
    keyboardAware,
  };
}
