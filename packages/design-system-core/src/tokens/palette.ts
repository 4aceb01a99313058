import type { ColorThemeName } from './themes';

/** The few colours with a meaning, from which every colour token is made. */
export interface Palette {
  mainBackground: string;
  /** Containers and cards. */
  surface: string;
  sheet: string;
  primary: string;
  neutral: string;
  dimmed: string;
  brand: string;
  positive: string;
  negative: string;
  warning: string;
  info: string;
  inverse: string;
}

/** Of faint backgrounds and lines; too faint itself for small texts. */
export const MIDDLE_GREY = '#83889A';

export const lightPalette: Palette = {
  mainBackground: '#F7F7FA',
  surface: '#FFFFFF',
  sheet: '#FFFFFF',
  primary: '#14161F',
  neutral: '#5C6070',
  dimmed: '#6C7082',
  brand: '#4537E0',
  positive: '#08734D',
  negative: '#B82732',
  warning: '#8A5200',
  info: '#0B6BB8',
  inverse: '#FFFFFF',
};

export const darkPalette: Palette = {
  mainBackground: '#0C0D12',
  surface: '#171922',
  sheet: '#1E212C',
  primary: '#F7F7FA',
  neutral: '#A6AABA',
  dimmed: '#858A9B',
  brand: '#A19AFF',
  positive: '#3CCB94',
  negative: '#FF7F86',
  warning: '#F2B04A',
  info: '#6CB8F5',
  inverse: '#14161F',
};

/** The redesign and the Pro front end stand on a plain white or black ground. */
const overrides: Partial<Record<ColorThemeName, Partial<Palette>>> = {
  'trade-fe-light': { mainBackground: '#FFFFFF', surface: '#F7F7FA' },
  'trade-fe-dark': { mainBackground: '#000000', surface: '#14161F' },
  'pro-fe-light': { mainBackground: '#FFFFFF' },
  'pro-fe-dark': { mainBackground: '#000000', surface: '#0C0D12' },
};

export const isDarkTheme = (theme: ColorThemeName) => theme.endsWith('dark');

const plainPalette = (theme: ColorThemeName) => (isDarkTheme(theme) ? darkPalette : lightPalette);

export function paletteOf(theme: ColorThemeName): Palette {
  const override = overrides[theme];
  return override ? { ...plainPalette(theme), ...override } : plainPalette(theme);
}
