/*
 * Holds the presentation and animation options for stack screens, as constants and one function
 * that takes a background colour. The panel layouts share one transparent content style, so that
 * the screen underneath shows through.
 */
import type { NativeStackNavigationOptions as Options } from '@react-navigation/native-stack';

const transparent = { backgroundColor: 'transparent' };

export const CardLayout: Options = { presentation: 'modal', animation: 'fade' };
export const FullscreenLayout: Options = { presentation: 'fullScreenModal', animation: 'fade' };

export const PanelLayout: Options = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: transparent,
};

/** For a screen that animates itself. */
export const AnimatedSheetLayout: Options = { ...PanelLayout, animation: 'none' };

/**
 * Without a colour, or with an empty one, no `contentStyle` is set at all and the navigator's
 * default applies.
 */
export const getSlideFromBottomLayout = (backgroundColor?: string): Options => ({
  animation: 'slide_from_bottom',
  ...(backgroundColor && { contentStyle: { backgroundColor } }),
});

// Under the option names of react-native-screens' own stack.
export const PanelLayoutOLD = {
  stackPresentation: 'transparentModal',
  stackAnimation: 'fade',
  contentStyle: transparent,
} as const;
export const FullScreenLayoutOLD = {
  stackPresentation: 'fullScreenModal',
  stackAnimation: 'fade',
} as const;
