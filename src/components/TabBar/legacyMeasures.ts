import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

// Lengths in layout points, times in milliseconds.
export const TAB_BAR_HEIGHT = 58;
export const CTA_BUTTONS_HEIGHT = 72;
export const CTA_TRANSLATE_Y_OFFSET = 16;
export const CTA_ANIMATION_DURATION = 250;

export const useHasCTAButtons = (): boolean => !useBooleanFlag('tabBarTradeButton');

/** From the screen's lower edge to the top of the buy and sell buttons, in a build that has them. */
export function useTabBarWithButtonsHeight(): number {
  const buttonsHeight = useHasCTAButtons() ? CTA_BUTTONS_HEIGHT : 0;
  return useSafeAreaInsets().bottom + TAB_BAR_HEIGHT + buttonsHeight;
}
