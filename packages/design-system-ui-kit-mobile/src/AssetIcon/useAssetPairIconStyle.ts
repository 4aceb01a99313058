/*
 * Gives the measures and colours of a pair icon for a named size. Measures come from a fixed
 * table; colours come from theme tokens for a custom icon, or from pure black and white for an
 * asset.
 */
import {
  isPro,
  readColor,
  useCoreColors,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';

/**
 * `containerSize` is the side of the whole box, not of the primary disc. `isPro` is read once,
 * when the module loads.
 */
const SIZES = {
  sm: { containerSize: 24, secondaryIconSize: 12 },
  md: isPro
    ? { containerSize: 32, secondaryIconSize: 16 }
    : { containerSize: 28, secondaryIconSize: 14 },
  lg: { containerSize: 36, secondaryIconSize: 20 },
  xl: { containerSize: 44, secondaryIconSize: 20 },
};

export type AssetPairIconSize = keyof typeof SIZES;

export function useAssetPairIconStyle({
  size,
  secondaryIsCustomIcon = false,
}: {
  size: AssetPairIconSize;
  secondaryIsCustomIcon?: boolean;
}) {
  const theme = useTheme();
  const isDark = useIsDarkTheme();
  const { black, white } = useCoreColors();
  // Stands below the hooks, so that they run in the same order whichever branch is taken.
  if (secondaryIsCustomIcon) {
    return {
      ...SIZES[size],
      secondaryIconBackgroundColor: readColor('icon-asset-pair', theme, 'pill'),
      secondaryIconColor: readColor('icon-circle', theme, 'content-low-neutral'),
    };
  }
  return {
    ...SIZES[size],
    secondaryIconBackgroundColor: isDark ? black.pure : white.pure,
    secondaryIconColor: isDark ? white.pure : black.pure,
  };
}
