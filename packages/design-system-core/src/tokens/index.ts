export { getCoreColorsForTheme, vdsCoreColors } from './coreColors';
export type { CorePalette } from './corePalette';
export * from './flavourTokens';
export type { ButtonSize, FontEntry, FontFamily, TextType } from './fontTokens';
export * from './themes';
export { type ColorGroup, parsePoints, readColor, readPoints, vdsVariables } from './variables';
export * from './vocabulary';
