/*
 * Turns colours into hex and shifts a foreground until it stands out from its background. A colour
 * that all but vanishes is inverted; otherwise its lightness moves in small steps until the APCA
 * contrast suffices or the steps run out. Results are memoized by the two colour texts.
 */
import { contrastRatio } from '@frontend/design-system-core';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { processColor } from 'react-native';

/** Each from 0 to 255. */
type Rgb = readonly [red: number, green: number, blue: number];

const MIN_RATIO_ON_DARK = 1.2;
const MIN_LIGHTNESS_GAP = 0.05;
const MIN_APCA_CONTRAST = 40;
const LIGHTNESS_STEP = 0.04;
const MAX_STEPS = 15;

/** Reads whatever the platform can draw; any other text is black. */
function parse(color: string): Rgb {
  // The platform packs alpha above red, green and blue, so the shifts and masks leave alpha out.
  const packed = Number(processColor(color));
  return [(packed >> 16) & 255, (packed >> 8) & 255, packed & 255];
}

const mapChannels = ([red, green, blue]: Rgb, change: (channel: number) => number): Rgb => [
  change(red),
  change(green),
  change(blue),
];

const toHex = (color: Rgb) =>
  `#${color.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`.toUpperCase();

const isDark = ([red, green, blue]: Rgb) => (299 * red + 587 * green + 114 * blue) / 1000 < 128;

/** As in HSL, from 0 to 1. */
const lightness = (color: Rgb) => (Math.max(...color) + Math.min(...color)) / 510;

/** Keeps the hue and the saturation. */
function scaleLightness(color: Rgb, factor: number): Rgb {
  // Channels keep their proportions around the lightness. For 204, 51, 51 it is 0.5; a factor of
  // 0.96 makes it 0.48 and the spread 0.96, which gives about 196, 49, 49.
  const before = lightness(color);
  const after = Math.min(1, before * factor);
  const chromaAt = (level: number) => 1 - Math.abs(2 * level - 1);
  // Black and white have no chroma to scale, and dividing by it would give NaN.
  const spread = chromaAt(before) === 0 ? 0 : chromaAt(after) / chromaAt(before);
  return mapChannels(color, (channel) => 255 * after + (channel - 255 * before) * spread);
}

function screenLuminance(color: Rgb): number {
  const [red, green, blue] = mapChannels(color, (channel) => (channel / 255) ** 2.4);
  const luminance = 0.2126729 * red + 0.7151522 * green + 0.072175 * blue;
  // biome-ignore lint/suspicious/noApproximativeNumericConstant: the algorithm names this very number
  return luminance > 0.022 ? luminance : luminance + (0.022 - luminance) ** 1.414;
}

/** The size of the APCA-W3 lightness contrast, whose constants these are. */
function apcaContrast(text: Rgb, background: Rgb): number {
  const [ink, ground] = [screenLuminance(text), screenLuminance(background)];
  // Dark on light and light on dark have different exponents; the order of the terms keeps the
  // result from going negative in either case.
  const contrast =
    1.14 * (ground > ink ? ground ** 0.56 - ink ** 0.57 : ink ** 0.62 - ground ** 0.65);
  return contrast < 0.1 ? 0 : (contrast - 0.027) * 100;
}

/**
 * Text that starts with `#` is returned untouched, whatever its length or case.
 */
export const ensureHexColor = (color: string): string =>
  color.startsWith('#') ? color : toHex(parse(color));

/** A coin's colour, moved until it can be read on the background. */
export const getContrastedColor = weakMapMemoize((foreground: string, background: string) => {
  const ground = parse(background);
  let color = parse(foreground);
  const isLost =
    (isDark(ground) && contrastRatio(toHex(color), toHex(ground)) < MIN_RATIO_ON_DARK) ||
    Math.abs(lightness(color) - lightness(ground)) < MIN_LIGHTNESS_GAP;
  // Inverting ends the work, with no steps after it: on black, `#0A0A0A` becomes `#F5F5F5`.
  if (isLost) return toHex(mapChannels(color, (channel) => 255 - channel));

  // The limit guarantees an end, not the contrast: 15 steps take the lightness to about 54 percent
  // of where it began, or to 180 percent, capped at white.
  for (let step = 0; step < MAX_STEPS && apcaContrast(color, ground) < MIN_APCA_CONTRAST; step++) {
    const direction = lightness(ground) > lightness(color) ? -1 : 1;
    color = scaleLightness(color, 1 + direction * LIGHTNESS_STEP);
  }
  return toHex(color);
});
