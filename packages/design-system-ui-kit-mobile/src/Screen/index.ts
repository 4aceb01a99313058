export { GradientContainer, type GradientContainerProps } from './GradientContainer';
export { Header, type HeaderProps } from './Header';
export { SCROLL_POSITION_ANIMATION_THRESHOLD, useHeaderScrollBehavior } from './headerScroll';
export { KeyboardAwareScreen } from './KeyboardAwareScreen';
export { useKeyboardController } from './keyboard';
export { PlainScreen } from './PlainScreen';
export { Screen, type ScreenProps } from './Screen';
export {
  AndroidNavigatorWrapper,
  ScreenBackground,
  type ScreenBackgroundProps,
} from './ScreenBackground';
export type { ScreenScrollViewProps } from './ScrollViewRender';
export {
  ScreenModalOrNeutralContext,
  type ScreenScrollable,
  ScreenScrollableContext,
  useIsInModalScreen,
} from './screenContexts';
export { useScreenListProps } from './screenList';
export { clearOfBarOnFocus } from './scrollPadding';
export { TabView, type TabViewProps } from './TabView';
export { useTakesBottom } from './takenBottom';
export {
  type ScreenTone,
  useBottomSheetBackgroundColor,
  useScreenBackgroundColor,
} from './useScreenBackgroundColor';
export { StatusBarStyleContext, useStatusBarStyle } from './useStatusBarStyle';
