import { Foundation } from '@frontend/design-system-core';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const { spacing } = Foundation;

// Lengths in layout points, times in milliseconds.
export const NAV_ICON_SIZE = 30;
export const NAV_PLUS_SIZE = 46;
export const NAV_TAB_SIZE = 56;
export const CONTAINER_TOP_RADIUS = 24;
export const ORVAX_INPUT_HEIGHT = 46;
// Both without the bottom padding.
export const REVAMPED_VISITOR_TAB_BAR_HEIGHT = spacing[3] + NAV_TAB_SIZE + spacing[6];
export const REVAMPED_TAB_BAR_HEIGHT =
  REVAMPED_VISITOR_TAB_BAR_HEIGHT + ORVAX_INPUT_HEIGHT + spacing[2];

export const ACTIVATION_DURATION = 150;
export const ACTIVATION_SCALE = 1.125;
/** Icons are drawn at their largest and scaled down, which keeps them sharp. */
export const NAV_ICON_RENDER_SIZE = Math.ceil(NAV_ICON_SIZE * ACTIVATION_SCALE);
export const ACTIVATION_Y = -8;
export const LABEL_ENTER_DELAY = 60;
export const LABEL_ENTER_DURATION = 220;
export const LABEL_EXIT_DURATION = 200;
export const LABEL_EXIT_Y = -2;
export const SECONDARY_DELAY = 180;
export const SECONDARY_INTENSITY = 0.65;
export const MENU_SPRING_CONFIG = { damping: 18, stiffness: 220, mass: 0.6 };

export const useBottomPadding = (): number => useSafeAreaInsets().bottom + spacing[2];
