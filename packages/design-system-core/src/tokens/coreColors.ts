import { type CorePalette, corePalette } from './corePalette';
import { paletteOf } from './palette';
import type { ColorThemeName } from './themes';

/** The redesign's palette differs in the shades of its own grounds. */
const tradePalette: CorePalette = {
  ...corePalette,
  grey: {
    ...corePalette.grey,
    1100: paletteOf('trade-fe-dark').surface,
    1200: paletteOf('trade-fe-dark').mainBackground,
  },
};

export const vdsCoreColors = { core: corePalette, trade: tradePalette };

export const getCoreColorsForTheme = (theme: ColorThemeName): CorePalette =>
  theme === 'trade-fe-dark' || theme === 'trade-fe-light'
    ? vdsCoreColors.trade
    : vdsCoreColors.core;
