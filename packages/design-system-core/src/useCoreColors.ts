import { useColorTheme } from './themeContexts';
import { type CorePalette, getCoreColorsForTheme } from './tokens';

/** The raw palette, for pieces that need a fixed grey, white or purple rather than a tone. */
export const useCoreColors = (): CorePalette => getCoreColorsForTheme(useColorTheme());
