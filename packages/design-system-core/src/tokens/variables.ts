import { type ColorTokens, createColorTokens } from './colorTokens';
import { isDarkTheme, type Palette, paletteOf } from './palette';
import { shapeTokens, spacingTokens } from './sizeTokens';
import type { ColorThemeName } from './themes';

// Most themes share one of two palettes, so their tokens are made once, when first read.
const tokensByPalette = new Map<Palette, ColorTokens>();
const tokensByTheme: Partial<Record<ColorThemeName, ColorTokens>> = {};

function makeColorTokens(theme: ColorThemeName): ColorTokens {
  const palette = paletteOf(theme);
  const tokens = tokensByPalette.get(palette) ?? createColorTokens(palette, isDarkTheme(theme));
  tokensByPalette.set(palette, tokens);
  return tokens;
}

export function colorTokensOf(theme: ColorThemeName): ColorTokens {
  tokensByTheme[theme] ??= makeColorTokens(theme);
  return tokensByTheme[theme];
}

export type ColorGroup = keyof ColorTokens;

/** A colour token under a colour theme: `readColor('badge', theme, 'negative-low')`. */
export function readColor<Group extends ColorGroup>(
  group: Group,
  theme: ColorThemeName,
  key: keyof ColorTokens[Group] & string,
): string {
  const colors: Record<string, string> = colorTokensOf(theme)[group];
  return colors[key] ?? 'transparent';
}

const sizeTokens = { spacing: spacingTokens, shape: shapeTokens };
type SizeTokens = typeof sizeTokens;

/** The whole number of points at the start of a length such as "12px". */
export const parsePoints = (length: string) => Number.parseInt(length, 10);

/** A length in points: `readPoints('badge', 'spacing', 'md/gap')`. */
export function readPoints<
  Kind extends keyof SizeTokens,
  Group extends keyof SizeTokens[Kind] & string,
>(group: Group, kind: Kind, key: keyof SizeTokens[Kind][Group] & string): number {
  const lengths = sizeTokens[kind][group] as Record<string, string>;
  return parsePoints(lengths[key] ?? '0');
}
