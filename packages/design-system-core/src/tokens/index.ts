export { getCoreColorsForTheme, vdsCoreColors } from './coreColors';
export type { CorePalette } from './corePalette';
export * from './flavourTokens';
export type { ButtonSize, FontEntry, FontFamily, TextType } from './fontTokens';
export { buttonFonts, fontsOf } from './fontTokens';
export * from './themes';
export { type ColorGroup, parsePoints, readColor, readPoints } from './variables';
export { vdsVariables } from './vdsVariables';
export * from './vocabulary';
