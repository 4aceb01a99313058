import { type ColorThemeName, mixColors, readColor } from '@frontend/design-system-core';

/** The few colours of all illustrations, made from the theme's own. */
function createPalette(theme: ColorThemeName, isDark: boolean) {
  const background = readColor('BG', theme, 'main-bg');
  const brand = readColor('TYPE&ICONS', theme, 'brand');
  const positive = readColor('TYPE&ICONS', theme, 'positive');
  const gold = '#F0B24E';
  const ground = (color: string) => mixColors(background, color, isDark ? 0.18 : 0.13);
  return {
    ground: ground(brand),
    brand,
    brandDeep: mixColors(brand, '#14161F', isDark ? 0.28 : 0.3),
    brandSoft: mixColors(background, brand, isDark ? 0.5 : 0.45),
    paper: isDark ? '#E9E7FB' : '#FFFFFF',
    ink: isDark ? '#A5A0CE' : '#C6C2EE',
    gold,
    goldDeep: mixColors(gold, '#6B3A00', 0.3),
    goldGround: ground(gold),
    positive,
    positiveGround: ground(positive),
  };
}

export type Palette = ReturnType<typeof createPalette>;

export const lightPalette = createPalette('trade-light', false);
export const darkPalette = createPalette('trade-dark', true);
