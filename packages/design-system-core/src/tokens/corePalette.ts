import { mixColors, withOpacity } from '../foundation/colors';
import { darkPalette, lightPalette, MIDDLE_GREY } from './palette';
import { namedRecordOf } from './recordOf';

const OPACITIES = [4, 8, 12, 16, 20, 24, 32, 40, 48, 56, 64, 72, 80] as const;

const translucent = (color: string) =>
  namedRecordOf(
    OPACITIES,
    (percent) => `opacity-${percent}`,
    (percent) => withOpacity(color, percent / 100),
  );

/** All shades of a hue, from the ones that stand on a dark (400) and on a light (500) ground. */
function hue(shade400: string, shade500: string) {
  const tint = (share: number) => mixColors(shade400, '#FFFFFF', share);
  const shade = (share: number) => mixColors(shade500, '#000000', share);
  return {
    50: tint(0.92),
    100: tint(0.84),
    200: tint(0.6),
    300: tint(0.3),
    400: shade400,
    500: shade500,
    600: shade(0.16),
    700: shade(0.32),
    800: shade(0.46),
    900: shade(0.58),
    1000: shade(0.68),
    1100: shade(0.78),
    1200: shade(0.86),
    ...translucent(shade500),
  };
}

const grey = {
  50: lightPalette.mainBackground,
  100: '#EDEEF3',
  200: '#DCDEE6',
  300: '#C3C6D2',
  400: darkPalette.neutral,
  500: MIDDLE_GREY,
  600: lightPalette.neutral,
  700: '#454856',
  800: '#343743',
  900: '#282B36',
  1000: darkPalette.sheet,
  1100: darkPalette.surface,
  1200: darkPalette.mainBackground,
  ...translucent(MIDDLE_GREY),
};

export const corePalette = {
  grey,
  purple: hue(darkPalette.brand, lightPalette.brand),
  red: hue(darkPalette.negative, lightPalette.negative),
  green: hue(darkPalette.positive, lightPalette.positive),
  blue: hue(darkPalette.info, lightPalette.info),
  yellow: hue(darkPalette.warning, '#C98A1B'),
  orange: hue('#FFA05C', '#E0701A'),
  pink: hue('#FF8CC9', '#C42A8C'),
  white: { pure: '#FFFFFF', white: '#FFFFFF', ...translucent('#FFFFFF') },
  black: { pure: '#000000', ...translucent('#000000') },
};

export type CorePalette = typeof corePalette;
