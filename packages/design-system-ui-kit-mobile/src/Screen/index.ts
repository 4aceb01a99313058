export {
  ScreenModalOrNeutralContext,
  type ScreenScrollable,
  ScreenScrollableContext,
  useIsInModalScreen,
} from './screenContexts';
export {
  type ScreenTone,
  useBottomSheetBackgroundColor,
  useScreenBackgroundColor,
} from './useScreenBackgroundColor';
