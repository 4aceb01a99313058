/*
 * Picks the notification colours for the current theme. Both palettes start from the shared
 * colours and add those that differ between dark and light.
 */
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';

const { black, purple, red, white } = Foundation.color;

const SHARED = {
  backgroundUnread: purple['opacity-4'],
  brandPrimary: purple[400],
  badgeBackground: purple[400],
  unreadIndicator: purple[400],
  loadingIndicator: purple[400],
  refreshControl: purple[400],
  brandPrimaryOpacity: purple['opacity-4'],
  destructive: red[400],
  destructiveText: white.white,
  badgeText: white.white,
  shadowColor: black.pure,
};

const DARK = {
  ...SHARED,
  backgroundPrimary: black.pure,
  backgroundSecondary: white['opacity-4'],
  backgroundUnreadBubble: purple['opacity-16'],
  messageBubble: purple['opacity-16'],
  separator: white['opacity-8'],
  border: white['opacity-16'],
};

/**
 * Typed after DARK, so a colour added to one palette alone does not compile.
 */
const LIGHT: typeof DARK = {
  ...SHARED,
  backgroundPrimary: white.white,
  backgroundSecondary: black['opacity-4'],
  backgroundUnreadBubble: purple['opacity-8'],
  messageBubble: purple['opacity-8'],
  separator: black['opacity-8'],
  border: black['opacity-8'],
};

/**
 * Both palettes are module constants, so the result keeps its identity between renders until the
 * theme changes.
 */
export const useNotificationColors = () => (useIsDarkTheme() ? DARK : LIGHT);
